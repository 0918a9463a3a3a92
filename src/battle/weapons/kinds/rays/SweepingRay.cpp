/*
 * Swings a beam around the projectile and hits the tanks on it until the planned sweeps are done
 * or a collision comes first. Both ways lead to End, which changes the terrain, explodes and
 * leaves things on the ground.
 */
#include "battle/weapons/kinds/rays/SweepingRay.h"

#include "battle/tanks/Tank.h"
#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(SweepingRay)

void SweepingRay::StartMovingAction() {
    IsDisablePhysic = !isMoving;
    WeaponGeneral::StartMovingAction();
    _firstAngle = rayAngle.value_or(GetStartVelocityAngle());
    if (beamTemplate)
        _beam = Instantiate(*beamTemplate, GetOwner());
    // The template is 100 units long, so a ray of 2000 needs a scale of 20.
    if (_beam)
        _beam->transform.SetScale({rayLength / 100, 1, 1});
}

float SweepingRay::GetAngle() const {
    // The share rises from 0 to 1 on the way out and falls again on the way back. After 1.5 sweeps
    // it is 0.5, so a sweepAngle of 180 gives 90 degrees from the first angle, or -90 for even
    // numbers.
    const float sweeps = std::max(_seconds - startDelay, 0.0f) / sweepSeconds;
    const float way = std::fmod(sweeps, 2.0f);
    const float share = way < 1 ? way : 2 - way;
    return _firstAngle + share * (DivideNumber % 2 == 0 ? -sweepAngle : sweepAngle);
}

void SweepingRay::UpdateWeapon(float deltaTime) {
    WeaponGeneral::UpdateWeapon(deltaTime);
    // If End has already run, it must not run a second time.
    if (IsNeedDestroy())
        return;
    _seconds += float(Time::Step);
    const float angle = GetAngle();
    if (_beam)
        _beam->transform.SetWorldRotation(angle);
    if (_seconds >= startDelay)
        for (const Ref<Tank>& tank : FindTanksOnRay(Vec2{1, 0}.GetRotated(angle), rayLength))
            HitAgain(tank, damagePeriod);
    if (_seconds >= startDelay + sweepSeconds * float(turnsCount + 1))
        End();
}

void SweepingRay::CollisionActivity(const CollisionInfo&) {
    End();
}

void SweepingRay::End() {
    IncreaseDecreaseTerrain();
    ExplosionActions();
    const float side = DivideNumber % 2 == 0 ? 1 : -1;
    for (int i = 1; i <= radiationCount; ++i)
        LayOnTerrain(GetPosition() + Vec3{side * float(i) * distanceBetweenRadiation, 0, 0});
    SetNeedDestroy();
}

}
