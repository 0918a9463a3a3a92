/*
 * Moves a tank over the points of the ground's surface, and through the air when it falls, jumps
 * or is thrown. A drive is a state machine: UpdateMovingState sets the state, and OnStep turns it
 * into speed, position and used fuel until the tank stops. Flights are computed in OnStep too,
 * while falls and jumps run on the position tween. Each of these ways ends by putting the tank
 * back on the surface and turning it with the slope. All of them share the tank's transform, and
 * the two tweens hold only one movement at a time.
 */
#include "battle/tanks/TankEngine.h"

#include "battle/EffectManager.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/physics/Physics.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "gameflow/GUIManager.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

COMPONENT(TankEngine)

namespace {

constexpr float StandsLevel = 180;  // Rotation of the tank's object on level ground.
constexpr float Margin = 100;       // Smallest distance between a tank and the border of the ground.
constexpr float DustSeconds = 1.5f;
constexpr float FallSeconds = 2;
constexpr float FallScaleDuration = 0.5f;
constexpr float TakeOffAngle = 5;  // Degrees by which a take-off is steeper than the tank's tilt.
constexpr float FastestFlight = 23500;
constexpr float MoveSeconds = 0.1f;

// Rounds a coordinate of a tank to one decimal, so that all devices have the same value.
float Round(float value) {
    // In the default rounding mode, 12.34 becomes 12.3, and a half goes to the even digit, so 0.25
    // becomes 0.2.
    return std::nearbyint(value * 10) / 10;
}

}

Tank& TankEngine::GetTank() const {
    return GetOwner().Get<Tank>();
}

TerrainBase* TankEngine::GetGround() const {
    return TerrainManager::Instance().currentTerrain.Get();
}

void TankEngine::OnCreate() {
    // The configured speed is the limit, not a starting speed. It moves to defaultSpeed, and the
    // tank begins at rest.
    defaultSpeed = std::exchange(_speed, 0);
    _maxGasTankVolume = gasTankVolume;
    _tweenPosition = GetOwner().Find<TweenPosition>();
    _tweenRotation = GetOwner().Find<TweenRotation>();
}

void TankEngine::OnStart() {
    SetFallCurve(TANK_FALL_DOWN);
    _startPosition = GetTransform().GetWorldPosition().x;
}

void TankEngine::SetSpeed(float speed) {
    _speed = std::clamp(speed, -defaultSpeed, defaultSpeed);
}

void TankEngine::UpdateMovingState(MovingState state) {
    if (state == MovingState::None) {
        SetState(state);
        // The turn that belongs to the drive is cut off, and a forced one to the slope at the
        // final place follows.
        _tweenRotation->SetEnabled(false);
        _speed = 0;
        return RotateToGround(false, true);
    }
    _wasMoving = true;
    // This has to come before SetState, because CountDistance reads the old state to know the
    // direction of the drive.
    if (state == MovingState::Braking)
        CountDistance();
    // A tank that rolls down a slope can drive up again at once, without braking first.
    const float tilt = GetTank().GetRealTankZAngle();
    // At a speed of -200 and an acceleration of 330, the next step would change the sign of the
    // speed, and OnStep would take that for a stop.
    if ((state == MovingState::MoveRight && tilt > 0 && _speed < 0) ||
        (state == MovingState::MoveLeft && tilt < 0 && _speed > 0))
        _speed = 0;
    SetState(state);
}

void TankEngine::SetState(MovingState state) {
    if (state == _state)
        return;
    // Dust appears only when a standing tank sets off, not when it changes direction or brakes.
    if (_state == MovingState::None && state != MovingState::Braking)
        ShowDust(state == MovingState::MoveRight);
    // The new state is stored before the event is raised, so listeners that call GetState already
    // see it.
    _state = state;
    OnMovingStateChanged(GetTank(), state);
}

void TankEngine::ShowDust(bool isRight) const {
    SceneObject* dust = EffectManager::Instance().PlayEffectWith(
        isRight ? EffectType::TankDustOneLeft : EffectType::TankDustOneRigth, *GetOwner().GetParent(),
        GetTransform().GetPosition(), DustSeconds);
    if (dust)
        dust->transform.SetRotation(GetTank().GetRealTankZAngle());
}

