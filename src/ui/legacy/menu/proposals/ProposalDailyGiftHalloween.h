#pragma once

#include "engine/core/Enum.h"
#include "ui/legacy/menu/proposals/ProposalBase.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// Offers today's gift while an event with special gifts runs.
class ProposalDailyGiftHalloween : public ProposalBase {
    FIELDS(ProposalDailyGiftHalloween, ProposalBase, gift, boxEffectType, effectRoot)

public:
    Ref<SkeletonAnimation> gift;
    EffectType boxEffectType{};
    Ref<SceneObject> effectRoot;

    void OnStart() override;
    void OpenProposal() override;
    void ReloadProposal() override;
};

}
