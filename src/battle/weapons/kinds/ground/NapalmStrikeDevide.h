#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Falls and opens high above the ground, each one of a row a little lower than the one before. Its template
/// has a rule for a position, which it fills in.
class NapalmStrikeDevide : public WeaponGeneral {
    FIELDS(NapalmStrikeDevide, WeaponGeneral, activateHeight, spawnOffsetActivateY)

public:
    float activateHeight = 1000;  ///< Below the place where it begins to fall.
    float spawnOffsetActivateY = 20;

    void StartMovingAction() override;
};

}
