#pragma once

#include "foundation/kinds/EffectType.h"
#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// The same while an event with gifts of its own runs.
class ProposalDailyGiftHalloween : public ProposalBase {
    FIELDS(ProposalDailyGiftHalloween, ProposalBase, boxEffectType, effectRoot)

public:
    EffectType boxEffectType = EffectType::None;  ///< What comes out of the box.
    Ref<SceneObject> effectRoot;

    void OnStart() override;
    void OpenProposal() override;
    void ReloadProposal() override;
};

}
