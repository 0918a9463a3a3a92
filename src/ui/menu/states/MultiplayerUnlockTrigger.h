#pragma once

#include "ui/menu/states/ButtonLockTrigger.h"

namespace GameFlow {

/// Matches with people far away open after some battles.
class MultiplayerUnlockTrigger : public ButtonLockTrigger {
    FIELDS(MultiplayerUnlockTrigger, ButtonLockTrigger)

protected:
    void SetupLocks() override;
};

}
