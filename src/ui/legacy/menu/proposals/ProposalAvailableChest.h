#pragma once

#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// Shows the most expensive chest that the player has and has not opened yet. Leads to the shop.
class ProposalAvailableChest : public ProposalBase {
    FIELDS(ProposalAvailableChest, ProposalBase, chestAnimation)

public:
    Ref<SkeletonAnimation> chestAnimation;

    void OpenProposal() override;
    void OnEnable() override;
};

}
