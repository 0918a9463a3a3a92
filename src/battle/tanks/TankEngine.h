#pragma once

#include "battle/tanks/MovingState.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;
class TerrainBase;

/// Drives a tank along the ground, as long as its fuel lasts, and tilts it with the slope. A blast throws it,
/// and then it lands here.
class TankEngine : public Component {
    FIELDS(TankEngine, Component, defaultSpeed, accelerationSpeed, brakingSpeed, gasTankVolume,
           maxTankMovingTime, tankSpeedDecreaseCoef, tankPositionOffsetForYAxis, turnSpeed, halfLength,
           movingRestrictionFromTerrainBorderInTerrainPoints)

public:
    inline static Event<Tank&, MovingState> OnMovingStateChanged;
    inline static Event<float> OnMoveSomeDistance;  ///< In each step, of every tank.

    float defaultSpeed = 900;              ///< At most, in units per second.
    float accelerationSpeed = 330;         ///< Speed gained in a step,
    float brakingSpeed = 20;               ///< and lost in one.
    float gasTankVolume = 360;             ///< Fuel that is left; the template says how much there is.
    float maxTankMovingTime = 4;           ///< Seconds of driving that empty a full tank.
    float tankSpeedDecreaseCoef = 4;       ///< On ice it is so much slower.
    float tankPositionOffsetForYAxis = 0;  ///< How high it stands above the surface.
    float turnSpeed = 240;                 ///< Degrees per second in which it tilts with the slope.
    float halfLength = 130;                ///< Its wheels stand so far from its middle.
    int movingRestrictionFromTerrainBorderInTerrainPoints = 10;  ///< It stays so far from both ends.
    bool isNeedReduceFuel = true;
    bool isEngineFrozen = false;

    float GetSpeed() const { return _speed; }  ///< To the right, or less than 0.
    MovingState GetState() const { return _state; }

    /// The tank asks for this; see Tank::SetMovingState.
    void UpdateMovingState(MovingState state);

    float GetMaxGasTankVolume() const { return _maxGasTankVolume; }
    void SetGasTankVolume(float volume);  ///< Kept between empty and full.
    bool IsOilFinished() const { return gasTankVolume <= 0; }

    /// Immediately full, or by that much.
    void IncreaseGasTankVolumeForPercent(float value, bool immediate);

    /// Driving uses up fuel anew from here on.
    void BeginTurn() { _movingTime = 0; }

    /// Which point of the ground's surface is under it.
    int GetCurrentRoutIndex() const;

    // How far it could drive in a whole turn.
    float GetPossibleRouteLeftDestination() const { return GetPossibleRoute(-1); }
    float GetPossibleRouteRightDestination() const { return GetPossibleRoute(1); }

    /// Puts it onto the ground, tilted as the ground is. It goes on aiming at the same thing.
    void UpdatePosition();

    /// Whether a change of the ground takes away what it stands on.
    bool IsNeedFall(Vec2 position, float radius) const;

    // Reports.
    void CheckMovementFact();
    void CheckPisitionTracking();

    void OnCreate() override;
    void OnStep() override;

private:
    Tank& GetTank() const;
    TerrainBase* GetGround() const;
    Vec2 GetPoint(int index) const;  ///< Where the tank stands on a point of the surface.
    float GetPossibleRoute(int side) const;
    float GetHeight(float x) const;  ///< Of the surface, in the world.
    float GetSlope(float x) const;
    void SetState(MovingState state);
    void UpdateSpeed();
    void Advance(float distance);
    void Tilt(float seconds);
    void EndLeg();

    MovingState _state = MovingState::None;
    float _speed = 0;
    float _maxGasTankVolume = 0;
    float _movingTime = 0;  // Seconds driven in this turn.

    // For the reports.
    bool _wasMoving = false;
    float _legStart = 0;
    float _positiveMoving = 0;
    float _negativeMoving = 0;
};

}
