#pragma once

#include "ui/legacy/menu/proposals/AnimationProposalBase.h"

namespace GameFlow {

/// Offers a golden chest for coins. It is visible only while it opens, so its window needs a button.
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
