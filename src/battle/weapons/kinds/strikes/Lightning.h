#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Calls bolts that strike around the mark, never where one thinks.
class Lightning : public Mark {
    FIELDS(Lightning, Mark, spawnPointcountForRandom, delayBetweenDivide, idleEffectRoot)

public:
    int spawnPointcountForRandom =
        20;  ///< So many points of the surface away at most; a point is 40 units wide.
    float delayBetweenDivide = 0.8f;  ///< Multiplied by 0.4.
    Ref<SceneObject> idleEffectRoot;

    int StartRoutIndex = 0;  ///< Where the mark lies.

    void AirStrikeActivity() override;
    /// Gives a bolt the owner and the type, but not the level: each level has its own template for the bolts.
    void SetEmittedWeaponInfo(WeaponGeneral& child) override;

private:
    Task<> CreateWeaponRoutine();
};

}
