#include "ui/battle/GameWindow.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/DamageInfo.h"
#include "engine/core/Random.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Stick.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/ArrayExtension.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"
#include "progress/ProgressManager.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/GUIDamageInfo.h"
#include "ui/battle/GUIWeaponShootInfo.h"
#include "ui/battle/PausePopup.h"
#include "ui/battle/SharingDamageInfo.h"
#include "ui/battle/SideHealth.h"
#include "ui/battle/TankInfo.h"
#include "ui/battle/TankNavigationArrow.h"
#include "ui/battle/WeaponBar.h"
#include "ui/framework/buttons/SimpleButton.h"
#include "ui/framework/UiManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(GameWindow)

namespace {

constexpr float StickRest = 0.25f;  // A thumb is never quite still.
constexpr int LongestTimer = 30;
// The loops end when the tank leaves the place.
const std::map<WeaponOnTerrainType, std::vector<const char*>> SignSounds = {
    {WeaponOnTerrainType::Flame, {"tank_burning", "TankMove_FIRE_LOOP"}},
    {WeaponOnTerrainType::Acid, {"TankMove_ACID_GROUND"}},
    {WeaponOnTerrainType::Radiation, {"TankMove_GEIGER"}},
};

constexpr float PlayerLabelScale = 2.1f;
constexpr float OtherLabelScale = 1.7f;
constexpr float DamageScale = 15;

Level* GetLevel() {
    return LevelManager::Instance().GetLevel();
}

}

void GameWindow::OnCreate() {
    Popup::OnCreate();
    Open();
}

void GameWindow::OnEnable() {
    Popup::OnEnable();
    fireButton->onClick.Add(this, &GameWindow::Fire);
    menuButton->onClick.Add(this, &GameWindow::Pause);
    tankLocationButton->onClick.Add(this, &GameWindow::ShowOwnTank);
    Level::OnLevelStateChanged.Add(this, &GameWindow::Level_OnLevelStateChanged);
    Level::OnTimerChanged.Add(this, &GameWindow::Level_OnTimerChanged);
    Level::OnTankCreate.Add(this, &GameWindow::Level_OnTankCreate);
    Tank::OnHealthPointsShown.Add(this, &GameWindow::Tank_OnHealthPointsShown);
    Tank::OnWeaponNameShown.Add(this, &GameWindow::Tank_OnWeaponNameShown);
    Tank::OnHealthChanged.Add(this, &GameWindow::Tank_OnHealthChanged);
}

void GameWindow::OnDisable() {
    Popup::OnDisable();
    fireButton->onClick.Remove(this, &GameWindow::Fire);
    menuButton->onClick.Remove(this, &GameWindow::Pause);
    tankLocationButton->onClick.Remove(this, &GameWindow::ShowOwnTank);
    Level::OnLevelStateChanged.Remove(this, &GameWindow::Level_OnLevelStateChanged);
    Level::OnTimerChanged.Remove(this, &GameWindow::Level_OnTimerChanged);
    Level::OnTankCreate.Remove(this, &GameWindow::Level_OnTankCreate);
    Tank::OnHealthPointsShown.Remove(this, &GameWindow::Tank_OnHealthPointsShown);
    Tank::OnWeaponNameShown.Remove(this, &GameWindow::Tank_OnWeaponNameShown);
    Tank::OnHealthChanged.Remove(this, &GameWindow::Tank_OnHealthChanged);
}

void GameWindow::OnStart() {
    ShowControls();
    if (!musicKeys.empty())
        SoundManager::Instance().PlayAudioWithKey(ArrayExtension::RandomObject(musicKeys));
}

void GameWindow::Hide(const std::string& result) {
    if (PausePopup* pause = UiManager::Instance().IsWidgetCreated<PausePopup>())
        pause->Hide("close");
    Popup::Hide(result);
    UiManager::Instance().DestroyWidget<GameWindow>();
}

