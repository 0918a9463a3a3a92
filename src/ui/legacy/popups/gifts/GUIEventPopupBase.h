#pragma once

#include "engine/core/Enum.h"
#include "progress/events/EventsManager.h"
#include "ui/legacy/popups/GUIPopup.h"
#include "ui/legacy/widgets/gifts/GUIMissionReward.h"

#include <deque>

namespace GameFlow {

DECLARE_ENUM(EffectType)
DECLARE_ENUM(EventMissionRewardType)
class EventDailyMissionOldCell;
class SpriteProgressBar;
class TweenPosition;

/// The object that contains the rewards of one type.
struct EventMissionRewardTransform {
    FIELDS(EventMissionRewardTransform, void, rewardType, parent)

    EventMissionRewardType rewardType{};
    Ref<SceneObject> parent;  ///< As wide as the progress bar.
};

struct EffectTranstormInfo {
    FIELDS(EffectTranstormInfo, void, effectType, effectRoot)

    EffectType effectType{};
    Ref<SceneObject> effectRoot;
};

/// Shows the missions of an event, and a progress bar with rewards. Missions, gifts and matches fill the bar.
class GUIEventPopupBase : public GUIPopup {
    FIELDS(GUIEventPopupBase, GUIPopup, eventType, progressBar, progressText, timeLeftText, missionCellsRoots,
           missionOldTemplate, rewardsRoots, fillTime, effectOnChangeProgress, effectOnChangeProgressMoving)

public:
    /// Raised when the final reward of the event was given. EventsManager listens to this event.
    inline static Event<GameEventType>& OnEventCompleted = EventsManager::OnEventCompleted;

    GameEventType eventType = GameEventType::None;
    Ref<SpriteProgressBar> progressBar;
    Ref<Text> progressText;
    Ref<Text> timeLeftText;
    std::vector<Ref<SceneObject>> missionCellsRoots;
    Template<EventDailyMissionOldCell> missionOldTemplate;

    std::vector<EventMissionRewardTransform> rewardsRoots;
    float fillTime = 3;  ///< Seconds in which the progress bar fills.

    // Effects while the bar fills: where the rewards of missions arrive, and at the moving end of the bar.
    EffectTranstormInfo effectOnChangeProgress;
    EffectTranstormInfo effectOnChangeProgressMoving;

    /// Returns the object that contains the rewards of a type, or null if there is none.
    SceneObject* RewardRootByType(EventMissionRewardType type) const;

    /// Moves the reward of a mission to the progress bar with an effect. Calls endAction when it arrives.
    void PlayMissionClaimEffect(TweenPosition& tween, EffectType type, std::function<void()> endAction);

    using GUIPopup::Show;
    void Show() override;

    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

protected:
    /// Called when the final reward was given. Closes the popup, unless the player has done so.
    virtual void CompleteActions();

    /// Called in each frame while the progress bar fills.
    virtual void ChangeProgress();

    /// Reports to analytics that a reward was given. Does nothing for the final reward of the event.
    virtual void SendRewardCompleteEvent(const EventMissionsRewardInfo& info);

private:
    void RedrawProgressBar();
    void FillMissions();
    void FillIntermediateRewards();
    void UpdateProgressText(float target, float current) const;
    static void CreateEffect(const EffectTranstormInfo& info, Ref<SceneObject>& effect);
    static void DestroyEffect(Ref<SceneObject>& effect);
    void DestroyEffects();
    void CheckImtermediateRewards();
    void GUIMissionReward_OnRewardCompleted(GUIMissionReward& reward);

    std::vector<Ref<GUIMissionReward>> _intermediateRewardsList;
    // Rewards that the bar has reached. The first one is being given to the player.
    std::deque<Ref<GUIMissionReward>> _inProgressRewards;

    // The state of the animation that moves the bar from the value that it showed before to the current one.
    float _lastProgressBarValue = 0;
    float _target = 0;
    float _speed = 0;
    float _delay = 0;
    Ref<SceneObject> _effectChange;
    Ref<SceneObject> _effectChangeMoving;
};

class GUIHalloweenPopup : public GUIEventPopupBase {
    FIELDS(GUIHalloweenPopup, GUIEventPopupBase)

public:
    using GUIEventPopupBase::Show;
    using GUIPopup::Hide;
    void Show() override;
    void Hide() override;
};

}
