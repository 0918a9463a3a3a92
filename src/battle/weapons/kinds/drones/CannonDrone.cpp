/*
 * Stops a drone at a set height above the surface and turns its arm towards each piece that it
 * emits. StartMovingAction() measures the arm, and ChildEmitAction() uses that length to place the
 * piece, so the measuring has to come first. The idle sound runs from the dividing until
 * AfterDivideAction() stops it. A FlamePillar also has its idle effect turned over and plays an
 * explosion effect before it is destroyed.
 */
#include "battle/weapons/kinds/drones/CannonDrone.h"

#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "foundation/kinds/WeaponType.h"

#include <cmath>

namespace GameFlow {

COMPONENT(CannonDrone)

void CannonDrone::StartMovingAction() {
    WeaponGeneralCollision::StartMovingAction();
    // The weapon FlamePillar uses a CannonDrone without an arm.
    if (barrel && barrelEffectRoot)
        _armLength = (barrelEffectRoot->transform.GetWorldPosition() - barrel->transform.GetWorldPosition())
                         .GetFlat()
                         .GetLength();
    const float x = GetStartPosition().x;
    // The height counts from the surface below the start, not from the start itself: a surface at
    // 300 and a distance of 700 give 1000.
    SetActivatePosition(GetSurfacePosition(x) + Vec3{0, distanceForActivation, 0});
    if (!idleEffectRoot)
        return;
    SceneObject* idle = PlayEffectOn(*idleEffectRoot, WeaponEffectType::IdleEffect);
    if (idle && weaponType == WeaponType::FlamePillar)
        idle->transform.SetRotation(180);
}

void CannonDrone::DivideExplosionActivity() {
    WeaponGeneralCollision::DivideExplosionActivity();
    PlayAudio(WeaponSoundType::IdleSound);
}

// The piece starts where the arm's end is going to be, as the turn of the arm depends on the frame rate.
void CannonDrone::ChildEmitAction(WeaponGeneral& child) {
    PlayEffectOn(*barrelEffectRoot, WeaponEffectType::AdditionalEffect);
    const float angle = child.GetStartVelocityAngle();
    const Vec3 shoulder = barrel->transform.GetWorldPosition();
    // With an arm of 100 and an angle of 90, the piece starts 100 straight above the shoulder.
    child.SetPosition(shoulder + Vec3::From(Vec2{_armLength, 0}.GetRotated(angle)));
    const float now = barrel->transform.GetRotation();
    // The remainder picks the shorter way round. From 170 to -170 the difference of -340 becomes
    // 20, so the arm turns on to 190 instead of swinging back.
    Tween(*barrel).Rotation(now + std::remainder(angle - now, 360.0f), Duration(barrelTweenDuration));
}

void CannonDrone::AfterDivideAction() {
    StopAudio(WeaponSoundType::IdleSound);
    PlayEffect(WeaponEffectType::OnExplosion);
}

void CannonDrone::BeforeDestroyActions() {
    if (weaponType == WeaponType::FlamePillar)
        PlayEffect(WeaponEffectType::OnExplosion);
}

}