Tank* GameWindow::GetControlledTank() const {
    Tank* tank = touches->GetAimingTank();
    return tank && tank->IsAlive() ? tank : nullptr;
}

void GameWindow::CustomUpdate() {
    Drive();
    ShowControls();
    ShowAim();
}

// The tank brakes when the thumb lets go.
void GameWindow::Drive() {
    Tank* tank = GetControlledTank();
    const float push = moveJoystick->GetValue().x;
    const MovingState wanted = !tank || std::abs(push) < StickRest ? MovingState::None
                               : push > 0                          ? MovingState::MoveRight
                                                                   : MovingState::MoveLeft;
    if (wanted != MovingState::None) {
        tank->SetMovingState(wanted);
        UpdateFuelProgresBarVolume(*tank, false);
    } else if (_driving != MovingState::None && tank && tank->GetMovingState() != MovingState::None) {
        tank->SetMovingState(MovingState::Braking);
    }
    _driving = wanted;
}

void GameWindow::ShowControls() {
    const Tank* tank = GetControlledTank();
    for (const Ref<SceneObject>& element : hudElements)
        if (element->IsActiveSelf() != bool(tank))
            element->SetActive(tank);
    if (!tank)
        weaponBar->SetNeedShowWeaponsBar(false);
}

// Where the tank does not hide it, and the shot neither.
void GameWindow::ShowAim() {
    const Tank* tank = GetControlledTank();
    const bool isShown = tank && tank->GetMovingState() == MovingState::None;
    if (targetInfo->IsActiveSelf() != isShown)
        targetInfo->SetActive(isShown);
    if (!isShown)
        return;
    WorldSpaceUiBase& place = *targetInfo->Find<WorldSpaceUiBase>();
    place.Initialize(tank->GetOwner());
    place.offset.x = tank->IsFlipped() ? -std::abs(place.offset.x) : std::abs(place.offset.x);
    const float angle = tank->GetTargetBarrelAngle();
    const float elevation = angle > 270 ? angle - 360 : tank->IsFlipped() ? 180 - angle : angle;
    angleLabel->SetText(std::to_string(int(elevation)) + "°");
    powerLabel->SetText(std::to_string(int(tank->GetWeaponDragRatio() * 100)));
}

void GameWindow::Fire() {
    Tank* tank = GetControlledTank();
    if (!tank || touches->IsAiming() || tank->GetMovingState() != MovingState::None)
        return;
    tank->AngleOnChange(tank->GetWeaponDragRatio(), tank->GetTargetBarrelAngle());
    std::vector<TankType>& played = ProgressManager::Instance().PlayedTanks;
    if (std::ranges::count(played, tank->tankType) == 0)
        played.push_back(tank->tankType);
    tank->SetReadyForShot(true);
    GetLevel()->Fire();
}

void GameWindow::Pause() {
    const Level* level = GetLevel();
    const LevelState state = level ? level->GetCurrentLevelState() : LevelState::Finish;
    if (state == LevelState::PreFinish || state == LevelState::Finish)
        return;
    EventsDispatcher::Instance().CallMenuButtonPressedEvent();
    CustomAdvertisingManager::Instance().HideBanner();
    UiManager::Instance().Get<PausePopup>().Show("open_game_window");
}

void GameWindow::ShowOwnTank() {
    const Level* level = GetLevel();
    const Tank* tank = level ? level->GetPlayerTank() : nullptr;
    if (tank && tank->IsAlive())
        CameraController::Instance().FlyTo(*tank);
}

SharingDamageInfo* GameWindow::GetSharingDamageInfo() const {
    return sharingDamageInfo.Get();
}

void GameWindow::DeactiveHudOnFire() {
    touches->Reset();
    if (Tank* tank = GetLevel()->GetCurrentTank())
        tank->SetMovingState(MovingState::None);
}

void GameWindow::InitHUDWithNicknames(const std::string& leftName, const std::string& rightName) {
    const Level& level = *GetLevel();
    leftSide->Show(*level.firstTeamTanks.front(), leftName);
    rightSide->Show(*level.secondTeamTanks.front(), rightName);
}

