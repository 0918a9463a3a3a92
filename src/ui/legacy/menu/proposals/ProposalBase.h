#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ProposalType)

/// The base class of offers in the menu. ProposalPanel shows one of them on its button.
class ProposalBase : public Component {
    FIELDS(ProposalBase, Component, type, badge)

public:
    ProposalType type{};
    Ref<SceneObject> badge;  ///< A mark that is shown if something in the shop is free or new.

    /// Opens the offer. Called when the player presses its button.
    virtual void OpenProposal();

    /// Lets ProposalPanel check which offer to show now.
    virtual void ReloadProposal();

    void OnEnable() override;

protected:
    static void OpenShop();

    /// If true, ReloadProposal enables the button of ProposalPanel, otherwise it disables the button.
    bool isAvailableForClick = true;

private:
    void UpdateViewNotification();
};

}
