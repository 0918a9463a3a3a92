#pragma once

#include "battle/BattleWindow.h"
#include "engine/core/Enum.h"
#include "engine/ui/Leavable.h"
#include "foundation/windows/Popup.h"
#include "ui/battle/HudElementsState.h"

namespace GameFlow {

DECLARE_ENUM(LevelState)
DECLARE_ENUM(MovingState)
DECLARE_ENUM(WeaponType)
class AdvancedAnimatedUiWidget;
class BattleStatus;
class BattleTouches;
class EmojiPanel;
class HudEffect;
class SimpleButton;
class TankNavigationArrow;
class WeaponBar;

/// The window of a match. Decides which controls are visible, and handles the fire button. Other components
/// of the same object do the rest: BattleTouches handles touches, BattleStatus shows bars, names and the
/// clock, WeaponBar and EmojiPanel offer weapons and emojis, and HudEffect shows effects such as flames.
class GameWindow : public Popup, public BattleWindow, public engine::Leavable {
    FIELDS(GameWindow, Popup, inner, menuRoot, menuButton, controlElementsRoot, fireButton, rightControlPanel,
           moveJoystickRoot, aimJoystickRoot, controlWeaponTutorialAnimation, controlTankTutorialAnimation,
           weaponChooseTutorialAnimation, tankLocationButton, tankLocationPortrait, hud, hudInner,
           hudElements, parentForTankUI, damageLayout, sharingDamageInfo, tankNavigationArrowTemplate,
           leftSidePosition, rightSidePosition)

public:
    Ref<SceneObject> inner;
    Ref<SceneObject> menuRoot;  ///< The parent of the pause button. Appears with the first turn.
    Ref<SimpleButton> menuButton;

    // The controls with which the player drives, aims and fires.
    Ref<SceneObject> controlElementsRoot;
    Ref<Button> fireButton;
    Ref<engine::CanvasGroup> rightControlPanel;  ///< Only the fire button, despite its name.
    Ref<SceneObject> moveJoystickRoot;
    Ref<SceneObject> aimJoystickRoot;
    /// Moves the camera back to the player's tank. Never visible, because PlayerTankTargetingInvisible never
    /// occurs.
    Ref<SimpleButton> tankLocationButton;
    Ref<Sprite> tankLocationPortrait;
    Ref<AdvancedAnimatedUiWidget> hud;
    Ref<SceneObject> hudInner;                  ///< The part of the HUD that is hidden in tournaments.
    std::vector<Ref<SceneObject>> hudElements;  ///< Hidden while the player can't act.

    // Animations that show new players what to touch
    Ref<SceneObject> controlWeaponTutorialAnimation;
    Ref<SceneObject> controlTankTutorialAnimation;
    Ref<SceneObject> weaponChooseTutorialAnimation;

    // Objects over the battle that contain damage numbers, emojis and the like
    Ref<SceneObject> parentForTankUI;
    Ref<SceneObject> damageLayout;
    Ref<GameFlow::SharingDamageInfo> sharingDamageInfo;

    // The arrows that point to tanks outside of the screen: their template, and their places at both edges.
    Template<TankNavigationArrow> tankNavigationArrowTemplate;
    Ref<SceneObject> leftSidePosition;
    Ref<SceneObject> rightSidePosition;

    bool IsPlayerTankVisible = false;
    HudElementsState GetCurrentHudElementsState() const { return _currentHudElementsState; }
    void SetCurrentHudElementsState(HudElementsState state);
    WeaponBar& GetWeaponBar() const;
    BattleTouches& GetTouches() const;

    // Called by the match.
    void CustomUpdate() override;
    void InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) override;
    void UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar) override;
    void DeactiveHudOnFire() override;
    GameFlow::SharingDamageInfo* GetSharingDamageInfo() const override;
    void SetActiveHudEffectWithType(WeaponOnTerrainType type, bool isActive) override;
    void SetActiveHudHillEffectWithType(WeaponOnTerrainType type, bool isActive) override;
    void SetActiveHudMoveControlEffectWithType(WeaponOnTerrainType type, bool isActive) override;
    void SetActiveHudUpperCornerEffect(UpperCornerEffectType type, bool isActive) override;
    SceneObject& GetDamageLayout() override { return *damageLayout; }
    SceneObject& GetParentForTankUI() override { return *parentForTankUI; }
    SceneObject& GetPositionForEmoji(bool isFromLeft) override;

    // Called by other components of this window and by the tutorial.
    void ChangeWeaponOn(Tank& tank, WeaponType weaponType, int weaponLevel);
    void SetActiveArrowButtons(bool isActive);
    const std::vector<Ref<TankNavigationArrow>>& GetTankNavigationArrows() const {
        return _tankNavigationArrows;
    }

    /// Changes the template of the arrows, and replaces the arrows that exist already.
    void ChangeTankNavigationArrows(const Template<TankNavigationArrow>& arrow);
    void EnableFireButtons(bool isEnable);  ///< Despite its name, shows or hides the fire button.
    /// Despite its name, enables or disables the fire button, which stays visible. Not called.
    void SetVisibleFireButton(bool isVisible);
    /// Shows the fire button, which can only be pressed if isEnable is true. Otherwise it is half transparent
    /// if isActivate is true, and invisible if not.
    void SetStateRightControlPanel(bool isEnable, bool isActivate);
    void SetActiveInner(bool isActive) { inner->SetActive(isActive); }
    void SetActiveAimTutorial(bool isActive) { controlWeaponTutorialAnimation->SetActive(isActive); }
    void SetActiveMoveTutorial(bool isActive) { controlTankTutorialAnimation->SetActive(isActive); }

    // Controls that the tutorial points at
    SceneObject& GetControlTankStickTransform() const;
    SceneObject& GetControlWeaponStickTransform() const;
    SceneObject& GetControlTankStickCell() const { return *moveJoystickRoot; }
    SceneObject& GetControlWeaponStickCell() const { return *aimJoystickRoot; }
    SceneObject& GetFireButtonTransform() const;
    SceneObject& GetFuelTransform() const;
    SceneObject& GetWeaponChooseTransform() const;  ///< Returns the open weapon bar.
    SceneObject& GetSelectButtonTransform() const;  ///< Returns the button that opens the weapon bar.

    using Popup::Hide;
    void Hide(const std::string& result) override;

    void OnCreate() override;
    void OnEnable() override;
    void OnStart() override;
    void OnBack() override;

private:
    void FireButton(Button&);
    void MenuButton_OnClick();
    void TankLocationButton_OnClick();
    void EventsDispatcher_OnTankNavigationArrowPressed(Tank* tank);

    void CheckCurrentHudElementsState(bool isVisible);
    void SetVisibleHudElements(bool isVisible);
    void SetVisibleElements(bool isVisible);

    void Level_OnLevelStateChanged(LevelState state, LevelState previous);
    void Level_OnTankCreate(Tank& tank);
    void Level_OnTankDeathEvent(Tank& tank);
    void TankEngine_OnMovingStateChanged(Tank& tank, MovingState state);
    void LevelManager_OnRestartLevel();

    HudElementsState _currentHudElementsState = HudElementsState::None;
    bool _isHUDWasVisible = false;
    bool _isFireButtonActive = false;  // Whether the fire button works. True from the first turn on.
    double _fireWorksFrom = 0;         // A time. Earlier presses on the fire button are ignored.
    std::vector<Ref<TankNavigationArrow>> _tankNavigationArrows;
};

}
