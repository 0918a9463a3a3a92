/*
 * Sends named events with parameters to up to three analytics services and writes them to the
 * Journal. The methods for tutorial steps, items, popups and device data build their own
 * parameters and then go through SendEvent, which adds the common ones and passes the result to
 * the chosen services. Construct supplies the services, and a null pointer means that the service
 * is left out. OnEnable connects the manager to the events of the windows, the game and the remote
 * configuration, so those reports need no direct call.
 */
#include "services/AnalyticsManager.h"

#include "engine/device/Device.h"
#include "engine/device/DeviceInfo.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/DateTime.h"
#include "foundation/DeviceInfo.h"
#include "foundation/extensions/StringExtension.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "services/AppMetricaServiceImplementor.h"
#include "services/AppsFlyerAnalyticsServiceImplementor.h"
#include "services/FirebaseAnalyticsServiceImplementor.h"
#include "services/RemoteConfigService.h"
#include "ui/framework/UiGeneralWidget.h"
#include "ui/framework/UiManager.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <cstdio>

namespace GameFlow {

COMPONENT(AnalyticsManager)

namespace {

// The month comes before the day. The text has 19 characters for a year of four digits, which fits
// the buffer with its closing zero.
std::string GetClientTime() {
    const DateTime now = DateTime::Now();
    char text[32];
    std::snprintf(text, sizeof text, "%02d/%02d/%04d %02d:%02d:%02d", now.GetMonth(), now.GetDay(),
                  now.GetYear(), now.GetHour(), now.GetMinute(), now.GetSecond());
    return text;
}

// Tells AddCommonParameters whether the map level means anything for the current level.
bool IsInStory() {
    const LevelType type = LevelManager::Instance().currentLevelType;
    return type == LevelType::StoryLevel || type == LevelType::LevelTutorial;
}

/// How reports call the window that the player sees, like "gameflow.hangarpopup".
std::string GetScreenName() {
    // Neither the window manager nor a current window has to exist; without them the name is
    // "none".
    const UiManager* windows = UiManager::InstanceIfExist();
    const UiGeneralWidget* window = windows ? windows->CurrentWidget() : nullptr;
    std::string name = window ? window->GetType().GetFullName() : "none";
    // tolower is undefined for negative values, which a plain char can have, hence the unsigned
    // parameter.
    std::ranges::transform(name, name.begin(),
                           [](unsigned char letter) { return char(std::tolower(letter)); });
    return name;
}

// The names carry their step number, counted from 1, so step 3 lies at index 2. A new entry in the
// middle would shift the steps behind it.
constexpr std::array TutorialSteps = {"1_video_watched",
                                      "2_match_start",
                                      "3_targeting",
                                      "4_first_shot",
                                      "5_bot_first_shot",
                                      "6_change_weapon",
                                      "7_choose_weapon",
                                      "8_second_shot",
                                      "9_bot_second_shot",
                                      "10_drive",
                                      "11_box_pick_up",
                                      "12_second_change_weapon",
                                      "13_second_choose_weapon",
                                      "14_third_shot",
                                      "15_bot_third_shot",
                                      "16_complete",
                                      "17_chest"};

}

// Has to run before OnEnable, which subscribes to the remote configuration only if it is set by
// then. The pointers are stored without taking ownership.
void AnalyticsManager::Construct(FirebaseAnalyticsServiceImplementor* firebase,
                                 AppMetricaServiceImplementor* appMetrica,
                                 AppsFlyerAnalyticsServiceImplementor* appsFlyer,
                                 RemoteConfigService* remoteConfig) {
    _firebase = firebase;
    _appMetrica = appMetrica;
    _appsFlyer = appsFlyer;
    _remoteConfig = remoteConfig;
}

void AnalyticsManager::OnCreate() {
    SingletonComponent::OnCreate();
    // The id comes through a callback. If that runs later, events sent until then carry the
    // DeviceId as it was before, and the manager has to stay alive until the answer arrives.
    if (Device::Exists())
        DeviceInfo::RequestDeviceId([this](const std::string& id) { DeviceId = id; });
}

void AnalyticsManager::OnEnable() {
    GameManager::SendTechDataRequested.Add(this, &AnalyticsManager::SendTechData);
    UiManager::Instance().OnPopupShow.Add(this, &AnalyticsManager::OnPopupShow);
    UiManager::Instance().OnPopupHide.Add(this, &AnalyticsManager::OnPopupHide);
    if (_remoteConfig)
        _remoteConfig->abGroupDataChangedCallback.Add(this, &AnalyticsManager::TrackAbGroupChanged);
}

void AnalyticsManager::OnDisable() {
    GameManager::SendTechDataRequested.Remove(this, &AnalyticsManager::SendTechData);
    if (_remoteConfig)
        _remoteConfig->abGroupDataChangedCallback.Remove(this, &AnalyticsManager::TrackAbGroupChanged);
}

// The parameters are taken by value, so the common ones added here do not end up in the caller's
// map, for example one from GetEventParameters.
void AnalyticsManager::SendEvent(const std::string& eventName, AnalyticsParameters eventData,
                                 AnalyticsProcessors sendTo) {
    // Has to come first, so that the Journal and the services get the same complete set.
    AddCommonParameters(eventData);
    // Does not depend on sendTo, so an event for no service is still written down.
    Journal::Write("analytics", eventName, eventData);
    // sendTo is a set of bits, so one call can reach several services. A service gets the event if
    // it exists and its bit is set.
    if (_firebase && sendTo & AnalyticsProcessors::Firebase)
        _firebase->SendEvent(eventName, eventData);
    if (_appMetrica && sendTo & AnalyticsProcessors::Appmetrica)
        _appMetrica->SendEvent(eventName, eventData);
    if (_appsFlyer && sendTo & AnalyticsProcessors::Appsflyer)
        _appsFlyer->SendEvent(eventName, eventData);
}

// Assigns by key, so a parameter of the caller with one of these names is replaced.
void AnalyticsManager::AddCommonParameters(AnalyticsParameters& eventData) const {
    const ProgressManager& progress = ProgressManager::Instance();
    eventData["client_time"] = GetClientTime();
    eventData["soft_balance"] = progress.Coins;
    eventData["hard_balance"] = progress.Gems;
    eventData["player_id"] = DeviceId;
    // A setting that was not stored yet counts as on. The event gets 1 for on and 0 for any other
    // stored value.
    eventData["sound_settings"] = int(Store::Get().GetInt(SoundManager::SoundsKey, 1) == 1);
    eventData["music_settings"] = int(Store::Get().GetInt(SoundManager::MusicKey, 1) == 1);
    eventData["battle_cnt"] = progress.GetBattleCount();
    // Rounds up, so 12.1 is sent as 13.
    eventData["play_time"] = int(std::ceil(Time::RealNow()));
    // Both branches set the parameter, so events have it outside the story too.
    if (IsInStory())
        eventData["level_number"] = progress.MapLevel;
    else
        eventData["level_number"] = "";
    eventData["ab_group"] = _remoteConfig ? _remoteConfig->GetAbGroup() : "";
}

// The key, not the event's name, decides what counts as already sent: the same event can go out
// once for each of several keys.
void AnalyticsManager::SendEventOnce(const std::string& eventName, const AnalyticsParameters& eventData,
                                     const std::string& keyEvent, AnalyticsProcessors sendTo) {
    const std::string key = "TrackedEvent:" + keyEvent;
    if (Store::Get().GetInt(key) != 0)
        return;
    // Marked before sending, so a call with the same key from within SendEvent returns at once.
    Store::Get().SetInt(key, 1);
    SendEvent(eventName, eventData, sendTo);
}

// Takes the total, not the latest gain. A total of 3500 sends the events for 2 and 3 thousand if
// they are still due; exactly 2000 sends none. Calling it again with a higher total sends just
// what is new.
void AnalyticsManager::SendEventsEarnedCoins(float totalEarnedCoins) {
    for (const int thousands : {2, 3, 4})
        if (totalEarnedCoins > float(thousands * 1000)) {
            const std::string name = "soft_" + std::to_string(thousands) + "k_reached";
            SendEventOnce(name, {}, name, AnalyticsProcessors::Appsflyer);
        }
}

void AnalyticsManager::SendTutorialEvent(int stepIndex) {
    // A number outside 1 to 17 uses the first name, which keeps the index within the array, while
    // step_number carries the number as given.
    const bool isKnown = stepIndex >= 1 && stepIndex <= int(TutorialSteps.size());
    SendEvent(
        "tutorial",
        {{"step_name", TutorialSteps[isKnown ? std::size_t(stepIndex - 1) : 0]}, {"step_number", stepIndex}},
        FirebaseAndAppmetrica);
}

// The screen is read during the call, so report the item while the window it belongs to is still
// the current one.
void AnalyticsManager::SendItemFlowEvent(const std::string& itemType, int amount, const std::string& action,
                                         const std::string& category, const std::string& source) {
    SendEvent("item_flow",
              {{"item_id", StringExtension::RemoveCharsWhiteSpace(itemType)},
               {"category", category},
               {"source", source},
               {"value", amount},
               {"screen", GetScreenName()},
               {"action", action}},
              FirebaseAndAppmetrica);
}

AnalyticsParameters& AnalyticsManager::GetEventParameters(const std::string& eventName) {
    // Creates an empty entry for a new name. The reference stays valid when other events are
    // added, until ClearEventParams removes this entry.
    return _cachedEventParameters[eventName];
}

void AnalyticsManager::ClearEventParams(const std::string& eventName) {
    _cachedEventParameters.erase(eventName);
}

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
    // The request may come repeatedly; the fixed key lets the data through once.
    SendEventOnce("tech_data",
                  {{"ram", info.memoryMB},
                   {"gpu_name", info.graphics},
                   {"cpu_name", info.processor},
                   {"cpu_cores", info.processorCount},
                   {"cpu_freq", info.processorMHz},
                   {"resolution", info.resolution},
                   {"density", info.dotsPerInch}},
                  "tech_data", FirebaseAndAppmetrica);
}

