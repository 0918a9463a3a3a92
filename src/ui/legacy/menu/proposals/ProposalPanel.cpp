/*
 * Keeps at most one proposal object under a menu button and passes presses on to it. When the
 * panel is enabled, and again on every reload event, it asks ProposalManager for the current type
 * and replaces the object if the type has changed.
 */
#include "ui/legacy/menu/proposals/ProposalPanel.h"

#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ProposalManager.h"
#include "progress/VibrationManager.h"
#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

COMPONENT(ProposalPanel)

void ProposalPanel::OnEnable() {
    Listen(proposalButton->onClick, &ProposalPanel::ButtonProposal_OnClick);
    Listen(EventsDispatcher::Instance().OnProposalReload, &ProposalPanel::OnProposalReload);
    UpdateProposal();
}

void ProposalPanel::UpdateProposal() {
    InitializeProposalWithType(ProposalManager::Instance().GetProposalType());
}

void ProposalPanel::InitializeProposalWithType(ProposalType type) {
    // An object of the same type is kept, so a reload doesn't build it anew.
    if (_currentProposal && _currentProposal->type == type)
        return;
    if (_currentProposal)
        _currentProposal->GetOwner().Destroy();
    const ProposalManager& proposals = ProposalManager::Instance();
    const Template<ProposalBase> original = proposals.GetProposalTemplateWithType(type);
    // If the template or the permission is missing, the button is hidden and _currentProposal
    // becomes null. The next update then tries again, even with the same type.
    const bool isShown = original && proposals.IsChestShopButtonAvailable();
    proposalButton->GetOwner().SetActive(isShown);
    _currentProposal = isShown ? &Instantiate(*original, *proposalParent) : nullptr;
}

void ProposalPanel::ButtonProposal_OnClick() {
    if (!_currentProposal)
        return;
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    _currentProposal->OpenProposal();
}

void ProposalPanel::OnProposalReload(bool isAvailable) {
    proposalButton->SetInteractable(isAvailable);
    UpdateProposal();
}

}
