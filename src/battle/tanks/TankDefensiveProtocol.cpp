/*
 * Weakens hits on a tank by a percentage for a number of rounds and shows an effect on the tank
 * meanwhile. SetTankDefensiveProtocolOn sets the values and creates the effect, Soften reduces the
 * damage, and the round change has the owner tank remove the protection.
 */
#include "battle/tanks/TankDefensiveProtocol.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"

namespace GameFlow {

COMPONENT(TankDefensiveProtocol)

void TankDefensiveProtocol::OnEnable() {
    Listen(Level::OnRoundChanged, &TankDefensiveProtocol::Level_OnRoundChanged);
}

void TankDefensiveProtocol::SetTankDefensiveProtocolOn(Tank& owner, int startRound, int roundCount,
                                                       float damageDecreasePercent) {
    OwnerTank = owner;
    StartRound = startRound;
    RoundCount = roundCount;
    DamageDecreasePercent = damageDecreasePercent;
    // A repeated call renews the rounds and the percentage but reuses the effect that already
    // exists.
    if (auto* look = GetOwner().Find<WeaponEffect>(); look && !_deffensiveEffect)
        _deffensiveEffect = look->PlayWeaponEffect(WeaponEffectType::AdditionalEffect, GetOwner(),
                                                   GetTransform().GetWorldPosition());
    SetVisibleEffect(owner.IsAlive() && (!owner.IsInSmoke() || owner.IsPlayerTank()));
}

void TankDefensiveProtocol::SetVisibleEffect(bool isVisible) {
    if (_deffensiveEffect)
        _deffensiveEffect->SetActive(isVisible);
}

float TankDefensiveProtocol::Soften(float damage) const {
    const TerrainBase* ground = TerrainManager::Instance().currentTerrain.Get();
    // Only the hit effect depends on these conditions; the damage is reduced even while the
    // protection is hidden.
    if (damage > 0 && ground && _deffensiveEffect && _deffensiveEffect->IsActiveInHierarchy())
        GetOwner().Get<WeaponEffect>().PlayWeaponEffect(WeaponEffectType::OnHit, *ground->effectsRoot,
                                                        GetTransform().GetWorldPosition());
    // With 25 percent, a damage of 40 becomes 40 * 0.75 = 30.
    return damage * ((100 - DamageDecreasePercent) / 100);
}

void TankDefensiveProtocol::Level_OnRoundChanged(int round) {
    // Started in round 3 with a count of 2, the protection still holds in round 5 and ends when
    // round 6 begins.
    if (StartRound + RoundCount >= round || !OwnerTank)
        return;
    if (_deffensiveEffect)
        WeaponEffect::MoveEffectAndDestroy(*_deffensiveEffect);
    OwnerTank->RemoveTankDefensiveProtocol();
}

void TankDefensiveProtocol::OnAfterFrame() {
    // Undoes the tank's tilt after each frame, so the effect stays upright on slopes.
    if (_deffensiveEffect)
        _deffensiveEffect->transform.SetWorldRotation(0);
}

}
