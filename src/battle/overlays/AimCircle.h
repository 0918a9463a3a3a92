#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenColor;

/// The arc around the tank that aims: it turns with the barrel, and grows and glows with the power of the
/// shot. A pale one keeps the aim of the last shot, so that the next can be a little better.
class AimCircle : public Component {
    FIELDS(AimCircle, Component, maxDragColor, eightyPercentColor, fiftyPercentColor, minDragColor,
           previousTrajectorySprites, currentTrajectorySprites, tutorialTrajectorySprites,
           previousTrajectoryObject, currentTrajectoryObject, tutorialTrajectoryObject,
           tutorialTrajectoryTweenColor, weaponStopTransform)

public:
    // The colours of the power.
    Color maxDragColor;
    Color eightyPercentColor;
    Color fiftyPercentColor;
    Color minDragColor;

    // The first sprite of an arc shows the power. All arcs have the same sprites, below an object that turns.
    std::vector<Ref<Sprite>> previousTrajectorySprites;
    std::vector<Ref<Sprite>> currentTrajectorySprites;
    std::vector<Ref<Sprite>> tutorialTrajectorySprites;
    Ref<SceneObject> previousTrajectoryObject;
    Ref<SceneObject> currentTrajectoryObject;
    Ref<SceneObject> tutorialTrajectoryObject;
    Ref<TweenColor> tutorialTrajectoryTweenColor;

    Ref<SceneObject> weaponStopTransform;  ///< Where a card stops before it falls into the tank.

    /// Degrees, and the power of the shot from 0 to 1.
    void SetAim(float angle, float dragRatio);
    float GetCurrentDragRatio() const { return _currentDragRatio; }

    void SetAngle(float angle) { _angle = angle; }

    /// The present aim is that of the last shot.
    void SetPrevious();

    // A third arc asks a new player to match it. Who nearly does snaps onto it.
    void SetTutorial(float angle, float dragRatio);
    bool IsAimEqualTutorial();

    void OnCreate() override;
    void OnDestroy() override;
    void OnAfterFrame() override;

private:
    void Level_OnPlayerFire();
    Color GetColor(float dragRatio) const;

    float _currentDragRatio = 0.5;
    float _angle = 0;
    float _previousAngle = 0;
    float _tutorialAngle = 0;
    float _tutorialDragRatio = 0;
};

}
