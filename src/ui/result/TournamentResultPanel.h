#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "foundation/windows/animations/UiMovementAnimation.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class SimpleButton;

/// The chest for a tournament that was won. The player takes it, and it flies to the others.
class TournamentResultPanel : public Component {
    FIELDS(TournamentResultPanel, Component, claimButton, chestDefaultPosition, chestTransform,
           skeletonGraphic, moveAnimation, increaseScaleAnimation, decreaseScaleAnimation, claimChestVfx,
           nameLabel, shop, badge)

public:
    Event<> OnEndFlyChest;

    Ref<SimpleButton> claimButton;
    Ref<SceneObject> chestDefaultPosition;
    Ref<SceneObject> chestTransform;
    Ref<SkeletonAnimation> skeletonGraphic;
    Ref<UiMovementAnimation> moveAnimation;
    Ref<FromToScaleAnimation> increaseScaleAnimation;
    Ref<FromToScaleAnimation> decreaseScaleAnimation;
    Ref<ParticleEffect> claimChestVfx;
    Ref<Text> nameLabel;     ///< Of the cup, if that is seen.
    Ref<SceneObject> shop;   ///< Where the chest flies to, if that is seen. It hops when it has got it,
    Ref<SceneObject> badge;  ///< and tells that there is something, like in the menu.

    void Show();
    void OnCreate() override;

private:
    void OnClaimClicked();
    Task<> FlyAway();
};

}