void TankEngine::OnStep() {
    if (!GetGround() || !GetTank().IsAlive())
        return;
    // A flight comes before the checks of state and fuel, since a thrown tank has to come down
    // even if it isn't driving or has no fuel.
    if (_isFlight)
        return Fly(Time::Delta());
    if (GetTank().IsFlyAfterExplode())
        return;
    if (_state == MovingState::None || IsEmpty())
        return;
    const float change = _state == MovingState::Braking     ? (_speed >= 0 ? -brakingSpeed : brakingSpeed)
                         : _state == MovingState::MoveRight ? accelerationSpeed
                                                            : -accelerationSpeed;
    // A braking tank at 50 with a brakingSpeed of 20 goes to 30 and 10, and then stops instead of
    // rolling back at -10. The same rule stops a tank that is steered against its own speed. A
    // speed of 0 is exempt, or no tank could set off.
    const bool wouldTurnBack = _speed != 0 && _speed * (_speed + change) <= 0;
    if (!wouldTurnBack) {
        SetSpeed(_speed + change);
        UpdateTankPosition(_speed, Time::Delta());
    }
    if (wouldTurnBack || IsAtEnd(_speed) || IsEmpty())
        GetTank().SetMovingState(MovingState::None);
}

// Whether the ground ends in the direction of the speed, or in any direction if the speed is 0.
bool TankEngine::IsAtEnd(float speed) const {
    // With a border of 10 and 500 surface points, the left end begins at index 10 and the right
    // end at index 490.
    const int border = movingRestrictionFromTerrainBorderInTerrainPoints;
    const int index = GetCurrentRoutIndex();
    return (speed <= 0 && index <= border) ||
           (speed >= 0 && index >= GetGround()->GetSurfaceCount() - border);
}

bool TankEngine::IsBlocked(MovingState direction) const {
    return _state == MovingState::None && ((direction == MovingState::MoveLeft && IsAtEnd(-1)) ||
                                           (direction == MovingState::MoveRight && IsAtEnd(1)));
}

void TankEngine::Freeze(FreezeType type) {
    if (type == FreezeType::CantMove) {
        isEngineFrozen = true;
    } else {
        // A coefficient of 4 lowers a highest speed of 900 to 225. UnFreeze reverses exactly this,
        // so each call needs its counterpart with the same type and an unchanged coefficient,
        // otherwise the limit stays wrong for good.
        defaultSpeed /= tankSpeedDecreaseCoef;
        tankOilUseMultiply *= tankSpeedDecreaseCoef;
    }
}

void TankEngine::UnFreeze(FreezeType type) {
    if (type == FreezeType::CantMove) {
        isEngineFrozen = false;
    } else {
        defaultSpeed *= tankSpeedDecreaseCoef;
        tankOilUseMultiply /= tankSpeedDecreaseCoef;
    }
}

bool TankEngine::IsFuelCounted() const {
    return isNeedReduceFuel && !GetTank().IsPlaceToldByOthers;
}

void TankEngine::ReduceFuel(float deltaTime) {
    _currentTankMovingTime += deltaTime;
    // The fuel follows from the total driving time and isn't reduced bit by bit. With 3000 units
    // and 4 seconds, one second of driving leaves 2250. The time is counted even when fuel isn't.
    if (IsFuelCounted())
        SetGasTankVolume(_maxGasTankVolume * (1 - _currentTankMovingTime / maxTankMovingTime));
}

void TankEngine::SetGasTankVolume(float volume) {
    gasTankVolume = std::clamp(volume, 0.0f, _maxGasTankVolume);
}

void TankEngine::IncreaseGasTankVolumeForPercent(float increaseValue, bool immediate) {
    SetGasTankVolume(immediate ? _maxGasTankVolume : gasTankVolume + increaseValue);
}

int TankEngine::GetCurrentRoutIndex() const {
    return GetGround()->GetRoutIndex(GetTransform().GetWorldPosition()) + terrainIndexShift;
}

// Returns the position of a tank that stands on a surface point.
Vec2 TankEngine::GetPoint(int index) const {
    const TerrainBase& ground = *GetGround();
    // The index is limited to the surface, so callers may pass a neighbour of the first or last
    // point. The points are relative to the ground, so its position is added.
    return ground.startTerrainPoints[std::size_t(std::clamp(index, 1, ground.GetSurfaceCount()))] +
           ground.GetTransform().GetWorldPosition().GetFlat() + Vec2{0, tankPositionOffsetForYAxis};
}

