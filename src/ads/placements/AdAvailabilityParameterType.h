#pragma once

namespace GameFlow {

/// The names of the conditions on which advertisements depend.
struct AdAvailabilityParameterType {
    static constexpr auto DefaultParameter = "Default";  ///< There is one to show, and nothing in its way.
    static constexpr auto PersonalDataNotDeleted = "PersonalDataNotDeleted";
    static constexpr auto NoOnlineBattle = "NoOnlineBattle";
    static constexpr auto DelayBetweenInterstitials = "DelayBetweenInterstitials";
    static constexpr auto DelayBetweenInactivityInterstitials = "DelayBetweenInactivityInterstitials";
    static constexpr auto MinLevelForIntestitialShowing = "MinLevelForIntestitialShowing";
    static constexpr auto MinLevelForBannerShowing = "MinLevelForBannerShowing";

    // Advertisements for other games of ours. Only the first has a condition; how many of them a day brings,
    // and after how long, nobody limits yet.
    static constexpr auto DefaultCrossPromoAvailability = "DefaultCrossPromoAvailability";
    static constexpr auto UpdateCrossPromoDailyData = "UpdateCrossPromoDailyData";
    static constexpr auto CrossPromoPresentationOffset = "CrossPromoPresentationOffset";
    static constexpr auto CrossPromoDailyLimit = "CrossPromoDailyLimit";

    // Switches of single moments.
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
