#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile around which lightning strikes at random places after it has landed.
class Lightning : public Mark {
    FIELDS(Lightning, Mark, spawnPointcountForRandom, delayBetweenDivide, idleEffectRoot)

public:
    /// Farthest distance of a lightning bolt from the projectile, in surface points, which are 40 units
    /// apart.
    int spawnPointcountForRandom = 20;
    /// The pause between two lightning bolts is 0.4 times this number of seconds.
    float delayBetweenDivide = 0.8f;
    Ref<SceneObject> idleEffectRoot;

    int StartRoutIndex = 0;  ///< The surface point at which the projectile lies.

    void AirStrikeActivity() override;
    /// Gives a lightning bolt its owner and type, but not its level: each level has its own template for the
    /// bolts.
    void SetEmittedWeaponInfo(WeaponGeneral& child) override;

private:
    Task<> CreateWeaponRoutine();
};

}
