/*
 * Decides when a rule lets its projectile act. Events such as taps and collisions arrive through
 * Activate, while the other conditions are polled by UpdateActivation, which passes the rule's own
 * type to Activate once they hold. Both ways end in the projectile's ActivationActivity.
 */
#include "battle/weapons/base/WeaponActivation.h"

#include "battle/Level.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/flight/CollisionInfo.h"

#include <cmath>

namespace GameFlow {

COMPONENT(WeaponActivation)

namespace {

constexpr float Near = 100;    // Largest distance from activatePosition.
constexpr float Window = 400;  // The same, with isActivateOnXIncrease or isActivateOnXDecrease.
constexpr float Similar = 5;   // Largest difference from activateRotation, in degrees.
constexpr float Slow = 235;    // Largest difference from velocityRatio, in units a second.
constexpr float LookAhead = 200;
constexpr float ArmingScale = 0.4f;

// The second test accepts the angle mirrored left to right: if 30 is wanted, 150 counts too, since
// 180 - 150 is 30. The remainder handles the wrap at 360, so 358 and 2 differ by 4.
bool IsSimilar(float wanted, float angle) {
    return std::abs(std::remainder(wanted - angle, 360.0f)) <= Similar ||
           std::abs(std::remainder(wanted - (180 - angle), 360.0f)) <= Similar;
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
    // The callers in WeaponGeneral loop over a copy of the list, so a rule may leave it here.
    if (isAutoRemoved)
        weapon.RemoveActivation(*this);
}

void WeaponActivation::UpdateActivation(float deltaTime, WeaponGeneral& weapon) {
    // Only timers use the projectile's own time, which may pass faster than that of the match.
    _time += activationType == WeaponActivationType::Timer ? deltaTime : float(Time::Step);
    if (IsFulfilled(weapon))
        Activate(weapon, activationType);
}

bool WeaponActivation::IsFulfilled(WeaponGeneral& weapon) {
    switch (activationType) {
        case WeaponActivationType::Timer:
            // Stays true once the time is reached. Without isAutoRemoved, the rule acts again in
            // each further step in which actionType still matches.
            return _time >= GetActivationTime(weapon);
        case WeaponActivationType::Position:
            return IsInPosition(weapon.GetPosition());
        case WeaponActivationType::Rotation:
            return IsTurned(weapon.GetWeaponAngle());
        case WeaponActivationType::Velocity:
            return std::abs(weapon.GetVelocityVector().y - velocityRatio) <= Slow;
        case WeaponActivationType::Distance:
            return IsClose(weapon);
        default:
            return false;
    }
}

float WeaponActivation::GetActivationTime(const WeaponGeneral& weapon) {
    // A value of 0 or less means that no time is chosen yet. Storing the result keeps a random
    // time from being drawn anew in each step.
    if (_activationTime <= 0)
        _activationTime = CalculateWeaponActivationTime(weapon);
    return _activationTime;
}

float WeaponActivation::CalculateWeaponActivationTime(const WeaponGeneral& weapon) const {
    return startActivationTime + (isRandomTimeInRange ? weapon.GetLevel().RandomFloat(0, timeRange) : 0);
}

// An axis that isn't chosen passes, so a rule without any chosen axis or direction is fulfilled
// everywhere.
bool WeaponActivation::IsInPosition(const Vec3& position) const {
    const Vec3 way = position - activatePosition;
    return (!activateOnX || std::abs(way.x) <= Near) && (!activateOnY || std::abs(way.y) <= Near) &&
           (!activateOnZ || std::abs(way.z) <= Near) &&
           (!isActivateOnXIncrease || (way.x >= 0 && way.x <= Window)) &&
           (!isActivateOnXDecrease || (way.x <= 0 && way.x >= -Window));
}

bool WeaponActivation::IsTurned(float angle) const {
    // X and Y are compared with 0, so there only wanted angles near 0 or 180 can pass.
    return (!activateOnRotationX || IsSimilar(activateRotation.x, 0)) &&
           (!activateOnRotationY || IsSimilar(activateRotation.y, 0)) &&
           (!activateOnRotationZ || IsSimilar(activateRotation.z, angle));
}

bool WeaponActivation::IsClose(WeaponGeneral& weapon) const {
    const auto isWithin = [&](float distance, float angle) {
        // This call also notes tanks on the ray, which is why the weapon can't be const.
        const auto hit = weapon.GetCollidePosition(CollideObjectType::All, distance + LookAhead, angle);
        return hit && (hit->GetFlat() - weapon.GetPosition().GetFlat()).GetLength() < distance;
    };
    const bool isHeightCounting = isActivateOnHeight && _time >= checkingHieghtActivationDelay * ArmingScale;
    // The angle -90 looks straight down, wherever the nose points.
    return (isActivateOnDistance && isWithin(activationDistance, weapon.GetWeaponAngle())) ||
           (isHeightCounting && isWithin(activationHieght, -90));
}

}
