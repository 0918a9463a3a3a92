#pragma once

#include "ads/IAdvertisingNecessaryInfo.h"

#include <memory>

namespace Modules::Trellis::Ioc {
class ISubscriptionToken;
}

namespace GameFlow {

/// For advertising, somebody's level is the number of battles.
class AdvertisingNecessaryGameData : public IAdvertisingNecessaryInfo {
public:
    ~AdvertisingNecessaryGameData() override;

    int GetCurrentPlayerLevel() const override;
    bool IsPersonalDataDeleted() const override { return false; }

    /// From now on it also tells when one of these changes. The game does without.
    void InitListeners();

private:
    std::shared_ptr<const Modules::Trellis::Ioc::ISubscriptionToken> _privacySubscription;
};

}
