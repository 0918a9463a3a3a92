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

/// The template with which the older interface shows a kind of reward. It must have a GUIMissionReward.
struct EventMissionReward {
    FIELDS(EventMissionReward, void, rewardType, rewardTemplate)

    EventMissionRewardType rewardType{};
    Template<SceneObject> rewardTemplate;
};

/// Knows which game event is on, and for how long. A text like "1_221018_291018" says when an event runs: the
/// number of its type, the first day, and the day at whose beginning it ends. InGameAbTestData.h contains it.
class EventsManager : public SingletonComponent<EventsManager> {
    FIELDS(EventsManager, SingletonComponent<EventsManager>, eventsTemplates, missionRewardTemplates)

public:
    inline static Event<const EventBase&> OnEventTypeInitialize;
    inline static Event<GameEventType, GameEventType> OnEventTypeChanged;  ///< Passes the old and new type.
    inline static Event<int> OnEventTimerUpdated;  ///< Every second, with the seconds that are left.

    inline static Event<GameEventType> OnEventCompleted;  ///< Raised when the last reward was paid.

    std::vector<Template<EventBase>> eventsTemplates;  ///< One of them must have the type None.
    std::vector<EventMissionReward> missionRewardTemplates;

    const EventBase& GetCurrentGameEvent() const;
    bool IsDefaultEvent() const;  ///< Whether no event runs.

    /// Returns the event of this type. If there is none, returns the event of type None.
    Template<EventBase> EventByType(GameEventType type) const;
    /// Returns the template for a kind of reward, or an empty template if there is none.
    Template<SceneObject> RewardTemplateByType(EventMissionRewardType type) const;

    void StartEventsWithKey(const std::string& eventKey);
    GameEventType GetLastEventType() const { return GameEventType(_lastEventType.Get()); }
    DateTime GetEventStartDate() const { return _eventStartDate; }
    float GetEventTimeLeft() const { return _eventEndTimer.GetTimerInSeconds(); }

    void OnCreate() override;
    void OnEnable() override;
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
