/*
 * Turns a text key into the current game event and keeps its end timer running. OnCreate first
 * sets the event of type None, so that one is in place before the test data brings a key.
 * StartEventsWithKey checks the key, compares its dates with the time, stores the type and starts
 * the timer; InitializeEvent then picks the template and tells the listeners. A key that fails a
 * check leaves the current event, dates and timer as they were.
 */
#include "progress/events/EventsManager.h"

#include "engine/core/Log.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "progress/events/EventBase.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"

#include <algorithm>
#include <optional>
#include <sstream>

namespace GameFlow {

COMPONENT(EventsManager)

namespace {

/// Indices of the parts of a text like "1_221018_291018".
enum KeyPart { EVENT_KEY_INDEX, DATE_FROM_START_INDEX, DATE_TO_START_INDEX, KeyPartCount };

// Two separators in a row give an empty part, but a separator at the end adds none: "1_221018_"
// has two parts and so fails the count in StartEventsWithKey.
std::vector<std::string> Split(const std::string& key) {
    std::istringstream text(key);
    std::vector<std::string> parts;
    for (std::string part; std::getline(text, part, '_');)
        parts.push_back(part);
    return parts;
}

/// Returns midnight of a day like "271018", or nothing if the text is wrong.
std::optional<DateTime> ReadDate(const std::string& sourceDate) {
    const bool hasOnlyDigits = sourceDate.find_first_not_of("0123456789") == sourceDate.npos;
    const auto read = [&](int place) { return StringExtension::ParseInt(sourceDate.substr(place, 2), 0); };
    // Size and digits are checked before read takes its piece, so substr stays inside the text. A
    // text of another form gets month 0 and is refused below.
    const int month = hasOnlyDigits && sourceDate.size() == 6 ? read(2) : 0;
    if (month < 1 || month > 12) {
        Log::Error("Can't parse event date. Incorrect date format: " + sourceDate);
        return {};
    }
    const DateTime first(2000 + read(4), month, 1, 0, 0, 0, DateTime::Kind::Local);
    // Adding days to the first of the month reveals a day that the month lacks. "271018" gives 1
    // October 2018 plus 26 days, the 27th, but "310218" gives 1 February plus 30 days, which is 3
    // March, so the month differs. Day 00 falls into the month before.
    const DateTime day = first.AddDays(read(0) - 1);
    if (day.GetMonth() != month) {
        Log::Error("Can't parse event date. Incorrect day: " + sourceDate);
        return {};
    }
    return day;
}

/// Returns the time of the last check of the clock, or the present time if there is no internet connection.
DateTime GetNow() {
    return NetworkReachabilityHandler::Instance().GetNetworkStatus() == Reachability::None
               ? ProposalManager::DateTimeNowWithOffSet()
               : ProgressManager::Instance().LastServerTime;
}

}

void EventsManager::OnCreate() {
    SingletonComponent::OnCreate();
    InitializeEvent(GameEventType::None);
}

void EventsManager::OnEnable() {
    Listen(OnEventCompleted, &EventsManager::CompleteEvent);
    Listen(_eventEndTimer.OnTimerChanged, [](int seconds) { OnEventTimerUpdated(seconds); });
    Listen(ProgressManager::OnAbTestInitialized, [this] {
        const InGameAbTestData& tuning = ProgressManager::Instance().GetInGameAbTestData();
        StartEventsWithKey(CustomDebug::IsEnabled() ? tuning.gameEventKeyTestAndroid
                                                    : tuning.gameEventKeyAndroid);
    });
}

void EventsManager::OnFrame() {
    _eventEndTimer.UpdateTimer(Time::Delta());
}

const EventBase& EventsManager::GetCurrentGameEvent() const {
    return *_currentGameEvent;
}

bool EventsManager::IsDefaultEvent() const {
    return !_currentGameEvent || _currentGameEvent->type == GameEventType::None;
}

Template<EventBase> EventsManager::EventByType(GameEventType type) const {
    const auto found =
        std::ranges::find(eventsTemplates, type, [](const auto& event) { return event->type; });
    if (found != eventsTemplates.end())
        return *found;
    // The search is repeated once at most, because a failed search for None ends with an empty
    // template.
    return type == GameEventType::None ? Template<EventBase>() : EventByType(GameEventType::None);
}

Template<SceneObject> EventsManager::RewardTemplateByType(EventMissionRewardType type) const {
    const auto found = std::ranges::find(missionRewardTemplates, type, &EventMissionReward::rewardType);
    return found == missionRewardTemplates.end() ? Template<SceneObject>() : found->rewardTemplate;
}

// If there is no such event, another one is used, because GetCurrentGameEvent always needs an event.
void EventsManager::InitializeEvent(GameEventType type) {
    if (eventsTemplates.empty())
        return;
    _currentGameEvent = EventByType(type);
    // EventByType may have answered with the None event, so a found template must still be
    // compared with the wanted type.
    if (!_currentGameEvent || _currentGameEvent->type != type)
        CustomDebug::LogWarning("Can't find event with type " + std::string(NameOf(type)));
    if (!_currentGameEvent)
        _currentGameEvent = eventsTemplates.back();
    OnEventTypeInitialize(*_currentGameEvent);
}

void EventsManager::StartEventsWithKey(const std::string& eventKey) {
    const std::vector<std::string> parts = Split(eventKey);
    if (parts.size() != KeyPartCount)
        return Log::Error("Can't parse event date. Incorrect key: " + eventKey);
    const int number = StringExtension::ParseInt(parts[EVENT_KEY_INDEX], -1);
    if (number < 0)
        return;
    const std::optional<DateTime> start = ReadDate(parts[DATE_FROM_START_INDEX]);
    const std::optional<DateTime> end = ReadDate(parts[DATE_TO_START_INDEX]);
    if (!start || !end)
        return;
    if (*end < *start)
        return Log::Error("Can't start an event that ends before it begins: " + eventKey);
    _eventStartDate = *start;
    _eventEndDate = *end;

    ProgressManager::Instance().CheckServerTime();
    const DateTime now = GetNow();
    // Both ends count: with "1_221018_291018" the event runs from midnight of 22 October until
    // midnight at the start of 29 October, so the 28th is its last full day.
    const bool isRunning = _eventStartDate <= now && now <= _eventEndDate;
    const GameEventType type = isRunning ? GameEventType(number) : GameEventType::None;
    // Comes before InitializeEvent, so that the old event's saved data is cleared before listeners
    // hear of the new one.
    ChangeLastEventType(type);
    if (type != GameEventType::None)
        _eventEndTimer.InitializeTimer(float(_eventEndDate - ProposalManager::DateTimeNowWithOffSet()), true);
    // Tests the number from the key, because type is None as long as the event lies in the future.
    if (number != int(GameEventType::None) && _eventStartDate > now)
        AnnounceStart();
    InitializeEvent(type);
}

void EventsManager::CompleteEvent(GameEventType type) const {
    if (GetCurrentGameEvent().type == type)
        GetCurrentGameEvent().CompleteEvent();
}

void EventsManager::ChangeLastEventType(GameEventType type) {
    const GameEventType last = GetLastEventType();
    if (last == type)
        return;
    // Listeners run before the new type is saved, so GetLastEventType still gives them the old
    // one. Going from None to Halloween clears nothing; going from Halloween to None does.
    OnEventTypeChanged(last, type);
    if (last != GameEventType::None)
        EventBase::ClearPrefs();
    _lastEventType = int(type);
}

void EventsManager::AnnounceStart() const {
    if (EventBase::IsStartNotificationRegistered)
        return;
    EventBase::IsStartNotificationRegistered = true;
    NotificationManager::Instance().UpdateNotifications();
}

}
