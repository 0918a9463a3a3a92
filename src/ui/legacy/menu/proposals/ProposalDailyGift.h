#pragma once

#include "ui/legacy/menu/proposals/AnimatedProposal.h"

namespace GameFlow {

/// Offers today's gift.
class ProposalDailyGift : public AnimatedProposal {
    FIELDS(ProposalDailyGift, AnimatedProposal)

public:
    void OpenProposal() override;
};

}
