/*
 * Starts an optional animation when the offer is enabled, and announces pressed chests through a
 * static event.
 */
#include "ui/legacy/menu/proposals/AnimatedProposal.h"

#include "foundation/audio/SoundManager.h"
#include "progress/ProposalTypes.h"

namespace GameFlow {

COMPONENT(AnimatedProposal)

void AnimatedProposal::OnEnable() {
    ProposalBase::OnEnable();
    if (animation)
        animation->PlayAnimationAsync();
}

void AnimatedProposal::OpenProposal() {
    using enum ProposalType;
    ProposalBase::OpenProposal();
    const bool isFree = type == TimerChest || type == DailyChest || type == VideoChest;
    // ChestOfCoins raises the event but has no sound here. Types outside these four only get the
    // base class's handling.
    if (isFree || type == ChestOfCoins)
        OnChestOpened();
    if (isFree && !IsDisableSoundOpenChest)
        SoundManager::Instance().PlayAudioWithKey("BLUE_CHEST");
}

}
