#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ProposalType)
class ProposalBase;
class SimpleButton;

/// The place of a menu for its changing offer: gift, free chest, shop. ProposalManager decides what it is.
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
