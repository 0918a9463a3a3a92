#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that falls and splits high above the ground. If several fall in a row, each one splits a
/// little lower than the previous one. The template needs an activation rule of type Position.
class NapalmStrikeDevide : public WeaponGeneral {
    FIELDS(NapalmStrikeDevide, WeaponGeneral, activateHeight, spawnOffsetActivateY)

public:
    float activateHeight = 1000;      ///< Distance that the projectile falls before it splits.
    float spawnOffsetActivateY = 20;  ///< Each further projectile of a row falls this much farther.

    void StartMovingAction() override;
};

}
