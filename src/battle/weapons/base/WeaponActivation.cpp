#include "battle/weapons/base/WeaponActivation.h"

#include "battle/Level.h"
#include "battle/terrain/CollisionInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"

#include <cmath>

namespace GameFlow {

COMPONENT(WeaponActivation)

namespace {

constexpr float Near = 100;    // Units.
constexpr float Window = 400;  // Units beyond a position.
constexpr float Similar = 5;   // Degrees.
constexpr float Slow = 235;    // Units a second.
constexpr float LookAhead = 200;
constexpr float ArmingScale = 0.4f;

bool IsSimilar(float angle, float other) {
    return std::abs(std::remainder(angle - other, 360.0f)) <= Similar;
}

}

void WeaponActivation::Activate(WeaponGeneral& weapon, WeaponActivationType type,
                                const CollisionInfo* collision) {
    const bool isWanted = !collision || type != WeaponActivationType::Collision ||
                          collideType == CollideObjectType::All || collideType == collision->Type;
    if (type != activationType || actionType != weapon.actionType || !isWanted)
        return;
    weapon.ActivationActivity();
    weapon.mustNotCameraFollow |= isDisableCameraFollowAfterActivation;
    if (isAutoRemoved)
        weapon.RemoveActivation(*this);
}

void WeaponActivation::UpdateActivation(float deltaTime, WeaponGeneral& weapon) {
    // A timer runs in the weapon's time, the delay before a height counts in that of the match.
    _time += activationType == WeaponActivationType::Timer ? deltaTime : float(Time::Step);
    if (IsFulfilled(weapon))
        Activate(weapon, activationType);
}

bool WeaponActivation::IsFulfilled(WeaponGeneral& weapon) {
    switch (activationType) {
        case WeaponActivationType::Timer:
            return _time >= GetActivationTime(weapon);
        case WeaponActivationType::Position:
            return IsInPosition(weapon.GetPosition().GetFlat());
        case WeaponActivationType::Rotation:
            return IsSimilar(weapon.GetWeaponAngle(), activateRotation) ||
                   IsSimilar(180 - weapon.GetWeaponAngle(), activateRotation);
        case WeaponActivationType::Velocity:
            return std::abs(weapon.GetVelocityVector().y - velocityRatio) <= Slow;
        case WeaponActivationType::Distance:
            return IsClose(weapon);
        default:
            return false;
    }
}

float WeaponActivation::GetActivationTime(const WeaponGeneral& weapon) {
    if (_activationTime <= 0)
        _activationTime = CalculateWeaponActivationTime(weapon);
    return _activationTime;
}

float WeaponActivation::CalculateWeaponActivationTime(const WeaponGeneral& weapon) const {
    return startActivationTime + (isRandomTimeInRange ? weapon.GetLevel().RandomFloat(0, timeRange) : 0);
}

bool WeaponActivation::IsInPosition(Vec2 position) const {
    const Vec2 way = position - activatePosition.GetFlat();
    return (!activateOnX || std::abs(way.x) <= Near) && (!activateOnY || std::abs(way.y) <= Near) &&
           (!isActivateOnXIncrease || (way.x >= 0 && way.x <= Window)) &&
           (!isActivateOnXDecrease || (way.x <= 0 && way.x >= -Window));
}

bool WeaponActivation::IsClose(WeaponGeneral& weapon) const {
    const auto isWithin = [&](float distance, float angle) {
        const auto hit = weapon.GetCollidePosition(CollideObjectType::All, distance + LookAhead, angle);
        return hit && (hit->GetFlat() - weapon.GetPosition().GetFlat()).GetLength() < distance;
    };
    const bool isHeightCounting = isActivateOnHeight && _time >= checkingHieghtActivationDelay * ArmingScale;
    return (isActivateOnDistance && isWithin(activationDistance, weapon.GetWeaponAngle())) ||
           (isHeightCounting && isWithin(activationHieght, -90));
}

}
