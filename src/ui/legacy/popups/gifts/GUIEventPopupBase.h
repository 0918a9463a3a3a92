#pragma once

#include "progress/events/GameEventType.h"
#include "ui/legacy/popups/GUIPopup.h"
#include "ui/legacy/widgets/gifts/GUIMissionReward.h"

#include <deque>

namespace GameFlow {

class EventDailyMissionOldCell;
class SpriteProgressBar;
class TweenPosition;

/// The missions of an event, and a bar with rewards that fills with what they pay.
class GUIEventPopupBase : public GUIPopup {
    FIELDS(GUIEventPopupBase, GUIPopup, eventType, progressBar, progressText, timeLeftText, missionCellsRoots,
           missionOldTemplate, rewardsRoot, fillTime, effectRoot, effectOnChangeProgress,
           effectOnChangeProgressMoving)

public:
    inline static Event<GameEventType> OnEventCompleted;

    GameEventType eventType = GameEventType::None;
    Ref<SpriteProgressBar> progressBar;
    Ref<Text> progressText;
    Ref<Text> timeLeftText;
    std::vector<Ref<SceneObject>> missionCellsRoots;  ///< Where the missions lie.
    Template<EventDailyMissionOldCell> missionOldTemplate;

    Ref<SceneObject> rewardsRoot;  ///< As long as the bar.
    float fillTime = 3;            ///< Seconds.
    Ref<SceneObject> effectRoot;   ///< Where rewards of missions fly to.

    // While the bar fills: at that place, and on its end.
    EffectType effectOnChangeProgress = EffectType::None;
    EffectType effectOnChangeProgressMoving = EffectType::DailyStars;

    /// What a mission pays flies to the bar on an object with a tween. Then the action comes.
    void PlayMissionClaimEffect(TweenPosition& tween, EffectType type, std::function<void()> endAction);

    using GUIPopup::Show;
    void Show() override;

    void OnEnable() override;
    void OnDisable() override;
    void OnFrame() override;

protected:
    /// The last reward was paid.
    virtual void CompleteActions();

private:
    void RedrawProgressBar();
    void FillMissions();
    void FillIntermediateRewards();
    void ShowProgress(float value);
    void ChangeProgress();
    void CreateEffects();
    void DestroyEffects();
    void CheckImtermediateRewards();
    void GUIMissionReward_OnRewardCompleted(GUIMissionReward& reward);

    std::vector<Ref<EventDailyMissionOldCell>> _currentMissions;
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
