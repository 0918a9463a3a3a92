#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bores straight on through soil and tanks, and bursts at the end.
class Drill : public WeaponGeneral {
    FIELDS(Drill, WeaponGeneral, boreSeconds, boreSpeed, damagePeriod)

public:
    float boreSeconds = 0.7f;
    float boreSpeed = 420;
    float damagePeriod = 0.1f;

    void CollisionActivity(const CollisionInfo& collision) override;
    void UpdateWeapon(float deltaTime) override;

private:
    void End();

    bool _isBoring = false;
};

}
