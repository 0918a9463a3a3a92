/*
 * Plays its animation, if there is one, each time it is enabled. Opening a timer or video chest
 * also calls OnChestOpened and, unless disabled, plays a sound, while other types stop after the
 * base step.
 */
#include "ui/menu/proposals/AnimatedProposal.h"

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
    ProposalBase::OpenProposal();
    if (type != ProposalType::TimerChest && type != ProposalType::VideoChest)
        return;
    OnChestOpened();
    if (!IsDisableSoundOpenChest)
        SoundManager::Instance().PlayAudioWithKey("BLUE_CHEST");
}

}
