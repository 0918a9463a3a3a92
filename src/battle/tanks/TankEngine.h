#pragma once

#include "battle/tanks/MovingState.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// Drives a tank over the ground, as long as its fuel lasts.
class TankEngine : public Component {
    FIELDS(TankEngine, Component, speed, gasTankVolume, maxTankMovingTime, tankPositionOffsetForYAxis)

public:
    inline static Event<Tank&, MovingState> OnMovingStateChanged;

    float speed = 900;
    float gasTankVolume = 3000;
    float maxTankMovingTime = 4;  ///< Seconds of driving that empty a full tank.
    float tankPositionOffsetForYAxis = 15;

    MovingState GetState() const { return _state; }
    void UpdateMovingState(MovingState state);

    float GetMaxGasTankVolume() const { return _maxGasTankVolume; }
    void SetGasTankVolume(float volume);  ///< Kept between empty and full.
    void IncreaseGasTankVolumeForPercent(float value,
                                         bool immediate);  ///< Immediately full, or by that much.

    /// Which point of the ground's surface is under it.
    int GetCurrentRoutIndex() const;
    void UpdatePosition(bool isOnStart, bool isFlyAfterExplode);  ///< Puts it onto the ground.

    void OnCreate() override;
    void OnStep() override;

private:
    MovingState _state = MovingState::None;
    float _maxGasTankVolume = 0;
};

}
