#pragma once

#include "ui/legacy/menu/proposals/AnimationProposalBase.h"

namespace GameFlow {

/// Opens a golden chest that was paid before, or sells one for coins. The chest is visible only while it
/// opens, so the button is elsewhere, for example in GoldchestPanel.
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
