/*
 * Runs the controls of a match as a small state machine. Outside the tutorial, CustomUpdate
 * derives one HudElementsState from the level and the player's tank, and
 * SetCurrentHudElementsState acts only when that state changes, mostly by switching all controls
 * together in SetVisibleElements. Between these steps, events from the level, the tank engine and
 * the buttons adjust the fire button, the arrows and the effects. Many public methods just forward
 * to sibling components on the same object. CustomUpdate uses the current level without a check,
 * so it may run only while there is one.
 */
#include "ui/battle/GameWindow.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/overlays/SharingDamageInfo.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/WeaponOnTerrainType.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Stick.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/AdvancedAnimatedUiWidget.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/battle/BattleStatus.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/EmojiPanel.h"
#include "ui/battle/HealthBars.h"
#include "ui/battle/HudEffect.h"
#include "ui/battle/popups/PausePopup.h"
#include "ui/battle/TankNavigationArrow.h"
#include "ui/battle/WeaponBar.h"
#include "ui/menu/messages/ConfirmationPopup.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GameWindow)

namespace {

constexpr float SecondsToOwnTank = 1;
constexpr float SecondsToArrow = 0.2f;
constexpr float SecondsToPassTheDevice = 1;

// Hands over the position that the tank has at this moment, not the tank itself, so this call
// doesn't make the camera follow a tank that drives on.
void FlyTo(const Tank& tank, float seconds) {
    CameraController::Instance().SetPosition({.Duration = seconds,
                                              .Position = tank.GetTransform().GetWorldPosition(),
                                              .CameraTweenPositionType = CameraTweenType::ToTankFly,
                                              .MustChangeStateAfter = true},
                                             true);
}

}

void GameWindow::OnCreate() {
    Popup::OnCreate();
    Open();
    // A scale of zero hides the pause button while its object stays active.
    // Level_OnLevelStateChanged restores the scale when the level leaves Prepare.
    menuRoot->transform.SetScale({});
}

void GameWindow::OnEnable() {
    Popup::OnEnable();
    Listen(fireButton->OnClick, &GameWindow::FireButton);
    Listen(menuButton->onClick, &GameWindow::MenuButton_OnClick);
    Listen(tankLocationButton->onClick, &GameWindow::TankLocationButton_OnClick);
    Listen(EventsDispatcher::Instance().OnTankNavigationArrowPressed,
           &GameWindow::EventsDispatcher_OnTankNavigationArrowPressed);
    Listen(Level::OnLevelStateChanged, &GameWindow::Level_OnLevelStateChanged);
    Listen(Level::OnTankCreate, &GameWindow::Level_OnTankCreate);
    Listen(Level::OnTankDeathEvent, &GameWindow::Level_OnTankDeathEvent);
    Listen(TankEngine::OnMovingStateChanged, &GameWindow::TankEngine_OnMovingStateChanged);
    Listen(LevelManager::OnRestartLevel, &GameWindow::LevelManager_OnRestartLevel);
}

void GameWindow::OnStart() {
    hudInner->SetActive(LevelManager::Instance().currentLevelType != LevelType::LevelTournament);
    controlElementsRoot->SetActive(true);
    // Has an effect because _currentHudElementsState starts as None. A call with an unchanged
    // state returns early and would leave the tutorial animations as they are.
    SetCurrentHudElementsState(HudElementsState::Prepare);
}

// The tutorial hides the button that closes the weapon bar while the player has to choose a weapon.
void GameWindow::OnBack() {
    WeaponBar& bar = GetWeaponBar();
    // An open weapon bar takes the first press, and only the next one reaches the pause menu. If
    // the button that closes the bar is hidden, the press goes to the pause menu although the bar
    // is open.
    if (bar.IsNeedShowWeaponsBar() && bar.weaponsBarBackButton->GetOwner().IsActiveSelf())
        bar.SetNeedShowWeaponsBar(false);
    else
        MenuButton_OnClick();
}

// Closes the window of the match and the popups over it, because an online match can end while they are open.
void GameWindow::Hide(const std::string& result) {
    // Used as a lookup: it gives the popup if it exists and null otherwise, so no popup is created
    // just to be hidden.
    if (PausePopup* pause = UiManager::Instance().IsWidgetCreated<PausePopup>())
        pause->Hide(AnalyticsKeys::PopupResultHideClickClose);
    if (ConfirmationPopup* question = UiManager::Instance().IsWidgetCreated<ConfirmationPopup>())
        question->Hide(AnalyticsKeys::PopupResultHideClickClose);
    Popup::Hide(result);
    // Kept last because it destroys this window. Code added after it could no longer count on the
    // members.
    UiManager::Instance().DestroyWidget<GameWindow>();
}