// Passes on what has changed about the player's test group as parameters of one event.
void AnalyticsManager::TrackAbGroupChanged(const std::map<std::string, std::string>& change) {
    constexpr std::size_t LongestConfig = 100;
    AnalyticsParameters eventData(change.begin(), change.end());
    // Looked up in the change, so that a missing config is not added as a parameter. A text of 250
    // bytes is cut to 100, one of 40 stays whole.
    if (const auto config = change.find("config"); config != change.end())
        eventData["config"] = config->second.substr(0, LongestConfig);
    SendEvent("ab_group", eventData, FirebaseAndAppmetrica);
    SendPendingEvents();
}

// Popups are reported when they open and when they close, windows only when they open. Other types
// of widgets send nothing.
void AnalyticsManager::OnPopupShow(WidgetType type, const std::string& popupName,
                                   const std::string& showReason) {
    if (type == WidgetType::Popup)
        return SendPopup(popupName, showReason, "show");
    if (type == WidgetType::Window) {
        SendEvent("open_window", {{"window_id", "window_" + popupName}}, FirebaseAndAppmetrica);
        SendPendingEvents();
    }
}

void AnalyticsManager::OnPopupHide(WidgetType type, const std::string& popupName,
                                   const std::string& showReason, const std::string& result) {
    if (type == WidgetType::Popup)
        SendPopup(popupName, showReason, result);
}

// Opening and closing share one event name and differ in the result: "show" for opening, and for
// closing what OnPopupHide was given.
void AnalyticsManager::SendPopup(const std::string& popupName, const std::string& showReason,
                                 const std::string& result) {
    SendEvent("pop_up",
              {{"pop_up_id", "popup_" + popupName}, {"show_reason", showReason}, {"result", result}},
              FirebaseAndAppmetrica);
    SendPendingEvents();
}

}
