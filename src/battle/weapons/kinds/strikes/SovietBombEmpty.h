#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bathtub that falls from the sky. The camera follows the first one.
class SovietBombEmpty : public WeaponGeneralCollision {
    FIELDS(SovietBombEmpty, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
};

}
