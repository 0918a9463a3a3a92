#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// One link of a chain. Each of them jerks at the barrel.
class RapidFireEmpty : public WeaponGeneralCollision {
    FIELDS(RapidFireEmpty, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
};

}
