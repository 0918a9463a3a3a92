#pragma once

#include "foundation/GameFlow.h"
#include "foundation/kinds/WeaponType.h"

namespace GameFlow {

class Tank;
class WeaponGeneral;

/// Lies on the ground and goes off when a tank comes near, or another blast reaches it.
class Mine : public Component {
    FIELDS(Mine, Component, radius)

public:
    float radius = 700;
    bool IsExploded = false;

    Ref<Tank> tankOwner;
    WeaponType weaponType = WeaponType::None;

    /// Becomes a part of the shot that has laid it.
    void SetWeapon(const WeaponGeneral& weapon);

    virtual void ExplodeMine();

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void FallingEffect_OnAfterFall();
};

}
