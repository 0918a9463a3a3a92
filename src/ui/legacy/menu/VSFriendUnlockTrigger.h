#pragma once

#include "ui/legacy/menu/ButtonLockTrigger.h"

namespace GameFlow {

/// Unlocks matches of two players on one device after a number of battles.
class VSFriendUnlockTrigger : public ButtonLockTrigger {
    FIELDS(VSFriendUnlockTrigger, ButtonLockTrigger)

protected:
    void SetupLocks() override;
};

}
