/*
 * Moves a projectile step by step, turns it along its flight, and reports where its way crosses
 * tanks or the ground. A launch sets angle and speed, UpdatePosition then advances position,
 * velocity and FlyTime, and CustomUpdate tests the stretch between two positions. Crossings go
 * through SendCollidedInfo to the projectile found among the parents and then to the events.
 * Contact with the ground is a flag that flips at each reported crossing, so the geometry has to
 * count a crossing exactly once.
 */
#include "battle/weapons/flight/MovementsPhysics.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/ICustomMovementPhysics.h"
#include "engine/physics/BoxCollider.h"
#include "engine/physics/Physics.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(MovementsPhysics)

namespace {

// The sign of the cross product tells the side: positive to the left of the line, negative to the
// right, 0 on it. For a line from (0, 0) to (10, 0), the point (3, 2) gives 10 * 2 - 0 * 3 = 20.
float SideOf(Vec2 point, Vec2 start, Vec2 end) {
    const Vec2 line = end - start;
    const Vec2 way = point - start;
    return line.x * way.y - line.y * way.x;
}

// Returns the point where two lines cross, or nothing if they only touch.
std::optional<Vec2> CheckIntersectionTwoSegmentLines(Vec2 start1, Vec2 end1, Vec2 start2, Vec2 end2) {
    if (SideOf(start2, start1, end1) * SideOf(end2, start1, end1) >= 0)
        return {};
    const float startSide = SideOf(start1, start2, end2);
    const float endSide = SideOf(end1, start2, end2);
    if (startSide * endSide >= 0)
        return {};
    // The sides have opposite signs here, so the divisor can't be 0. Sides of 20 and -60 give 20 /
    // 80, a quarter of the way.
    return start1 + (end1 - start1) * (startSide / (startSide - endSide));
}

// Returns the point where the way of a projectile crosses a stretch of the ground. If the way ends exactly on
// the stretch, only the following physics step crosses it.
std::optional<Vec2> FindPassage(Vec2 from, Vec2 to, Vec2 start, Vec2 end) {
    const float startSide = SideOf(from, start, end);
    const float endSide = SideOf(to, start, end);
    // Zero belongs to the positive side, so two ways that meet on the stretch give one crossing
    // together. Sides 20 to 0 give nothing and 0 to -20 the point; coming back, -20 to 0 gives the
    // point and 0 to 20 nothing.
    if ((startSide >= 0) == (endSide >= 0))
        return {};
    return from + (to - from) * (startSide / (startSide - endSide));
}

const BoxCollider* GetHull(const Ref<Tank>& tank) {
    return tank ? tank->GetOwner().FindInChildren<BoxCollider>() : nullptr;
}

// Rounds a coordinate up to the following multiple of the interval, or down if isRoundToLeft is true. Rounded
// positions are the same on both devices of an online match.
int RoundOff(int number, int interval, bool isRoundToLeft) {
    // With an interval of 10, 23 becomes 30 or 20, and -23 becomes -20 or -30. An exact multiple
    // moves a whole interval when rounded away from zero: 20 up gives 30, but 20 down stays 20.
    const int rest = std::abs(number % interval);
    if (isRoundToLeft)
        return number >= 0 ? number - rest : number - (interval - rest);
    return number >= 0 ? number + (interval - rest) : number + rest;
}

}

void MovementsPhysics::OnEnable() {
    // The terrain's position is read once here, so the ground checks rely on the terrain staying
    // in place while this component is enabled.
    _currentTerrain = TerrainManager::Instance().currentTerrain;
    _terrainPosition =
        _currentTerrain ? _currentTerrain->GetTransform().GetWorldPosition().GetFlat() : Vec2{};
}

ICustomMovementPhysics& MovementsPhysics::GetWeapon() const {
    if (const auto weapon = GetOwner().FindInParents<ICustomMovementPhysics>())
        return *weapon;
    throw std::logic_error(GetDescription() + " has no projectile among its parents");
}

void MovementsPhysics::SetVelocity(float velocity) {
    _velocity = velocity;
    VelocityVector = GetStartDirection() * velocity;
}

float MovementsPhysics::GetVelocityAngle() const {
    return VelocityVector.GetAngle();
}

