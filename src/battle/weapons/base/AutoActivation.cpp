/*
 * Decides when a projectile starts its action by itself. AutoActivationEnabled draws the chance,
 * and CalculateActivationTime picks a random place, moment or distance. During the flight,
 * IsNeedActivate compares that choice with the projectile's position or the time that has passed,
 * and stays false while _isActivationEnabled is false.
 */
#include "battle/weapons/base/AutoActivation.h"

#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"

namespace GameFlow {

COMPONENT(AutoActivation)
COMPONENT(HorizontalAutoActivation)
COMPONENT(PeakAutoActivation)
COMPONENT(RadialAutoActivation)

bool AutoActivation::AutoActivationEnabled() {
    // Each call draws again and stores the result, which the IsNeedActivate methods read.
    return _isActivationEnabled = activatePossibility >= float(Random::Range(0, 100));
}

float AutoActivation::GetTimeForTrajectoryPeak(const WeaponGeneral& weapon) const {
    return weapon.GetVelocityVector().y / (WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE);
}

void HorizontalAutoActivation::CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) {
    _startPositionX = weapon.GetPosition().x;
    _activationPositionX = enemy.x + Random::Range(-activationWidth / 2, activationWidth / 2);
}

bool HorizontalAutoActivation::IsNeedActivate(const Vec3& position, const Vec3&, float) {
    // The side of the start decides the direction: for a place at 500, a shot from 0 triggers at x
    // >= 500, and one from 1000 at x <= 500.
    const bool isPast = _startPositionX < _activationPositionX ? position.x >= _activationPositionX
                                                               : position.x <= _activationPositionX;
    return _isActivationEnabled && _startPositionX != _activationPositionX && isPast;
}

void PeakAutoActivation::CalculateActivationTime(const WeaponGeneral& weapon, const Vec3&) {
    const float peak = GetTimeForTrajectoryPeak(weapon);
    _isActivationEnabled = peak > 0;
    _activationTime = peak + Random::Range(minTimeAfterPeak, maxTimeAfterPeak);
}

bool PeakAutoActivation::IsNeedActivate(const Vec3&, const Vec3&, float deltaTime) {
    // Each call uses up deltaTime, so a second call in the same step would trigger too early.
    return _isActivationEnabled && (_activationTime -= deltaTime) < 0;
}

void RadialAutoActivation::CalculateActivationTime(const WeaponGeneral&, const Vec3&) {
    _activationRadius = Random::Range(minRadius, maxRadius);
}

bool RadialAutoActivation::IsNeedActivate(const Vec3& position, const Vec3& enemy, float) {
    return _isActivationEnabled && (position - enemy).GetLength() < _activationRadius;
}

}
