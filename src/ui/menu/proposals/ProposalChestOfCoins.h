#pragma once

#include "ui/menu/proposals/AnimationProposalBase.h"

namespace GameFlow {

/// A golden chest for coins. No menu offers it, so it is a button by itself:
/// ./play --show ProposalPanel.ChestOfCoins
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
