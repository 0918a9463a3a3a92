#pragma once

#include "foundation/GameFlow.h"
#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "progress/ChestsType.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

class SimpleButton;

/// The chest for a tournament that was won. The player takes it, and it flies to the others.
class TournamentResultPanel : public Component {
    FIELDS(TournamentResultPanel, Component, claimButton, chestDefaultPosition, chestTransform,
           skeletonGraphic, chestType, moveAnimation, increaseScaleAnimation, decreaseScaleAnimation,
           claimChestVfx)

public:
    Event<> OnEndFlyChest;

    Ref<SimpleButton> claimButton;
    Ref<SceneObject> chestDefaultPosition;
    Ref<SceneObject> chestTransform;
    Ref<SkeletonAnimation> skeletonGraphic;
    std::vector<ChestsType> chestType = {ChestsType::Simple, ChestsType::Gold,
                                         ChestsType::Crystal};  ///< By the number of the tournament.
    Ref<AnimationBase> moveAnimation;
    Ref<FromToScaleAnimation> increaseScaleAnimation;
    Ref<FromToScaleAnimation> decreaseScaleAnimation;
    Ref<ParticleEffect> claimChestVfx;

    void Show();
    void OnCreate() override;

private:
    void OnClaimClicked();
    Task<> FlyAway();
};

}
