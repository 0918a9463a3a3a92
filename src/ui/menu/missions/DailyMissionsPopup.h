#pragma once

#include "foundation/windows/animations/SingleTweenAnimation.h"
#include "foundation/windows/Popup.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class DailyMissionCell;
class SimpleButton;

/// Today's three missions, and the chest for whoever has taken the rewards of all three.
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

    // How many rewards were taken.
    Ref<Sprite> progressBar;
    Ref<Text> progressBarLabel;
    Ref<SceneObject> progressBarObject;

    // The chest, and what stands around it before and after it was taken.
    Ref<SimpleButton> claimButton;
    Ref<SkeletonAnimation> chestAnimation;
    Ref<SceneObject> chestAhead;
    Ref<SceneObject> chestTaken;
    Color takenColor;

    // It shrinks and flies to the shop, and a new one drops in.
    Ref<SceneObject> chestPosition;
    Ref<SceneObject> chestFinalTransform;
    Ref<SceneObject> shop;  ///< Lights up there as long as the chest is on its way.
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
