#pragma once

#include "ui/legacy/menu/proposals/AnimatedProposal.h"

namespace GameFlow {

/// Offers the free chest of the shop, and shows the time until there is one.
class ProposalTimerChest : public AnimatedProposal {
    FIELDS(ProposalTimerChest, AnimatedProposal, timerLabel)

public:
    Ref<Text> timerLabel;

    void OpenProposal() override;
    void OnEnable() override;
};

}