WeaponBar& GameWindow::GetWeaponBar() const {
    return GetOwner().Get<WeaponBar>();
}

BattleTouches& GameWindow::GetTouches() const {
    return GetOwner().Get<BattleTouches>();
}

void GameWindow::CustomUpdate() {
    // Touches come before the state check, so that whatever they change in the tank or the level
    // shows in the controls in the same step.
    GetTouches().CustomUpdate();
    const Tank* player = LevelManager::Instance().GetLevel()->GetPlayerTank();
    const CameraController& camera = CameraController::Instance();
    // Without a player's tank this is false, and the short circuit keeps the null pointer from
    // being used. TankLocationButton_OnClick reads the result later.
    IsPlayerTankVisible = player && camera.IsVisibleObject(player->GetTransform().GetWorldPosition());
    // Passes true, not IsPlayerTankVisible, to keep the controls when the player moves the camera away.
    if (LevelManager::Instance().GetLevel()->levelType != LevelType::LevelTutorial)
        CheckCurrentHudElementsState(true);
    // Stands outside the condition, so the health bars go on moving in the tutorial, where this
    // method leaves the controls alone.
    GetOwner().Get<HealthBars>().CustomUpdate(Time::Delta());
}

void GameWindow::FireButton(Button&) {
    Tank* tank = LevelManager::Instance().GetShownTank();
    // A press is dropped if no tank is shown, if the aim joystick is still held, or if the pause
    // for handing over the device isn't over.
    if (!tank || GetTouches().aimJoystick->IsHeld() || Time::Now() < _fireWorksFrom)
        return;
    tank->AngleOnChange(tank->GetWeaponDragRatio(), tank->GetTargetBarrelAngle());
    // A reference, so push_back changes the list of ProgressManager itself. The count keeps a tank
    // type from being added twice. This happens before the check below, so it doesn't depend on
    // whether the shot is allowed.
    std::vector<TankType>& played = ProgressManager::Instance().PlayedTanks;
    if (std::ranges::count(played, tank->tankType) == 0)
        played.push_back(tank->tankType);
    // The button never fires for an AI tank, even if that is the tank being shown.
    if (BattleTouches::CheckOnPossobilityTankController(*tank) && !tank->IsAI()) {
        if (_isFireButtonActive)
            tank->SetReadyForShot(true);
        Level* level = LevelManager::Instance().GetLevel();
        if (level->levelType == LevelType::Multiplayer)
            level->MultiplayerFire(*tank);
        else
            level->Fire();
    }
    // Hides the controls within this call, ahead of the state that the next CustomUpdate derives.
    if (_isFireButtonActive)
        SetVisibleElements(false);
}

void GameWindow::MenuButton_OnClick() {
    const Level* level = LevelManager::Instance().GetLevel();
    // A missing level counts as Finish, so the pause menu can't open without a match, nor once the
    // end of a match has begun.
    const LevelState state = level ? level->GetCurrentLevelState() : LevelState::Finish;
    if (state == LevelState::PreFinish || state == LevelState::Finish)
        return;
    EventsDispatcher::Instance().CallMenuButtonPressedEvent();
    CustomAdvertisingManager::Instance().HideBanner();
    UiManager::Instance().Get<PausePopup>().Show(AnalyticsKeys::PopupShowReasonGameWindow);
}

void GameWindow::DeactiveHudOnFire() {
    GetTouches().EndTurn();
    // Otherwise the controls would stay hidden if the next turn belongs to a second player on this device.
    SetCurrentHudElementsState(HudElementsState::None);
    // Cancels countdowns that are still running. White parts that haven't begun to shrink then
    // stay as they are until StartWaiting is called again.
    GetOwner().Get<HealthBars>().StopWaiting();
}

void GameWindow::TankEngine_OnMovingStateChanged(Tank& tank, MovingState state) {
    // Braking changes nothing, so after a drive the button stays disabled until the engine reports
    // None. Other tanks must not touch the button at all.
    if (!tank.IsPlayerTank() || state == MovingState::Braking)
        return;
    fireButton->SetDisabled(state != MovingState::None);
}