float TankEngine::GetPositionBorder(int side) const {
    return side < 0 ? GetGround()->leftBorder : GetGround()->rightBorder;
}

void TankEngine::SetPosition(Vec2 position) {
    // The margin holds for each caller, also for flights and falls. With a left border at 0, an x
    // of 40 becomes 100.
    const float x = std::clamp(position.x, GetPositionBorder(-1) + Margin, GetPositionBorder(1) - Margin);
    GetTransform().SetWorldPosition({Round(x), Round(position.y), GetTransform().GetWorldPosition().z});
}

// The distance is measured along the slope, so a steep way takes longer.
void TankEngine::UpdateTankPosition(float speed, float deltaTime) {
    TerrainBase& ground = *GetGround();
    const int side = speed > 0 ? 1 : -1;
    float rest = std::abs(speed * deltaTime);
    OnMoveSomeDistance(rest);
    ReduceFuel(deltaTime);

    Vec2 from = GetTransform().GetWorldPosition().GetFlat();
    // The current index is the point at or left of the tank. That is the next point on the way
    // left, but on the way right it is the one after it.
    int next = GetCurrentRoutIndex() + (side > 0 ? 1 : 0);
    for (float length = (GetPoint(next) - from).GetLength();
         rest >= length && next > 1 && next < ground.GetSurfaceCount();
         length = (GetPoint(next) - from).GetLength()) {
        // At a speed of 900 and a step of 0.02 seconds the tank has 18 units to go. If the next
        // point is 7 away and the following one 10 more, 1 unit is left for the segment after
        // that.
        rest -= length;
        // The position is taken before the point is flattened, so the lengths already subtracted
        // still match the way driven.
        from = GetPoint(next);
        if (isNeedSmoothTerrain)
            ground.SmoothTerrainPoints(next);
        next += side;
    }
    const Vec2 to = from + (GetPoint(next) - from).GetNormalized() * rest;
    SetPosition(to);
    RotateTank(from, GetPoint(next));
    // The points are changed one by one in the loop, but the mesh is updated once for the whole
    // step.
    ground.SmoothTerrainMesh();
}

void TankEngine::SmoothTerrain(float fromX) const {
    TerrainBase& ground = *GetGround();
    const int end = GetCurrentRoutIndex();
    const int side = fromX < GetTransform().GetWorldPosition().x ? 1 : -1;
    // The walk begins at fromX and goes towards the tank. The tank's own point is left out.
    for (int i = ground.GetRoutIndex(fromX) + terrainIndexShift;
         i != end && i > 0 && i < ground.GetSurfaceCount(); i += side)
        ground.SmoothTerrainPoints(i);
    ground.SmoothTerrainMesh();
}

float TankEngine::CalculatePossibleRouteDistance(int side) const {
    const float x = GetTransform().GetWorldPosition().x;
    Vec2 here = GetTransform().GetWorldPosition().GetFlat();
    // The budget is a length along the slope, for example 900 * 4 = 3600, while the result counts
    // only the horizontal part. Steep ground therefore shortens it. The segment that uses up the
    // budget still counts in full, so the result can be slightly too long.
    float budget = defaultSpeed * maxTankMovingTime;
    float distance = 0;
    for (int i = GetCurrentRoutIndex(); budget >= 0 && i > 0 && i <= GetGround()->GetSurfaceCount();
         i += side) {
        const Vec2 way = GetPoint(i) - here;
        distance += std::abs(way.x);
        budget -= way.GetLength();
        here = GetPoint(i);
    }
    return std::min(distance, std::abs(GetPositionBorder(side) - x));
}

void TankEngine::RotateTank(Vec2 from, Vec2 to) {
    if (_tweenRotation->IsRun() && !rotationSettings.forceChangeAngle)
        return;
    // The vector is always taken from left to right. Otherwise a drive to the left would give an
    // angle that is off by half a turn.
    const float angle = StandsLevel + GetTilt((to.x < from.x ? from - to : to - from).GetAngle());
    const float turn = std::abs(angle - GetTransform().GetRotation());
    if (turn > 0 && !(rotationSettings.isNeedIgnoreAngle && turn > rotationSettings.ignoreAngle))
        Rotate(angle, rotationSettings.GetRotationDuration(turn));
}

