#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stays where it lands and bursts there, once or again and again.
class JackhammerEmpty : public WeaponGeneral {
    FIELDS(JackhammerEmpty, WeaponGeneral, blows, delay)

public:
    int blows = 5;
    float delay = 0.16f;  ///< Seconds between them.

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    Task<> Hammer(Ref<Tank> tank);
};

}
