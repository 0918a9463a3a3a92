#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class WeaponGeneral;

/// One of two posts between which projectiles move. The post disappears with the last of the projectiles.
class ZapperBorder : public Component {
    FIELDS(ZapperBorder, Component, effectRoot)

public:
    Ref<SceneObject> effectRoot;

    std::vector<Ref<WeaponGeneral>> activeWeapons;
    void RemoveWeapon(const WeaponGeneral& weapon);

    void OnEnable() override;
    void OnDisable() override;

private:
    Task<> ShowIdleEffect();
};

}
