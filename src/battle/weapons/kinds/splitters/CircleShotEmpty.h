#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

class CircleShot;

/// Flies out, brakes and comes back to whoever threw it: its rule for a position says when it is there.
class CircleShotEmpty : public WeaponGeneral {
    FIELDS(CircleShotEmpty, WeaponGeneral, accelerationAfterActivation)

public:
    CircleShotEmpty() { actionType = WeaponActionType::Explosion; }

    float accelerationAfterActivation = -10;  ///< Units a second, each second; weaker at higher levels.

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
