#include "battle/weapons/flight/MovementsPhysicsPereodic.h"

#include "battle/Level.h"
#include "battle/weapons/flight/ICustomMovementPhysics.h"
#include "engine/core/Angle.h"
#include "gameflow/LevelManager.h"

#include <numbers>

namespace GameFlow {

COMPONENT(MovementsPhysicsPereodic)

namespace {

// The factor for the height of the waves: lower on a steep path, and upside down on a path to the left.
float GetSlope(Vec2 velocity) {
    return velocity.x / std::max(velocity.GetLength(), 1.0f);
}

}

void MovementsPhysicsPereodic::MovementStart(Vec2 from, Vec2 to) {
    if (beginPhaseRandomRange > 0)
        beginPhase += LevelManager::Instance().GetLevel()->RandomFloat(0, beginPhaseRandomRange) +
                      (GetWeapon().GetDivideNumber() % 2 != 0 ? 90 : 0);
    MovementsPhysics::MovementStart(from, to);
}

// Moves the projectile along its path, and then up or down by the current height of the wave.
void MovementsPhysicsPereodic::UpdatePosition(float deltaTime) {
    const float phase = GetPhase(FlyTime);
    GetTransform().SetWorldPosition(GetTransform().GetWorldPosition() - Vec3{0, _way, 0});
    MovementsPhysics::UpdatePosition(deltaTime);
    _way = 0;
    if (!_isPeriodicEnabled || FlyTime < pereodicEnableDelay)
        return;
    const float turn = 2 * std::numbers::pi_v<float> / period;
    const float slope = GetSlope(VelocityVector);
    _way = amplitude * Sin(phase) * slope;
    GetTransform().SetWorldPosition(GetTransform().GetWorldPosition() + Vec3{0, _way, 0});
    const float climb = VelocityVector.y + turn * amplitude * Cos(phase) * slope;
    SetWeaponAngle(ToDegrees(Atan2(climb, VelocityVector.x)));
}

Vec3 MovementsPhysicsPereodic::PositionAfterStart(float time) const {
    const Vec3 place = MovementsPhysics::PositionAfterStart(time) - Vec3{0, _way, 0};
    if (!_isPeriodicEnabled || time < pereodicEnableDelay)
        return place;
    const Vec2 velocity = VelocityVector + GetAcceleration() * (time - FlyTime);
    return place + Vec3{0, amplitude * Sin(GetPhase(time)) * GetSlope(velocity), 0};
}

float MovementsPhysicsPereodic::GetPhase(float time) const {
    return std::numbers::pi_v<float> * (beginPhase / 180 + 2 * (time - pereodicEnableDelay) / period);
}

}
