#pragma once

#include "foundation/IInitializable.h"

namespace GameFlow {

class IPreBid;

/// Starts the company behind IPreBid.
class PreBidServiceImplementor : public IInitializable {
public:
    explicit PreBidServiceImplementor(IPreBid& preBid) : _preBid(preBid) {}

    std::string GetServiceName() const override { return "pre-bid"; }
    /// Does nothing: the company behind IAdMediation passes the consent on.
    void SetUserConsent(bool) override {}
    void Initialize() override;

private:
    IPreBid& _preBid;
};

}
