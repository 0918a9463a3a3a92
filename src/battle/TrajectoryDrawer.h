#pragma once

#include "battle/tanks/MovingState.h"
#include "battle/weapons/base/WeaponFlyType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class ShootPositionChecker;
class Tank;

/// The dotted line that shows the way of a shot while its tank aims. It knows nothing of the wind.
class TrajectoryDrawer : public Component {
    FIELDS(TrajectoryDrawer, Component, dotsTimeInterval, minDotsCount, maxDotsCount, constantPercent,
           startTime, dotsMoveSpeed, dotTemplate, dotScale, deltaScale, colorForPrevDots, tutorialColor,
           forTurnOffSceneObject, startAlfaColor, transitionFadePercentStart, transitionFadePercentEnd,
           transitionScalePercentEnd, tutorDeltaDragRatio, tutorDeltaAngle)

public:
    // The line.
    float dotsTimeInterval = 0.05;           ///< Seconds of flight between two dots.
    int minDotsCount = 0;                    ///< Dots of the weakest shot.
    int maxDotsCount = 0;                    ///< One more than the strongest shot has.
    float constantPercent = 0;               ///< Weaker shots are shown as if they were that strong.
    float startTime = 0.1;                   ///< Seconds of flight up to the second dot.
    float dotsMoveSpeed = 1;                 ///< The dots crawl outwards, so many places in a second.
    Ref<SceneObject> forTurnOffSceneObject;  ///< Above all dots.

    // The dots. They appear, fade and shrink over these shares of the line.
    Template<Sprite> dotTemplate;
    float dotScale = 1;
    float deltaScale = 0.05;  ///< The share of its size that each dot has less than the one before.
    Color startAlfaColor = {0, 0, 0, 0};
    float transitionFadePercentStart = 0.2;
    float transitionFadePercentEnd = 0.2;
    float transitionScalePercentEnd = 0.2;

    // The second line, which the first match asks a new player to follow.
    Color colorForPrevDots;
    Color tutorialColor;               ///< While the player's line is the same,
    float tutorDeltaDragRatio = 0.03;  ///< or nearly.
    float tutorDeltaAngle = 2;

    void Init(Tank& parentTank);
    void SetWeaponFlyType(WeaponFlyType type) { _flyType = type; }

    /// Shows a shot: its angle in radians, and how much of its top speed it gets.
    void UpdateTrajectory(float angle, float strength, float ratio);
    void SetAim(float angle, float ratio, float maxVelocity);
    float GetCurrentDragRatio() const { return _dragRatio; }

    /// Moves the dots by one step.
    void CustomUpdate(float deltaTime);

    /// Puts the points that the shot will pass into the list, as many as it holds.
    void UpdatePhantomDots(std::vector<Vec3>& points);

    Vec3 lastStretchVector = {57, 57.9, 0};  ///< The way of the finger; the tank turns it while it drives.
    ShootPositionChecker& GetShootPositionChecker() const;

private:
    WeaponFlyType _flyType = WeaponFlyType::PhysicalArc;
    float _dragRatio = 0;
};

}
