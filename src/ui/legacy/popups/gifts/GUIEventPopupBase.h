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

/// Where the rewards of a kind lie.
struct EventMissionRewardTransform {
    FIELDS(EventMissionRewardTransform, void, rewardType, parent)

    EventMissionRewardType rewardType{};
    Ref<SceneObject> parent;  ///< As long as the bar.
};

/// An effect and its place.
struct EffectTranstormInfo {
    FIELDS(EffectTranstormInfo, void, effectType, effectRoot)

    EffectType effectType{};
    Ref<SceneObject> effectRoot;
};

/// The missions of an event, and a bar with rewards that fills with what they pay.
class GUIEventPopupBase : public GUIPopup {
    FIELDS(GUIEventPopupBase, GUIPopup, eventType, progressBar, progressText, timeLeftText, missionCellsRoots,
           missionOldTemplate, rewardsRoots, fillTime, effectOnChangeProgress, effectOnChangeProgressMoving)

public:
    /// The last reward of the event was paid. Heard by EventsManager.
    inline static Event<GameEventType>& OnEventCompleted = EventsManager::OnEventCompleted;

    GameEventType eventType = GameEventType::None;
    Ref<SpriteProgressBar> progressBar;
    Ref<Text> progressText;
    Ref<Text> timeLeftText;
    std::vector<Ref<SceneObject>> missionCellsRoots;  ///< Where the missions lie.
    Template<EventDailyMissionOldCell> missionOldTemplate;

    std::vector<EventMissionRewardTransform> rewardsRoots;
    float fillTime = 3;  ///< Seconds.

    // While the bar fills. Rewards of missions fly to the place of the first one; the other rides on the end
    // of the bar.
    EffectTranstormInfo effectOnChangeProgress;
    EffectTranstormInfo effectOnChangeProgressMoving;

    /// Or null.
    SceneObject* RewardRootByType(EventMissionRewardType type) const;

    /// What a mission pays flies to the bar on an object with a tween. Then the action comes.
    void PlayMissionClaimEffect(TweenPosition& tween, EffectType type, std::function<void()> endAction);

    /// Draws all missions again.
    void UpdateMissionsProgress() const;

    using GUIPopup::Show;
    void Show() override;

    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

protected:
    /// The last reward was paid.
    virtual void CompleteActions();

    /// The bar fills, a frame at a time.
    virtual void ChangeProgress();

    /// Reports a reward on the way.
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
    std::deque<Ref<GUIMissionReward>> _inProgressRewards;  // Reached; the first one is being paid.

    // The way of the bar from what it showed last to what the player has.
    float _lastProgressBarValue = 0;
    float _target = 0;
    float _speed = 0;
    float _delay = 0;
    Ref<SceneObject> _effectChange;
    Ref<SceneObject> _effectChangeMoving;
};

/// That of Halloween.
class GUIHalloweenPopup : public GUIEventPopupBase {
    FIELDS(GUIHalloweenPopup, GUIEventPopupBase)

public:
    using GUIEventPopupBase::Show;
    using GUIPopup::Hide;
    void Show() override;
    void Hide() override;
};

}
