/*
 * Leads to the shop, then runs the common handling of ProposalBase.
 */
#include "ui/legacy/menu/proposals/ProposalChestShop.h"

namespace GameFlow {

COMPONENT(ProposalChestShop)

void ProposalChestShop::OpenProposal() {
    OpenShop();
    ProposalBase::OpenProposal();
}

}
