#pragma once

#include "ui/legacy/menu/proposals/AnimatedProposal.h"

namespace GameFlow {

/// Offers a chest for watching a video.
class ProposalVideoChest : public AnimatedProposal {
    FIELDS(ProposalVideoChest, AnimatedProposal)

public:
    void OpenProposal() override;
    void ReloadProposal() override;
};

}
