#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile around which lightning strikes at random places after it has landed.
class Lightning : public Mark {
    FIELDS(Lightning, Mark, spawnPointcountForRandom, delayBetweenDivide, idleEffectRoot)

public:
    /// Largest distance of a bolt from the projectile, in surface points.
    int spawnPointcountForRandom = 20;
    float delayBetweenDivide = 0.8f;  ///< Between two bolts, in units of 0.4 seconds.
    Ref<SceneObject> idleEffectRoot;

    int StartRoutIndex = 0;  ///< The surface point at which the projectile lies.

    void AirStrikeActivity() override;
    /// Doesn't pass on the level, because each level has its own template for the bolts.
    void SetEmittedWeaponInfo(WeaponGeneral& child) override;

private:
    Task<> CreateWeaponRoutine();
};

}
