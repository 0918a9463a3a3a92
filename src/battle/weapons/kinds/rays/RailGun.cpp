/*
 * Hits along a straight line without a flying projectile. StartMovingAction switches physics off,
 * and PhysicActivity starts Shoot, which casts the ray once and keeps the result through its
 * pauses. The tanks are thus chosen at the moment of the shot, and later movement doesn't change
 * who is hit. Derived weapons such as Probe use CastRay for rays of their own.
 */
#include "battle/weapons/kinds/rays/RailGun.h"

#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/EmissionTile.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponSoundType.h"
#include "engine/physics/Physics.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(RailGun)

namespace {

constexpr float RayLength = 20000;
constexpr float BeamLength = 25000;
// Seconds from the shot until the camera shakes. The same time passes again until the beam hurts the tanks.
constexpr float ShakeDelay = 0.2f;

}

void RailGun::StartMovingAction() {
    // The beam starts at the weapon's position, so physics must not carry the weapon away.
    IsDisablePhysic = true;
    WeaponGeneral::StartMovingAction();
}

void RailGun::PhysicActivity() {
    WeaponGeneral::PhysicActivity();
    Run(Shoot());
}

RailGun::Ray RailGun::CastRay(CollideObjectType type, float angle) const {
    // With the type Tank, the ground is left out and adds no points to the result.
    const LayerMask layers = type == CollideObjectType::Tank ? LayerMask{"Tank", "CurrentTank"}
                                                             : LayerMask{"Tank", "CurrentTank", "Terrain"};
    Ray ray;
    for (const RayHit& hit : Physics::Get().CastRayThrough(GetPosition().GetFlat(),
                                                           Vec2{1, 0}.GetRotated(angle), RayLength, layers)) {
        const Ref<Tank> tank = hit.collider->GetOwner().FindInParents<Tank>();
        // A tank with several colliders is listed once, but each hit adds a point. The two lists
        // can differ in length, so don't pair them by index.
        if (tank && !std::ranges::count(ray.tanks, tank))
            ray.tanks.push_back(tank);
        ray.points.push_back(Vec3::From(hit.point, GetPosition().z));
    }
    return ray;
}

Task<> RailGun::Shoot() {
    const Ray ray = CastRay(CollideObjectType::Tank, GetWeaponAngle());
    // Raised before the first wait, so listeners hear of the hit 0.4 seconds before the damage.
    if (!ray.tanks.empty())
        OnRailgunCollision(ray.points, ray.tanks);
    if (EmissionTile* beam = GetEmissionTile())
        beam->Emit(GetOwner(), GetPosition(), BeamLength, GetWeaponAngle());
    co_await Wait(ShakeDelay);
    ShakeCamera(CameraShakeType::MediumShake);
    co_await Wait(ShakeDelay);
    // A tank may have gone during the two waits, so each reference is checked again.
    for (const Ref<Tank>& tank : ray.tanks)
        if (tank) {
            Hit(tank);
            PlayEffect(WeaponEffectType::OnHit, tank->GetTransform().GetWorldPosition());
            PlayAudio(WeaponSoundType::OnExplosion);
        }
    // The first tank is the nearest one, and the camera shows it alone.
    if (!ray.tanks.empty() && ray.tanks.front())
        LookAt(*ray.tanks.front());
    // The default gives 0.4 * 1.5 = 0.6 seconds, so the whole shot lasts about one second.
    co_await Wait(0.4f * railGunTime);
    SetNeedDestroy();
}

void RailGun::LookAt(const Tank& tank) const {
    CameraController::Instance().SetPosition({.Duration = 1,
                                              .Position = tank.GetTransform().GetWorldPosition(),
                                              .InputCameraState = CameraState::ViewTankDamageFromMe,
                                              .MustChangeStateAfter = true},
                                             true);
    // Nothing in this class switches it on again after the shot.
    GetLevel().cameraFollow = false;
}

}
