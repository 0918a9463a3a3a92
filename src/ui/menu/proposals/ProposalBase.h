#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(ProposalType)

/// What the menu offers at the moment, as the face of one button: ProposalPanel shows the right one.
class ProposalBase : public Component {
    FIELDS(ProposalBase, Component, type, badge)

public:
    ProposalType type{};
    Ref<SceneObject> badge;  ///< Something free waits in the shop.

    /// The player has pressed it.
    virtual void OpenProposal();

    /// Lets the panel look for the next offer.
    virtual void ReloadProposal();

    void OnEnable() override;

protected:
    static void OpenShop();

    bool isAvailableForClick = true;  ///< What the panel hears then.

private:
    void UpdateViewNotification();
};

}
