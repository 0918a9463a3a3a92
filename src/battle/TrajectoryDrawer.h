#pragma once

#include "battle/weapons/base/WeaponFlyType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(MovingState)
class ShootPositionChecker;
class Tank;

/// The dotted line that shows the way of a shot while its tank aims. It knows nothing of the wind.
class TrajectoryDrawer : public Component {
    FIELDS(TrajectoryDrawer, Component, dotsTimeInterval, minDotsCount, maxDotsCount, constantPercent,
           startTime, dotsMoveSpeed, dotTemplate, dotScale, deltaScale, colorForPrevDots, tutorialColor,
           forTurnOffSceneObject, startAlfaColor, transitionFadePercentStart, transitionFadePercentEnd,
           transitionScalePercentEnd, tutorDeltaDragRatio, tutorDeltaAngle, lastStretchVector)

public:
    // The line.
    float dotsTimeInterval = 0.05;           ///< Seconds of flight between two dots.
    int minDotsCount = 0;                    ///< Of the weakest shot.
    int maxDotsCount = 0;                    ///< One more than the strongest shot has.
    float constantPercent = 0;               ///< Weaker shots look as if they were that strong.
    float startTime = 0.1;                   ///< Seconds of flight up to the second dot.
    float dotsMoveSpeed = 1;                 ///< The dots crawl on, by so many places in a second.
    Ref<SceneObject> forTurnOffSceneObject;  ///< Above all dots.

    // The dots. They appear, fade and shrink over these shares of the line.
    Template<Sprite> dotTemplate;
    float dotScale = 1;
    float deltaScale = 0.05;  ///< By this share of its size each is smaller than the one before.
    Color startAlfaColor = {0, 0, 0, 0};
    float transitionFadePercentStart = 0.2;
    float transitionFadePercentEnd = 0.2;
    float transitionScalePercentEnd = 0.2;

    // The second line. In the first match a new player is asked to follow it.
    Color colorForPrevDots;
    Color tutorialColor;               ///< When the player does,
    float tutorDeltaDragRatio = 0.03;  ///< or nearly.
    float tutorDeltaAngle = 2;

    /// The aim that the last drag has left, in the units of a drag. It turns with the tank.
    Vec2 lastStretchVector = {57, 57.9f};

    /// Makes the dots, once. The drawer already has to know its tank.
    void Init();
    void SetParentTank(Tank& tank);  ///< Only the first one counts.
    void SetParentTankWeaponFlyType(WeaponFlyType type) { _parentTankWeaponFlyType = type; }

    /// Shows a shot by its angle in radians, the speed that it has at full strength, and its strength, 0
    /// to 1.
    void UpdateTrajectory(float angle, float strength, float ratio);

    /// Only turns it.
    void UpdateTrajectory(float angle);

    // The same in degrees, and for a weapon.
    void SetAim(float angle, float ratio, float maxVelocity = 20);
    void SetAim(float angle);

    /// The strength. A new one counts from the next turn of the barrel on.
    float GetCurrentDragRatio() const { return _dragRatio; }
    void SetCurrentDragRatio(float ratio) { _dragRatio = ratio; }

    Vec2 GetStartPosition() const;  ///< The end of the barrel.

    /// Moves the dots on. The match does this in each step.
    void CustomUpdate(float deltaTime);

    /// Fills the list with points that the shot will pass.
    void UpdatePhantomDots(std::vector<Vec3>& points);
    ShootPositionChecker& GetShootPositionChecker() const;

    /// Shows or hides the line of the present aim.
    void SetActiveDots(bool isActive) { _current.isShown = isActive; }

    // The second line: the present aim, to compare the next one with, or the one of the first match.
    static constexpr const char* PREVIOUS_DOTS_NAME = "PrevDots";
    void CreateNewDots();
    void SetTutorialTrajectory(float angle, float strength, float ratio);
    /// Shows or hides the second line. Hiding it shows the player's own line, which IsAimEqualTutorial() may
    /// have hidden.
    void SetTutorialTrajectoryActive(bool isActive);
    void ResetDotColors();

    /// Where the shot is after some seconds, and where the one of the second line.
    Vec2 GetPoint(float time) const { return CalculateDotCoordinate(_current, time); }
    Vec2 GetTutorialPoint(float time) const { return CalculateDotCoordinate(_previous, time); }

    /// Whether the player's line follows the other one; then it is hidden.
    bool IsAimEqualTutorial();
    void PlayTutorialEffect() const;

    void OnEnable() override;

private:
    /// A line and its dots.
    struct Trace {
        float angle = 0;     // Radians.
        float strength = 0;  // Units a second.
        int dotsCount = 0;
        float timeOffset = 0;  // The line is longer by this share of a place.
        std::vector<Ref<Sprite>> dots;
        Color color;
        float size = 1;  // Of its dots.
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
    float _moveTimeOffset = 0;  // How far the dots have crawled, 0 to 1.
    Trace _current;
    Trace _previous;
    float _tutorialDragRatio = 0;
    CancelToken _showing;
};

}
