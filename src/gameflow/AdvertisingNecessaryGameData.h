#pragma once

#include "ads/IAdvertisingNecessaryInfo.h"

#include <memory>

namespace Modules::Trellis::Ioc {
class ISubscriptionToken;
}

namespace GameFlow {

/// Tells the advertising services the player's level, which is the number of battles.
class AdvertisingNecessaryGameData : public IAdvertisingNecessaryInfo {
public:
    ~AdvertisingNecessaryGameData() override;

    int GetCurrentPlayerLevel() const override;
    bool IsPersonalDataDeleted() const override { return false; }

    /// Not called. Starts to report each change of the level, and a request to delete personal data.
    void InitListeners();

private:
    std::shared_ptr<const Modules::Trellis::Ioc::ISubscriptionToken> _privacySubscription;
};

}
