#pragma once

#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// An offer that only leads to the shop. Shown while there is no other offer.
class ProposalChestShop : public ProposalBase {
    FIELDS(ProposalChestShop, ProposalBase)

public:
    void OpenProposal() override;
};

}
