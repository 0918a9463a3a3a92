#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TweenColor;

/// The arc around an aiming tank. It turns with the barrel. Its size and colour show the power of the shot. A
/// pale second arc keeps the aim of the tank's previous shot, so that the player can correct it.
class AimCircle : public Component {
    FIELDS(AimCircle, Component, maxDragColor, eightyPercentColor, fiftyPercentColor, minDragColor,
           previousTrajectorySprites, currentTrajectorySprites, tutorialTrajectorySprites,
           previousTrajectoryObject, currentTrajectoryObject, tutorialTrajectoryObject,
           tutorialTrajectoryTweenColor, weaponStopTransform)

public:
    // Colours for the power of a shot.
    Color maxDragColor;
    Color eightyPercentColor;
    Color fiftyPercentColor;
    Color minDragColor;

    // The three arcs: for the previous shot, the current aim, and the aim that a new player has to match. The
    // first sprite of each arc shows the power. Each arc turns with its object.
    std::vector<Ref<Sprite>> previousTrajectorySprites;
    std::vector<Ref<Sprite>> currentTrajectorySprites;
    std::vector<Ref<Sprite>> tutorialTrajectorySprites;
    Ref<SceneObject> previousTrajectoryObject;
    Ref<SceneObject> currentTrajectoryObject;
    Ref<SceneObject> tutorialTrajectoryObject;
    Ref<TweenColor> tutorialTrajectoryTweenColor;

    /// The place at the aiming tank where the card of a chosen weapon stops before it falls into the tank.
    Ref<SceneObject> weaponStopTransform;

    /// Shows the aim. The angle is in degrees, and dragRatio is the power of the shot from 0 to 1.
    void SetAim(float angle, float dragRatio);
    float GetCurrentDragRatio() const { return _currentDragRatio; }

    void SetAngle(float angle) { _angle = angle; }

    /// Copies the current aim to the pale arc, which shows the previous shot.
    void SetPrevious();

    // Not called. For the third arc, which a new player has to match. If the aim is nearly right,
    // IsAimEqualTutorial corrects it and returns true.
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
