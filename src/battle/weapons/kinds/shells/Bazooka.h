#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A rocket. It bursts in another way at each level.
class Bazooka : public WeaponGeneralCollision {
    FIELDS(Bazooka, WeaponGeneralCollision, levelSettings)

public:
    std::vector<WeaponEffectType> levelSettings;  ///< What is seen of the blast at each level.

    void ExplosionActions() override;
};

}
