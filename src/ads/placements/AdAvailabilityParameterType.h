#pragma once

namespace GameFlow {

/// The names of the conditions on which advertisements depend.
struct AdAvailabilityParameterType {
    /// The condition that an advertisement is loaded and may be shown.
    static constexpr auto DefaultParameter = "Default";
    static constexpr auto PersonalDataNotDeleted = "PersonalDataNotDeleted";
    static constexpr auto NoOnlineBattle = "NoOnlineBattle";
    static constexpr auto DelayBetweenInterstitials = "DelayBetweenInterstitials";
    static constexpr auto DelayBetweenInactivityInterstitials = "DelayBetweenInactivityInterstitials";
    static constexpr auto MinLevelForIntestitialShowing = "MinLevelForIntestitialShowing";
    static constexpr auto MinLevelForBannerShowing = "MinLevelForBannerShowing";

    // For advertisements of our other games. Only the first one is used: there are no daily limits yet.
    static constexpr auto DefaultCrossPromoAvailability = "DefaultCrossPromoAvailability";
    static constexpr auto UpdateCrossPromoDailyData = "UpdateCrossPromoDailyData";
    static constexpr auto CrossPromoPresentationOffset = "CrossPromoPresentationOffset";
    static constexpr auto CrossPromoDailyLimit = "CrossPromoDailyLimit";

    // Each of these conditions switches a single placement for interstitials on or off.
    static constexpr auto GalleryOpenInterstitialAvailable = "GalleryOpenInterstitialAvailable";
    static constexpr auto GalleryCloseInterstitialAvailable = "GalleryCloseInterstitialAvailable";
    static constexpr auto SettingsOpenInterstitialAvailable = "SettingsOpenInterstitialAvailable";
    static constexpr auto SettingsCloseInterstitialAvailable = "SettingsCloseInterstitialAvailable";
    static constexpr auto AfterBackgroundInterstitialAvailable = "AfterBackgroundInterstitialAvailable";
    static constexpr auto BeforeResultInterstitialAvailable = "BeforeResultInterstitialAvailable";
    static constexpr auto AfterResultInterstitialAvailable = "AfterResultInterstitialAvailable";
    static constexpr auto InGameRestartInterstitialAvailable = "InGameRestartInterstitialAvailable";
    static constexpr auto NineChestInterstitialAvailable = "NineChestInterstitialAvailable";
    static constexpr auto InactivityInterstitialAvailableMenu = "InactivityInterstitialAvailableMenu";
    static constexpr auto InactivityInterstitialAvailableGame = "InactivityInterstitialAvailableGame";
    static constexpr auto InterstitialBetweenLevelSegmentsAvailable =
        "InterstitialBetweenLevelSegmentsAvailable";
};

}
