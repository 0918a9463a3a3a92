#pragma once

#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// The best chest that the player has not opened yet.
class ProposalAvailableChest : public ProposalBase {
    FIELDS(ProposalAvailableChest, ProposalBase, chestAnimation)

public:
    Ref<SkeletonAnimation> chestAnimation;

    void OpenProposal() override;
    void OnEnable() override;
};

}
