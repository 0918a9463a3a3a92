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
class TutorialLight;

/// The first match of a new player, which teaches the controls one by one. FirstMatchTutorialController
/// decides which part of the tutorial comes when. After a defeat the match begins again.
class LevelTutorial : public Level {
    FIELDS(LevelTutorial, Level, playerHitsInfo, firstAITargetingBeforMovingDelay,
           firstAITargetingMovingState, firstAITargetingMovingDuration, firstAITargetingDelay,
           firstAIShootAngle, firstAIShootRatio, startTankBarrelAngle, startDragRatio, viewScale, viewHeight,
           boxArrowPrefab, fireLightLink, targetStickLightLink, weaponChooseLightLink, weaponNukeLightLink,
           fireHandPrefab)

public:
    // Keys of the texts on the banner.
    static constexpr auto ADJUST_YOUR_AIM_KEY = "ui.tutorial.feedback.adjustaim";
    static constexpr auto FIRE_KEY = "ui.tutorial.feedback.fire";
    static constexpr auto PICK_UP_CRATE_KEY = "ui.tutorial.feedback.pickupcrate";
    static constexpr auto CHANGE_WEAPON_KEY = "ui.tutorial.feedback.changeweapon";

    std::vector<TutorialDamageInfo> playerHitsInfo;  ///< The player's planned shots, in order.

    // How the opponent plays its turns. It drives only in the first two.
    float firstAITargetingBeforMovingDelay = 1;  ///< Seconds until the opponent drives.
    MovingState firstAITargetingMovingState{};
    float firstAITargetingMovingDuration = 1;  ///< Seconds for which the opponent drives.
    float firstAITargetingDelay = 1;  ///< Seconds from the end of the drive until the opponent fires.
    float firstAIShootAngle = 150;    ///< In degrees.
    float firstAIShootRatio = 0.3f;

    // The player's aim before the player changes it.
    float startTankBarrelAngle = 45;  ///< In degrees.
    float startDragRatio = 0.5f;

    // The view of the camera, which is closer than in other matches.
    float viewScale = 10;      ///< Scale of the camera while a tank aims. A larger one shows more.
    float viewHeight = 0.15f;  ///< From the screen's middle down to the tanks, in heights of the screen.

    // Objects that show the player what to do next
    Template<SceneObject> boxArrowPrefab;
    Template<TutorialLight> fireLightLink;
    Template<SceneObject> targetStickLightLink;  ///< A ring around the tank, where the player drags to aim.
    Template<TutorialLight> weaponChooseLightLink;
    Template<TutorialLight> weaponNukeLightLink;  ///< Behind the weapon that the player has to choose.
    Template<SceneObject> fireHandPrefab;         ///< Presses the fire button.

    /// Number of the player's shots, without those in PlayerShotLoop. The first three are reported.
    int TutorCountShotPlayer = 0;

    // Which controls are still locked
    bool IsDisableTankControl() const;
    bool IsDisableWeaponControl() const;
    TutorialState GetCurrentTutorialState() const { return _currentTutorialState; }
    void SetCurrentTutorialState(TutorialState state);

    // Steps of the match, which the parts of the tutorial call
    void HideControls() const;
    void SetActiveRightPanel(bool isActive) const;
    void DestroyLights() const;
    void ShowTargetingTutorial(bool state) const;  ///< Affects the yellow dots and the stick that aims.
    void TutorialTargeting();
    void ShowWeaponChooseTutorial(const std::vector<ShortWeaponInfo>& weapons, bool isAlwaysShowButtonShoot);
    void WeaponSelectOpen();  ///< Called when the weapon bar opens. Marks the weapon that has to be chosen.
    void PrepareToShot();     ///< Prepares the shot when the player has chosen the right weapon.
    void ChangeMoveTutorialState(bool isActive);  ///< Begins or ends the drive to the crate.
    void PrepareBeforeMoving();
    void ShowMoveTutorial();
    void ShowSecondWeaponChooseTutorial();  ///< Leaves only the button that opens the weapon bar.
    void ActivateFullHUD();  ///< For later shots: loads the Nuke, and shows the controls to aim and fire.
    void AiShot(WeaponType weaponType);

    /// Returns the power with which the loaded weapon hits the opponent at this angle in degrees.
    float GetDragRatio(float angle) const;
    /// Returns the speed of a projectile that starts at this angle and hits the target, in units a second.
    static float GetSpeed(const Vec3& start, const Vec3& target, float angle);

    void SetAim(float angle, float ratio) const;
    void SetTutorial(float angle, float ratio) const;  ///< Sets the yellow dots, which show how to aim.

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
    bool _tutorialTargeting = false;  // Whether the player's aim is compared with the yellow dots.
    bool _isFireActive = true;  // Whether the player can fire. False while the banner asks for a better aim.
    bool _isAlwaysShowButtonShoot = false;  // If true, the player can fire with any aim.
    bool _moveTutorialActive = false;
    CancelToken _pointing;
    bool _isDisableTankControl = false;
    TutorialState _currentTutorialState = TutorialState::None;
    std::size_t _shotCount = 1;  // Index of the next planned shot in playerHitsInfo.
    int _moveTankCount = 0;
};

}
