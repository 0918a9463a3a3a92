/*
 * Keeps one offer alive under the menu button and swaps it when ProposalManager names another
 * type. Enabling the panel and each reload event both end in InitializeProposalWithType, which
 * decides whether to rebuild. A press goes to whatever offer is current.
 */
#include "ui/menu/proposals/ProposalPanel.h"

#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/ProposalManager.h"
#include "progress/VibrationManager.h"
#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

COMPONENT(ProposalPanel)

void ProposalPanel::OnEnable() {
    proposalButton->onClick.Add(this, &ProposalPanel::ButtonProposal_OnClick);
    EventsDispatcher::Instance().OnProposalReload.Add(this, &ProposalPanel::OnProposalReload);
    UpdateProposal();
}

void ProposalPanel::OnDisable() {
    proposalButton->onClick.Remove(this, &ProposalPanel::ButtonProposal_OnClick);
    // InstanceIfExist can give null, for example when the dispatcher is already gone, and then
    // there is nothing to unsubscribe from.
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->OnProposalReload.Remove(this, &ProposalPanel::OnProposalReload);
}

void ProposalPanel::UpdateProposal() {
    InitializeProposalWithType(ProposalManager::Instance().GetProposalType());
}

void ProposalPanel::InitializeProposalWithType(ProposalType type) {
    // Keeps the running offer instead of restarting it. The type is read from the instance, so a
    // template must carry the type it is registered under, or each update would rebuild it.
    if (_currentProposal && _currentProposal->type == type)
        return;
    if (_currentProposal)
        _currentProposal->GetOwner().Destroy();
    const ProposalManager& proposals = ProposalManager::Instance();
    const Template<ProposalBase> original = proposals.GetProposalTemplateWithType(type);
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
