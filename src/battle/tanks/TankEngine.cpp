#include "battle/tanks/TankEngine.h"

#include "battle/EffectManager.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "services/AnalyticsManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TankEngine)

namespace {

constexpr float Margin = 100;  // Between a tank and the end of the ground where it may drive.
constexpr float DustSeconds = 1.5f;

}

Tank& TankEngine::GetTank() const {
    return *GetOwner().Find<Tank>();
}

TerrainBase* TankEngine::GetGround() const {
    return TerrainManager::Instance().currentTerrain.Get();
}

void TankEngine::OnCreate() {
    _maxGasTankVolume = gasTankVolume;
    _legStart = GetTransform().GetWorldPosition().x;
}

void TankEngine::UpdateMovingState(MovingState state) {
    if (state == MovingState::Braking)
        EndLeg();
    if (state == MovingState::None)
        _speed = 0;
    else
        _wasMoving = true;
    // A tank that rolls down a slope does not have to brake before it goes up again.
    const float tilt = GetTank().GetRealTankZAngle();
    if ((state == MovingState::MoveRight && tilt > 0 && _speed < 0) ||
        (state == MovingState::MoveLeft && tilt < 0 && _speed > 0))
        _speed = 0;
    SetState(state);
}

void TankEngine::SetState(MovingState state) {
    if (state == _state)
        return;
    const bool isStart = _state == MovingState::None && state != MovingState::Braking;
    _state = state;
    if (isStart)
        EffectManager::Instance().PlayEffectWith(
            state == MovingState::MoveRight ? EffectType::TankDustOneLeft : EffectType::TankDustOneRigth,
            *GetOwner().GetParent(), GetTransform().GetPosition(), DustSeconds);
    OnMovingStateChanged(GetTank(), state);
}

void TankEngine::OnStep() {
    if (!GetGround() || GetTank().IsFlyAfterExplode() || !GetTank().IsAlive())
        return;
    Tilt(Time::Delta());
    const bool isEmpty = IsOilFinished() && isNeedReduceFuel;
    if (_state == MovingState::None || isEmpty)
        return;
    UpdateSpeed();
    if (_speed == 0)
        return GetTank().SetMovingState(MovingState::None);
    Advance(_speed * Time::Delta());
    const int index = GetCurrentRoutIndex();
    const int border = movingRestrictionFromTerrainBorderInTerrainPoints;
    const bool isAtEnd = _speed < 0 ? index <= border : index >= GetGround()->GetSurfaceCount() - border;
    if (isAtEnd || (IsOilFinished() && isNeedReduceFuel))
        GetTank().SetMovingState(MovingState::None);
}

// A speed that would change its sign ends the drive.
void TankEngine::UpdateSpeed() {
    const float change = _state == MovingState::Braking     ? (_speed >= 0 ? -brakingSpeed : brakingSpeed)
                         : _state == MovingState::MoveRight ? accelerationSpeed
                                                            : -accelerationSpeed;
    const float speed = std::clamp(_speed + change, -defaultSpeed, defaultSpeed);
    const bool isReversal = _speed * speed < 0 || (speed == 0 && _speed != 0);
    const bool isBrakeAtRest = _state == MovingState::Braking && _speed == 0;
    _speed = isReversal || isBrakeAtRest ? 0 : speed;
}

// From point to point of the surface, so that it is as slow uphill as it is long.
void TankEngine::Advance(float distance) {
    TerrainBase& ground = *GetGround();
    const int side = distance > 0 ? 1 : -1;
    float rest = std::abs(distance);
    Vec2 here = GetTransform().GetWorldPosition().GetFlat();
    int next = GetCurrentRoutIndex() + (side > 0 ? 1 : 0);
    const int last = ground.GetSurfaceCount() - 1;
    for (float length = (GetPoint(next) - here).GetLength(); rest >= length && next > 1 && next < last;
         length = (GetPoint(next) - here).GetLength()) {
        rest -= length;
        here = GetPoint(next);
        ground.SmoothTerrainPoints(next);
        next += side;
    }
    ground.SmoothTerrainMesh();
    Vec2 place = here + (GetPoint(next) - here).GetNormalized() * rest;
    place.x = std::clamp(place.x, ground.leftBorder + Margin, ground.rightBorder - Margin);
    GetTransform().SetWorldPosition(Vec3::From(place, GetTransform().GetWorldPosition().z));

    OnMoveSomeDistance(std::abs(distance));
    _movingTime += Time::Delta();
    if (isNeedReduceFuel)
        SetGasTankVolume(_maxGasTankVolume * (1 - _movingTime / maxTankMovingTime));
}

