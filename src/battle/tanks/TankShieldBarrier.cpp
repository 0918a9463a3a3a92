/*
 * Keeps the remaining strength and the rounds of one shield and plays its effects.
 * SetShieldBarrier() must come first, because it sets the owner, the limits and the effects that
 * the other methods use. The shield ends in Remove(), either when ApplyDamage() uses up its
 * strength or when a new round is past its time. Remove() gives up the effect and tells the owner
 * to drop the shield.
 */
#include "battle/tanks/TankShieldBarrier.h"

#include "battle/Level.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponEffect.h"

namespace GameFlow {

COMPONENT(TankShieldBarrier)

void TankShieldBarrier::OnEnable() {
    Listen(Level::OnRoundChanged, &TankShieldBarrier::Level_OnRoundChanged);
}

void TankShieldBarrier::SetShieldBarrier(Tank& owner, int startRound, int roundsCount, int healthPoints,
                                         float radius, int weaponLevel) {
    OwnerTank = owner;
    StartRound = startRound;
    RoundCount = roundsCount;
    ShieldBarrierHealthPointsProtection = healthPoints;
    ShieldBarrierRadius = radius;
    SetEffectForWeaponLevel(weaponLevel);
    // Starting again renews rounds and strength, but an effect that is still there stays, so that
    // two don't overlap.
    if (!_shieldBarrierEffect)
        _shieldBarrierEffect = PlayEffect(_shieldBarrierEffectType);
}

void TankShieldBarrier::SetEffectForWeaponLevel(int weaponLevel) {
    // A level below 1 leaves the effects chosen before.
    if (weaponLevel < 1)
        return;
    const bool isSmall = weaponLevel == 1;
    const bool isLarge = weaponLevel >= 4;
    _shieldBarrierEffectType = isSmall   ? smallShieldBarierEffectType
                               : isLarge ? largeShieldBarierEffectType
                                         : midleShieldBarierEffectType;
    _shieldBarrierHitEffectType = isSmall   ? smallShieldBarierHitEffectType
                                  : isLarge ? largeShieldBarierHitEffectType
                                            : midleShieldBarierHitEffectType;
}

// The effect stands upright, even if the tank is tilted.
SceneObject* TankShieldBarrier::PlayEffect(WeaponEffectType type) const {
    auto* look = GetOwner().Find<WeaponEffect>();
    SceneObject* effect =
        look ? look->PlayWeaponEffect(type, GetOwner(), GetTransform().GetWorldPosition()) : nullptr;
    if (effect)
        effect->transform.SetWorldRotation(0);
    return effect;
}

// With 10 points left, a hit of 30 leaves -20 and removes the shield. The hit effect is played
// first, while the shield still exists.
void TankShieldBarrier::ApplyDamage(int damage) {
    ShieldBarrierHealthPointsProtection -= damage;
    PlayEffect(_shieldBarrierHitEffectType);
    if (ShieldBarrierHealthPointsProtection <= 0)
        Remove();
}

void TankShieldBarrier::Level_OnRoundChanged(int round) {
    // With StartRound 3 and RoundCount 2, the shield still stands in round 5 and goes in round 6.
    if (StartRound + RoundCount >= round || !OwnerTank)
        return;
    // The owner is fetched before Remove(), which makes the tank drop this shield, so nothing
    // afterwards reads the shield's fields.
    Tank& owner = *OwnerTank;
    Remove();
    owner.UnFreeze(FreezeType::DecreaseSpeed);
    owner.UnFreeze(FreezeType::CantMove);
}

void TankShieldBarrier::Remove() {
    if (_shieldBarrierEffect)
        WeaponEffect::MoveEffectAndDestroy(*_shieldBarrierEffect);
    if (OwnerTank)
        OwnerTank->RemoveTankShieldBarrier();
}

}
