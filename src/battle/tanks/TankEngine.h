#pragma once

#include "battle/tanks/MovementRotationSettings.h"
#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

DECLARE_ENUM(FreezeType)
DECLARE_ENUM(MovingState)
class Tank;
class TerrainBase;
class TweenPosition;
class TweenRotation;

/// Drives a tank along the ground while it has fuel, and turns the tank with the slope. On level ground the
/// object is turned by 180 degrees.
///
/// Tank::SetMovingState starts and stops a drive. In each physics step OnStep changes the speed, and moves
/// the tank from one point of the surface to the following one. PutOnGround places a tank that doesn't drive.
class TankEngine : public Component {
    FIELDS(TankEngine, Component, brakingSpeed, accelerationSpeed, _speed, gasTankVolume,
           tankSpeedDecreaseCoef, maxTankMovingTime, rotationSettings, minDistanceForFall,
           movingRestrictionFromTerrainBorderInTerrainPoints, raycastOffsetY, raycastScale, terrainIndexShift,
           tankPositionOffsetForYAxis, speedForFlight, slopeFactorForFlight, flySlowdown, Acceleartion,
           minAngleForJump, jumpHeight, jumpTime)

public:
    inline static Event<Tank&, MovingState> OnMovingStateChanged;
    /// Raised in each physics step of a drive, for all tanks. Passes the distance driven in this step.
    inline static Event<float> OnMoveSomeDistance;

    // Names of animation curves for the movements of a falling tank.
    static constexpr auto ON_TANK_EXPLOSION_FALL = "OnTankExplosionFall";
    static constexpr auto TANK_FALL_DOWN = "TankFallDown";
    static constexpr auto TANK_ON_DIE = "TankOnDie";
    static constexpr auto WAKE_UP_TANK = "WakeUpTank";  ///< Never read.

    // Never read. Seconds until a tank falls when the ground below it is gone, without and with an explosion.
    static constexpr float FALL_DURATION = 0;
    static constexpr float FALL_EXPLOSION_DURATION = 0.5f;

    float brakingSpeed = 20;          ///< Units a second that a braking tank loses in each physics step.
    float accelerationSpeed = 330;    ///< Units a second that a driving tank gains in each physics step.
    float gasTankVolume = 3000;       ///< Current fuel of the tank. In templates this is the full amount.
    float tankSpeedDecreaseCoef = 4;  ///< Ice divides the highest speed by this.
    float tankOilUseMultiply = 1;     ///< Factor for the use of fuel on ice. Never read.
    float maxTankMovingTime = 4;      ///< Seconds of driving that use up a full tank of fuel.
    MovementRotationSettings rotationSettings;
    float minDistanceForFall = 1;  ///< The tank falls if it is farther than this from the surface.
    /// The tank stays this many surface points away from both ends of the ground.
    int movingRestrictionFromTerrainBorderInTerrainPoints = 10;
    float raycastOffsetY = 300;  ///< The ray that measures the slope starts this high above the tank.
    float raycastScale = 10000;  ///< Length of this ray.
    /// Added to a RoutIndex, since the first of the ground's startTerrainPoints isn't on the surface.
    int terrainIndexShift = 1;
    float tankPositionOffsetForYAxis = 15;  ///< Height of the tank above the surface.
    float defaultSpeed = 0;                 ///< The tank's highest speed. Templates set it as "speed".
    bool isNeedReduceFuel = true;           ///< If false, driving uses no fuel.
    bool isNeedSmoothTerrain = true;        ///< If true, the driving tank flattens peaks.
    void SmoothTerrain(float fromX) const;  ///< Flattens all peaks between fromX and the tank at once.
    bool isEngineFrozen = false;            ///< Whether ice keeps the tank from driving.

    // Ramps and jumps, which matches don't use. flySlowdown also holds for tanks that are thrown online.
    float speedForFlight = 700;  ///< Lowest speed for taking off, in units a second.
    /// The tank takes off only if the ground after the ramp isn't steeper than this. 1 is 45 degrees.
    float slopeFactorForFlight = 1;
    float flySlowdown = 1;  ///< At 2, a flight takes twice as long.
    /// Acceleration in the direction of the take-off, in units per second squared.
    float Acceleartion = 0;
    float minAngleForJump = 35;  ///< The tank jumps if the slope turns it by more degrees than this.
    float jumpHeight = 500;
    float jumpTime = 3;

    float GetSpeed() const { return _speed; }  ///< Above 0 to the right, and below 0 to the left.
    void SetSpeed(float speed);
    MovingState GetState() const { return _state; }

    void UpdateMovingState(MovingState state);  ///< Called by Tank::SetMovingState.

    float GetMaxGasTankVolume() const { return _maxGasTankVolume; }
    void SetGasTankVolume(float volume);  ///< Never sets more than the full amount.
    bool IsOilFinished() const { return gasTankVolume <= 0; }
    /// Whether the tank can't drive any more, because its fuel is used up.
    bool IsEmpty() const { return IsOilFinished() && IsFuelCounted(); }

    /// Despite its name, adds an amount of fuel. If immediate is true, fills up the whole tank.
    void IncreaseGasTankVolumeForPercent(float increaseValue, bool immediate);

