#pragma once

#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// Offers new upgrade cards in the shop.
class ProposalCards : public ProposalBase {
    FIELDS(ProposalCards, ProposalBase)

public:
    void OpenProposal() override;
};

}
