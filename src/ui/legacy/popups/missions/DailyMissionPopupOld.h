#pragma once

#include "ui/legacy/popups/GUIPopup.h"

#include <vector>

namespace GameFlow {

class DailyMissionOldCell;
class SpriteProgressBar;
class TweenColor;

/// Shows the three daily missions, and a chest for completing all of them.
class DailyMissionPopupOld : public GUIPopup {
    FIELDS(DailyMissionPopupOld, GUIPopup, dailyMissionOldCellTemplate, cellObjects, progressBar,
           progressBarLabel, claimButton, progressBarObject, chestAnimation, chestPosition, chestColor,
           chestFinalTransform, chestEffect)

public:
    inline static Event<> OnClaim;

    static constexpr const char* CHEST_ANIMATION_JUMP_NAME = "appear";
    static constexpr const char* CHEST_ANIMATION_IDLE_NAME = "idle";
    static constexpr float BEGIN_CHEST_SCALE = 0.45f;
    static constexpr float TOP_CHEST_SCALE = 0.6f;
    static constexpr float END_CHEST_SCALE = 0.01f;
    static constexpr float CHEST_MOVING_DURATION = 0.4f;  ///< Seconds in which the chest flies away.
    static constexpr float CHEST_EFFECT_SCALE = 1.5f;

    Template<DailyMissionOldCell> dailyMissionOldCellTemplate;
    std::vector<Ref<SceneObject>> cellObjects;

    Ref<SceneObject> progressBarObject;
    Ref<SpriteProgressBar> progressBar;
    Ref<Text> progressBarLabel;
    /// A button that replaces the progress bar when the chest can be claimed.
    Ref<SimpleButton> claimButton;

    Ref<SkeletonAnimation> chestAnimation;
    Ref<SceneObject> chestPosition;  ///< The object that contains the chest and moves with it.
    Ref<TweenColor> chestColor;
    Ref<SceneObject> chestFinalTransform;  ///< The place to which the chest flies.
    Ref<SceneObject> chestEffect;

    using GUIPopup::Hide;
    using GUIPopup::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
    void Hide() override;

    void OnCreate() override;
    void OnEnable() override;

private:
    void SetBar();
    void InitializeDailyMissionCells();
    void ClaimButton_OnClick();
    Task<> FlyAwayWithChest();

    Ref<SceneObject> _idleEffect;
};

}
