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

    // The tutorial's line, which shows a new player how to aim. The player's aim matches this line if power
    // and angle differ by less than the two deltas. The angle is in degrees.
    Color colorForPrevDots;
    Color tutorialColor;  ///< Replaces colorForPrevDots while the player's aim matches.
    float tutorDeltaDragRatio = 0.03;
    float tutorDeltaAngle = 2;

    /// The drag of the finger that belongs to the current aim, in the direction of the barrel. BattleTouches
    /// says which length is full power. The next drag continues from here.
    Vec2 lastStretchVector = {57, 57.9f};

    /// Creates the dots. Has to be called once, after SetParentTank.
    void Init();
    void SetParentTank(Tank& tank);  ///< Sets the tank that aims. Only the first call counts.
    void SetParentTankWeaponFlyType(WeaponFlyType type) { _parentTankWeaponFlyType = type; }

    // Show the path of a shot. The angle is in radians, strength is the speed at full power, and ratio is the
    // power. What isn't given stays as it is.
    void UpdateTrajectory(float angle, float strength, float ratio);
    void UpdateTrajectory(float angle);

    // Like UpdateTrajectory, but the angle is in degrees, and maxVelocity in metres a second.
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

    void SetActiveDots(bool isActive) { _current.isShown = isActive; }

    // The tutorial's line.
    static constexpr const char* PREVIOUS_DOTS_NAME = "PrevDots";
    void CreateNewDots();  ///< Copies the player's line. Only tests call this.
    void SetTutorialTrajectory(float angle, float strength, float ratio);
    /// Hiding the tutorial's line shows the player's line, which IsAimEqualTutorial may have hidden.
    void SetTutorialTrajectoryActive(bool isActive);
    void ResetDotColors();

    // Return where the projectile would be after some seconds: for the player's line, and for the tutorial's.
    Vec2 GetPoint(float time) const { return CalculateDotCoordinate(_current, time); }
    Vec2 GetTutorialPoint(float time) const { return CalculateDotCoordinate(_previous, time); }

    /// Whether the player's aim matches the tutorial's line. If so, hides the player's line, and otherwise
    /// shows it.
    bool IsAimEqualTutorial();
    void PlayTutorialEffect() const;

    void OnEnable() override;

private:
    /// A dotted line, and the shot that it shows.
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
    // The dots have moved by this share of the way to the next dot.
    float _moveTimeOffset = 0;
    Trace _current;
    Trace _previous;
    float _tutorialDragRatio = 0;
    CancelToken _showing;
};

}