void GameWindow::UpdateFuelProgresBarVolume(const Tank& tank, bool) {
    const TankEngine& engine = tank.GetEngine();
    fuelProgressBarFiller->SetShare(engine.gasTankVolume / engine.GetMaxGasTankVolume());
}

void GameWindow::Level_OnLevelStateChanged(LevelState state, LevelState) {
    if (state != LevelState::FirstTeamTargeting && state != LevelState::SecondTeamTargeting)
        return;
    if (const Tank* tank = GetLevel()->GetCurrentTank())
        UpdateFuelProgresBarVolume(*tank, true);
    weaponBar->UpdateButton();
    for (const auto& [tank, info] : _tankInfos) {
        const float scale = tank->IsPlayerTank() ? PlayerLabelScale : OtherLabelScale;
        info->GetTransform().SetScale({scale, scale, 1});
        info->SetNickName(TankInfo::GetName(*tank));
        info->SetHealthBarColor(tank->IsPlayerTank());
        info->SetHealthRatio(float(tank->GetHealthPoints()) / float(tank->GetMaxHealthPoints()));
    }
    parentForTankUI->Find<engine::CanvasGroup>()->alpha = 1;
}

void GameWindow::Level_OnTimerChanged(float time) {
    const float rest = std::nearbyint(GetLevel()->timerDuration - time);
    timerText->SetText(std::to_string(std::clamp(int(rest), 0, LongestTimer)));
}

// Over the tanks.

void GameWindow::Level_OnTankCreate(Tank& tank) {
    TankInfo& info = Instantiate(*tankInfoTemplate, *parentForTankUI);
    info.Initialize(tank.GetOwner());
    _tankInfos[tank] = info;
    Instantiate(*tankNavigationArrowTemplate, *parentForTankUI).Find<TankNavigationArrow>()->Show(tank);
}

void GameWindow::Tank_OnHealthChanged(Tank& tank, bool, float ratio) {
    if (const Ref<TankInfo> info = _tankInfos[tank])
        info->SetHealthRatio(ratio);
}

void GameWindow::Tank_OnHealthPointsShown(Tank& tank, int lost, const DamageInfo&) {
    const Vec3 place = Vec3{Random::Range(-200.0f, 200.0f), Random::Range(-100.0f, 100.0f)};
    GUIDamageInfo& info = Instantiate(*damageInfoTemplate, *tank.GetOwner().GetParent(),
                                      tank.GetTransform().GetWorldPosition() + place);
    info.GetTransform().SetScale({DamageScale, DamageScale, 1});
    info.ShowDamage(float(std::abs(lost)), lost > 0);
}

void GameWindow::Tank_OnWeaponNameShown(Tank& tank, const std::string& name) {
    Instantiate(*weaponShootInfoTemplate, _tankInfos[tank]->GetOwner()).Show(name);
}

SceneObject& GameWindow::GetPositionForEmoji(bool isFromLeft) {
    return isFromLeft ? *emojiLeftParent : *emojiRightParent;
}

void GameWindow::SetActiveHudEffectWithType(WeaponOnTerrainType type, bool isActive) {
    const auto sign = statusSigns.find(type);
    if (sign == statusSigns.end() || sign->second->IsActiveSelf() == isActive)
        return;
    sign->second->SetActive(isActive);
    if (const auto sounds = SignSounds.find(type); isActive && sounds != SignSounds.end())
        for (const char* sound : sounds->second)
            SoundManager::Instance().PlayAudioWithKey(sound);
}

void GameWindow::SetActiveHudHillEffectWithType(WeaponOnTerrainType type, bool isActive) {
    SetActiveHudEffectWithType(type, isActive);
}

void GameWindow::SetActiveHudShieldBarrier(bool isActive) {
    shieldSign->SetActive(isActive);
}

}
