/*
 * Adds the rules of the game to BaseAdvertisingManager: which placements exist, what each one
 * requires, and how long interstitials must stay apart. Initialize stores the settings, reads the
 * test data from them, listens to the player's events and calls Start, which calls back into the
 * two FillPreDefined overrides here. The conditions are stored as functions, so they look at
 * levels, times and switches when a placement is checked. Reports from the controllers restart the
 * pause that TryShowAdByModule checks before it lets an interstitial through.
 */
#include "ads/AdvertisingManager.h"

#include "ads/placements/AdAvailabilityParameterType.h"
#include "ads/placements/AdPlacementType.h"
#include "foundation/kinds/ApplicationEvent.h"
#include "foundation/Scheduler.h"

#include <stdexcept>

namespace GameFlow {

COMPONENT(AdvertisingManager)

using Parameter = AdAvailabilityParameterType;

// IsInitialized becomes true only once Start has finished, and stays false if it throws. Calling
// the overload with settings directly doesn't set it.
Task<> AdvertisingManager::Initialize() {
    // Passes a copy, because the overload moves its parameter back into _settings.
    co_await Initialize(_settings);
    _isInitialized = true;
    co_await NextFrame();
}

// AdvertisingInfo must be set, since its events are used here at once. The listeners are added
// before Start, so a change of level while the services start isn't missed.
Task<> AdvertisingManager::Initialize(AdvertisingManagerSettings settings) {
    // Must come first: ReadTestData and the conditions read the member, not the parameter.
    _settings = std::move(settings);
    ReadTestData();
    // Hiding also clears the wish for a banner, so the end of a later video doesn't bring it back.
    _settings.AdvertisingInfo->OnPersonalDataDeletingDetect.Add(
        this, [this] { TryHideAdByModule(AdModule::Banner); });
    // A new level may reach minLevelForBannerShowing. The argument is ignored because the banner's
    // condition asks for the level itself.
    _settings.AdvertisingInfo->OnPlayerLevelUpdate.Add(
        this, [this](int) { TryShowAdByModule(AdModule::Banner, AdPlacementType::DefaultPlacement); });
    // Start takes a reference, so it gets the member, which outlives the wait. The parameter is
    // empty after the move.
    co_await Start(_settings);
}

// One object may implement several kinds of settings.
void AdvertisingManager::ReadTestData() {
    // Collects the rewards of all objects before the controller is built.
    AdsRewardedVideoPlacementsController::Settings rewards;
    for (const auto& data : _settings.AbTestData) {
        // If no object matches, the default one from the header stays, so GetTestData can be used
        // even without test data. A null entry fails all three casts and is skipped.
        if (auto inGame = std::dynamic_pointer_cast<const IInGameAdvertisingAbTestData>(data))
            _inGameAdvertisingAbTestData = std::move(inGame);
        if (auto crossPromo = std::dynamic_pointer_cast<const ICrossPromoAdvertisingAbTestData>(data))
            _crossPromoAdvertisingAbTestData = std::move(crossPromo);
        // A plain pointer is enough here, as the object is needed only inside the loop. Two
        // objects that name the same placement cause an exception, even if their settings are
        // equal.
        if (const auto* placements = dynamic_cast<const IAbTestRewardSettingsData*>(data.get()))
            for (const auto& [name, settings] : placements->GetRewardsSettings())
                if (!rewards.emplace(name, settings).second)
                    throw std::invalid_argument("Placement " + name + " has two settings for its rewards");
    }
    // Replaced only after all objects have been read, so a duplicate leaves the previous
    // controller in place.
    _adsRewardedVideoPlacementsController = AdsRewardedVideoPlacementsController(std::move(rewards));
}

// Cancels the interstitial that OnApplicationEnteredBackground may have scheduled, because its
// function holds a plain pointer to this object. The Scheduler may already be gone when the game
// ends.
void AdvertisingManager::OnDestroy() {
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

void AdvertisingManager::FillPreDefinedAvailabilityParameters() {
    BaseAdvertisingManager::FillPreDefinedAvailabilityParameters();
    // The library's functions receive the name of the placement. These tests don't depend on it,
    // so the wrapper drops it.
    const auto add = [this](AdModule module, const char* name, std::function<bool()> test) {
        availabilityParametersLib.Add(
            {module, name, [test = std::move(test)](const std::string&) { return test(); }});
    };
    // Captures only this, and is copied into the conditions below, so it remains usable after this
    // method returns.
    const auto getLevel = [this] { return GetAdvertisingNecessaryInfo().GetCurrentPlayerLevel(); };
    // A condition belongs to one module, so the same test is added once for each.
    for (const AdModule module : {AdModule::Rewarded, AdModule::Banner, AdModule::Interstitial})
        add(
            module, Parameter::PersonalDataNotDeleted,
            [this] { return !GetAdvertisingNecessaryInfo().IsPersonalDataDeleted(); });
    add(
        AdModule::Banner, Parameter::MinLevelForBannerShowing,
        [this, getLevel] { return getLevel() >= GetTestData().minLevelForBannerShowing; });
    // Always true here. It is added because DefaultPlacementWithoutTimeAndMinLevelLimit names it.
    add(
        AdModule::Interstitial, Parameter::NoOnlineBattle, [] { return true; });
    add(
        AdModule::Interstitial, Parameter::DelayBetweenInterstitials,
        [this] { return IsInterstitialDelayEnded(); });
    add(
        AdModule::Interstitial, Parameter::MinLevelForIntestitialShowing,
        [this, getLevel] { return getLevel() >= GetTestData().minLevelForInterstitialShowing; });
    // Compares the idle time that ActivityUpdater_OnUpdateInactivityTimer stored last.
    add(AdModule::Interstitial, Parameter::DelayBetweenInactivityInterstitials,
        [this] { return _inactivityTime >= GetTestData().delayBetweenInactivityInterstitials; });

    using Data = IInGameAdvertisingAbTestData;
    // Each switch links the name of a condition with a bool of the test data.
    // FillPreDefinedPlacements uses the same names, so a new switch needs a line in both methods.
    AddSwitch(Parameter::GalleryOpenInterstitialAvailable, &Data::isNeedShowGalleryOpenInterstitials);
    AddSwitch(Parameter::GalleryCloseInterstitialAvailable, &Data::isNeedShowGalleryCloseInterstitials);
    AddSwitch(Parameter::SettingsOpenInterstitialAvailable, &Data::isNeedShowSettingsOpenInterstitials);
    AddSwitch(Parameter::SettingsCloseInterstitialAvailable, &Data::isNeedShowSettingsCloseInterstitials);
    AddSwitch(Parameter::AfterBackgroundInterstitialAvailable, &Data::isNeedShowInterstitialAfterBackground);
    AddSwitch(Parameter::BeforeResultInterstitialAvailable, &Data::isNeedShowInterstitialBeforeResult);
    AddSwitch(Parameter::AfterResultInterstitialAvailable, &Data::isNeedShowInterstitialAfterResult);
    AddSwitch(Parameter::InGameRestartInterstitialAvailable, &Data::isNeedShowInGameRestartInterstitial);
    AddSwitch(Parameter::NineChestInterstitialAvailable, &Data::isNeedShow9ChestInterstitial);
    AddSwitch(Parameter::InactivityInterstitialAvailableMenu, &Data::isNeedShowInactivityInterstitialMenu);
    AddSwitch(Parameter::InactivityInterstitialAvailableGame, &Data::isNeedShowInactivityInterstitialGame);
    AddSwitch(Parameter::InterstitialBetweenLevelSegmentsAvailable,
              &Data::isNeedShowInterstitialAfterSegment);
}

// The condition reads the switch each time, so a remote change applies at once.
void AdvertisingManager::AddSwitch(const char* name, bool IInGameAdvertisingAbTestData::*isOn) {
    availabilityParametersLib.Add(
        {AdModule::Interstitial, name, [this, isOn](const std::string&) { return GetTestData().*isOn; }});
}

// The base adds DefaultPlacement for all three modules, and this method then adds it again with
// more conditions.
void AdvertisingManager::FillPreDefinedPlacements() {
    BaseAdvertisingManager::FillPreDefinedPlacements();
    using Type = AdPlacementType;
    AddPlacement({AdModule::Banner,
                  Type::DefaultPlacement,
                  "",
                  {Parameter::PersonalDataNotDeleted, Parameter::MinLevelForBannerShowing,
                   Parameter::DefaultParameter}});
    AddPlacement({AdModule::Rewarded,
                  Type::DefaultPlacement,
                  "",
                  {Parameter::PersonalDataNotDeleted, Parameter::DefaultParameter}});

    AddPlacement({AdModule::Interstitial, Type::DefaultCrossPromoPlacement});
    // The root of the interstitials below. Its function asks IsInterstitialAvailable, which covers
    // locks, a full-screen advertisement on the screen and whether one is loaded.
    AddPlacement({AdModule::Interstitial,
                  Type::DefaultPlacementWithoutTimeAndMinLevelLimit,
                  "",
                  {Parameter::NoOnlineBattle, Parameter::PersonalDataNotDeleted},
                  [this](const std::string&) { return IsInterstitialAvailable(); }});
    const auto interrupt = [this](const char* name, const char* parent, std::vector<std::string> parameters) {
        AddPlacement({AdModule::Interstitial, name, parent, std::move(parameters)});
    };
    // Adds the pause and the minimum level on top of the root.
    interrupt(Type::DefaultPlacement, Type::DefaultPlacementWithoutTimeAndMinLevelLimit,
              {Parameter::DelayBetweenInterstitials, Parameter::MinLevelForIntestitialShowing});
    // Names the root as its parent, so its own chain has neither the pause nor the minimum level.
    // TryShowAdByModule still applies the pause.
    interrupt(Type::NineChests, Type::DefaultPlacementWithoutTimeAndMinLevelLimit,
              {Parameter::NineChestInterstitialAvailable});
    // These name DefaultPlacement as their parent. GalleryOpen, for example, leads to
    // DefaultPlacement and from there to the root.
    const std::pair<const char*, std::vector<std::string>> others[] = {
        {Type::GalleryOpen, {Parameter::GalleryOpenInterstitialAvailable}},
        {Type::GalleryClose, {Parameter::GalleryCloseInterstitialAvailable}},
        {Type::SettingsOpen, {Parameter::SettingsOpenInterstitialAvailable}},
        {Type::SettingsClose, {Parameter::SettingsCloseInterstitialAvailable}},
        {Type::Background, {Parameter::AfterBackgroundInterstitialAvailable}},
        {Type::InactivityMenu,
         {Parameter::InactivityInterstitialAvailableMenu, Parameter::DelayBetweenInactivityInterstitials}},
        {Type::InactivityGame,
         {Parameter::InactivityInterstitialAvailableGame, Parameter::DelayBetweenInactivityInterstitials}},
        {Type::InGameRestart, {Parameter::InGameRestartInterstitialAvailable}},
        {Type::BeforeResult, {Parameter::BeforeResultInterstitialAvailable}},
        {Type::AfterResult, {Parameter::AfterResultInterstitialAvailable}},
        {Type::NextLevelSegment, {Parameter::InterstitialBetweenLevelSegmentsAvailable}},
    };
    for (const auto& [name, parameters] : others)
        interrupt(name, Type::DefaultPlacement, parameters);
}

void AdvertisingManager::TryShowAdByModule(AdModule module, const std::string& placement, Callback callback) {
    // Checks the pause for interstitials of every placement before the base looks at the network,
    // so a caller within the pause gets OnCooldown even when offline.
    if (module != AdModule::Interstitial || IsInterstitialDelayEnded())
        return BaseAdvertisingManager::TryShowAdByModule(module, placement, std::move(callback));
    if (callback)
        callback(AdActionResultType::OnCooldown);
}

// Uses the level at the time of the call, so the answer may differ after the player has advanced.
RewardedVideoPlacementSettings AdvertisingManager::GetPlacementSettings(const std::string& placement) const {
    return _adsRewardedVideoPlacementsController.GetPlacementSettings(
        placement, GetAdvertisingNecessaryInfo().GetCurrentPlayerLevel());
}

// The manager keeps only a plain pointer, so the owner must keep the object alive while conditions
// can still be checked.
const IAdvertisingNecessaryInfo& AdvertisingManager::GetAdvertisingNecessaryInfo() const {
    if (!_settings.AdvertisingInfo)
        throw std::logic_error(
            "Empty value for advertisingNecessaryInfo. You should call Initialize before use them.");
    return *_settings.AdvertisingInfo;
}

// Unlike the data of GetTestData, this has no default object and stays null until ReadTestData
// finds one.
const ICrossPromoAdvertisingAbTestData& AdvertisingManager::GetCrossPromoAdvertisingAbTestData() const {
    if (!_crossPromoAdvertisingAbTestData)
        throw std::logic_error("Empty value for advertisingAbTestData.");
    return *_crossPromoAdvertisingAbTestData;
}

// The pause runs from the end of the last advertisement, as Controller_OnAdHide sets the date. If
// it ended at 100 and the delay is 30, the next may start at exactly 130.
bool AdvertisingManager::IsInterstitialDelayEnded() const {
    return DateTime::Now() - _lastInterstitialShowDateTime >= GetTestData().delayBetweenInterstitials;
}

// Shows a banner as soon as it is loaded. The game needn't ask for it.
void AdvertisingManager::Controller_OnAdRespond(const AdReport& report) {
    BaseAdvertisingManager::Controller_OnAdRespond(report);
    // The base has only applied the existing wish for a banner. This call also sets that wish and
    // chooses DefaultPlacement.
    if (report.module == AdModule::Banner && report.result == AdActionResultType::Watched)
        TryShowAdByModule(AdModule::Banner, AdPlacementType::DefaultPlacement);
}

void AdvertisingManager::Controller_OnAdShow(const AdReport& report) {
    BaseAdvertisingManager::Controller_OnAdShow(report);
    // A failed attempt has another result and isn't counted.
    if (report.module == AdModule::Interstitial && report.result == AdActionResultType::Watched)
        ++interstitialTimesShown;
}

void AdvertisingManager::Controller_OnAdHide(const AdReport& report) {
    BaseAdvertisingManager::Controller_OnAdHide(report);
    // Counting from the end keeps a long video from using up the pause. A rewarded video restarts
    // it only if dynamicTimerBetweenInterstitials is on.
    if (report.module == AdModule::Interstitial ||
        (report.module == AdModule::Rewarded && GetTestData().dynamicTimerBetweenInterstitials))
        _lastInterstitialShowDateTime = DateTime::Now();
}

void AdvertisingManager::OnApplicationEnteredBackground(ApplicationEvent event) {
    // Acts on the return to the game, not on leaving it. The Scheduler makes the call, so
    // OnDestroy can still cancel it.
    if (event == ApplicationEvent::ApplicationResume)
        Scheduler::Instance().CallMethodWithDelay(
            this, [this] { ShowInterstitial(AdPlacementType::Background); }, 0);
}

void AdvertisingManager::ActivityUpdater_OnUpdateInactivityTimer(const std::function<void()>& action,
                                                                 const std::string& placement,
                                                                 float inactivityTime) {
    // Must precede the check, which reads this field. With a delay of 60, a call with 59 is
    // refused and the next one with 60 passes; in the other order, that one would still see 59.
    _inactivityTime = inactivityTime;
    // Asking first matters because TryShowAdByModule reports refusals through the same callback,
    // which would otherwise run the action in every idle frame.
    if (IsAdModuleByPlacementAvailable(AdModule::Interstitial, placement))
        ShowInterstitial(placement, [action](AdActionResultType) { action(); });
}

}
