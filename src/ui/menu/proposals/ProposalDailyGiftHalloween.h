#pragma once

#include "ui/menu/proposals/ProposalBase.h"

namespace GameFlow {

/// The same while an event with gifts of its own runs.
class ProposalDailyGiftHalloween : public ProposalBase {
    FIELDS(ProposalDailyGiftHalloween, ProposalBase)

public:
    void OpenProposal() override;
};

}
