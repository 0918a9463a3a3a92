#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bullet of a drone. It flies in the direction that the drone's barrel has at the moment of the shot.
class AssaultDronesEmpty : public WeaponGeneralCollision {
    FIELDS(AssaultDronesEmpty, WeaponGeneralCollision)

public:
    void StartMovingAction() override;
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