void MovementsPhysics::SetVelocityAngle(float angle) {
    _launchAngle = angle;
    SetWeaponAngle(angle);
}

// Turns the object but leaves _launchAngle alone, so UpdatePosition can point the weapon along its
// flight without changing the launch.
void MovementsPhysics::SetWeaponAngle(float angle) {
    _weaponAngle = angle;
    GetTransform().SetRotation(angle);
}

void MovementsPhysics::SetStartMoveParametrs(float angle, float windVelocity, float velocity,
                                             float velocityRatio) {
    StartVelocityAngle = ScaleSignMultiple * angle;
    SetVelocityAngle(StartVelocityAngle);
    WindVelocity = windVelocity;
    VelocityRatio = velocityRatio;
    const float highest = Physics::UnitsPerMetre * maxVelocity;
    const float ratio = hasConstantVelocity ? constantVelocity : velocityRatio;
    // Without any speed, only the angle, the wind and the ratio are taken over, while FlyTime and
    // the velocity stay as they are.
    if (ratio == 0 && velocity == 0)
        return;
    FlyTime = 0;
    // A ratio wins over an absolute velocity, and only the latter is capped here. A ratio of 0.5
    // gives half the highest speed.
    SetVelocity(ratio != 0 ? highest * ratio : std::min(velocity, highest));
}

void MovementsPhysics::ChangeMoveParametrs(float angle, float velocity, float velocityRatio,
                                           float acceleration) {
    const float highest = Physics::UnitsPerMetre * maxVelocity;
    if (angle != 0) {
        _launchAngle = StartVelocityAngle = angle;
        // A new angle alone keeps the current speed, up to the highest: a VelocityVector of (3, 4)
        // continues at 5 in the new direction.
        if (velocity == 0)
            velocity = VelocityVector.GetLength();
    }
    if (velocity != 0)
        SetVelocity(std::min(velocity, highest));
    if (velocityRatio != 0)
        SetVelocity(highest * (hasConstantVelocity ? 1 : velocityRatio));
    if (acceleration != 0)
        Acceleartion = Physics::UnitsPerMetre * acceleration;
    SetWeaponAngle(angle);
    FlyTime = 0;
}

void MovementsPhysics::Reset() {
    FlyTime = 0;
    VelocityVector = {};
    StartVelocityAngle = 0;
    Acceleartion = 0;
    WindVelocity = 0;
    GetWeapon().StopMoving();
}

void MovementsPhysics::MovementStart(Vec2 from, Vec2 to) {
    if (isCheckingFromTank)
        CheckIntersection(from, to);
}

Vec2 MovementsPhysics::GetAcceleration() const {
    const float gravity = weaponFlyType == WeaponFlyType::PhysicalArc ? Physics::Gravity : 0;
    // The weapon's own acceleration acts along the start direction, and gravity pulls straight
    // down. The multiplier changes gravity only, once a collision has set _hasChangedAcceleration.
    return GetStartDirection() * Acceleartion -
           Vec2{0, gravity * (_hasChangedAcceleration ? gravityMovementMultiplier : 1)};
}

Vec2 MovementsPhysics::GetWay(float deltaTime, Vec2 acceleration) const {
    // The acceleration's share is the difference between its ways at the end and at the beginning
    // of the step, both counted from the start of the flight. With acceleration -10, FlyTime 1 and
    // a step of 1, it is -10 * (1 + 2) / 2 = -15, which equals -20 - (-5).
    return GetStartDirection() * (_velocity * deltaTime) +
           acceleration * (deltaTime * (deltaTime + 2 * FlyTime) / 2);
}

void MovementsPhysics::UpdatePosition(float deltaTime) {
    // Scaling the time slows the flight without bending its path: a slowdown of 2 turns a step of
    // 0.02 into 0.01.
    const float seconds = flySlowdown > 0 ? deltaTime / flySlowdown : deltaTime;
    const Vec2 acceleration = GetAcceleration();
    VelocityVector += acceleration * seconds;
    const Vec2 way = GetWay(seconds, acceleration);
    GetTransform().SetWorldPosition(GetTransform().GetWorldPosition() +
                                    Vec3{way.x + GetWind() * seconds, ScaleSignMultiple * way.y, 0});
    // Wind shifts the position but never enters VelocityVector, so it is added here for the weapon
    // to point along its real way.
    SetWeaponAngle(Vec2{GetWind() + VelocityVector.x, ScaleSignMultiple * VelocityVector.y}.GetAngle());
    // FlyTime grows last because GetWay needs its value from the beginning of the step.
    FlyTime += seconds;
}

