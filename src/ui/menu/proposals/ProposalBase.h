#pragma once

#include "foundation/GameFlow.h"
#include "progress/ProposalTypes.h"

namespace GameFlow {

/// What the menu offers at the moment, as the face of one button: ProposalPanel shows the right one.
class ProposalBase : public Component {
    FIELDS(ProposalBase, Component, type, badge)

public:
    ProposalType type = ProposalType::None;
    Ref<SceneObject> badge;  ///< Something free waits in the shop.

    /// The player has pressed it.
    virtual void OpenProposal();

    /// Lets the panel look for the next offer.
    virtual void ReloadProposal();

    void OnEnable() override;
    void OnDisable() override;

protected:
    static void OpenShop();

    bool isAvailableForClick = true;  ///< What the panel hears then.

private:
    void UpdateViewNotification();
};

}