void GameWindow::Level_OnLevelStateChanged(LevelState state, LevelState previous) {
    // Looks at the state being left, not the new one, so the pause button appears whichever state
    // follows Prepare.
    if (previous == LevelState::Prepare)
        menuRoot->transform.SetScale({1, 1, 1});
    // The team isn't checked, so an opponent's turn passes through here too. In a hot-seat match
    // where targeting begins at second 20, FireButton ignores presses until second 21.
    if (IsTargetingState(state)) {
        _isFireButtonActive = true;
        parentForTankUI->Get<engine::CanvasGroup>().alpha = 1;
        GetWeaponBar().BeginTurn();
        // Otherwise who presses too late, or twice, would fire the shot of a friend on the same device.
        if (LevelManager::Instance().GetLevel()->IsHotSeat())
            _fireWorksFrom = Time::Now() + SecondsToPassTheDevice;
    }
}

// Maps the match to one state, and the first match wins: no living player's tank, Prepare,
// shooting, targeting, then PreFinish. A level state outside these leaves the last HUD state in
// place.
void GameWindow::CheckCurrentHudElementsState(bool isVisible) {
    const Level& level = *LevelManager::Instance().GetLevel();
    const Tank* player = level.GetPlayerTank();
    HudEffect& effects = GetOwner().Get<HudEffect>();
    if (!player || !player->IsAlive()) {
        // Needed because the return skips the general call below. Without it, the effect would
        // stay visible over hidden controls.
        effects.SetActiveMoveControlEffect(false);
        return SetCurrentHudElementsState(HudElementsState::None);
    }
    // Only toggles the effect, without giving it up, so the same effect reappears when the
    // player's tank is targeting again.
    effects.SetActiveMoveControlEffect(isVisible && player->IsTargetingTank());
    // Compares addresses, so the current team must be the very same object as the player's team.
    const bool isPlayers = level.GetCurrentTeam() == &level.GetPlayerTeam();
    if (level.GetCurrentLevelState() == LevelState::Prepare) {
        SetCurrentHudElementsState(HudElementsState::Prepare);
    } else if (level.IsShooting()) {
        SetCurrentHudElementsState(isPlayers ? HudElementsState::PlayerTankShoot
                                             : HudElementsState::EnemyShoot);
    } else if (level.IsTargeting()) {
        using enum HudElementsState;
        const bool drives = player->GetEngine().GetState() != MovingState::None;
        // The order matters: a tank that is ready for its shot counts as shooting even if it still
        // drives, and driving wins over visibility. For the player's team with an idle engine, no
        // shot ready and isVisible true, the result is PlayerTankTargetingVisible.
        SetCurrentHudElementsState(!isPlayers                 ? EnemyTargeting
                                   : player->IsReadyForShot() ? PlayerTankShoot
                                   : drives                   ? PlayerTankMove
                                   : isVisible                ? PlayerTankTargetingVisible
                                                              : PlayerTankTargetingInvisible);
    } else if (level.GetCurrentLevelState() == LevelState::PreFinish && _isHUDWasVisible) {
        // Hides the controls and the aim if the match ends during the player's turn, because an online
        // opponent has left.
        SetVisibleElements(false);
        // Runs once and not in each step, because SetVisibleElements has just cleared
        // _isHUDWasVisible, which the condition requires.
        player->GetOverlays().HideAll();
    }
}

void GameWindow::SetCurrentHudElementsState(HudElementsState state) {
    // The exchange stores the new state before the comparison, so EnemyShoot is remembered
    // although it changes nothing on the screen. After EnemyTargeting and EnemyShoot, another
    // EnemyTargeting therefore counts as a change and hides the controls again.
    if (std::exchange(_currentHudElementsState, state) == state || state == HudElementsState::EnemyShoot)
        return;
    tankLocationButton->GetOwner().SetActive(state == HudElementsState::PlayerTankTargetingInvisible);
    switch (state) {
        case HudElementsState::PlayerTankTargetingVisible:
            return SetVisibleHudElements(true);
        case HudElementsState::PlayerTankTargetingInvisible:
            // Uses the player's tank without a check, so the caller must make sure that there is
            // one, as CheckCurrentHudElementsState does.
            tankLocationPortrait->SetDrawing(
                ContentManager::Instance()
                    .GetTankByType(LevelManager::Instance().GetLevel()->GetPlayerTank()->tankType)
                    ->GetTankSmallIconSpriteName());
            return SetVisibleHudElements(false);
        case HudElementsState::PlayerTankMove:
            return SetVisibleElements(true);
        case HudElementsState::Prepare:
            SetActiveAimTutorial(false);
            SetActiveMoveTutorial(false);
            weaponChooseTutorialAnimation->SetActive(false);
            [[fallthrough]];
        // None, PlayerTankShoot and EnemyTargeting arrive here directly, and Prepare after it has
        // stopped the tutorial animations.
        default:
            return SetVisibleElements(false);
    }
}