Vec3 MovementsPhysics::PositionAfterStart(float time) const {
    const Vec2 way = GetWay(time - FlyTime, GetAcceleration());
    // Here time counts from the start of the flight, not from now. Wind that already blows acts
    // from FlyTime on, ignored wind not at all, and delayed wind after its delay: with FlyTime 1,
    // a delay of 3 and time 5, it acts for 2.
    const float windStart = !_isWindDisable ? FlyTime
                            : isIgnoreWind  ? time
                                            : std::max(windStartDelay, FlyTime);
    const float windy = std::max(time - windStart, 0.0f);
    return GetTransform().GetWorldPosition() +
           Vec3{way.x + WindVelocity * windy, ScaleSignMultiple * way.y, 0};
}

void MovementsPhysics::CustomUpdate(Vec2 previous, Vec2 current) {
    if (!isIgnoreWind && FlyTime > windStartDelay)
        _isWindDisable = false;
    CheckIntersection(previous, current);
}

void MovementsPhysics::CheckIntersection(Vec2 from, Vec2 to) {
    const bool meetsTanks =
        collideObjectType == CollideObjectType::Tank || collideObjectType == CollideObjectType::All;
    const bool meetsTerrain =
        collideObjectType == CollideObjectType::Terrain || collideObjectType == CollideObjectType::All;
    // A hit on a tank ends the check, so one stretch reports at most one collision.
    if (meetsTanks && CheckIntersectionWithTank(from, to))
        return;
    if (meetsTerrain)
        CheckIntersectionWithTerrain(from, to);
}

// Reports a collision with a tank on the way. A projectile hits each tank only once, even if it flies through
// the tank again. If the projectile comes from above, the upper sides of the hull are checked first.
bool MovementsPhysics::CheckIntersectionWithTank(Vec2 from, Vec2 to) {
    std::vector<Ref<Tank>>& tanks = GetWeapon().GetTanksForCheckingCollide();
    std::erase_if(tanks,
                  [this](const Ref<Tank>& tank) { return !tank || std::ranges::count(_metTanks, tank); });
    const bool isDown = from.y > to.y || (from.y == to.y && from.x <= to.x);
    for (const Ref<Tank>& tank : tanks) {
        const std::array<Vec2, 4> corners = tank->GetTankBorderPositions();
        for (int i = 0; i < 4; ++i) {
            // Side i joins corner i to the next, and % 4 closes the outline from corner 3 to
            // corner 0. The first side found gives the point, not the nearest one, so this order
            // matters.
            const std::size_t side = std::size_t(isDown ? i : 3 - i);
            if (const auto point =
                    CheckIntersectionTwoSegmentLines(from, to, corners[side], corners[(side + 1) % 4])) {
                _isInCollisionWithTank = true;
                // The tank is noted before the handlers run, and the loop ends right after them,
                // because tank refers into a vector that belongs to the projectile.
                _metTanks.push_back(tank);
                SendCollidedInfo(CollideObjectType::Tank, *point, true, _metTanks.back().Get());
                return true;
            }
        }
    }
    return false;
}