    /// Seconds for which the tank has driven in the current turn.
    float GetCurrentTankMovingTime() const { return _currentTankMovingTime; }
    void SetCurrentTankMovingTime(float seconds) { _currentTankMovingTime = seconds; }

    // Called when ice begins or ceases to hold the tank.
    void Freeze(FreezeType type);
    void UnFreeze(FreezeType type);

    /// The index in the ground's startTerrainPoints of the surface point at or left of the tank.
    int GetCurrentRoutIndex() const;

    // The distance that the tank could drive to the left or to the right with full fuel.
    float GetPossibleRouteLeftDestination() const { return CalculatePossibleRouteDistance(-1); }
    float GetPossibleRouteRightDestination() const { return CalculatePossibleRouteDistance(1); }

    /// Puts the tank onto the ground above or below it, and turns it with the slope. To place a tank
    /// somewhere else, call GetTransform().SetWorldPosition() first.
    void PutOnGround();

    /// Whether there is air between the tank and the ground, for example because a peak was flattened.
    bool IsHovering() const;

    /// Lets the tank fall onto the ground, which takes a second. A tank that already stands there is moved
    /// only if isOnStart is true. With isFlyAfterExplode, which nothing sets, the tank jumps on steep slopes.
    void UpdatePosition(bool isOnStart, bool isFlyAfterExplode = false);
    bool IsFall() const { return _isFall; }

    /// Moves the tank to the surface point to its left, but doesn't turn it. Called for all tanks when new
    /// ones arrive in a tournament. Everything else uses PutOnGround.
    void ForceUpdatePosition();

    void OnExplosion();  ///< Makes the tank's next fall look like a fall after an explosion.
    void CollisionActivity() { PutOnGround(); }  ///< Called when a thrown tank has landed.

    /// Whether a crater with this centre and radius could take away the ground below the tank.
    bool IsNeedFall(Vec2 position, float radius) const;

    // Flying and jumping. Matches call only IsFlight, Throw, GetFlightVelocity and GetSlopeFactor.
    bool IsNeedInitializeFlightAction(bool isMoveRight, float oldSlope, float newSlope) const;
    void FlightAction(bool isMoveRight);  ///< Lets the tank take off from a ramp. It lands by itself.
    bool IsFlight() const { return _isFlight; }
    void Throw(Vec2 velocity);  ///< Adds a velocity to the tank, and lets the tank fly.
    Vec2 GetFlightVelocity() const { return _isFlight ? _flightVelocity : Vec2{}; }
    /// Lifts the tank to this height above its position, and lets it fall back.
    void Jump(float height, float duration);
    /// Moves the tank to any place, which takes a tenth of a second.
    void MoveToPosition(const Vec3& position);
    bool IsMovementAvailable() const { return !IsAtEnd(0); }
    /// Whether the tank stands at the end of the ground, and can't drive on in this direction.
    bool IsBlocked(MovingState direction) const;
    /// Returns how much the ground between two points rises for each unit to the right.
    static float GetSlopeFactor(Vec2 from, Vec2 to);
    float DeltaSpeedMultipliers(bool isUphill) const;

    // Send reports: that the player's tank has driven since the last call, and how far to each side.
    void CheckMovementFact();
    void CheckPisitionTracking();

    void OnCreate() override;
    void OnStart() override;
    void OnStep() override;

private:
    Tank& GetTank() const;
    bool IsFuelCounted() const;
    TerrainBase* GetGround() const;
    Vec2 GetPoint(int index) const;
    float GetPositionBorder(int side) const;
    float CalculatePossibleRouteDistance(int side) const;
    void SetPosition(Vec2 position);
    void SetState(MovingState state);
    bool IsAtEnd(float speed) const;
    void UpdateTankPosition(float speed, float deltaTime);
    void ReduceFuel(float deltaTime);

    void Fly(float deltaTime);
    bool HasLanded() const;
    void AfterFlightAction();
    void ShowDust(bool isRight) const;
    void MoveTo(const Vec3& from, const Vec3& to, float duration, std::function<void()> then);

    void RotateToGround(bool isAfterFly, bool isForce);
    float GetTilt(float slopeInMiddle) const;
    float CalculateDurationRotation(float turn, bool isAfterFly);
    void RotateTank(Vec2 from, Vec2 to);
    void Rotate(float angle, float duration);
    void SetFallCurve(const char* id);
    void CountDistance();

    float _speed = 900;
    MovingState _state{};
    float _maxGasTankVolume = 0;
    float _currentTankMovingTime = 0;
    bool _isFall = false;
    bool _canJump = false;  // The isFlyAfterExplode of the current fall.
    bool _isFlight = false;
    Vec2 _flightVelocity;
    /// Direction in which the tank has taken off from a ramp. 0 if an explosion has thrown the tank.
    Vec2 _flightDirection;
    Ref<TweenPosition> _tweenPosition;
    Ref<TweenRotation> _tweenRotation;

    // Distances that the tank has driven, for reports.
    bool _wasMoving = false;
    float _startPosition = 0;  // Where the tank's current drive in one direction began.
    float _positiveMoving = 0;
    float _negativeMoving = 0;
};

}