void GameWindow::SetVisibleHudElements(bool isVisible) {
    // After PlayerTankMove the controls are already up, so a change to PlayerTankTargetingVisible
    // doesn't call hud->Show() again.
    if (isVisible && _isHUDWasVisible)
        return;
    if (isVisible) {
        hud->Show();
        SetVisibleElements(true);
    } else {
        // Cleared by hand, because this branch doesn't go through SetVisibleElements. If it stayed
        // true, the next request to show the HUD would return at the top.
        _isHUDWasVisible = false;
        aimJoystickRoot->SetActive(false);
        hud->Hide();
    }
}

void GameWindow::SetVisibleElements(bool isVisible) {
    _isHUDWasVisible = isVisible;
    // Reopens a HUD whose root is inactive, since PlayerTankMove comes here without passing
    // SetVisibleHudElements. The reverse isn't done: hiding the controls doesn't call hud->Hide().
    if (isVisible && !hud->root->IsActiveSelf())
        hud->Show();
    for (const Ref<SceneObject>& element : hudElements)
        element->SetActive(isVisible);
    // Only hiding touches the weapon bar. Showing the controls again doesn't reopen a bar that was
    // closed here.
    if (!isVisible)
        GetWeaponBar().SetNeedShowWeaponsBar(false);
    GetOwner().Get<EmojiPanel>().SetVisible(isVisible);
}

void GameWindow::EnableFireButtons(bool isEnable) {
    fireButton->GetOwner().SetActive(isEnable);
}

void GameWindow::SetVisibleFireButton(bool isVisible) {
    fireButton->SetDisabled(!isVisible);
}

void GameWindow::SetStateRightControlPanel(bool isEnable, bool isActivate) {
    // isEnable wins over isActivate, so true and false still give full opacity.
    rightControlPanel->alpha = isEnable ? 1 : isActivate ? 0.5f : 0;
    // Set separately, because a change of alpha alone doesn't say whether the panel takes touches.
    rightControlPanel->takesTouches = isEnable;
}

void GameWindow::Level_OnTankCreate(Tank& tank) {
    TankNavigationArrow& arrow = Instantiate(*tankNavigationArrowTemplate, *parentForTankUI);
    // This tank is the key by which Level_OnTankDeathEvent finds the arrow, and from which
    // ChangeTankNavigationArrows makes its successor.
    arrow.SetParentTank(tank);
    arrow.SetSidePositions(*leftSidePosition, *rightSidePosition);
    _tankNavigationArrows.emplace_back(arrow);
}

void GameWindow::Level_OnTankDeathEvent(Tank& tank) {
    // The predicate also destroys the arrow, which works because erase_if calls it exactly once
    // for each element. It compares addresses, so another tank of the same type keeps its arrow.
    std::erase_if(_tankNavigationArrows, [&](const Ref<TankNavigationArrow>& arrow) {
        const bool isOfTank = arrow->GetParentTank() == &tank;
        if (isOfTank)
            arrow->GetOwner().Destroy();
        return isOfTank;
    });
    if (!tank.IsPlayerTank())
        return;
    // In a tournament, the player's next tank comes only some seconds later.
    SetActiveHudEffectWithType(WeaponOnTerrainType::None, false);
    // When switching off, None stands for whatever is active, so neither call needs to know the
    // type of the patch.
    SetActiveHudHillEffectWithType(WeaponOnTerrainType::None, false);
}

void GameWindow::ChangeTankNavigationArrows(const Template<TankNavigationArrow>& arrow) {
    // Must come before the loop, because Level_OnTankCreate instantiates this template.
    tankNavigationArrowTemplate = arrow;
    // The exchange empties the member first, so Level_OnTankCreate can append new arrows to it
    // while the loop walks the old ones. Without it, the loop would run over a vector that grows.
    for (const Ref<TankNavigationArrow>& old : std::exchange(_tankNavigationArrows, {})) {
        Level_OnTankCreate(*old->GetParentTank());
        old->GetOwner().Destroy();
    }
}

