#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// The arc around the tank that aims: it turns with the barrel, and grows and glows with the power of the
/// shot. A pale one keeps the aim of the last shot, so that the next can be a little better.
class AimCircle : public Component {
    FIELDS(AimCircle, Component, currentTrajectory, previousTrajectory, weakestSize, minDragColor,
           fiftyPercentColor, eightyPercentColor, maxDragColor)

public:
    Ref<Sprite> currentTrajectory;
    Ref<Sprite> previousTrajectory;

    float weakestSize = 0.6f;  ///< Of a shot without power, as a share of the strongest.

    // The colours of the power.
    Color minDragColor;
    Color fiftyPercentColor;
    Color eightyPercentColor;
    Color maxDragColor;

    /// Degrees, and the power of the shot from 0 to 1.
    void SetAim(float angle, float dragRatio);

    void OnCreate() override;
    void OnDestroy() override;
    void OnAfterFrame() override;

private:
    void Level_OnPlayerFire();
    void SetPrevious();  // The present aim is that of the last shot.
    Color GetColor(float dragRatio) const;

    float _angle = 0;
    float _previousAngle = 0;
};

}
