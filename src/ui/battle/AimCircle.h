#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// The arc around the tank that aims: it turns with the barrel, and grows and glows with the power of the
/// shot. A pale one keeps the aim of the last shot, so that the next can be a little better.
class AimCircle : public Component {
    FIELDS(AimCircle, Component, maxDragColor, eightyPercentColor, fiftyPercentColor, minDragColor,
           previousTrajectorySprites, currentTrajectorySprites, previousTrajectoryObject,
           currentTrajectoryObject, weaponStopTransform)

public:
    // The colours of the power.
    Color maxDragColor;
    Color eightyPercentColor;
    Color fiftyPercentColor;
    Color minDragColor;

    // The first sprite of an arc shows the power. Both arcs have the same sprites, below an object that
    // turns.
    std::vector<Ref<Sprite>> previousTrajectorySprites;
    std::vector<Ref<Sprite>> currentTrajectorySprites;
    Ref<SceneObject> previousTrajectoryObject;
    Ref<SceneObject> currentTrajectoryObject;

    Ref<SceneObject> weaponStopTransform;  ///< Where a card stops before it falls into the tank.

    /// Degrees, and the power of the shot from 0 to 1.
    void SetAim(float angle, float dragRatio);
    float GetCurrentDragRatio() const { return _currentDragRatio; }

    /// The present aim is that of the last shot.
    void SetPrevious();

    void OnCreate() override;
    void OnDestroy() override;
    void OnAfterFrame() override;

private:
    void Level_OnPlayerFire();
    Color GetColor(float dragRatio) const;

    float _currentDragRatio = 0.5;
    float _angle = 0;
    float _previousAngle = 0;
};

}
