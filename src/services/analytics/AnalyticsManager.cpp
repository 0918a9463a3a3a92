/*
 * Turns windows, A/B test changes and direct calls into events and hands them to up to three
 * services. The Send methods build the specific parameters and end in SendEvent, which refreshes
 * the playtime, adds the common parameters, writes the Journal and forwards to the services chosen
 * by the bits of sendTo. SendEventOnce puts a flag in the Store in front of that path. Services
 * come from Construct, and a null one is skipped.
 */
#include "services/analytics/AnalyticsManager.h"

#include "engine/device/Device.h"
#include "engine/device/DeviceInfo.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/DateTime.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"
#include "foundation/windows/views/UIManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsEvents.h"
#include "services/analytics/AppMetricaServiceImplementor.h"
#include "services/analytics/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/analytics/FirebaseAnalyticsServiceImplementor.h"
#include "services/platform/DeviceInfo.h"
#include "services/remote_config/RemoteConfigService.h"

#include <array>
#include <clocale>
#include <cmath>
#include <ctime>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

COMPONENT(AnalyticsManager)

namespace {

/// Returns the time in the format of the device's language: short date and long time.
std::string GetClientTime() {
    // Both locales are static, so they are created once and kept. If the first can't be had, "C"
    // steps in.
    static const locale_t asked = newlocale(LC_TIME_MASK, "", nullptr);
    static const locale_t culture = asked ? asked : newlocale(LC_TIME_MASK, "C", nullptr);
    const DateTime now = DateTime::Now();
    std::tm clock{};
    clock.tm_sec = now.GetSecond();
    clock.tm_min = now.GetMinute();
    clock.tm_hour = now.GetHour();
    clock.tm_mday = now.GetDay();
    // std::tm counts months from 0 and years from 1900: month 6 of year 2000 becomes 5 and 100.
    clock.tm_mon = now.GetMonth() - 1;
    clock.tm_year = now.GetYear() - 1900;
    char text[100];
    // strftime_l returns the length written, or 0 if the text doesn't fit, which gives an empty
    // string.
    return {text, strftime_l(text, sizeof text, "%x %X", &clock, culture)};
}

bool IsInStory() {
    const LevelType type = LevelManager::Instance().currentLevelType;
    return type == LevelType::StoryLevel || type == LevelType::LevelTutorial;
}

// Parallel to the names below: index 0 pairs 2000 with "soft_2k_reached". Extend both together.
constexpr std::array CoinsToTrack = {2000, 3000, 4000};
constexpr std::array EventsEarnedCoins = {"soft_2k_reached", "soft_3k_reached", "soft_4k_reached"};

}

void AnalyticsManager::Construct(FirebaseAnalyticsServiceImplementor* firebase,
                                 AppMetricaServiceImplementor* appMetrica,
                                 AppsFlyerAnalyticsServiceImplementor* appsFlyer,
                                 RemoteConfigService* remoteConfig, UIManager* uiManager) {
    _firebase = firebase;
    _appMetrica = appMetrica;
    _appsFlyer = appsFlyer;
    _remoteConfig = remoteConfig;
    _uiManager = uiManager;
}

void AnalyticsManager::OnCreate() {
    SingletonComponent::OnCreate();
    // The id comes through a callback; events sent before it carry whatever DeviceId holds until
    // then.
    if (Device::Exists())
        DeviceInfo::RequestDeviceId([this](const std::string& id) { DeviceId = id; });
}

// Reports a change of the player's A/B test group that happened before this manager existed.
void AnalyticsManager::OnStart() {
    if (const GameManager* game = GameManager::InstanceIfExist(); game && !game->DataChangeAbGroup.empty())
        TrackAbGroupChanged(game->DataChangeAbGroup);
    if (_remoteConfig)
        _remoteConfig->abGroupDataChangedCallback.Add(this, &AnalyticsManager::TrackAbGroupChanged);
    SendPendingEvents();
    // UiManager and UIManager show different kinds of windows, which are reported in the same way.
    const auto listen = [this](auto& windows) {
        windows.OnPopupShow.Add(this, &AnalyticsManager::OnPopupShow);
        windows.OnPopupHide.Add(this, &AnalyticsManager::OnPopupHide);
    };
    listen(UiManager::Instance());
    if (_uiManager)
        listen(*_uiManager);
}

void AnalyticsManager::OnEnable() {
    Listen(GameManager::SendTechDataRequested, &AnalyticsManager::SendTechData);
}

