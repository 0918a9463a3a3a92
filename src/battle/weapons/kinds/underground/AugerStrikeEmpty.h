#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Falls upwards through the ground, and bursts on the surface.
class AugerStrikeEmpty : public WeaponGeneral {
    FIELDS(AugerStrikeEmpty, WeaponGeneral)

public:
    void OnCreate() override;
    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void StartCollision(const CollisionInfo&) override {}

protected:
    virtual void OnActivate() { Burst(); }  ///< It is out.
};

}
