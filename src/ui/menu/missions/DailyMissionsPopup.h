#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"
#include "foundation/windows/Popup.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class DailyMissionCell;
class SimpleButton;

/// Shows today's three missions, and the chest that the player gets after taking all three rewards.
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

    // Show how many rewards were taken.
    Ref<Sprite> progressBar;
    Ref<Text> progressBarLabel;
    Ref<SceneObject> progressBarObject;

    // The chest, and the objects around it before (chestAhead) and after it was taken (chestTaken).
    Ref<SimpleButton> claimButton;
    Ref<SkeletonAnimation> chestAnimation;
    Ref<SceneObject> chestAhead;
    Ref<SceneObject> chestTaken;
    Color takenColor;

    // When the player takes the chest, it shrinks and flies to the shop, and then a new one appears.
    Ref<SceneObject> chestPosition;
    Ref<SceneObject> chestFinalTransform;
    Ref<SceneObject> shop;  ///< Appears at the end of the chest's way while the chest flies there.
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
