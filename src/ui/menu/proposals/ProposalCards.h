#pragma once

#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// Offers new upgrade cards in the shop.
class ProposalCards : public ProposalBase {
    FIELDS(ProposalCards, ProposalBase)

public:
    void OpenProposal() override;
};

}