void AnalyticsManager::OnDisable() {
    if (_remoteConfig)
        _remoteConfig->abGroupDataChangedCallback.Remove(this, &AnalyticsManager::TrackAbGroupChanged);
    // Takes a pointer, unlike listen above, since either manager may be gone by now.
    const auto leave = [this](auto* windows) {
        if (!windows)
            return;
        windows->OnPopupShow.RemoveAll(this);
        windows->OnPopupHide.RemoveAll(this);
    };
    leave(UiManager::InstanceIfExist());
    leave(_uiManager.Get());
    if (ProgressManager::InstanceIfExist())
        SetActualProperties();
}

void AnalyticsManager::SetActualProperties() {
    // Whole seconds: 2.51 minutes are 150.6 seconds and become "150".
    const float seconds = std::floor(ProgressManager::Instance().GetTotalGameMinutes() * 60);
    SetUserProperty("playtime", std::to_string((long long)(seconds)), AnalyticsProcessors::Firebase);
}

// The parameters are taken by value, so the common ones go into a copy and a caller's cached set
// stays as it was.
void AnalyticsManager::SendEvent(const std::string& eventName, AnalyticsParameters eventData,
                                 AnalyticsProcessors sendTo) {
    SetActualProperties();
    AddCommonParameters(eventData);
    Journal::Write("analytics", eventName, eventData);
    if (_firebase && sendTo & AnalyticsProcessors::Firebase)
        _firebase->SendEvent(eventName, eventData);
    if (_appMetrica && sendTo & AnalyticsProcessors::Appmetrica)
        _appMetrica->SendEvent(eventName, eventData);
    if (_appsFlyer && sendTo & AnalyticsProcessors::Appsflyer)
        _appsFlyer->SendEvent(eventName, eventData);
}

void AnalyticsManager::AddCommonParameters(AnalyticsParameters& eventData) const {
    const ProgressManager& progress = ProgressManager::Instance();
    eventData[Parameters::ClientTime] = GetClientTime();
    eventData[Parameters::SoftBalance] = progress.Coins;
    eventData[Parameters::HardBalance] = progress.Gems;
    eventData[Parameters::PlayerID] = DeviceId;
    // A setting that was never saved counts as on, because the default is 1.
    eventData[Parameters::SoundSettings] = int(Store::Get().GetInt(SoundManager::SoundsKey, 1) == 1);
    eventData[Parameters::MusicSettings] = int(Store::Get().GetInt(SoundManager::MusicKey, 1) == 1);
    eventData[Parameters::BattleCnt] = progress.GetBattleCount();
    // Rounds up, so 12.1 is reported as 13.
    eventData[Parameters::PlayTime] = int(std::ceil(progress.GetTimeInCurrentSession()));
    if (IsInStory())
        eventData[Parameters::LevelNumber] = progress.MapLevel;
    else
        eventData[Parameters::LevelNumber] = "";
    eventData[Parameters::AbGroup] = _remoteConfig ? _remoteConfig->GetAbGroup() : "";
}

// Reports under eventName but remembers under keyEvent. The flag is saved before sending: if the
// game stops in between, the event is lost rather than sent twice.
void AnalyticsManager::SendEventOnce(const std::string& eventName, const AnalyticsParameters& eventData,
                                     const std::string& keyEvent, AnalyticsProcessors sendTo) {
    std::string key;
    if (!NeedToSendEvent(keyEvent, key))
        return;
    MarkAsSent(key);
    SendEvent(eventName, eventData, sendTo);
}

// Also hands out the Store key, so that MarkAsSent sets the very flag that was checked.
bool AnalyticsManager::NeedToSendEvent(const std::string& eventName, std::string& key) {
    key = GetPrefsKeyWithName(eventName);
    return Store::Get().GetInt(key) == 0;
}

void AnalyticsManager::MarkAsSent(const std::string& key) {
    Store::Get().SetInt(key, 1);
    Store::Get().Save();
}

// The limits are exclusive: 2000 sends nothing, and 3500 sends the 2k and 3k events unless they
// went out before.
void AnalyticsManager::SendEventsEarnedCoins(float totalEarnedCoins) {
    for (std::size_t i = 0; i < CoinsToTrack.size(); ++i)
        if (totalEarnedCoins > float(CoinsToTrack[i]))
            SendEventOnce(EventsEarnedCoins[i], {}, EventsEarnedCoins[i], AnalyticsProcessors::Appsflyer);
}

// An unknown step keeps its number but gets the first name: 20 goes out with "1_video_watched".
void AnalyticsManager::SendTutorialEvent(int stepIndex) {
    SendEvent(AnalyticsEvents::Tutorial,
              {{Parameters::StepName, AnalyticsEvents::GetTutorStepName(stepIndex)},
               {Parameters::StepNumber, stepIndex}},
              FirebaseAndAppmetrica);
}

