#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A projectile that looks like a wasp nest. It stops in the air, turns upright, hovers and sends out its
/// pieces. From level 4 on it then dives at an enemy.
class WildfireBase : public WeaponGeneralCollision {
    FIELDS(WildfireBase, WeaponGeneralCollision, radius, rotationSpeed, idleEffectRoot,
           screwIdleLocalPosition)

public:
    float radius = 2000;       ///< The projectile dives only at enemies within this horizontal distance.
    float rotationSpeed = 50;  ///< Degrees a second that the projectile turns until it is upright.
    Ref<SceneObject> idleEffectRoot;
    Vec3 screwIdleLocalPosition;  ///< Position of the propeller on the projectile.

    void StartMovingAction() override;
    void DivideExplosionActivity() override;
    void AfterDivideAction() override;
    void BeforeDestroyActions() override;

private:
    Task<> StandUp();
    Task<> Hover();
    Task<> Dive();
    void ShowTrail(bool isShown) const;

    bool _isHovering = false;
};

}
