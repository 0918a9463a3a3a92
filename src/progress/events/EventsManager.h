#pragma once

#include "foundation/DateTime.h"
#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "progress/events/GameEventType.h"
#include "progress/GUITimer.h"

namespace GameFlow {

DECLARE_ENUM(EventMissionRewardType)
class EventBase;

/// How the older interface shows a kind of reward: a template with a GUIMissionReward.
struct EventMissionReward {
    FIELDS(EventMissionReward, void, rewardType, rewardTemplate)

    EventMissionRewardType rewardType{};
    Template<SceneObject> rewardTemplate;
};

/// Knows which event runs, and how long. When one runs is set from afar, with a key like "1_221018_291018":
/// the number of its type, the first day, and the day on which it is over.
class EventsManager : public SingletonComponent<EventsManager> {
    FIELDS(EventsManager, SingletonComponent<EventsManager>, eventsTemplates, missionRewardTemplates)

public:
    inline static Event<const EventBase&> OnEventTypeInitialize;
    inline static Event<GameEventType, GameEventType> OnEventTypeChanged;  ///< Old, new.
    inline static Event<int> OnEventTimerUpdated;                          ///< Seconds that are left.

    /// Its last reward was paid. If it is the current event, it is completed then.
    inline static Event<GameEventType> OnEventCompleted;

    std::vector<Template<EventBase>> eventsTemplates;  ///< One of type None, too.
    std::vector<EventMissionReward> missionRewardTemplates;

    const EventBase& GetCurrentGameEvent() const;
    bool IsDefaultEvent() const;  ///< None runs.

    /// The event of that type, or that of type None.
    Template<EventBase> EventByType(GameEventType type) const;
    Template<SceneObject> RewardTemplateByType(EventMissionRewardType type) const;  ///< Or none.

    void StartEventsWithKey(const std::string& eventKey);
    GameEventType GetLastEventType() const { return GameEventType(_lastEventType.Get()); }
    DateTime GetEventStartDate() const { return _eventStartDate; }
    float GetEventTimeLeft() const { return _eventEndTimer.GetTimerInSeconds(); }

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

private:
    void InitializeEvent(GameEventType type);
    void CompleteEvent(GameEventType type) const;
    void ChangeLastEventType(GameEventType type);
    void AnnounceStart() const;

    Template<EventBase> _currentGameEvent;
    DateTime _eventStartDate;
    DateTime _eventEndDate;
    GUITimer _eventEndTimer;
    Saved<int> _lastEventType{"last_event_type"};
};

}
