#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class CircleShot;

/// A boomerang of a CircleShot. It flies out and comes back, and explodes at each tank on its way. Its
/// activation rule of type Position applies when it is back.
class CircleShotEmpty : public WeaponGeneral {
    FIELDS(CircleShotEmpty, WeaponGeneral, accelerationAfterActivation)

public:
    CircleShotEmpty() { actionType = WeaponActionType::Explosion; }

    float accelerationAfterActivation = -10;  ///< In units per second squared. Weaker at higher levels.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void ExplosionActions() override;
    void BeforeDestroyActions() override;

private:
    CircleShot* GetThrower() const;

    bool _isActivated = false;
};

}