void TankEngine::RotateToGround(bool isAfterFly, bool isForce) {
    if (_tweenRotation->IsRun() && !isForce)
        return;
    GetTank().UpdateBarrelAngleWhenMove();
    // The ray starts high above the tank, so it also finds the surface when the tank is partly
    // below it. If it hits nothing, the tank keeps its rotation.
    const Vec2 from = GetTransform().GetWorldPosition().GetFlat() + Vec2{1, raycastOffsetY};
    const auto ground = engine::Physics::Get().CastRay(from, {0, -1}, raycastScale, {"Terrain"});
    if (!ground)
        return;
    // The normal of level ground points up at 90 degrees, so subtracting 90 gives the slope.
    const float angle = StandsLevel + GetTilt(ground->normal.GetAngle() - 90);
    const float turn = std::abs(angle - GetTransform().GetRotation());
    if (turn > 0)
        Rotate(angle, CalculateDurationRotation(turn, isAfterFly));
}

// Returns the tilt of the tank where the ground has this slope below its middle. In a small crater, a single
// point can be as steep as a wall, and the tank would stand on its nose, partly in the soil. So it never
// leans more than the ground from its one end to the other.
float TankEngine::GetTilt(float slopeInMiddle) const {
    constexpr float HalfLength = 240;
    const TerrainBase& ground = *GetGround();
    const float x = GetTransform().GetWorldPosition().x - ground.GetTransform().GetWorldPosition().x;
    const float rise = ground.GetSurfaceHeight(x + HalfLength) - ground.GetSurfaceHeight(x - HalfLength);
    const float slope = Vec2{2 * HalfLength, rise}.GetAngle();
    // If the ends differ by 20 degrees, a middle of 60 gives 20, a middle of 10 stays 10, and a
    // middle of -30 gives 0.
    return std::clamp(slopeInMiddle, std::min(slope, 0.0f), std::max(slope, 0.0f));
}

float TankEngine::CalculateDurationRotation(float turn, bool isAfterFly) {
    // The permission to jump is used up here, so one fall leads to one jump at most.
    if (!std::exchange(_canJump, false))
        return isAfterFly ? rotationSettings.GetRotationDuration(turn) : turn > 30 ? 0.2f : 0.15f;
    if (turn > minAngleForJump)
        Jump(jumpHeight, jumpTime);
    return turn < 30 ? 0.2f : turn < 90 ? 0.4f : 0.6f;
}

void TankEngine::Rotate(float angle, float duration) {
    _tweenRotation->beginRotation = GetTransform().GetRotation();
    _tweenRotation->endRotation = angle;
    _tweenRotation->duration = duration;
    // The barrel's angle depends on the tank's tilt, so it is updated again once the turn is
    // complete.
    _tweenRotation->OnFinished = [this](ITweener&) { GetTank().UpdateBarrelAngleWhenMove(); };
    _tweenRotation->ResetTween();
    _tweenRotation->Play();
}

void TankEngine::SetFallCurve(const char* id) {
    // An unknown name leaves the previous curve in place.
    if (const auto curve = GUIManager::Instance().GetCurve(id))
        _tweenPosition->animationCurve = *curve;
}

void TankEngine::OnExplosion() {
    SetFallCurve(ON_TANK_EXPLOSION_FALL);
}

void TankEngine::UpdatePosition(bool isOnStart, bool isFlyAfterExplode) {
    _canJump = isFlyAfterExplode;
    const Vec3 position = GetTransform().GetWorldPosition();
    const bool isOnGround = std::abs(position.y - GetPoint(GetCurrentRoutIndex()).y) <= minDistanceForFall;
    if (isOnGround && !isOnStart)
        return;
    const Vec2 end = GetPoint(GetCurrentRoutIndex() - 1);
    _isFall = true;
    // The fall takes 2 * 0.5 = 1 second. On landing, the position is set first, because the slope
    // is measured where the tank then stands. The normal curve returns as well, so the one from
    // OnExplosion lasts for a single fall.
    MoveTo(position, Vec3::From(end, position.z), FallSeconds * FallScaleDuration, [this, end] {
        SetPosition(end);
        SetFallCurve(TANK_FALL_DOWN);
        RotateToGround(false, false);
        _isFall = false;
    });
}

