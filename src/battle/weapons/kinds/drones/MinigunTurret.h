#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stops in the air, looks at an enemy for a moment, and fires.
class MinigunTurret : public WeaponGeneral {
    FIELDS(MinigunTurret, WeaponGeneral, startShootDelay, barrelRoot, effectRoot)

public:
    float startShootDelay = 1;
    Ref<SceneObject> barrelRoot;  ///< Turns to the enemy; it points to the right at first.
    Ref<SceneObject> effectRoot;  ///< The muzzle at its end.

    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;
};

}
