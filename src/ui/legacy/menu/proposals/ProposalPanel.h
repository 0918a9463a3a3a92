#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ProposalType)
class ProposalBase;
class SimpleButton;

/// The button of a menu with a changing offer: a gift, a free chest, or the shop. ProposalManager decides
/// which one it is.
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