// A peak that is only touched doesn't count, and a crossing exactly at a surface point counts once.
void MovementsPhysics::CheckIntersectionWithTerrain(Vec2 from, Vec2 to) {
    if (!_currentTerrain)
        return;
    const auto& points = _currentTerrain->startTerrainPoints;
    // The braces matter: they make std::minmax return values, whereas two temporary arguments
    // would leave dangling references. Sorting is needed for flights to the left.
    const auto [left, right] =
        std::minmax({_currentTerrain->GetRoutIndex(from.x), _currentTerrain->GetRoutIndex(to.x)});
    const int last = std::min(right + 5, _currentTerrain->GetSurfaceCount() - 1);
    float groundSide = 0;
    Vec2 start;
    for (int i = std::max(left - 5, 1); i < last; ++i) {
        const Vec2 end = points[std::size_t(i)] + _terrainPosition;
        const float endSide = SideOf(end, from, to);
        // The last side that wasn't 0 is compared, so sides of 4, 0, -3 give one crossing and 4,
        // 0, 2 none. In the first round groundSide is 0, which keeps the still unset start from
        // being used.
        if (groundSide * endSide < 0)
            if (const auto point = FindPassage(from, to, start, end)) {
                _isInCollisionWithTerrain = !_isInCollisionWithTerrain;
                return SendCollidedInfo(CollideObjectType::Terrain, *point, _isInCollisionWithTerrain);
            }
        if (endSide != 0)
            groundSide = endSide;
        start = end;
    }
}

void MovementsPhysics::CheckIntersectionWithTankOverlap(Vec2 point) {
    for (const Ref<Tank>& tank : LevelManager::Instance().GetLevel()->tanks) {
        const BoxCollider* hull = GetHull(tank);
        if (!hull || !hull->Contains(point))
            continue;
        // This check ignores _metTanks and flips the flag instead: with the point in one hull, a
        // first call reports an entry and the next an exit.
        _isInCollisionWithTank = !_isInCollisionWithTank;
        SendCollidedInfo(CollideObjectType::Tank, point, _isInCollisionWithTank, tank.Get());
    }
}

void MovementsPhysics::SendCollidedInfo(CollideObjectType type, Vec2 point, bool isInCollision, Tank* tank) {
    CollisionInfo info;
    info.IntersectionPoint =
        Vec3::From(RoundIntersectionPosition(point), GetTransform().GetWorldPosition().z);
    info.Type = type;
    info.tank = tank;
    // The projectile reacts before the events fire, so their listeners find it in its new state.
    ICustomMovementPhysics& weapon = GetWeapon();
    if (isInCollision) {
        weapon.StartCollision(info);
        _hasChangedAcceleration |= isNeedChangeAcceleration;
    } else {
        weapon.EndCollision(info);
    }
    weapon.HandleCollision(info);
    (isInCollision ? OnCollisionStart : OnCollisionEnd)(info, GetOwner());
    OnAnyCollision(info, GetOwner());
}

// Moves the point of a collision a little out of the ground, so that a projectile that bounces starts
// outside. On level ground the point also moves a little in the direction of the flight.
Vec2 MovementsPhysics::RoundIntersectionPosition(Vec2 point) const {
    constexpr int Interval = 10;
    const Vec2 previous = GetWeapon().GetPreviousPosition().GetFlat();
    const float y = float(RoundOff(int(point.y), Interval, false));
    // On a vertical way x is only cut to a whole number, so a projectile that falls straight down
    // isn't pushed sideways.
    if (int(previous.x) == int(point.x))
        return {float(int(point.x)), y};
    const auto ground = Physics::Get().CastRay(
        previous, Vec2{1, 0}.GetRotated(GetTransform().GetWorldRotation()), 500, {"Terrain"});
    const bool isLevel = !ground || ground->normal.x == 0;
    // On a slope x moves to the side that the surface faces, away from the ground. On level ground
    // 123 becomes 130 in a flight to the right and 120 in one to the left.
    const bool isToLeft = isLevel ? point.x < previous.x : ground->normal.x < 0 && ground->normal.y >= 0;
    return {float(RoundOff(int(point.x), Interval, isToLeft)), y};
}

// Chooses by collideObjectType just as CheckIntersection does, so a new type has to be added in
// both places. A type that matches neither group gives an empty mask.
LayerMask MovementsPhysics::GetLayerMaskForCheckingCollision() const {
    LayerMask mask = LayerMask::Nothing();
    if (collideObjectType == CollideObjectType::Tank || collideObjectType == CollideObjectType::All) {
        mask.Add(Layer("Tank"));
        mask.Add(Layer("CurrentTank"));
    }
    if (collideObjectType == CollideObjectType::Terrain || collideObjectType == CollideObjectType::All)
        mask.Add(Layer("Terrain"));
    return mask;
}

}