void TankEngine::MoveTo(const Vec3& from, const Vec3& to, float duration, std::function<void()> then) {
    _tweenPosition->beginPosition = from;
    _tweenPosition->endPosition = to;
    _tweenPosition->duration = duration;
    _tweenPosition->scaleDuration = 1;
    _tweenPosition->OnFinished = [then = std::move(then)](ITweener&) { then(); };
    _tweenPosition->ResetTween();
    _tweenPosition->Play();
}

void TankEngine::ForceUpdatePosition() {
    SetPosition(GetPoint(GetCurrentRoutIndex() - 1));
}

void TankEngine::PutOnGround() {
    SetPosition(GetPoint(GetCurrentRoutIndex()));
    RotateToGround(true, true);
}

bool TankEngine::IsHovering() const {
    constexpr float Tolerance = 10;  // Tanks that have driven stand up to 5 units above the surface.
    const TerrainBase& ground = *GetGround();
    const Vec3 place = GetTransform().GetWorldPosition() - ground.GetTransform().GetWorldPosition();
    // With an offset of 15, a tank counts as hovering when it is more than 25 units above the
    // surface.
    return place.y - ground.GetSurfaceHeight(place.x) > tankPositionOffsetForYAxis + Tolerance;
}

bool TankEngine::IsNeedFall(Vec2 position, float radius) const {
    const Vec3 own = GetTransform().GetWorldPosition();
    const float way = std::abs(position.x - own.x);
    // The ground also slopes down between the last surface point in the crater and the next one outside.
    const bool isReached = radius >= way || (radius + GetGround()->GetSpacing() >= way && IsHovering());
    // A blast whose centre is higher above the tank than its radius doesn't reach down to it.
    return isReached && position.y <= own.y + radius;
}

bool TankEngine::IsNeedInitializeFlightAction(bool isMoveRight, float oldSlope, float newSlope) const {
    if (std::abs(_speed) < speedForFlight)
        return false;
    // On the way right, a slope that changes from 0.5 to -0.2 is the top of a ramp. On the way
    // left the signs are mirrored, so there it is a change from -0.5 to 0.2.
    return isMoveRight ? oldSlope > newSlope && oldSlope >= 0 && newSlope <= slopeFactorForFlight
                       : oldSlope < newSlope && std::abs(newSlope) <= slopeFactorForFlight;
}

void TankEngine::FlightAction(bool isMoveRight) {
    const float tilt = GetTank().GetRealTankZAngle();
    // On level ground the tank takes off at 5 degrees to the right, or at 175 to the left.
    const float angle = isMoveRight ? tilt + TakeOffAngle : tilt + 180 - TakeOffAngle;
    _isFlight = true;
    // AfterFlightAction uses this mark to tell a take-off from a throw, which doesn't set it.
    GetTank().SetFly(true);
    _flightDirection = Vec2{1, 0}.GetRotated(angle);
    _flightVelocity = _flightDirection * std::min(std::abs(_speed), FastestFlight);
    ShowDust(_flightDirection.x < 0);
}

void TankEngine::Throw(Vec2 velocity) {
    // The old velocity has to be read before _isFlight is set. It counts as 0 for a tank on the
    // ground, and a second throw in the air adds to the first.
    _flightVelocity = GetFlightVelocity() + velocity;
    _flightDirection = {};
    _isFlight = true;
}

// Walls don't stop this flight, so it is limited to the part of the ground where tanks can drive.
void TankEngine::Fly(float deltaTime) {
    const float time = deltaTime / flySlowdown;
    const Vec2 gravity = {0, -WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE};
    const Vec2 change = (_flightDirection * Acceleartion + gravity) * time;
    // Half of the change in velocity is added, which is exact for a constant acceleration and
    // keeps the path independent of the step's length.
    const Vec2 place = GetTransform().GetWorldPosition().GetFlat() + (_flightVelocity + change * 0.5f) * time;
    const int border = movingRestrictionFromTerrainBorderInTerrainPoints;
    SetPosition({std::clamp(place.x, GetPoint(border).x, GetPoint(GetGround()->GetSurfaceCount() - border).x),
                 place.y});
    _flightVelocity += change;
    if (HasLanded())
        AfterFlightAction();
}

