#pragma once

#include "foundation/IInitializable.h"

namespace GameFlow {

class IPreBid;

/// Starts the service whose advertisers may offer a price before all others are asked.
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
