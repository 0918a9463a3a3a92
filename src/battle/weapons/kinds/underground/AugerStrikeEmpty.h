#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Comes up through the soil. On the surface it bursts, or begins to pour out what is in it.
class AugerStrikeEmpty : public WeaponGeneral {
    FIELDS(AugerStrikeEmpty, WeaponGeneral, depth)

public:
    float depth = 700;  ///< Below the surface, where it begins.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void StartCollision(const CollisionInfo&) override {}

private:
    void BreakThrough();
};

}