bool TankEngine::HasLanded() const {
    constexpr float Depth = 5;
    const int index = GetCurrentRoutIndex();
    const Vec2 passed = GetPoint(index);
    const Vec2 place = GetTransform().GetWorldPosition().GetFlat();
    // The tank has to be below the last point passed, and more than 5 units below the line to the
    // following point. On level ground at height 0, it has landed at -6 but not at -4.
    return passed.y > place.y &&
           GetSlopeFactor(passed, place + Vec2{0, Depth}) < GetSlopeFactor(passed, GetPoint(index + 1));
}

// After a take-off from a ramp the tank drives on. A thrown tank stays where it has landed.
void TankEngine::AfterFlightAction() {
    _isFlight = false;
    if (GetTank().IsFly()) {
        // It drives on at half the take-off speed, 350 if speedForFlight is 700, in the direction
        // of the flight.
        SetSpeed(std::copysign(speedForFlight / 2, _flightVelocity.x));
        ShowDust(_flightDirection.x < 0);
        GetTank().SetFly(false);
    } else {
        // GetFlightVelocity already returns 0 here because the flight is over, so the speed of the
        // impact is passed on.
        GetTank().GetThrow().HitGround(_flightVelocity.GetLength());
    }
    CollisionActivity();
}

void TankEngine::Jump(float height, float duration) {
    const Vec3 place = GetTransform().GetWorldPosition();
    SetFallCurve(TANK_ON_DIE);
    // The tween runs from the highest point to the old place, and the curve shapes the movement
    // between them. Afterwards UpdatePosition lets the tank fall further if the ground there has
    // gone.
    MoveTo(place + Vec3{0, height, 0}, place, duration, [this, place] {
        SetPosition(place.GetFlat());
        SetFallCurve(TANK_FALL_DOWN);
        UpdatePosition(false);
    });
}

void TankEngine::MoveToPosition(const Vec3& position) {
    MoveTo(
        GetTransform().GetWorldPosition(), position, MoveSeconds, [] {});
}

float TankEngine::GetSlopeFactor(Vec2 from, Vec2 to) {
    constexpr float NearlyLevel = 0.001f;
    const float rise = to.y - from.y;
    // Both differences change sign together, so the order of the points doesn't matter. Points at
    // the same height return early, which also avoids dividing by 0 when they are identical.
    return std::abs(rise) < NearlyLevel ? 0 : rise / (to.x - from.x);
}

float TankEngine::DeltaSpeedMultipliers(bool isUphill) const {
    // This is the cosine of the tilt. At 60 degrees it is 0.5, which gives 2.25 uphill and 0.25
    // downhill. Level ground gives 1 for both.
    const float level = Vec2{1, 0}.GetRotated(GetTank().GetRealTankZAngle()).x;
    return isUphill ? (2 - level) * (2 - level) : level * level;
}

void TankEngine::CountDistance() {
    const float x = GetTransform().GetWorldPosition().x;
    // Driving left adds a negative number, so _negativeMoving stays at or below 0 for such a
    // drive.
    if (_state == MovingState::MoveLeft)
        _negativeMoving += x - _startPosition;
    else if (_state == MovingState::MoveRight)
        _positiveMoving += x - _startPosition;
    _startPosition = x;
}

void TankEngine::CheckMovementFact() {
    // The flag is cleared before the tank is checked, so it starts afresh for tanks that send no
    // report, too.
    if (std::exchange(_wasMoving, false) && GetTank().IsPlayerTank())
        AnalyticsManager::Instance().SendEvent(AnalyticsKeys::MOVEMENT_FACT);
}

void TankEngine::CheckPisitionTracking() {
    if (GetTank().IsPlayerTank())
        AnalyticsManager::Instance().SendEvent(
            AnalyticsKeys::MOVEMENT_DISTANCE,
            {{Parameters::POSITIVE, _positiveMoving}, {Parameters::NEGATIVE, _negativeMoving}});
    // The distances start again from the present place for all tanks, whether or not a report was
    // sent.
    _startPosition = GetTransform().GetWorldPosition().x;
    _positiveMoving = _negativeMoving = 0;
}

}
