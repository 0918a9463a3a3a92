/*
 * Turns an upright beam down to one side, with rayDirection marking its direction and length.
 * WeaponLevelActivity sets the length and has to run before StartMovingAction, where CollectPoints
 * uses it to choose the ground points within reach. While the coroutine Fall turns the beam,
 * UpdateWeapon lays the glow on points already passed and stings tanks, both along the current
 * GetWay. At the end, Fall destroys the beam and its parent.
 */
#include "battle/weapons/kinds/rays/IrradiationEmpty.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponSoundType.h"

#include "battle/terrain/TerrainBase.h"
#include "engine/physics/Physics.h"
#include <algorithm>

namespace GameFlow {

COMPONENT(IrradiationEmpty)

void IrradiationEmpty::WeaponLevelActivity() {
    WeaponGeneral::WeaponLevelActivity();
    Transform& end = rayDirection->transform;
    const Vec3 place = end.GetPosition();
    // The beam runs along the local x axis, so a new x alone changes its length.
    end.SetPosition({AtLevel(levelSettings).rayLength, place.y, place.z});
}

void IrradiationEmpty::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    PlayEffectOn(GetOwner(), AtLevel(levelSettings).laserEffect);
    PlayEffectOn(GetOwner(), WeaponEffectType::SecondIdleEffect);
    CollectPoints();
    Run(Fall());
}

Vec2 IrradiationEmpty::GetWay() const {
    return (rayDirection->transform.GetWorldPosition() - GetPosition()).GetFlat();
}

void IrradiationEmpty::CollectPoints() {
    const TerrainBase& ground = GetGround();
    const float reach = GetWay().GetLength();
    for (const Vec2 point : ground.startTerrainPoints) {
        const Vec3 place = Vec3::From(point + ground.GetTransform().GetPosition().GetFlat(), GetPosition().z);
        // The point has the beam's own z, so this is a flat distance. Turning doesn't change the
        // reach, so points outside it can be dropped for good.
        if ((place - GetPosition()).GetLength() < reach)
            _points.push_back(place);
    }
}

Task<> IrradiationEmpty::Fall() {
    co_await Wait(startRotationDelay);
    PlayAudio(WeaponSoundType::IdleSound);
    const LevelSettings settings = AtLevel(levelSettings);
    const float start = GetWeaponAngle();
    // With the defaults, an upright beam at 90 degrees ends at -10 if its number is odd and at 190
    // if it is even, after 0.014 * 100 = 1.4 seconds.
    co_await Turn(start, start + (DivideNumber % 2 == 0 ? settings.angle : -settings.angle),
                  settings.speedPerAngle * settings.angle);
    StopAudio(WeaponSoundType::IdleSound);
    co_await Wait(destroyDelay);
    SetNeedDestroy();
    if (ParentWeapon)
        ParentWeapon->SetNeedDestroy();
}

void IrradiationEmpty::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    if (IsNeedDestroy())
        return;
    LayRadiation();
    StingOnRay();
}

// The loop skips the point after a removed one, which gets its glow in the next physics step.
void IrradiationEmpty::LayRadiation() {
    const float side = DivideNumber % 2 == 0 ? 1 : -1;
    const Vec2 beam = GetWay();
    for (std::size_t i = 0; i < _points.size(); ++i) {
        const Vec3 way = _points[i] - GetPosition();
        // The cross product tells whether the beam has yet to reach the point, and the second test
        // drops points on the other side. For a left beam along (-1, 0), a point at (-100, 50)
        // gives 0 < -50, so it glows; one at (-100, -50) gives 0 < 50 and waits.
        if (side * beam.y * way.x < side * beam.x * way.y || side * way.x > 0)
            continue;
        LayOnTerrain(_points[i]);
        _points.erase(_points.begin() + std::ptrdiff_t(i));
    }
}

void IrradiationEmpty::StingOnRay() const {
    const Vec2 way = GetWay();
    // The cast covers only the tank layers, so hills don't shield a tank.
    for (const RayHit& hit : Physics::Get().CastRayThrough(GetPosition().GetFlat(), way, way.GetLength(),
                                                           {"Tank", "CurrentTank"})) {
        const Ref<Tank> tank = hit.collider->GetOwner().FindInParents<Tank>();
        if (tank && tank->IsAlive() && !std::ranges::count(tanksWithPeriodicDamage, tank))
            Sting(tank, Vec3::From(hit.point));
    }
}

}
