#pragma once

#include "foundation/kinds/TankType.h"
#include "ui/menu/states/ButtonLockTrigger.h"

namespace GameFlow {

/// The cups open with the tanks that they take.
class TournamentUnlockTrigger : public ButtonLockTrigger {
    FIELDS(TournamentUnlockTrigger, ButtonLockTrigger)

public:
    static constexpr const char* TOURNAMENT_UNLOCK_KEY = "ui.screen.mainmenu.label.tanks.need";

protected:
    void SetupLocks() override;

private:
    void OnTankAdded(TankType type);
};

}
