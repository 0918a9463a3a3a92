#pragma once

#include "foundation/windows/animations/AnimationBase.h"
#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// An offer in the menu with an animation. Free chests also play a sound when the player presses them.
class AnimatedProposal : public ProposalBase {
    FIELDS(AnimatedProposal, ProposalBase, animation, IsDisableSoundOpenChest)

public:
    inline static Event<> OnChestOpened;

    Ref<AnimationBase> animation;
    bool IsDisableSoundOpenChest = false;

    void OpenProposal() override;
    void OnEnable() override;
};

}
