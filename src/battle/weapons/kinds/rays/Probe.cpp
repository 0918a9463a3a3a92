/*
 * Glides sideways and casts a ray straight down on each update until its time is up or it hits
 * something. WeaponLevelActivity has to run before StartMovingAction, since it sets the
 * _flyingTime on which both timers depend. RecalculateRay uses one cast both to sting tanks and to
 * fit the visible beam. The timer and a collision both lead to End, which does nothing once the
 * saucer is marked for destruction.
 */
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

constexpr float LastRattle = 0.3f;  // The saucer begins to shake this many seconds before it explodes.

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
    // RailGun::StartMovingAction has just switched physics off, but the saucer needs it to glide.
    IsDisablePhysic = false;
    _isActivated = true;
    const float angle = GetStartVelocityAngle();
    // Saucer 1 goes right if fired at 60 degrees and left at 120; straight up, 90, counts as
    // right. Saucers with other numbers go left.
    const bool isToRight = angle > -90 && angle <= 90 && DivideNumber == 1;
    PlayAudio(WeaponSoundType::AdditionalSound);
    SetStartMoveParametrs(isToRight ? 0 : 180, 0, 0, afterActivateSpeed);
    _rayEffect = PlayEffectOn(GetOwner(), WeaponEffectType::IdleEffect);
    _onTerrainHitEffect = PlayEffectOn(GetOwner(), WeaponEffectType::OnDivide);
    // A flight of 1 second starts the shaking after 0.7 seconds. Flying times should not be
    // shorter than LastRattle.
    Later(
        _flyingTime - LastRattle, [this] { PlayEffectOn(GetOwner(), WeaponEffectType::SecondIdleEffect); });
    Later(_flyingTime, [this] { End(); });
}

void Probe::UpdateWeapon(float deltaTime) {
    RailGun::UpdateWeapon(deltaTime);
    if (_isActivated && !IsNeedDestroy())
        RecalculateRay();
}

// Tanks below are hurt also through the ground, but the visible beam ends at the first obstacle.
void Probe::RecalculateRay() {
    const Ray ray = CastRay(CollideObjectType::All, -90);
    for (const Ref<Tank>& tank : ray.tanks)
        if (tank != tankOwner)
            Sting(tank, tank->GetTransform().GetWorldPosition());
    const float length = ray.points.empty() ? 0 : (ray.points.front() - GetPosition()).GetLength();
    if (_rayEffect) {
        // Set in world space, so that the beam stays vertical however the saucer is turned.
        _rayEffect->transform.SetWorldRotation(-90);
        // The scale is the length in pieces of the beam. If the ray hits nothing, the length is 0,
        // and the minimum of 1 keeps the scale above zero.
        _rayEffect->transform.SetScale({std::max(length, 1.0f) / EmissionTile::PieceLength, 1, 1});
    }
    if (_onTerrainHitEffect)
        _onTerrainHitEffect->transform.SetWorldPosition(GetPosition() - Vec3{0, length, 0});
}

void Probe::CollisionActivity(const CollisionInfo& collision) {
    RailGun::CollisionActivity(collision);
    End();
}

void Probe::End() {
    // The timer may fire after a collision has ended the saucer, and the explosion must not happen
    // twice.
    if (IsNeedDestroy())
        return;
    ExplosionActions();
    IncreaseDecreaseTerrain();
    PlayEffect(WeaponEffectType::OnExplosion);
    SetNeedDestroy();
}

void Probe::BeforeDestroyActions() {
    if (_onTerrainHitEffect)
        WeaponEffect::MoveEffectAndDestroy(*_onTerrainHitEffect);
}

}
