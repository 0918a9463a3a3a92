#pragma once

#include "battle/weapons/base/WeaponFlyType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(MovingState)
class ShootPositionChecker;
class Tank;

/// The dotted line that shows the path of a shot while its tank aims. It ignores the wind.
class TrajectoryDrawer : public Component {
    FIELDS(TrajectoryDrawer, Component, dotsTimeInterval, minDotsCount, maxDotsCount, constantPercent,
           startTime, dotsMoveSpeed, dotTemplate, dotScale, deltaScale, colorForPrevDots, tutorialColor,
           forTurnOffSceneObject, startAlfaColor, transitionFadePercentStart, transitionFadePercentEnd,
           transitionScalePercentEnd, tutorDeltaDragRatio, tutorDeltaAngle, lastStretchVector)

public:
    // The line.
    float dotsTimeInterval = 0.05;           ///< Seconds of flight between two dots.
    int minDotsCount = 0;                    ///< Number of dots for the weakest shot.
    int maxDotsCount = 0;                    ///< Number of dots for the strongest shot, plus one.
    float constantPercent = 0;               ///< The lowest power at which a shot is shown, from 0 to 1.
    float startTime = 0.1;                   ///< Seconds of flight until the second dot.
    float dotsMoveSpeed = 1;                 ///< The dots move along the line by this many places a second.
    Ref<SceneObject> forTurnOffSceneObject;  ///< Parent of all dots.

    // The dots. The three transitions are the shares of the line in which the dots appear, fade and shrink.
    Template<Sprite> dotTemplate;
    float dotScale = 1;
    float deltaScale = 0.05;  ///< Each dot is smaller than the one before by this share of dotScale.
    Color startAlfaColor = {0, 0, 0, 0};
    float transitionFadePercentStart = 0.2;
    float transitionFadePercentEnd = 0.2;
    float transitionScalePercentEnd = 0.2;

    // The second line, which a new player has to follow in the first match.
    Color colorForPrevDots;
    Color tutorialColor;               ///< Colour of the second line when the player's aim matches it.
    float tutorDeltaDragRatio = 0.03;  ///< Largest difference in power that still matches.
    float tutorDeltaAngle = 2;         ///< Largest difference in degrees that still matches.

    /// The player's aim as the way of the finger: its direction is that of the barrel, and its length is the
    /// power. The next drag starts from here.
    Vec2 lastStretchVector = {57, 57.9f};

    /// Creates the dots. Has to be called once, after SetParentTank.
    void Init();
    void SetParentTank(Tank& tank);  ///< Only the first call counts.
    void SetParentTankWeaponFlyType(WeaponFlyType type) { _parentTankWeaponFlyType = type; }

    /// Shows a shot. The angle is in radians, strength is the speed at full power, and ratio is the power
    /// from 0 to 1.
    void UpdateTrajectory(float angle, float strength, float ratio);

    /// Changes only the angle.
    void UpdateTrajectory(float angle);

    // Call UpdateTrajectory with an angle in degrees. maxVelocity is in metres a second.
    void SetAim(float angle, float ratio, float maxVelocity = 20);
    void SetAim(float angle);

    /// The power of the shot. SetCurrentDragRatio changes the line only when the angle changes next.
    float GetCurrentDragRatio() const { return _dragRatio; }
    void SetCurrentDragRatio(float ratio) { _dragRatio = ratio; }

    Vec2 GetStartPosition() const;  ///< The end of the barrel.

    /// Moves the dots. Called in each step of the match.
    void CustomUpdate(float deltaTime);

    /// Fills the list with points on the path of the shot.
    void UpdatePhantomDots(std::vector<Vec3>& points);
    ShootPositionChecker& GetShootPositionChecker() const;

    /// Shows or hides the line of the current aim.
    void SetActiveDots(bool isActive) { _current.isShown = isActive; }

    // The second line shows either an earlier aim, or the aim that the first match asks for.
    static constexpr const char* PREVIOUS_DOTS_NAME = "PrevDots";
    /// Copies the current aim to the second line. Not used.
    void CreateNewDots();
    void SetTutorialTrajectory(float angle, float strength, float ratio);
    /// Shows or hides the second line. Hiding it shows the player's own line, which IsAimEqualTutorial() may
    /// have hidden.
    void SetTutorialTrajectoryActive(bool isActive);
    void ResetDotColors();

    /// Return the places on the first and on the second line after some seconds of flight.
    Vec2 GetPoint(float time) const { return CalculateDotCoordinate(_current, time); }
    Vec2 GetTutorialPoint(float time) const { return CalculateDotCoordinate(_previous, time); }

    /// Returns whether the player's line matches the second one. Shows the player's line only if it doesn't.
    bool IsAimEqualTutorial();
    void PlayTutorialEffect() const;

    void OnEnable() override;

private:
    /// A line and its dots.
    struct Trace {
        float angle = 0;     // Radians.
        float strength = 0;  // Units a second.
        int dotsCount = 0;
        float timeOffset = 0;  // The line is longer by this share of the distance between two dots.
        std::vector<Ref<Sprite>> dots;
        Color color;
        float size = 1;  // Size of the dots.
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
    float _moveTimeOffset = 0;  // How far the dots have moved towards the next place, from 0 to 1.
    Trace _current;
    Trace _previous;
    float _tutorialDragRatio = 0;
    CancelToken _showing;
};

}
