#pragma once

#include "engine/core/Enum.h"
#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// The same while an event with gifts of its own runs.
class ProposalDailyGiftHalloween : public ProposalBase {
    FIELDS(ProposalDailyGiftHalloween, ProposalBase, gift, boxEffectType, effectRoot)

public:
    Ref<SkeletonAnimation> gift;
    EffectType boxEffectType{};  ///< What comes out of the box.
    Ref<SceneObject> effectRoot;

    void OnStart() override;
    void OpenProposal() override;
    void ReloadProposal() override;
};

}
