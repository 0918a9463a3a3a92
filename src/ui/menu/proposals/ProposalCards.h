#pragma once

#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// There are new upgrade cards in the shop.
class ProposalCards : public ProposalBase {
    FIELDS(ProposalCards, ProposalBase)

public:
    void OpenProposal() override;
};

}
