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

/// The window through which the player fights. It decides which controls there are at the moment and fires.
/// The rest is done by its parts: BattleTouches for sticks and fingers, BattleStatus for bars, names and the
/// clock, WeaponBar, EmojiPanel, and HudEffect for what the tank stands in.
class GameWindow : public Popup, public BattleWindow, public engine::Leavable {
    FIELDS(GameWindow, Popup, inner, menuRoot, menuButton, controlElementsRoot, fireButton, rightControlPanel,
           moveJoystickRoot, aimJoystickRoot, controlWeaponTutorialAnimation, controlTankTutorialAnimation,
           weaponChooseTutorialAnimation, tankLocationButton, tankLocationPortrait, hud, hudInner,
           hudElements, parentForTankUI, damageLayout, sharingDamageInfo, tankNavigationArrowTemplate,
           leftSidePosition, rightSidePosition)

public:
    Ref<SceneObject> inner;
    Ref<SceneObject> menuRoot;  ///< Of the pause button, which comes with the first turn.
    Ref<SimpleButton> menuButton;

    // The controls.
    Ref<SceneObject> controlElementsRoot;
    Ref<Button> fireButton;
    Ref<engine::CanvasGroup> rightControlPanel;
    Ref<SceneObject> moveJoystickRoot;
    Ref<SceneObject> aimJoystickRoot;
    Ref<SimpleButton> tankLocationButton;  ///< Leads back to the player's tank, when that is out of sight.
    Ref<Sprite> tankLocationPortrait;
    Ref<AdvancedAnimatedUiWidget> hud;
    Ref<SceneObject> hudInner;                  ///< Not in tournaments.
    std::vector<Ref<SceneObject>> hudElements;  ///< Hidden while the player cannot act.

    // Hints for the very first match.
    Ref<SceneObject> controlWeaponTutorialAnimation;
    Ref<SceneObject> controlTankTutorialAnimation;
    Ref<SceneObject> weaponChooseTutorialAnimation;

    // Over the battle.
    Ref<SceneObject> parentForTankUI;
    Ref<SceneObject> damageLayout;
    Ref<GameFlow::SharingDamageInfo> sharingDamageInfo;
    Template<TankNavigationArrow> tankNavigationArrowTemplate;
    Ref<SceneObject> leftSidePosition;
    Ref<SceneObject> rightSidePosition;

    bool IsPlayerTankVisible = false;
    HudElementsState GetCurrentHudElementsState() const { return _currentHudElementsState; }
    void SetCurrentHudElementsState(HudElementsState state);
    WeaponBar& GetWeaponBar() const;
    BattleTouches& GetTouches() const;

    // For the match.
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

    // For its own parts, and for the tutorial.
    void ChangeWeaponOn(Tank& tank, WeaponType weaponType, int weaponLevel);
    void SetActiveArrowButtons(bool isActive);
    const std::vector<Ref<TankNavigationArrow>>& GetTankNavigationArrows() const {
        return _tankNavigationArrows;
    }

    /// Another kind of arrow, also for the tanks that are there already.
    void ChangeTankNavigationArrows(const Template<TankNavigationArrow>& arrow);
    void EnableFireButtons(bool isEnable);
    void SetVisibleFireButton(bool isVisible);  ///< Whether it answers; it stays where it is.
    void SetStateRightControlPanel(bool isEnable, bool isActivate);
    void SetActiveInner(bool isActive) { inner->SetActive(isActive); }
    void SetActiveAimTutorial(bool isActive) { controlWeaponTutorialAnimation->SetActive(isActive); }
    void SetActiveMoveTutorial(bool isActive) { controlTankTutorialAnimation->SetActive(isActive); }

    // What a lesson points at.
    SceneObject& GetControlTankStickTransform() const;
    SceneObject& GetControlWeaponStickTransform() const;
    SceneObject& GetControlTankStickCell() const { return *moveJoystickRoot; }
    SceneObject& GetControlWeaponStickCell() const { return *aimJoystickRoot; }
    SceneObject& GetFireButtonTransform() const;
    SceneObject& GetFuelTransform() const;
    SceneObject& GetWeaponChooseTransform() const;  ///< The bar,
    SceneObject& GetSelectButtonTransform() const;  ///< and the button that opens it.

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

    // The controls that there are at the moment.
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
    bool _isFireButtonActive = false;  // From the first turn on.
    std::vector<Ref<TankNavigationArrow>> _tankNavigationArrows;
};

}
