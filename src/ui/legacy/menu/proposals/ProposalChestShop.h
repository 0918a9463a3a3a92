#pragma once

#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// Leads to the shop while there is no other offer.
class ProposalChestShop : public ProposalBase {
    FIELDS(ProposalChestShop, ProposalBase)

public:
    void OpenProposal() override;
};

}
