#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ProposalType)
class ProposalBase;
class SimpleButton;

/// A button in the menu. ProposalManager chooses what it offers: a gift, a free chest, or the shop.
class ProposalPanel : public Component {
    FIELDS(ProposalPanel, Component, proposalParent, proposalButton)

public:
    Ref<SceneObject> proposalParent;
    Ref<SimpleButton> proposalButton;

    void UpdateProposal();
    void InitializeProposalWithType(ProposalType type);

    void OnEnable() override;

private:
    void ButtonProposal_OnClick();
    void OnProposalReload(bool isAvailable);

    Ref<ProposalBase> _currentProposal;
};

}
