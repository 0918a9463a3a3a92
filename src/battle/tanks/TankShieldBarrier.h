#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(WeaponEffectType)
class Tank;
class WeaponEffect;

/// A shield around a tank that takes all hits until it breaks. It also covers tanks that stand close by. The
/// WeaponEffect beside it knows how it looks; the more the weapon has grown, the larger it is.
class TankShieldBarrier : public Component {
    FIELDS(TankShieldBarrier, Component, smallShieldBarierEffectType, smallShieldBarierHitEffectType,
           midleShieldBarierEffectType, midleShieldBarierHitEffectType, largeShieldBarierEffectType,
           largeShieldBarierHitEffectType)

public:
    // The shield, and what is seen when something hits it: at level 1,
    WeaponEffectType smallShieldBarierEffectType{};
    WeaponEffectType smallShieldBarierHitEffectType{};

    // at levels 2 and 3,
    WeaponEffectType midleShieldBarierEffectType{};
    WeaponEffectType midleShieldBarierHitEffectType{};

    // and from level 4 on.
    WeaponEffectType largeShieldBarierEffectType{};
    WeaponEffectType largeShieldBarierHitEffectType{};

    float ShieldBarrierRadius = 0;
    int ShieldBarrierHealthPointsProtection = 0;  ///< The damage that it can still take.
    Ref<Tank> OwnerTank;
    int StartRound = 0;
    int RoundCount = 0;

    /// Begins anew, also if it is there already.
    void SetShieldBarrier(Tank& owner, int startRound, int roundsCount, int healthPoints, float radius,
                          int weaponLevel);
    void SetEffectForWeaponLevel(int weaponLevel);

    /// It swallows the whole hit, even the one that breaks it.
    void ApplyDamage(int damage);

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