void AnalyticsManager::SendItemFlowEvent(const std::string& itemType, int amount, const std::string& action,
                                         const std::string& category, const std::string& source) {
    SendEvent(AnalyticsKeys::ITEM_FLOW,
              {{Parameters::ItemID, StringExtension::RemoveCharsWhiteSpace(itemType)},
               {Parameters::Category, category},
               {Parameters::Source, source},
               {Parameters::Value, amount},
               {Parameters::Screen, GetScreenName()},
               {Parameters::Action, action}},
              FirebaseAndAppmetrica);
}

// Creates an empty set on first use. The reference points into the cache, so don't use it after
// ClearEventParams for the same name.
AnalyticsParameters& AnalyticsManager::GetEventParameters(const std::string& eventName) {
    return _cachedEventParameters[eventName];
}

void AnalyticsManager::ClearEventParams(const std::string& eventName) {
    _cachedEventParameters.erase(eventName);
}

// Only Firebase receives user properties here; other bits in sendTo have no effect.
void AnalyticsManager::SetUserProperty(const std::string& propertyName, const std::string& propertyValue,
                                       AnalyticsProcessors sendTo) {
    if (_firebase && sendTo & AnalyticsProcessors::Firebase)
        _firebase->SetUserProperty(propertyName, propertyValue);
}

void AnalyticsManager::SendPendingEvents() {
    if (_appMetrica)
        _appMetrica->SendPendingEvents();
}

void AnalyticsManager::SendTechData() {
    const auto info = engine::DeviceInfo::Get();
    SendEventOnce(AnalyticsKeys::TechData,
                  {{Parameters::Ram, info.memoryMB},
                   {Parameters::GPUName, info.graphics},
                   {Parameters::CPUName, info.processor},
                   {Parameters::CPUCores, info.processorCount},
                   {Parameters::CPUFreq, info.processorMHz},
                   {Parameters::Resolution, info.resolution},
                   {Parameters::Density, info.dotsPerInch}},
                  "tech_data", FirebaseAndAppmetrica);
}

void AnalyticsManager::TrackAbGroupChanged(const engine::Dictionary<std::string, std::string>& change) {
    const auto shortened = ShortenConfig(change);
    // Each pair of the change becomes a parameter of its own, named by its key.
    SendEvent("ab_group", {shortened.begin(), shortened.end()}, FirebaseAndAppmetrica);
    SendPendingEvents();
}

// Works on a copy, so the data that other listeners see stays whole. Only the value named "config"
// is shortened.
engine::Dictionary<std::string, std::string> AnalyticsManager::ShortenConfig(
    engine::Dictionary<std::string, std::string> change) {
    constexpr int LongestConfig = 100;
    for (auto& [name, value] : change)
        if (name == "config")
            value = StringExtension::Shorten(value, LongestConfig);
    return change;
}

// The lower-case type name of UiManager's current window, or empty without one. Windows of
// UIManager aren't considered.
std::string AnalyticsManager::GetScreenName() {
    const UiManager* windows = UiManager::InstanceIfExist();
    const UiGeneralWidget* window = windows ? windows->CurrentWidget() : nullptr;
    return window ? StringExtension::ToLower(window->GetType().GetFullName()) : "";
}

// A window called "shop" is reported as "window_shop". Types other than popup and window are
// ignored.
void AnalyticsManager::OnPopupShow(WidgetType type, const std::string& popupName,
                                   const std::string& showReason) {
    if (type == WidgetType::Popup)
        return SendPopup(popupName, showReason, "show");
    if (type == WidgetType::Window)
        SendWindow("window_" + popupName);
}

// Closing is reported for popups only; windows send just their opening.
void AnalyticsManager::OnPopupHide(WidgetType type, const std::string& popupName,
                                   const std::string& showReason, const std::string& result) {
    if (type == WidgetType::Popup)
        SendPopup(popupName, showReason, result);
}

void AnalyticsManager::SendWindow(const std::string& windowId) {
    SendEvent("open_window", {{"window_id", windowId}}, FirebaseAndAppmetrica);
    SendPendingEvents();
}

// Opening and closing share the event "pop_up" and differ by result, which is "show" on opening.
void AnalyticsManager::SendPopup(const std::string& popupName, const std::string& showReason,
                                 const std::string& result) {
    SendEvent(
        "pop_up",
        {{"pop_up_id", "popup_" + popupName}, {Parameters::SHOW_REASON, showReason}, {"result", result}},
        FirebaseAndAppmetrica);
    SendPendingEvents();
}

}
