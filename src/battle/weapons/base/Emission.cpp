/*
 * Splits one projectile into several pieces. Divide starts a coroutine that waits, works out one
 * fan of directions, and then emits the pieces in turn, each with its own angle, offset and speed.
 * EmittedObjects has one entry for each piece, so it must be filled before the split gets past its
 * first delay.
 */
#include "battle/weapons/base/Emission.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/weapons/base/WeaponEffectType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "battle/weapons/flight/MovementsPhysics.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(Emission)

namespace {

constexpr float DelayScale = 0.4f;

}

void Emission::AddEmittedObjectTemplate(const Template<WeaponGeneral>& weapon, int count) {
    EmittedObjects.insert(EmittedObjects.end(), std::size_t(count), weapon);
}

// Clears the list first, so a second call doesn't double the pieces. Template counts of 2 and 3
// give five entries.
void Emission::AddDefaultEmittedObjectTemplate() {
    EmittedObjects.clear();
    for (const WeaponSpawnObjects& object : emittedObjectsTemplates)
        AddEmittedObjectTemplate(object.spawnWeapon, object.spawnWeaponCount);
}

void Emission::Divide() {
    if (IsActive())
        Run(Split());
}

Task<> Emission::Split() {
    WeaponGeneral& weapon = GetOwner().Get<WeaponGeneral>();
    // Set before the first wait, so it already holds during the delay. ShellPose reads this flag
    // as a sign that the projectile has stopped.
    weapon.IsDisablePhysic = true;
    if (delayBeforeDivide > 0)
        co_await weapon.Wait(delayBeforeDivide * DelayScale);
    if (mustRescaleParentToZero)
        weapon.Vanish();

    // The count is fixed here, after the delay. EmittedObjects must not get shorter while the loop
    // below waits, because Emit uses it as an index range.
    Fan fan{.count = GetCount(), .center = isEmissionOnRealAngle ? weapon.GetWeaponAngle() : angle};
    // Five pieces with a stepAngle of 10 spread over 40 degrees. The next line then gets the step
    // of 10 back, and its lower limit of 1 prevents a division by zero for a single piece.
    fan.spread = stepAngle != 0 ? stepAngle * float(fan.count - 1) : spreadAngle;
    fan.step = fan.spread / float(std::max(fan.count - 1, 1));
    for (int i = 0; i < fan.count; ++i) {
        Emit(weapon, fan, i);
        // The wait also follows the last piece, so AfterDivideAction comes one delayDivide after
        // it.
        if (delayDivide > 0)
            co_await weapon.Wait(delayDivide);
    }
    weapon.AfterDivideAction();
    if (delayBeforeDestroyParent > 0)
        co_await weapon.Wait(delayBeforeDestroyParent * DelayScale);
    // A projectile without pieces has to end here, because nothing else ends the shot.
    if (mustDestroyParentAfterDivide || fan.count == 0)
        weapon.SetNeedDestroy();
}

void Emission::Emit(WeaponGeneral& weapon, const Fan& fan, int i) const {
    const float childAngle = CalculateAngle(weapon, fan, i);
    const Vec3 position = weapon.GetPosition() + Vec3::From(CalculateOffset(weapon, fan, i, childAngle));
    WeaponGeneral& child = weapon.Emit(*EmittedObjects[std::size_t(i)], position, i + 1);
    if (isResetToNewVelocityRatio)
        child.SetStartMoveParametrs(childAngle, 0, 0, newVelocityRatio);
    else
        child.SetStartMoveParametrs(childAngle, 0, CalculateVelocity(weapon, fan, i), 0);
    // Comes after both ways of setting the start speed, so that pieces on a ring start without
    // any.
    if (MovementsPhysics* flight = child.GetMovementsPhysics();
        flight && emissionType == EmissionType::DivideCircle)
        flight->SetVelocity(0);
    // Picks one piece for the camera: index 3 of five, 1 of two, and 0 if there is only one.
    child.mustNotCameraFollow = musntCameraFollow || i != std::min(fan.count / 2 + 1, fan.count - 1);
    child.IsLastInSequence = i == fan.count - 1;
    weapon.PlayEffect(WeaponEffectType::OnDivide);
    weapon.ChildEmitAction(child);
}

float Emission::CalculateVelocity(const WeaponGeneral& weapon, const Fan& fan, int i) const {
    const int half = fan.count / 2;
    // Counts steps from the middle: 2, 1, 0, -1, -2 for five pieces, and 1.5, 0.5, -0.5, -1.5 for
    // four.
    const float fromMiddle = float(half) - (fan.count % 2 == 0 ? 0.5f : 0) - float(i);
    return weapon.GetVelocity() * velocityMultiple +
           velocityAddition * (isNeedSymmetricVelocityChanging ? fromMiddle : float(i));
}

float Emission::CalculateAngle(WeaponGeneral& weapon, const Fan& fan, int i) const {
    const float left = fan.center - fan.spread / 2;
    const float right = fan.center + fan.spread / 2;
    // The limits are rounded down to whole degrees, so -22.5 to 22.5 becomes -23 to 22.
    if (isEmissionOnRandomAngle)
        return float(weapon.GetLevel().GetRandom().Next(int(std::floor(left)), int(std::floor(right))));
    // Four pieces around 0 with a step of 10 get 0, -5, 10 and -15.
    if (isAlternateAngle && fan.count % 2 == 0)
        return fan.center + (i % 2 == 0 ? 1.0f : -1.0f) * float(i) * fan.step / 2;
    if (isAlternateAngle)
        return i % 2 == 0 ? left + float(i) * fan.step : right - float(i + 1) * fan.step;
    const float even = left + float(i) * fan.step;
    // Random and alternate angles have returned before this, so only the even fan is snapped to an
    // axis. Straight up or down counts as right here.
    if (divideOnHorizontal)
        return std::abs(even) <= 90 ? 0 : -180;
    if (divideOnVertical)
        return even > 0 && even <= 180 ? 90 : -90;
    return even;
}

float Emission::CalculateRadius(WeaponGeneral& weapon, const Fan& fan, int i) const {
    // With radii of 100 and 300, five pieces start at 100, 150, 200, 250 and 300.
    const float share = isEmissionOnRealRadius ? float(i) / float(std::max(fan.count - 1, 1))
                                               : float(weapon.GetLevel().GetRandom().NextDouble());
    return std::lerp(circleMinRadius, circleMaxRadius, share);
}

Vec2 Emission::CalculateOffset(WeaponGeneral& weapon, const Fan& fan, int i, float childAngle) const {
    if (emissionType == EmissionType::DivideCircle) {
        const Vec2 offset = Vec2{CalculateRadius(weapon, fan, i), 0}.GetRotated(childAngle);
        // A random angle isn't snapped to an axis, so the other coordinate is cleared here to keep
        // the pieces in one row.
        return {divideOnVertical ? 0 : offset.x, divideOnHorizontal ? 0 : offset.y};
    }
    if (emissionType == EmissionType::DivideLine && !isEmissionOnRandomAngle) {
        // Runs from -0.5 to 0.5, which centres the line on the projectile: a length of 400 puts
        // five pieces at -200, -100, 0, 100 and 200.
        const float share = float(i) / float(std::max(fan.count - 1, 1)) - 0.5f;
        return Vec2{share * circleLineLength, 0}.GetRotated(90 - childAngle);
    }
    return {spawnOffsetX * float(i), spawnOffsetY};
}

}
