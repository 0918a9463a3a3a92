#include "ads/services/MaxModuleImplementors.h"

#include "ads/services/PreBidSettings.h"
#include "ads/services/QJMaxSettings.h"
#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

namespace {

IPreBid::Slot GetBannerSlot(const QJMaxSettings& settings, bool isTablet) {
    const std::string& slotId = PreBidSettings::Instance().BannerSlotId;
    if (isTablet)
        return {AdModule::Banner, slotId, settings.TabletBannerWidth, settings.TabletBannerHeight};
    return {AdModule::Banner, slotId, settings.PhoneBannerWidth, settings.PhoneBannerHeight};
}

}

MaxBannerModuleImplementor::MaxBannerModuleImplementor(const IAdvertisingService& service,
                                                       const QJMaxSettings& settings, IAdMediation& mediation,
                                                       IPreBid& preBid)
    : BannerModuleImplementor(service),
      _ad(*this, GetBannerSlot(settings, mediation.IsTablet()), settings.BannerId, mediation, preBid) {
    const auto set = [&](const char* name, const std::string& value) {
        mediation.SetExtraParameter(AdModule::Banner, settings.BannerId, name, value);
    };
    const auto toText = [](bool value) { return value ? "true" : "false"; };
    set("ad_refresh_seconds", StringExtension::FormatNumber(settings.BannerRefreshInterval));
    set("adaptive_banner", toText(settings.EnableAdaptiveBanners));
    set("force_banner", toText(settings.ForceBanners));
    set("should_stop_auto_refresh_on_ad_expand", toText(settings.ShouldStopAutoRefreshOnAdExpand));
    const IPreBid::Slot slot = GetBannerSlot(settings, mediation.IsTablet());
    mediation.PlaceBanner(settings.BannerId, {settings.BannerPosition, slot.width, engine::Color()});
}

MaxInterstitialModuleImplementor::MaxInterstitialModuleImplementor(const IAdvertisingService& service,
                                                                   const QJMaxSettings& settings,
                                                                   IAdMediation& mediation, IPreBid& preBid)
    : InterstitialModuleImplementor(service),
      _ad(*this, {AdModule::Interstitial, PreBidSettings::Instance().InterstitialSlotId},
          settings.InterstitialId, mediation, preBid) {}

MaxRewardedAdModuleImplementor::MaxRewardedAdModuleImplementor(const IAdvertisingService& service,
                                                               const QJMaxSettings& settings,
                                                               IAdMediation& mediation, IPreBid& preBid)
    : RewardedVideoModuleImplementor(service),
      _ad(*this,
          {AdModule::Rewarded, PreBidSettings::Instance().RewardedVideoSlotId,
           PreBidSettings::Instance().RewardedVideoWidth, PreBidSettings::Instance().RewardedVideoHeight},
          settings.RewardedId, mediation, preBid) {}

}