void GameWindow::SetActiveArrowButtons(bool isActive) {
    for (const Ref<TankNavigationArrow>& arrow : _tankNavigationArrows)
        arrow->SetActiveButton(isActive);
}

void GameWindow::EventsDispatcher_OnTankNavigationArrowPressed(Tank* tank) {
    // The camera stays there, but goes on following the player's tank while the player aims.
    const Level& level = *LevelManager::Instance().GetLevel();
    // False only for the player's own tank while the player is aiming. The tank is used without a
    // check and must not be null.
    CameraController::Instance().SetIsSwipe(!tank->IsPlayerTank() || !level.IsPlayerAiming());
    FlyTo(*tank, SecondsToArrow);
    CameraController::Instance().BackgroundButtonDown();
}

void GameWindow::TankLocationButton_OnClick() {
    const Tank* player = LevelManager::Instance().GetLevel()->GetPlayerTank();
    // Relies on the visibility found by the last CustomUpdate, and ignores the click while the
    // tank is in view.
    if (player && !IsPlayerTankVisible)
        FlyTo(*player, SecondsToOwnTank);
}

SceneObject& GameWindow::GetControlTankStickTransform() const {
    return GetTouches().moveJoystickSprite->GetOwner();
}

SceneObject& GameWindow::GetControlWeaponStickTransform() const {
    return GetTouches().aimJoystickSprite->GetOwner();
}

SceneObject& GameWindow::GetFireButtonTransform() const {
    return fireButton->GetOwner();
}

SceneObject& GameWindow::GetFuelTransform() const {
    return *GetOwner().Get<BattleStatus>().fuelProgressBar;
}

SceneObject& GameWindow::GetWeaponChooseTransform() const {
    return GetWeaponBar().weaponsBar->GetOwner();
}

SceneObject& GameWindow::GetSelectButtonTransform() const {
    return GetWeaponBar().weaponSelectButton->GetOwner();
}

SharingDamageInfo* GameWindow::GetSharingDamageInfo() const {
    return sharingDamageInfo.Get();
}

void GameWindow::InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) {
    GetOwner().Get<BattleStatus>().InitHUDWithNicknames(leftName, rightName);
}

void GameWindow::UpdateFuelProgresBarVolume(const Tank& tank, bool isScaleBar) {
    GetOwner().Get<BattleStatus>().UpdateFuelProgresBarVolume(tank, isScaleBar);
}

void GameWindow::ChangeWeaponOn(Tank& tank, WeaponType weaponType, int weaponLevel) {
    GetWeaponBar().ChangeWeaponOn(tank, weaponType, weaponLevel);
}

SceneObject& GameWindow::GetPositionForEmoji(bool isFromLeft) {
    const EmojiPanel& emoji = GetOwner().Get<EmojiPanel>();
    return isFromLeft ? *emoji.emojiLeftParent : *emoji.emojiRightParent;
}

void GameWindow::SetActiveHudEffectWithType(WeaponOnTerrainType type, bool isActive) {
    GetOwner().Get<HudEffect>().SetEffectForWeaponOnTerrainType(type, isActive);
}

// HudEffect keeps the hill effect apart from the ground effect, so clearing one leaves the other.
void GameWindow::SetActiveHudHillEffectWithType(WeaponOnTerrainType type, bool isActive) {
    GetOwner().Get<HudEffect>().SetEffectForHillOnTerrainType(type, isActive);
}

void GameWindow::SetActiveHudMoveControlEffectWithType(WeaponOnTerrainType type, bool isActive) {
    GetOwner().Get<HudEffect>().SetActiveMoveControlEffectWithType(type, isActive);
}

void GameWindow::SetActiveHudUpperCornerEffect(UpperCornerEffectType type, bool isActive) {
    GetOwner().Get<HudEffect>().SetActiveUpperCornerEffectWithType(type, isActive);
}

// Removes what is left of the previous match: the arrows, and the effect of the patch under the tank.
void GameWindow::LevelManager_OnRestartLevel() {
    // The exchange leaves the member empty, so no references to destroyed arrows remain for the
    // next match.
    for (const Ref<TankNavigationArrow>& arrow : std::exchange(_tankNavigationArrows, {}))
        arrow->GetOwner().Destroy();
    SetActiveHudEffectWithType(WeaponOnTerrainType::None, false);
}

}
