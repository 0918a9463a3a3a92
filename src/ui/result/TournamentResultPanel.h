#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "foundation/windows/animations/UiMovementAnimation.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class SimpleButton;

/// The chest for a tournament that was won. When the player takes the chest, it flies to the shop.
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
    Ref<Text> nameLabel;     ///< Can be null.
    Ref<SceneObject> shop;   ///< The chest flies there, and the shop hops when it arrives. Can be null.
    Ref<SceneObject> badge;  ///< Appears at the shop when the chest has arrived.

    void Show();
    void OnCreate() override;

private:
    void OnClaimClicked();
    Task<> FlyAway();
};

}
