/*
 * Adds a banner's size, options and way of showing to the load cycle of MaxModuleImplementor. The
 * constructor sends the options to the mediation, so they are set before the first load. Show and
 * Hide leave the phases and time limits of the base class alone and report right after calling the
 * mediation.
 */
#include "ads/services/MaxBannerModuleImplementor.h"

namespace GameFlow {

namespace {

IPreBid::Slot GetSlot(const QJMaxSettings& settings, const std::string& slotId, bool isTablet) {
    if (isTablet)
        return {AdModule::Banner, slotId, settings.TabletBannerWidth, settings.TabletBannerHeight};
    return {AdModule::Banner, slotId, settings.PhoneBannerWidth, settings.PhoneBannerHeight};
}

}

MaxBannerModuleImplementor::MaxBannerModuleImplementor(const QJMaxSettings& settings,
                                                       const std::string& slotId, IAdMediation& mediation,
                                                       IPreBid& preBid)
    : MaxModuleImplementor(GetSlot(settings, slotId, mediation.IsTablet()), settings.BannerId, mediation,
                           preBid) {
    // Values travel as text. The interval is cut to whole seconds first: 10.5 becomes "10".
    const auto set = [&](const char* name, const std::string& value) {
        mediation.SetExtraParameter(AdModule::Banner, _unitId, name, value);
    };
    const auto toText = [](bool value) { return value ? "true" : "false"; };
    set("ad_refresh_seconds", std::to_string(int(settings.BannerRefreshInterval)));
    set("adaptive_banner", toText(settings.EnableAdaptiveBanners));
    set("force_banner", toText(settings.ForceBanners));
    set("should_stop_auto_refresh_on_ad_expand", toText(settings.ShouldStopAutoRefreshOnAdExpand));
}

void MaxBannerModuleImplementor::Show(const std::string& placement) {
    _mediation.Show(AdModule::Banner, _unitId, placement);
    // Reported here because OnDisplayed of the base class ignores a showing that did not set
    // Phase::Asked.
    OnAdShow({.delay = GetShowDelay(), .adIdentifier = _unitId});
}

void MaxBannerModuleImplementor::Hide() {
    _mediation.HideBanner(_unitId);
    OnAdHide({.adIdentifier = _unitId});
}

}
