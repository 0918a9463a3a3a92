#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// A match of two players on one device. GetPlayerTank returns the tank whose turn it is.
class OneVsOneLevel : public Level {
    FIELDS(OneVsOneLevel, Level)

public:
    Tank* GetPlayerTank() const override { return GetCurrentTank(); }
    void SetPlayerTank(Tank* tank) override { SetCurrentTank(tank); }

    /// The weapons of both teams keep their levels.
    void SetAvailableWeapons(Tank& tank, bool isRight,
                             const std::vector<WeaponBarInfo>& weaponInfos) override;
};

}
