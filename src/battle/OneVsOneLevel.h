#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// Two players on one device. The player is always the one whose turn it is.
class OneVsOneLevel : public Level {
    FIELDS(OneVsOneLevel, Level)

public:
    Tank* GetPlayerTank() const override { return GetCurrentTank(); }
    void SetPlayerTank(Tank* tank) override { SetCurrentTank(tank); }

    /// Both sides keep the levels of their weapons.
    void SetAvailableWeapons(Tank& tank, bool isRight,
                             const std::vector<WeaponBarInfo>& weaponInfos) override;
};

}
