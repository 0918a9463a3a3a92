#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"
#include "foundation/windows/Popup.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class DailyMissionCell;
class SimpleButton;

/// A popup with today's three missions, and the chest that the player gets after taking all three rewards.
class DailyMissionsPopup : public Popup {
    FIELDS(DailyMissionsPopup, Popup, cellPrefab, cellsParent, progressBar, progressBarLabel,
           progressBarObject, claimButton, chestAnimation, chestAhead, chestTaken, takenColor, chestPosition,
           chestFinalTransform, shop, chestMoveAnimation, chestScaleUpAnimation, chestScaleDownAnimation,
           chestMoveVfx, chestIdleVfx)

public:
    static constexpr int MISSIONS_MAX_NUMBERS = 3;
    static constexpr const char* CHEST_ANIMATION_JUMP_NAME = "appear";
    static constexpr const char* CHEST_ANIMATION_IDLE_NAME = "idle";

    Template<DailyMissionCell> cellPrefab;
    Ref<SceneObject> cellsParent;

    // A bar and a text that show how many rewards were taken.
    Ref<Sprite> progressBar;
    Ref<Text> progressBarLabel;
    Ref<SceneObject> progressBarObject;

    // The chest. chestAhead is shown before the player has taken it, and chestTaken afterwards.
    Ref<SimpleButton> claimButton;
    Ref<SkeletonAnimation> chestAnimation;
    Ref<SceneObject> chestAhead;
    Ref<SceneObject> chestTaken;
    Color takenColor;

    // When the player takes the chest, it shrinks on its way to the shop, and then a new one appears.
    Ref<SceneObject> chestPosition;
    Ref<SceneObject> chestFinalTransform;
    Ref<SceneObject> shop;  ///< Visible only during the flight.
    Ref<SingleTweenAnimation> chestMoveAnimation;
    Ref<AnimationBase> chestScaleUpAnimation;
    Ref<AnimationBase> chestScaleDownAnimation;
    Ref<ParticleEffect> chestMoveVfx;
    Ref<ParticleEffect> chestIdleVfx;

    using Popup::Hide;
    using Popup::Show;
    void Show(const std::string& showReason) override;
    void Hide(const std::string& result) override;
    void OnCreate() override;

private:
    void ShowToday();
    void SetBar();
    void ShowChest();
    void ClaimButton_OnClick();
    Task<> Hop();
    Task<> FlyAway();

    std::vector<Ref<DailyMissionCell>> _dailyMissionCellList;
    bool _isHopping = false;
};

}
