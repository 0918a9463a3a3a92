#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Flies out, brakes and comes back to whoever threw it.
class CircleShotEmpty : public WeaponGeneral {
    FIELDS(CircleShotEmpty, WeaponGeneral, accelerationAfterActivation)

public:
    float accelerationAfterActivation = -10;  ///< Metres a second, each second; weaker at higher levels.

    void StartMovingAction() override;
    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;
    void BeforeDestroyActions() override;

private:
    bool _isActivated = false;
};

}
