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
           firstAIShootAngle, firstAIShootRatio, startTankBarrelAngle, startDragRatio, viewScale, viewHeight,
           boxArrowPrefab, fireLightLink, targetStickLightLink, weaponChooseLightLink, weaponNukeLightLink,
           fireHandPrefab)

public:
    // What the banner says.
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

    // The lesson is seen from nearer than other matches.
    float viewScale = 10;      ///< Of the camera, while somebody aims.
    float viewHeight = 0.15f;  ///< The tanks stand so far below the middle, in heights of the picture.

    // What points at the next thing to do.
    Template<SceneObject> boxArrowPrefab;
    Template<LessonLight> fireLightLink;
    Template<SceneObject> targetStickLightLink;  ///< Around the player's tank: here one drags.
    Template<LessonLight> weaponChooseLightLink;
    Template<LessonLight> weaponNukeLightLink;  ///< Behind the wanted weapon of the bar.
    Template<SceneObject> fireHandPrefab;       ///< Presses the lit button.

    int TutorCountShotPlayer = 0;  ///< How many shots of the player have been reported.

    // What the player may not touch yet.
    bool IsDisableTankControl() const;
    bool IsDisableWeaponControl() const;
    TutorialState GetCurrentTutorialState() const { return _currentTutorialState; }
    void SetCurrentTutorialState(TutorialState state);

    // The lesson, from the first aim to the last shot.
    void HideControls() const;
    void SetActiveRightPanel(bool isActive) const;
    void DestroyLights() const;
    void ShowTargetingTutorial(bool state) const;  ///< The yellow dots, and what one aims with.
    void TutorialTargeting();
    void ShowWeaponChooseTutorial(const std::vector<ShortWeaponInfo>& weapons, bool isAlwaysShowButtonShoot);
    void WeaponSelectOpen();                      ///< Points at the wanted weapon.
    void PrepareToShot();                         ///< That one is chosen.
    void ChangeMoveTutorialState(bool isActive);  ///< The player drives to the crate, or has it.
    void PrepareBeforeMoving();
    void ShowMoveTutorial();
    void ShowSecondWeaponChooseTutorial();  ///< Only the way to the weapon bar.
    void ActivateFullHUD();                 ///< The player knows it all.
    void AiShot(WeaponType weaponType);

    /// The power with which the loaded weapon meets the opponent at that angle, from 0 to 1.
    float GetDragRatio(float angle) const;
    static float GetSpeed(const Vec3& start, const Vec3& target, float angle);  ///< Units a second.

    void SetAim(float angle, float ratio) const;       ///< The player's dots,
    void SetTutorial(float angle, float ratio) const;  ///< and those to follow.

    void Construct(SignalBus* signalBus) { _signalBus = signalBus; }
    void OnEnable() override;
    void OnStart() override;
    void OnStep() override;
    void OnDisable() override;
    void FillListTankTypes() override;
    Task<> ReviewTanks() override;
    void EnableTargeting() override;
    void Fire() override;
    void ExplodeOnTeam(const Team& team, const DamageInfo& explosion, const HitCause& cause) override;
    void FinishActions() override;

protected:
    void ChangeLevelStateOldNew(LevelState previous, LevelState state) override;

private:
    static GameWindow& GetWindow();
    void Say(const char* key);
    void ShowAimHint(bool isShown) const;
    void CheckAim();
    void PointAtDots() const;
    void ChangePlayerWeapon(const std::vector<ShortWeaponInfo>& weapons) const;
    void SendFinishTutorialEvent() const;
    Task<> PointAtWeapon();
    void StopPointing();
    void BonusManager_OnBoxWasDropped(SceneObject& box);
    void TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) const;
    void PlayOpponent(const char* animation, const char* next) const;
    Task<> PlayOpponentTurn();

    SignalBus* _signalBus = nullptr;
    Ref<SceneObject> _fireLightEffect;
    Ref<SceneObject> _fireHand;
    Ref<SceneObject> _targetStickLightEffect;
    Ref<SceneObject> _weaponChooseLightEffect;
    Ref<SceneObject> _weaponNukeLightEffect;
    Ref<SceneObject> _boxArrow;
    bool _tutorialTargeting = false;        // The player's dots are compared with the yellow ones.
    bool _isFireActive = true;              // The banner has not asked for a better aim since.
    bool _isAlwaysShowButtonShoot = false;  // Also with another aim.
    bool _moveTutorialActive = false;
    CancelToken _pointing;
    bool _isDisableTankControl = false;
    TutorialState _currentTutorialState = TutorialState::None;
    std::size_t _shotCount = 1;  // Of the hits, the one for the next choice of a weapon.
    int _moveTankCount = 0;
};

}
