#pragma once

#include "ui/menu/states/ButtonLockTrigger.h"

namespace GameFlow {

/// Matches of two friends at one device open after some battles.
class VSFriendUnlockTrigger : public ButtonLockTrigger {
    FIELDS(VSFriendUnlockTrigger, ButtonLockTrigger)

protected:
    void SetupLocks() override;
};

}
