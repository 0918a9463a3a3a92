#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// Flies to where the barrel points at that moment.
class AssaultDronesEmpty : public WeaponGeneralCollision {
    FIELDS(AssaultDronesEmpty, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
