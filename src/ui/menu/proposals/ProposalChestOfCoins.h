#pragma once

#include "ui/menu/proposals/AnimationProposalBase.h"

namespace GameFlow {

/// A golden chest for coins. It is only seen while it opens; whoever offers it has a button for that.
class ProposalChestOfCoins : public AnimationProposalBase {
    FIELDS(ProposalChestOfCoins, AnimationProposalBase, shopItemID)

public:
    std::string shopItemID = "gold.chest";

    void OnCreate() override;
    void OpenProposal() override;

private:
    void OpenChest();
};

}
