#include "battle/weapons/kinds/rays/Probe.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(Probe)

namespace {

constexpr float LastRattle = 0.3f;  // Seconds before its end.

}

void Probe::WeaponLevelActivity() {
    RailGun::WeaponLevelActivity();
    _flyingTime = GetWeaponLevel() < 2 ? flyingTimeFirstLevel : flyingTimeSecondLevelAndHigher;
}

void Probe::StartMovingAction() {
    RailGun::StartMovingAction();
    ProbeStartMovingAction();
}

void Probe::ProbeStartMovingAction() {
    IsDisablePhysic = false;
    _isActivated = true;
    const bool isToLeft = (DivideNumber > 1) != IsMirrored();
    SetStartMoveParametrs(isToLeft ? 180 : 0, 0, 0, afterActivateSpeed);
    PlayAudio(WeaponSoundType::AdditionalSound);
    _rayEffect = PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    _onTerrainHitEffect = PlayEffectOn(GetOwner(), WeaponEffectType::OnDivide);
    Later(
        _flyingTime - LastRattle, [this] { PlayEffectOn(GetOwner(), WeaponEffectType::SecondIdleEffect); });
    Later(_flyingTime, [this] { End(); });
}

void Probe::UpdateWeapon(float deltaTime) {
    RailGun::UpdateWeapon(deltaTime);
    if (_isActivated && !IsNeedDestroy())
        RecalculateRay();
}

// The ground does not protect anybody, but what is poured ends on it.
void Probe::RecalculateRay() {
    for (const Ref<Tank>& tank : FindTanksOnRay({0, -1}, rayLength))
        if (tank != tankOwner)
            HitAgain(tank, damagePeriod);
    const Vec3 surface = GetSurfacePosition(GetPosition().x);
    if (_rayEffect) {
        _rayEffect->transform.SetWorldRotation(-90);
        const float length = std::max(GetPosition().y - surface.y, 1.0f) / EmissionTile::PieceLength;
        _rayEffect->transform.SetScale({length, 1, 1});
    }
    if (_onTerrainHitEffect)
        _onTerrainHitEffect->transform.SetWorldPosition(surface);
}

void Probe::CollisionActivity(const CollisionInfo& collision) {
    RailGun::CollisionActivity(collision);
    End();
}

// All that is left goes down at once.
void Probe::End() {
    if (IsNeedDestroy())
        return;
    SetPosition(GetSurfacePosition(GetPosition().x));
    SetCollidePosition({});
    Burst();
}

void Probe::BeforeDestroyActions() {
    if (_onTerrainHitEffect)
        WeaponEffect::MoveEffectAndDestroy(*_onTerrainHitEffect);
}

}
