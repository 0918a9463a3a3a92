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
    static constexpr auto WAKE_UP_TANK = "WakeUpTank";  ///< Not used.

    // Not used. Seconds until a tank falls when the ground below it is gone, without and with an explosion.
    static constexpr float FALL_DURATION = 0;
    static constexpr float FALL_EXPLOSION_DURATION = 0.5f;

    float brakingSpeed = 20;          ///< Speed that a braking tank loses in each physics step.
    float accelerationSpeed = 330;    ///< Speed that a driving tank gains in each physics step.
    float gasTankVolume = 3000;       ///< Current fuel of the tank. In templates this is the full amount.
    float tankSpeedDecreaseCoef = 4;  ///< Ice divides the highest speed by this.
    /// Factor for the use of fuel, which ice changes. Not used.
    float tankOilUseMultiply = 1;
    float maxTankMovingTime = 4;  ///< Seconds of driving that use up a full tank of fuel.
    MovementRotationSettings rotationSettings;
    /// The tank falls if it is farther than this from the surface.
    float minDistanceForFall = 1;
    /// The tank stays this many surface points away from both ends of the ground.
    int movingRestrictionFromTerrainBorderInTerrainPoints = 10;
    float raycastOffsetY = 300;  ///< The ray that measures the slope starts this high above the tank.
    float raycastScale = 10000;  ///< Length of the ray that measures the slope.
    /// The index of a surface point in the list of the ground's points is this much larger than
    /// TerrainBase::GetRoutIndex, because the first point of the ground isn't on the surface.
    int terrainIndexShift = 1;
    float tankPositionOffsetForYAxis = 15;  ///< Height of the tank above the surface.
    float defaultSpeed = 0;                 ///< The tank's highest speed. Templates set it as "speed".
    bool isNeedReduceFuel = true;
    bool isNeedSmoothTerrain = true;        ///< If true, the driving tank flattens peaks.
    void SmoothTerrain(float fromX) const;  ///< Flattens all peaks between fromX and the tank at once.
    bool isEngineFrozen = false;

    // Taking off from a ramp, and jumping. Matches use only flySlowdown, for tanks that explosions throw in
    // online matches.
    /// The lowest speed, in units a second, at which the tank takes off from a ramp.
    float speedForFlight = 700;
    /// Where a ramp ends, the tank takes off only if the ground after the ramp rises no more steeply than
    /// this. 1 is a slope of 45 degrees.
    float slopeFactorForFlight = 1;
    float flySlowdown = 1;  ///< Slows the flight of a tank. At 2, a flight takes twice as long.
    /// Speed that a tank gains in each second after it has taken off from a ramp, in the direction in which
    /// it has taken off.
    float Acceleartion = 0;
    /// The tank jumps if it lands on a slope that tilts it by more degrees than this.
    float minAngleForJump = 35;
    float jumpHeight = 500;
    float jumpTime = 3;

    /// Speed of the tank: above 0 to the right, and below 0 to the left.
    float GetSpeed() const { return _speed; }
    void SetSpeed(float speed);
    MovingState GetState() const { return _state; }

    /// Starts or stops a drive. Called by Tank::SetMovingState.
    void UpdateMovingState(MovingState state);

    float GetMaxGasTankVolume() const { return _maxGasTankVolume; }
    void SetGasTankVolume(float volume);  ///< Sets the fuel, but not above the full amount.
    bool IsOilFinished() const { return gasTankVolume <= 0; }
    /// Whether the tank can't drive any more, because its fuel is used up.
    bool IsEmpty() const { return IsOilFinished() && IsFuelCounted(); }

    /// Adds fuel, or fills up the whole tank if immediate is true.
    void IncreaseGasTankVolumeForPercent(float increaseValue, bool immediate);

    /// Seconds for which the tank has driven in the current turn.
    float GetCurrentTankMovingTime() const { return _currentTankMovingTime; }
    void SetCurrentTankMovingTime(float seconds) { _currentTankMovingTime = seconds; }

    // These functions are called when ice begins or ceases to hold the tank. The type says whether the ice
    // stops the tank or only slows it down.
    void Freeze(FreezeType type);
    void UnFreeze(FreezeType type);

    /// Returns the index of the surface point at or left of the tank.
    int GetCurrentRoutIndex() const;

    // The distance that the tank could drive to the left or to the right with full fuel.
    float GetPossibleRouteLeftDestination() const { return CalculatePossibleRouteDistance(-1); }
    float GetPossibleRouteRightDestination() const { return CalculatePossibleRouteDistance(1); }

    /// Puts the tank onto the ground above or below it, and turns it with the slope. To place a tank
    /// somewhere else, call GetTransform().SetWorldPosition() first and then this function.
    void PutOnGround();

    /// Lets the tank fall onto the ground, which takes a second. A tank that already stands there is moved
    /// only if isOnStart is true. If isFlyAfterExplode is true, the tank jumps when it lands on a steep
    /// slope.
    void UpdatePosition(bool isOnStart, bool isFlyAfterExplode = false);
    bool IsFall() const { return _isFall; }

    /// Moves the tank to the surface point to its left, but doesn't turn it. Called for all tanks when new
    /// ones arrive in a tournament. Everything else uses PutOnGround.
    void ForceUpdatePosition();

    void OnExplosion();  ///< Makes the tank's next fall look like a fall after an explosion.
    void CollisionActivity() { PutOnGround(); }  ///< Puts a thrown tank onto the ground where it has landed.

    /// Whether a crater with this centre and radius could take away the ground below the tank.
    bool IsNeedFall(Vec2 position, float radius) const;

    // Flying and jumping. Matches use only IsFlight, Throw, GetFlightVelocity and GetSlopeFactor.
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
    /// Returns how much the ground between two points rises for each unit to the right.
    static float GetSlopeFactor(Vec2 from, Vec2 to);
    float DeltaSpeedMultipliers(bool isUphill) const;

    // Report drives of the player's tank to analytics: that the tank has driven since the last call, and how
    // far to each side.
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
    // If true, the tank hops once if it has to turn far to stand on the slope. Set after explosions.
    bool _canJump = false;
    bool _isFlight = false;
    Vec2 _flightVelocity;
    /// Direction in which the tank has taken off from a ramp. 0 if an explosion has thrown the tank.
    Vec2 _flightDirection;
    Ref<TweenPosition> _tweenPosition;
    Ref<TweenRotation> _tweenRotation;

    // Distances that the tank has driven, for analytics reports.
    bool _wasMoving = false;
    float _startPosition = 0;  // Where the tank's current drive in one direction began.
    float _positiveMoving = 0;
    float _negativeMoving = 0;
};

}
