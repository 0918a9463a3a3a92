#include "ads/services/MaxAdvertisingServiceImplementor.h"

#include "ads/services/MaxBannerModuleImplementor.h"
#include "ads/services/PreBidSettings.h"

namespace GameFlow {

MaxAdvertisingServiceImplementor::MaxAdvertisingServiceImplementor(const QJMaxSettings& settings,
                                                                   IAdMediation& mediation, IPreBid& preBid) {
    const PreBidSettings& bids = PreBidSettings::Instance();
    const auto add = [&](IPreBid::Slot slot, const std::string& unitId) {
        _modules.push_back(
            std::make_unique<MaxModuleImplementor>(std::move(slot), unitId, mediation, preBid));
    };
    if (settings.IsInterstitialEnabled && !settings.InterstitialId.empty())
        add({AdModule::Interstitial, bids.InterstitialSlotId}, settings.InterstitialId);
    if (settings.IsRewardedEnabled && !settings.RewardedId.empty())
        add({AdModule::Rewarded, bids.RewardedVideoSlotId, bids.RewardedVideoWidth, bids.RewardedVideoHeight},
            settings.RewardedId);
    if (settings.IsBannerEnabled && !settings.BannerId.empty())
        _modules.push_back(
            std::make_unique<MaxBannerModuleImplementor>(settings, bids.BannerSlotId, mediation, preBid));
}

MaxAdvertisingServiceImplementor::~MaxAdvertisingServiceImplementor() = default;

std::vector<EventAdsImplementor*> MaxAdvertisingServiceImplementor::GetSupportedAdsModules() const {
    std::vector<EventAdsImplementor*> modules;
    for (const auto& module : _modules)
        modules.push_back(module.get());
    return modules;
}

void MaxAdvertisingServiceImplementor::LoadAds() {
    for (const auto& module : _modules)
        module->Load();
}

}