float TankEngine::GetHeight(float x) const {
    const Vec3 ground = GetGround()->GetTransform().GetWorldPosition();
    return ground.y + GetGround()->GetSurfaceHeight(x - ground.x);
}

float TankEngine::GetSlope(float x) const {
    const float rise = GetHeight(x + halfLength) - GetHeight(x - halfLength);
    return std::atan2(rise, 2 * halfLength) * 180 / std::numbers::pi_v<float>;
}

// The barrel turns with the tank.
void TankEngine::Tilt(float seconds) {
    const float tilt = GetTank().GetRealTankZAngle();
    const float way = GetSlope(GetTransform().GetWorldPosition().x) - tilt;
    const float step = std::clamp(way, -turnSpeed * seconds, turnSpeed * seconds);
    if (std::abs(step) < 0.01f)
        return;
    GetTransform().SetRotation(tilt + step);
    GetTank().TurnAimWithTank(step);
}

void TankEngine::UpdatePosition() {
    const TerrainBase* ground = GetGround();
    if (!ground)
        return;
    const Vec3 position = GetTransform().GetWorldPosition();
    const float x = std::clamp(position.x, ground->leftBorder + Margin, ground->rightBorder - Margin);
    GetTransform().SetWorldPosition({x, GetHeight(x) + tankPositionOffsetForYAxis, position.z});
    GetTransform().SetRotation(GetSlope(x));
    GetTank().SetTargetBarrelAngle(GetTank().GetTargetBarrelAngle());
}

int TankEngine::GetCurrentRoutIndex() const {
    return GetGround()->GetRoutIndex(GetTransform().GetWorldPosition()) + 1;
}

Vec2 TankEngine::GetPoint(int index) const {
    const TerrainBase& ground = *GetGround();
    return ground.startTerrainPoints[std::size_t(index)] +
           ground.GetTransform().GetWorldPosition().GetFlat() + Vec2{0, tankPositionOffsetForYAxis};
}

float TankEngine::GetPossibleRoute(int side) const {
    const TerrainBase& ground = *GetGround();
    const float x = GetTransform().GetWorldPosition().x;
    Vec2 here = GetTransform().GetWorldPosition().GetFlat();
    float budget = defaultSpeed * maxTankMovingTime;
    for (int i = GetCurrentRoutIndex() + side; budget > 0 && i > 0 && i < ground.GetSurfaceCount();
         i += side) {
        const Vec2 next = GetPoint(i);
        budget -= (next - here).GetLength();
        here = next;
    }
    return std::abs(std::clamp(here.x, ground.leftBorder + Margin, ground.rightBorder - Margin) - x);
}

void TankEngine::SetGasTankVolume(float volume) {
    gasTankVolume = std::clamp(volume, 0.0f, _maxGasTankVolume);
}

void TankEngine::IncreaseGasTankVolumeForPercent(float value, bool immediate) {
    SetGasTankVolume(immediate ? _maxGasTankVolume : gasTankVolume + value);
}

bool TankEngine::IsNeedFall(Vec2 position, float radius) const {
    const Vec3 own = GetTransform().GetWorldPosition();
    return radius >= std::abs(position.x - own.x) && position.y <= own.y + radius;
}

void TankEngine::EndLeg() {
    const float x = GetTransform().GetWorldPosition().x;
    (_state == MovingState::MoveLeft ? _negativeMoving : _positiveMoving) += x - _legStart;
    _legStart = x;
}

void TankEngine::CheckMovementFact() {
    if (std::exchange(_wasMoving, false) && GetTank().IsPlayerTank())
        AnalyticsManager::Instance().SendEvent("movement_fact");
}

void TankEngine::CheckPisitionTracking() {
    if (GetTank().IsPlayerTank())
        AnalyticsManager::Instance().SendEvent(
            "movement_distance", {{"positive", _positiveMoving}, {"negative", _negativeMoving}});
    _legStart = GetTransform().GetWorldPosition().x;
    _positiveMoving = _negativeMoving = 0;
}

}
