#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A turret that stops in the air, turns to a random enemy, waits a moment and fires.
class MinigunTurret : public WeaponGeneral {
    FIELDS(MinigunTurret, WeaponGeneral, startShootDelay, barrelRoot, effectRoot)

public:
    float startShootDelay = 1;
    /// The turret's barrel, which turns to the enemy. It has to be drawn pointing to the right.
    Ref<SceneObject> barrelRoot;
    Ref<SceneObject> effectRoot;  ///< The muzzle of the turret.

    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;
};

}
