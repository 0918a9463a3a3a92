#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A mark around which lightning strikes at random places.
class Lightning : public Mark {
    FIELDS(Lightning, Mark, spawnPointcountForRandom, delayBetweenDivide, idleEffectRoot)

public:
    /// Farthest distance of a lightning bolt from the mark, in surface points, which are 40 units apart.
    int spawnPointcountForRandom = 20;
    float delayBetweenDivide = 0.8f;  ///< Seconds between two lightning bolts, multiplied by 0.4.
    Ref<SceneObject> idleEffectRoot;

    int StartRoutIndex = 0;  ///< The surface point at which the mark lies.

    void AirStrikeActivity() override;
    /// Gives a lightning bolt its owner and type, but not its level: each level has its own template for the
    /// bolts.
    void SetEmittedWeaponInfo(WeaponGeneral& child) override;

private:
    Task<> CreateWeaponRoutine();
};

}
