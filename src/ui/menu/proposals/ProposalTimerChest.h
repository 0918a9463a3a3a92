#pragma once

#include "ui/menu/proposals/AnimatedProposal.h"

namespace GameFlow {

/// The free chest of the shop, or how long it still takes.
class ProposalTimerChest : public AnimatedProposal {
    FIELDS(ProposalTimerChest, AnimatedProposal, timerLabel)

public:
    Ref<Text> timerLabel;

    void OpenProposal() override;
    void OnEnable() override;
};

}
