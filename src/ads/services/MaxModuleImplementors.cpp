/*
 * Builds each kind of module around a MaxAd, which gets the unit id from QJMaxSettings and the
 * bidder's slot from PreBidSettings. The interstitial and rewarded modules are complete with that.
 * The banner also sends options to the mediation, and gives its MaxAd a callback that places it on
 * the screen.
 */
#include "ads/services/MaxModuleImplementors.h"

#include "ads/services/PreBidSettings.h"
#include "ads/services/QJMaxSettings.h"
#include "foundation/extensions/StringExtension.h"

namespace GameFlow {

namespace {

// The size follows the device: by default 728 by 90 on a tablet and 320 by 50 on a phone.
IPreBid::Slot GetBannerSlot(const QJMaxSettings& settings, bool isTablet) {
    const std::string& slotId = PreBidSettings::Instance().BannerSlotId;
    if (isTablet)
        return {AdModule::Banner, slotId, settings.TabletBannerWidth, settings.TabletBannerHeight};
    return {AdModule::Banner, slotId, settings.PhoneBannerWidth, settings.PhoneBannerHeight};
}

}

// Asks the mediation for the device type during construction, so the mediation has to be able to
// answer by then.
MaxBannerModuleImplementor::MaxBannerModuleImplementor(const IAdvertisingService& service,
                                                       const QJMaxSettings& settings, IAdMediation& mediation,
                                                       IPreBid& preBid)
    : BannerModuleImplementor(service),
      _settings(settings),
      _mediation(mediation),
      _ad(*this, GetBannerSlot(settings, mediation.IsTablet()), settings.BannerId, mediation, preBid,
          [this] { PlaceBanner(); }) {
    // Sent once, while PlaceBanner sends the other options anew each time it runs.
    mediation.SetExtraParameter(AdModule::Banner, settings.BannerId, "ad_refresh_seconds",
                                StringExtension::FormatNumber(settings.BannerRefreshInterval));
}

// Sends the options first and places the banner last, so that they are known when it is placed.
void MaxBannerModuleImplementor::PlaceBanner() const {
    const auto set = [this](const char* name, bool value) {
        _mediation.SetExtraParameter(AdModule::Banner, _settings.BannerId, name, value ? "true" : "false");
    };
    set("adaptive_banner", _settings.EnableAdaptiveBanners);
    set("force_banner", _settings.ForceBanners);
    set("should_stop_auto_refresh_on_ad_expand", _settings.ShouldStopAutoRefreshOnAdExpand);
    // Built again just for its width; the height and the slot id are not used here.
    const IPreBid::Slot slot = GetBannerSlot(_settings, _mediation.IsTablet());
    _mediation.PlaceBanner(_settings.BannerId, {_settings.BannerPosition, slot.width, engine::Color()});
}

// Gives the bidder no size, unlike the other two kinds.
MaxInterstitialModuleImplementor::MaxInterstitialModuleImplementor(const IAdvertisingService& service,
                                                                   const QJMaxSettings& settings,
                                                                   IAdMediation& mediation, IPreBid& preBid)
    : InterstitialModuleImplementor(service),
      _ad(*this, {AdModule::Interstitial, PreBidSettings::Instance().InterstitialSlotId},
          settings.InterstitialId, mediation, preBid) {}

// The size for the bidder comes from PreBidSettings, where it is 0 by 0 unless the file sets it.
MaxRewardedAdModuleImplementor::MaxRewardedAdModuleImplementor(const IAdvertisingService& service,
                                                               const QJMaxSettings& settings,
                                                               IAdMediation& mediation, IPreBid& preBid)
    : RewardedVideoModuleImplementor(service),
      _ad(*this,
          {AdModule::Rewarded, PreBidSettings::Instance().RewardedVideoSlotId,
           PreBidSettings::Instance().RewardedVideoWidth, PreBidSettings::Instance().RewardedVideoHeight},
          settings.RewardedId, mediation, preBid) {}

}
