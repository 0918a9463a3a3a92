/*
 * Declares an animated offer that adds nothing but its own reaction to a press.
 */
#pragma once

#include "ui/menu/proposals/AnimatedProposal.h"

namespace GameFlow {

/// Today's gift is ready.
class ProposalDailyGift : public AnimatedProposal {
    FIELDS(ProposalDailyGift, AnimatedProposal)

public:
    void OpenProposal() override;
};

}
