/*
 * Declares a lock trigger that takes its progress from the opened tanks and its text from a
 * localization key.
 */
#pragma once

#include "engine/core/Enum.h"
#include "ui/legacy/menu/ButtonLockTrigger.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// Unlocks tournaments when the player has enough tanks.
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
