#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "foundation/windows/animations/UiMovementAnimation.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class SimpleButton;

/// A panel with the chest for a tournament that was won. When the player takes the chest, it flies to the
/// other chests in the shop.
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
    Ref<Text> nameLabel;  ///< Name of the tournament. May be missing.
    /// The shop, to which the chest flies. Hops when the chest arrives. May be missing.
    Ref<SceneObject> shop;
    Ref<SceneObject> badge;  ///< A badge at the shop, which appears when the chest has arrived.

    void Show();
    void OnCreate() override;

private:
    void OnClaimClicked();
    Task<> FlyAway();
};

}
