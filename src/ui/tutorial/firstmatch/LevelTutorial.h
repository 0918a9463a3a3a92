#pragma once

#include "battle/Level.h"
#include "battle/ShortWeaponInfo.h"
#include "engine/core/Enum.h"
#include "ui/tutorial/firstmatch/TutorialDamageInfo.h"
#include "ui/tutorial/firstmatch/TutorialState.h"

namespace engine {
class SignalBus;
}

namespace GameFlow {

DECLARE_ENUM(MovingState)
class GameWindow;
class LessonLight;

/// The first match of a new player, and a lesson: there are only the controls that are needed now, and the
/// opponent waits. What comes when is written in FirstMatchTutorialController. Who loses begins anew.
class LevelTutorial : public Level {
    FIELDS(LevelTutorial, Level, playerHitsInfo, firstAITargetingBeforMovingDelay,
           firstAITargetingMovingState, firstAITargetingMovingDuration, firstAITargetingDelay,
           firstAIShootAngle, firstAIShootRatio, startTankBarrelAngle, startDragRatio, boxDistance,
           boxArrowPrefab, signPrefab, ringPrefab, lightPrefab, fireHandPrefab)

public:
    // What the sign says.
    static constexpr auto ADJUST_YOUR_AIM_KEY = "ui.tutorial.feedback.adjustaim";
    static constexpr auto FIRE_KEY = "ui.tutorial.feedback.fire";
    static constexpr auto PICK_UP_CRATE_KEY = "ui.tutorial.feedback.pickupcrate";
    static constexpr auto CHANGE_WEAPON_KEY = "ui.tutorial.feedback.changeweapon";

    std::vector<TutorialDamageInfo> playerHitsInfo;  ///< In the order in which the weapons come.

    // The opponent's turns. In the first two it may drive.
    float firstAITargetingBeforMovingDelay = 1;  ///< Seconds.
    MovingState firstAITargetingMovingState{};
    float firstAITargetingMovingDuration = 1;  ///< Seconds.
    float firstAITargetingDelay = 1;           ///< Seconds.
    float firstAIShootAngle = 150;             ///< Degrees.
    float firstAIShootRatio = 0.3f;            ///< Of the full power.

    // Where the player's tank aims at first.
    float startTankBarrelAngle = 45;  ///< Degrees.
    float startDragRatio = 0.5f;      ///< Of the full power.

    float boxDistance = 1500;  ///< The crate falls so far in front of the player's tank.
    Template<SceneObject> boxArrowPrefab;
    Template<SceneObject> signPrefab;  ///< Its child "Words" tells what to do.
    Template<SceneObject> ringPrefab;  ///< Around the player's tank: here one drags.
    Template<LessonLight> lightPrefab;
    Template<SceneObject> fireHandPrefab;  ///< Presses the button.

    int TutorCountShotPlayer = 0;  ///< How many shots of the player have been reported.

    // What the player may not touch yet.
    bool IsDisableTankControl() const;
    bool IsDisableWeaponControl() const;
    TutorialState GetCurrentTutorialState() const { return _currentTutorialState; }
    void SetCurrentTutorialState(TutorialState state);

    // The lesson, from the first aim to the last shot.
    void HideControls();
    void SetActiveRightPanel(bool isActive) const;
    void DestroyLights() const;
    void ShowTargetingTutorial(bool state) const;  ///< The yellow dots, and what one aims with.
    void TutorialTargeting();
    void ShowWeaponChooseTutorial(const std::vector<ShortWeaponInfo>& weapons, bool isAlwaysShowButtonShoot);
    void WeaponSelectOpen(bool isOpen);  ///< Points at the wanted weapon, or back at the bar.
    void PrepareToShot();                ///< That weapon is chosen.
    void DropBox();
    void ChangeMoveTutorialState(bool isActive);  ///< The player drives to the crate, or has it.
    void PrepareBeforeMoving();
    void ShowMoveTutorial();
    void ShowSecondWeaponChooseTutorial();  ///< Only the way to the weapon bar.
    void ActivateFullHUD();                 ///< The player knows it all.
    void AiShot(WeaponType weaponType);

    /// The power with which the loaded weapon meets the opponent at that angle, from 0 to 1.
    float GetDragRatio(float angle) const;
    static float GetSpeed(const Vec3& start, const Vec3& target, float angle);  ///< Units a second.

    void SetAim(float angle, float ratio) const;  ///< The player's dots,
    void SetTutorial(float angle, float ratio);   ///< and those to follow.

    void Construct(SignalBus* signalBus) { _signalBus = signalBus; }
    void OnEnable() override;
    void OnStart() override;
    void OnStep() override;
    void OnDisable() override;
    void FillListTankTypes() override;
    void EnableTargeting() override;
    void Fire() override;
    void ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause) override;
    void FinishActions() override;

protected:
    void ChangeLevelStateOldNew(LevelState previous, LevelState state) override;

private:
    static GameWindow& GetWindow();
    void Say(const char* key);
    void AskForAim(float angle);
    void CheckAim();
    void PointAtDots() const;
    void ChangePlayerWeapon(const std::vector<ShortWeaponInfo>& weapons) const;
    void SendFinishTutorialEvent() const;
    Task<> PointAtWeapon();
    void StopPointing();
    void TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) const;
    void PlayOpponent(const char* animation, const char* next) const;
    void Light(SceneObject& control, SceneObject& ground) const;
    Task<> PlayOpponentTurn(WeaponType weaponType);

    SignalBus* _signalBus = nullptr;
    Ref<SceneObject> _sign;
    Ref<SceneObject> _ring;
    Ref<SceneObject> _fireHand;
    Ref<LessonLight> _light;
    bool _tutorialTargeting = false;        // The player's dots are compared with the yellow ones.
    float _wantedAngle = 0;                 // Of those, in degrees,
    float _wantedRatio = 0;                 // and the power.
    std::optional<bool> _isAimed;           // What the sign has said about it.
    bool _isAlwaysShowButtonShoot = false;  // Also with another aim.
    bool _isChoosingWeapon = false;
    CancelToken _pointing;
    bool _isDisableTankControl = false;
    TutorialState _currentTutorialState = TutorialState::None;
    int _shotCount = 0;  // How often the player was asked to aim.
    int _moveTankCount = 0;
};

}
