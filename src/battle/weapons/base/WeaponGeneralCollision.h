#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A shell that bursts where it hits: it hurts whom it touches, digs a crater, explodes and leaves its fire,
/// ice or the like. One that bounces does so each time; one with the action Physic waits for a tank.
class WeaponGeneralCollision : public WeaponGeneral {
    FIELDS(WeaponGeneralCollision, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
