/*
 * Opens the cards view of the shop window, then runs the common handling of ProposalBase.
 */
#include "ui/legacy/menu/proposals/ProposalCards.h"

#include "foundation/windows/UiManager.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

COMPONENT(ProposalCards)

void ProposalCards::OpenProposal() {
    UiManager::Instance().Get<ShopWindow>().ShowCardsWindow();
    ProposalBase::OpenProposal();
}

}
