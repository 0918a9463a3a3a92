#pragma once

#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// Nothing is free at the moment, but the shop is open.
class ProposalChestShop : public ProposalBase {
    FIELDS(ProposalChestShop, ProposalBase)

public:
    void OpenProposal() override;
};

}
