#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bathtub. The camera falls with the first one.
class SovietBombEmpty : public WeaponGeneralCollision {
    FIELDS(SovietBombEmpty, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
};

}
