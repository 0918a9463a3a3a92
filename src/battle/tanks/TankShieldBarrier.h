#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// A shield around a tank that takes all hits until it breaks. It also covers tanks that stand close by.
class TankShieldBarrier : public Component {
    FIELDS(TankShieldBarrier, Component, ShieldBarrierRadius, ShieldBarrierHealthPointsProtection, hitEffect)

public:
    float ShieldBarrierRadius = 0;
    int ShieldBarrierHealthPointsProtection = 0;  ///< The damage that it can still take.
    Template<SceneObject> hitEffect;
    Ref<Tank> OwnerTank;
    int StartRound = 0;
    int RoundCount = 0;

    /// Begins anew, also if it is there already.
    void SetShieldBarrier(Tank& owner, int startRound, int roundsCount, int healthPoints, float radius,
                          int weaponLevel);

    /// It swallows the whole hit, even the one that breaks it.
    void ApplyDamage(int damage);

    void OnEnable() override;
    void OnDisable() override;

private:
    void Level_OnRoundChanged(int round);
    void Remove();
};

}
