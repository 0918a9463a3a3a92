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

/// Drives a tank along the ground, as long as its fuel lasts, and turns it with the slope. A tank that stands
/// level is turned by 180 degrees.
class TankEngine : public Component {
    FIELDS(TankEngine, Component, brakingSpeed, accelerationSpeed, _speed, gasTankVolume,
           tankSpeedDecreaseCoef, maxTankMovingTime, rotationSettings, minDistanceForFall,
           movingRestrictionFromTerrainBorderInTerrainPoints, raycastOffsetY, raycastScale, terrainIndexShift,
           tankPositionOffsetForYAxis, speedForFlight, slopeFactorForFlight, flySlowdown, Acceleartion,
           minAngleForJump, jumpHeight, jumpTime)

public:
    inline static Event<Tank&, MovingState> OnMovingStateChanged;
    inline static Event<float> OnMoveSomeDistance;  ///< In each step, of every tank.

    // The names of the curves on which it falls.
    static constexpr auto ON_TANK_EXPLOSION_FALL = "OnTankExplosionFall";
    static constexpr auto TANK_FALL_DOWN = "TankFallDown";
    static constexpr auto TANK_ON_DIE = "TankOnDie";
    static constexpr auto WAKE_UP_TANK = "WakeUpTank";

    // Seconds until it falls when its ground has gone, by itself or by a blast. Nothing waits for them yet.
    static constexpr float FALL_DURATION = 0;
    static constexpr float FALL_EXPLOSION_DURATION = 0.5f;

    float brakingSpeed = 20;          ///< Speed lost in a step,
    float accelerationSpeed = 330;    ///< and gained in one.
    float gasTankVolume = 3000;       ///< Fuel that is left; the template says how much there is.
    float tankSpeedDecreaseCoef = 4;  ///< On ice it is so much slower.
    float tankOilUseMultiply = 1;     ///< There it slips so much more, and uses no more fuel for that.
    float maxTankMovingTime = 4;      ///< Seconds of driving that empty a full tank.
    MovementRotationSettings rotationSettings;
    float minDistanceForFall = 1;  ///< It falls if the ground is so much lower or higher.
    int movingRestrictionFromTerrainBorderInTerrainPoints = 10;  ///< It stays so far from both ends.
    float raycastOffsetY = 300;             ///< It feels for the ground from so high above,
    float raycastScale = 10000;             ///< and so far down.
    int terrainIndexShift = 1;              ///< Of the ground's points: the first one is none of the surface.
    float tankPositionOffsetForYAxis = 15;  ///< How high it stands above the surface.
    float defaultSpeed = 0;                 ///< At most; the template calls it "speed".
    bool isNeedReduceFuel = true;
    bool isNeedSmoothTerrain = true;        ///< It wears off the peaks that it drives over,
    void SmoothTerrain(float fromX) const;  ///< or all at once, on the way from there.
    bool isEngineFrozen = false;

    // How it takes off from a ramp, and how it jumps.
    float speedForFlight = 700;      ///< It has to be so fast,
    float slopeFactorForFlight = 1;  ///< and the ground has to fall by so much for each unit of the way.
    float flySlowdown = 1;           ///< Time passes so much slower in the air.
    float Acceleartion = 0;          ///< It drives on in the air, and gets so much faster in a second.
    float minAngleForJump = 35;      ///< Degrees by which the ground has to turn it.
    float jumpHeight = 500;
    float jumpTime = 3;

    float GetSpeed() const { return _speed; }  ///< To the right, or less than 0.
    void SetSpeed(float speed);
    MovingState GetState() const { return _state; }

    /// The tank asks for this; see Tank::SetMovingState.
    void UpdateMovingState(MovingState state);

    float GetMaxGasTankVolume() const { return _maxGasTankVolume; }
    void SetGasTankVolume(float volume);  ///< Kept between empty and full.
    bool IsOilFinished() const { return gasTankVolume <= 0; }
    bool IsEmpty() const { return IsOilFinished() && IsFuelCounted(); }  ///< It cannot drive any more.

    /// Immediately full, or by that much.
    void IncreaseGasTankVolumeForPercent(float increaseValue, bool immediate);

    /// Seconds driven in this turn: they use up the fuel.
    float GetCurrentTankMovingTime() const { return _currentTankMovingTime; }
    void SetCurrentTankMovingTime(float seconds) { _currentTankMovingTime = seconds; }

    // On ice it stands still, or is slower.
    void Freeze(FreezeType type);
    void UnFreeze(FreezeType type);

    /// Which point of the ground's surface is under it.
    int GetCurrentRoutIndex() const;

    // How far it could drive in a whole turn.
    float GetPossibleRouteLeftDestination() const { return CalculatePossibleRouteDistance(-1); }
    float GetPossibleRouteRightDestination() const { return CalculatePossibleRouteDistance(1); }

    /// Lets it fall onto the ground if it is not there. When a match begins it always falls. Who was thrown
    /// may jump when the ground turns it.
    void UpdatePosition(bool isOnStart, bool isFlyAfterExplode = false);
    bool IsFall() const { return _isFall; }

    /// Puts it onto the ground at once, and leaves its angle alone.
    void ForceUpdatePosition();

    void OnExplosion();        ///< From now on it falls like a stone.
    void CollisionActivity();  ///< A thrown tank has landed.

    /// Whether a change of the ground takes away what it stands on.
    bool IsNeedFall(Vec2 position, float radius) const;

    // Tricks that no match asks for today.
    bool IsNeedInitializeFlightAction(bool isMoveRight, float oldSlope, float newSlope) const;
    void FlightAction(bool isMoveRight);  ///< It leaves the ground, and lands by itself.
    bool IsFlight() const { return _isFlight; }
    void Throw(Vec2 velocity);  ///< So much faster, and it has left the ground.
    Vec2 GetFlightVelocity() const { return _isFlight ? _flightVelocity : Vec2{}; }
    void Jump(float height, float duration);  ///< Comes down from so high above where it stands.
    void MoveToPosition(const Vec3& position);
    bool IsMovementAvailable() const { return !IsAtEnd(0); }
    static float GetSlopeFactor(Vec2 from, Vec2 to);  ///< How far the ground rises for each unit of the way.
    float DeltaSpeedMultipliers(bool isUphill) const;

    // Reports.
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
    void EndLeg();

    float _speed = 900;
    MovingState _state{};
    float _maxGasTankVolume = 0;
    float _currentTankMovingTime = 0;
    bool _isFall = false;
    bool _canJump = false;  // When the ground turns it next.
    bool _isFlight = false;
    Vec2 _flightVelocity;
    Vec2 _flightDirection;  // In which it has taken off by itself.
    Ref<TweenPosition> _tweenPosition;
    Ref<TweenRotation> _tweenRotation;

    // For the reports.
    bool _wasMoving = false;
    float _startPosition = 0;  // Of the present leg of the drive.
    float _positiveMoving = 0;
    float _negativeMoving = 0;
};

}
