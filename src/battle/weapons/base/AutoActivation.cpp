#include "battle/weapons/base/AutoActivation.h"

#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"

namespace GameFlow {

COMPONENT(AutoActivation)
COMPONENT(HorizontalAutoActivation)
COMPONENT(PeakAutoActivation)
COMPONENT(RadialAutoActivation)

bool AutoActivation::RollActivationEnabled() {
    return _isActivationEnabled = activatePossibility >= float(Random::Range(0, 100));
}

void HorizontalAutoActivation::CalculateActivationTime(const WeaponGeneral& weapon, const Vec3& enemy) {
    _startX = weapon.GetPosition().x;
    _activationX = enemy.x + Random::Range(-activationWidth / 2, activationWidth / 2);
}

bool HorizontalAutoActivation::IsNeedActivate(const Vec3& position, const Vec3&, float) {
    const bool isPast = _startX < _activationX ? position.x >= _activationX : position.x <= _activationX;
    return _isActivationEnabled && _startX != _activationX && isPast;
}

void PeakAutoActivation::CalculateActivationTime(const WeaponGeneral& weapon, const Vec3&) {
    const float peak =
        weapon.GetVelocityVector().y / (WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE);
    _isActivationEnabled = peak > 0;
    _secondsLeft = peak + Random::Range(minTimeAfterPeak, maxTimeAfterPeak);
}

bool PeakAutoActivation::IsNeedActivate(const Vec3&, const Vec3&, float deltaTime) {
    return _isActivationEnabled && (_secondsLeft -= deltaTime) < 0;
}

void RadialAutoActivation::CalculateActivationTime(const WeaponGeneral&, const Vec3&) {
    _radius = Random::Range(minRadius, maxRadius);
}

bool RadialAutoActivation::IsNeedActivate(const Vec3& position, const Vec3& enemy, float) {
    return _isActivationEnabled && (position - enemy).GetLength() < _radius;
}

}
