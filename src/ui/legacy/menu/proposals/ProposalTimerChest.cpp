/*
 * Shows the waiting time for the free chest and leads to the shop on a press.
 */
#include "ui/legacy/menu/proposals/ProposalTimerChest.h"

#include "progress/ProposalManager.h"

namespace GameFlow {

COMPONENT(ProposalTimerChest)

void ProposalTimerChest::OnEnable() {
    AnimatedProposal::OnEnable();
    // This text stays until the first ProposalTimeChange event replaces it with a time.
    timerLabel->SetText("ui.proposals.available");
    Listen(ProposalManager::ProposalTimeChange,
           [this](const std::string& time, ProposalType) { timerLabel->SetText(time); });
}

void ProposalTimerChest::OpenProposal() {
    IsDisableSoundOpenChest = true;  // No sound here, because the shop plays one itself.
    OpenShop();
    AnimatedProposal::OpenProposal();
}

}
