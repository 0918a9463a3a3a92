/*
 * Declares the offer that opens the daily reward window on a press.
 */
#pragma once

#include "ui/legacy/menu/proposals/AnimatedProposal.h"

namespace GameFlow {

class ProposalDailyGift : public AnimatedProposal {
    FIELDS(ProposalDailyGift, AnimatedProposal)

public:
    void OpenProposal() override;
};

}
