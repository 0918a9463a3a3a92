#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stays where it lands and bursts there, once or again and again.
class Jackhammer : public WeaponGeneral {
    FIELDS(Jackhammer, WeaponGeneral, blows, delay, growth, firstDelay, delayPerNumber)

public:
    int blows = 5;
    float delay = 0.16f;  ///< Seconds between them.
    float growth = 1;     ///< How many times as large each crater is as the one before.
    float firstDelay = 0;
    float delayPerNumber = 0;  ///< Later pieces of a fan wait so much longer.

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    Task<> Hammer(Ref<Tank> tank);
};

}
