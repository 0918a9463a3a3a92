#pragma once

#include "ui/legacy/menu/ButtonLockTrigger.h"

namespace GameFlow {

/// Unlocks online matches after a number of battles.
class MultiplayerUnlockTrigger : public ButtonLockTrigger {
    FIELDS(MultiplayerUnlockTrigger, ButtonLockTrigger)

protected:
    void SetupLocks() override;
};

}
