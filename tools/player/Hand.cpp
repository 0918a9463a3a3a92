/*
 * Chooses the angle and the power of a shot by following its parabola over the ground. FindAngle
 * tries angles with Reaches, and GetAim turns an angle and a wanted miss into a share of the full
 * power. For weapons that fly in a curve, both turn the real barrel, since the muzzle moves with
 * it, so callers must save and restore the aim.
 */
#include "tools/player/Hand.h"

#include "battle/bots/AIAim.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Angle.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

// Gives 1.25 for shots = 0 and 1.06 for 1. From 4 on, where the power would give 0.65, the floor
// of 0.7 holds.
double Hand::GetMissFactor(int shots) {
    return std::max(1.25 * std::pow(0.85, shots), 0.7);
}

bool Hand::IsOpponentRight() const {
    return _opponent.GetCenterPoint().x > _tank.GetCenterPoint().x;
}

bool Hand::IsDirect() const {
    return _tank.weapons.front()->GetWeaponFlyType() == WeaponFlyType::Direct;
}

float Hand::GetHighestSpeed() const {
    return _tank.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE;
}

std::optional<float> Hand::FindAngle() const {
    // Comes first, because IsDirect reads the front weapon.
    if (_tank.weapons.empty())
        return {};
    if (IsDirect())
        return (_opponent.GetCenterPoint() - _tank.GetCenterPoint()).GetFlat().GetAngle();
    // The order leans towards steep angles: 60 and 65 come before 35. For an opponent on the left,
    // 60 becomes 120.
    for (const float up : {45, 50, 40, 55, 60, 65, 35, 70, 75, 30, 80, 25, 20})
        if (const float angle = IsOpponentRight() ? up : 180 - up; Reaches(angle))
            return angle;
    return {};
}

// Whether the barrel can be turned to an angle, and a shot at that angle passes over all hills.
bool Hand::Reaches(float angle) const {
    // The remainder makes 359.9 and 0 count as nearly equal.
    if (std::abs(std::remainder(_tank.LimitAngle(angle) - angle, 360.0f)) > 0.5f)
        return false;
    _tank.AngleOnChange(Level::DEFAULT_VELOCITY_RATIO, angle);
    const Vec3 muzzle = _tank.GetWeaponSpawnPoint(), target = _opponent.GetCenterPoint();
    const float speed = AIAim::GetSpeed(muzzle, target, angle);
    if (speed > GetHighestSpeed())
        return false;
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const Vec3 place = ground.GetTransform().GetWorldPosition();
    const float slope = std::tan(ToRadians(angle));
    // Chosen so that the curve meets the target. For a level target 1000 away and a slope of 1,
    // bend is 0.001, and halfway the shot is 250 above the muzzle.
    const float bend =
        (slope * (target.x - muzzle.x) - (target.y - muzzle.y)) / std::pow(target.x - muzzle.x, 2.0f);
    constexpr int Points = 40;
    // Ends at 35 of 40 points, because the last stretch comes down to the opponent, close to the
    // ground.
    for (int i = 1; i < Points * 9 / 10; ++i) {
        const float way = (target.x - muzzle.x) * float(i) / Points;
        if (muzzle.y + slope * way - bend * way * way <
            place.y + ground.GetSurfaceHeight(muzzle.x + way - place.x))
            return false;
    }
    return true;
}

Hand::Aim Hand::GetAim(std::optional<float> wanted, float miss) const {
    const float angle = wanted.value_or(IsOpponentRight() ? 60.0f : 120.0f);
    Vec3 target = _opponent.GetCenterPoint();
    if (_tank.weapons.empty())
        return {angle, 1};
    if (IsDirect()) {
        // A miss of 100 at a distance of 1000 turns the barrel by 5.7 degrees.
        const float distance = (target - _tank.GetCenterPoint()).GetLength();
        return {angle + ToDegrees(std::atan2(miss, distance)), 1};
    }
    _tank.AngleOnChange(Level::DEFAULT_VELOCITY_RATIO, angle);
    const Vec3 muzzle = _tank.GetWeaponSpawnPoint();
    // Keeps the target at least 50 units before the muzzle, since a big miss could otherwise put
    // it behind the tank.
    target.x = IsOpponentRight() ? std::max(target.x + miss, muzzle.x + 50)
                                 : std::min(target.x + miss, muzzle.x - 50);
    return {angle, std::clamp(AIAim::GetSpeed(muzzle, target, angle) / GetHighestSpeed(), 0.02f, 1.0f)};
}

}
