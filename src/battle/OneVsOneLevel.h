#pragma once

#include "battle/Level.h"

namespace GameFlow {

/// A match of two players on one device. GetPlayerTank returns the tank whose turn it is.
class OneVsOneLevel : public Level {
    FIELDS(OneVsOneLevel, Level)

public:
    Tank* GetPlayerTank() const override { return GetCurrentTank(); }
    void SetPlayerTank(Tank* tank) override { SetCurrentTank(tank); }

    /// Gives a tank its weapons. Unlike in other matches, the weapons of the right team keep their levels.
    void SetAvailableWeapons(Tank& tank, bool isRight,
                             const std::vector<WeaponBarInfo>& weaponInfos) override;
};

}
