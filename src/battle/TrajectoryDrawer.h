#pragma once

#include "battle/weapons/base/WeaponFlyType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(MovingState)
class ShootPositionChecker;
class Tank;

/// The dotted line that shows the path of a shot while its tank aims. The line ignores the wind.
class TrajectoryDrawer : public Component {
    FIELDS(TrajectoryDrawer, Component, dotsTimeInterval, minDotsCount, maxDotsCount, constantPercent,
           startTime, dotsMoveSpeed, dotTemplate, dotScale, deltaScale, colorForPrevDots, tutorialColor,
           forTurnOffSceneObject, startAlfaColor, transitionFadePercentStart, transitionFadePercentEnd,
           transitionScalePercentEnd, tutorDeltaDragRatio, tutorDeltaAngle, lastStretchVector)

public:
    // The length of the line, and the distances between its dots.
    float dotsTimeInterval = 0.05;  ///< Seconds of flight between two dots.
    int minDotsCount = 0;           ///< Number of dots for the weakest shot.
    int maxDotsCount = 0;           ///< Number of dots for the strongest shot, plus one.
    /// The lowest power with which the line is drawn, from 0 to 1. Weaker shots look the same.
    float constantPercent = 0;
    float startTime = 0.1;  ///< Seconds of flight from the barrel to the second dot.
    /// Speed of the dots along the line: at 1, a dot moves to the place of the following dot in a second.
    float dotsMoveSpeed = 1;
    Ref<SceneObject> forTurnOffSceneObject;  ///< Parent of all dots and of the aim circle.

    // The size and colour of the dots. The dots fade in at the start of the line, and fade out and shrink at
    // its end. The transitions say how long these parts are, as shares of the line.
    Template<Sprite> dotTemplate;
    float dotScale = 1;
    float deltaScale = 0.05;  ///< Each dot is smaller than the one before by this share of dotScale.
    Color startAlfaColor = {0, 0, 0, 0};
    float transitionFadePercentStart = 0.2;
    float transitionFadePercentEnd = 0.2;
    float transitionScalePercentEnd = 0.2;

    // The second line, which shows a new player how to aim in the first match.
    Color colorForPrevDots;
    /// Colour of the line that a new player has to follow, when the player's aim matches it.
    Color tutorialColor;
    /// Largest difference in power at which the player's aim still matches the line to follow.
    float tutorDeltaDragRatio = 0.03;
    /// Largest difference in degrees at which the player's aim still matches the line to follow.
    float tutorDeltaAngle = 2;

    /// The drag of the finger that belongs to the current aim: its direction is that of the barrel, and its
    /// length is the power. The next drag continues from here.
    Vec2 lastStretchVector = {57, 57.9f};

    /// Creates the dots. Has to be called once, after SetParentTank.
    void Init();
    void SetParentTank(Tank& tank);  ///< Sets the tank that aims. Only the first call counts.
    void SetParentTankWeaponFlyType(WeaponFlyType type) { _parentTankWeaponFlyType = type; }

    /// Shows the path of a shot. The angle is in radians, strength is the speed at full power, and ratio is
    /// the power from 0 to 1.
    void UpdateTrajectory(float angle, float strength, float ratio);

    /// Changes only the angle of the line. The angle is in radians.
    void UpdateTrajectory(float angle);

    // Show the path of a shot like UpdateTrajectory, but take the angle in degrees. maxVelocity is the speed
    // at full power, in metres a second.
    void SetAim(float angle, float ratio, float maxVelocity = 20);
    void SetAim(float angle);

    /// The power of the shot. After SetCurrentDragRatio, the line changes only when a new angle is set.
    float GetCurrentDragRatio() const { return _dragRatio; }
    void SetCurrentDragRatio(float ratio) { _dragRatio = ratio; }

    Vec2 GetStartPosition() const;  ///< The end of the barrel, where the line begins.

    /// Moves the dots along the line. Called in each physics step.
    void CustomUpdate(float deltaTime);

    /// Fills the list with points on the path of the shot. Also shifts the dots that are shown.
    void UpdatePhantomDots(std::vector<Vec3>& points);
    ShootPositionChecker& GetShootPositionChecker() const;

    /// Shows or hides the line of the current aim.
    void SetActiveDots(bool isActive) { _current.isShown = isActive; }

    // The second line, which shows either an earlier aim or the aim that a new player has to match.
    static constexpr const char* PREVIOUS_DOTS_NAME = "PrevDots";
    /// Copies the current aim to the second line. Not used.
    void CreateNewDots();
    void SetTutorialTrajectory(float angle, float strength, float ratio);
    /// Shows or hides the tutorial's dotted line, which shows new players how to aim. Hiding it shows the
    /// dotted line of the player's own aim, which IsAimEqualTutorial() may have hidden.
    void SetTutorialTrajectoryActive(bool isActive);
    void ResetDotColors();

    /// These functions return where a projectile would be after some seconds of flight: GetPoint for the
    /// player's current aim, and GetTutorialPoint for the aim that the tutorial asks for.
    Vec2 GetPoint(float time) const { return CalculateDotCoordinate(_current, time); }
    Vec2 GetTutorialPoint(float time) const { return CalculateDotCoordinate(_previous, time); }

    /// Returns whether the player aims as the tutorial asks. If so, hides the dotted line of the player's
    /// aim, and otherwise shows it.
    bool IsAimEqualTutorial();
    void PlayTutorialEffect() const;

    void OnEnable() override;

private:
    /// A line of dots, and the shot that it shows.
    struct Trace {
        float angle = 0;     // Angle of the shot in radians.
        float strength = 0;  // Speed of the shot in units a second.
        int dotsCount = 0;
        // The exact length of the line, in dots, is dotsCount + timeOffset. So the line grows smoothly with
        // the power.
        float timeOffset = 0;
        std::vector<Ref<Sprite>> dots;
        Color color;
        float size = 1;  // Factor for the size of the dots.
        bool isShown = true;
    };

    Ref<Sprite> CreateDot() const;
    void SetDotsCount(Trace& trace, float ratio) const;
    void Draw(const Trace& trace, int first) const;
    Vec2 CalculateDotCoordinate(const Trace& trace, float time) const;
    float CalculateDotScale(float dotRatio, float dotNumber) const;

    void TankEngine_OnMovingStateChanged(Tank& tank, MovingState state);
    void GameScreen_OnTankControl();
    Task<> ShowAfterDriving();

    Ref<Tank> _parentTank;
    WeaponFlyType _parentTankWeaponFlyType = WeaponFlyType::PhysicalArc;
    float _dragRatio = 0;
    /// The dots have drifted by this share of the way to the following dot, from 0 to 1.
    float _moveTimeOffset = 0;
    Trace _current;
    Trace _previous;
    float _tutorialDragRatio = 0;
    CancelToken _showing;
};

}
