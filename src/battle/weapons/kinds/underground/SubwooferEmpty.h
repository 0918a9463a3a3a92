#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A deep note that runs to and fro between two speakers, through whoever stands there.
class SubwooferEmpty : public WeaponGeneral {
    FIELDS(SubwooferEmpty, WeaponGeneral, speed, halfWidth, movingCount, damagePeriod, height)

public:
    float speed = 3500;
    float halfWidth = 700;  ///< From the middle to where it turns.
    int movingCount = 5;    ///< How often it crosses.
    float damagePeriod = 0.3f;
    float height = 120;  ///< Above the ground.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;

private:
    float _side = 1;
    int _crossings = 0;
};

}
