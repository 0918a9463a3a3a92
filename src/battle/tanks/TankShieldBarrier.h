#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponEffectType)
class Tank;
class WeaponEffect;

/// A shield around a tank that takes all hits until it breaks or its turns are over. The shield also covers
/// tanks close by. The WeaponEffect of the same object draws it.
class TankShieldBarrier : public Component {
    FIELDS(TankShieldBarrier, Component, smallShieldBarierEffectType, smallShieldBarierHitEffectType,
           midleShieldBarierEffectType, midleShieldBarierHitEffectType, largeShieldBarierEffectType,
           largeShieldBarierHitEffectType)

public:
    // Effects of the shield, and of a hit on it: at level 1 of the weapon, at levels 2 and 3, and from 4 on.
    WeaponEffectType smallShieldBarierEffectType{};
    WeaponEffectType smallShieldBarierHitEffectType{};
    WeaponEffectType midleShieldBarierEffectType{};
    WeaponEffectType midleShieldBarierHitEffectType{};
    WeaponEffectType largeShieldBarierEffectType{};
    WeaponEffectType largeShieldBarierHitEffectType{};

    float ShieldBarrierRadius = 0;
    int ShieldBarrierHealthPointsProtection = 0;  ///< Damage that the shield can still take.
    Ref<Tank> OwnerTank;
    int StartRound = 0;
    int RoundCount = 0;

    /// Starts the shield, or starts it again.
    void SetShieldBarrier(Tank& owner, int startRound, int roundsCount, int healthPoints, float radius,
                          int weaponLevel);
    void SetEffectForWeaponLevel(int weaponLevel);

    void ApplyDamage(int damage);  ///< The shield stops the whole hit, even if it breaks.

    void OnEnable() override;

private:
    void Level_OnRoundChanged(int round);
    SceneObject* PlayEffect(WeaponEffectType type) const;
    void Remove();

    WeaponEffectType _shieldBarrierEffectType{};
    WeaponEffectType _shieldBarrierHitEffectType{};
    Ref<SceneObject> _shieldBarrierEffect;
};

}
