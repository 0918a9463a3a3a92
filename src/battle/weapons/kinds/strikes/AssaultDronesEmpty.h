#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bullet of a drone. It flies where the drone's barrel points at that moment.
class AssaultDronesEmpty : public WeaponGeneralCollision {
    FIELDS(AssaultDronesEmpty, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
