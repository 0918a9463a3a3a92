#pragma once

#include "foundation/IInitializable.h"

namespace GameFlow {

class IPreBid;

/// Starts the company whose advertisers may offer a price before all others.
class PreBidServiceImplementor : public IInitializable {
public:
    explicit PreBidServiceImplementor(IPreBid& preBid) : _preBid(preBid) {}

    std::string GetServiceName() const override { return "pre-bid"; }
    void SetUserConsent(bool) override {}  ///< Does nothing: the mediation passes the consent on.
    void Initialize() override;

private:
    IPreBid& _preBid;
};

}
