#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that rises through the ground and explodes at the surface.
class AugerStrikeEmpty : public WeaponGeneral {
    FIELDS(AugerStrikeEmpty, WeaponGeneral)

public:
    void OnCreate() override;
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void StartCollision(const CollisionInfo&) override {}

protected:
    virtual void OnActivate() { Burst(); }  ///< Called when the projectile has left the ground.
};

}
