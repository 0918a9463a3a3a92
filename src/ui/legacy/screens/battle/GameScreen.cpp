#include "ui/legacy/screens/battle/GameScreen.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/animation/Tween.h"
#include "engine/ui/Rectangle.h"
#include "engine/ui/Stick.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "progress/ContentManager.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/HealthBars.h"
#include "ui/legacy/widgets/battle/SharingDamageInfoOld.h"
#include "ui/legacy/widgets/result/TankNavigationArrowOld.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GameScreen)

namespace {

constexpr std::size_t AboveTheField = 1;  // And below everything that can be pressed.
constexpr float StickReach = 80;

}

void GameScreen::Show(Callback onFinished, bool immediately, float delay) {
    if (!LevelManager::Instance().GetLevel())
        StartMatch();
    if (!_window)
        Join();
    GUIScreen::Show(std::move(onFinished), immediately, delay);
}

void GameScreen::StartMatch() {
    LevelManager& match = LevelManager::Instance();
    match.currentLevelType = LevelType::VsAILevel;
    const TankType tank = match.GetCurrentTankType();
    match.currentSessionTankTypeLeftPlayer = match.currentSessionTankTypeRightPlayer = tank;
    match.currentSessionWeaponLeftPlayer = match.currentSessionWeaponRightPlayer =
        ContentManager::Instance().GetStartWeaponForTank(tank);
    GUIScreenManager::Instance();
    GameManager::Instance().SetCurrentGameState(GameState::Versus);
}

// It also leaves with that window: the next match has one of its own.
void GameScreen::Join() {
    _window = UiManager::Instance().Get<GameWindow>();
    GetOwner().SetParent(_window->GetOwner(), AboveTheField);
    BattleWindow::Open();
    JoinTouches();
    JoinEvents();
    _window->keepsControls = true;
    _window->ChangeTankNavigationArrows(tankNavigationArrowOldTemplate);
    ArrangeArrows();
    // Advertisers know the bar of this screen the other way round.
    std::swap(_window->GetWeaponBar().openPlacement, _window->GetWeaponBar().closePlacement);
    const HealthBars& bars = *_window->GetOwner().Find<HealthBars>();
    for (const Ref<Sprite>& front : {bars.leftTankProgressBar, bars.rightTankProgressBar})
        _healthBars.push_back(
            {front, Instantiate(*luminescenceTemplate, *front->GetOwner().GetParent()), front->GetShare()});
}

void GameScreen::JoinTouches() {
    BattleTouches& touches = _window->GetTouches();
    touches.aimJoystick->GetOwner().SetParent(*controlWeaponStickCell);
    touches.aimJoystickSprite->GetOwner().SetActive(true);
    touches.aimJoystickSensitivityReduction =
        controlWeaponStickCell->Find<Rectangle>()->GetWantedSize().x * 0.5f / RetinaMultiplier;
    touches.minStretchMove = minStretchMove;
    touches.aimJoystickButton->onDown.Add(this, &GameScreen::BackgroundButton_OnDown);
    touches.aimJoystickButton->onClick.Add(this, &GameScreen::BackgroundButton_OnUp);
}

void GameScreen::JoinEvents() {
    EventsDispatcher& events = EventsDispatcher::Instance();
    events.OnTankControl.Add(this, &GameScreen::EventsDispatcher_OnTankControl);
    events.OnMenuButtonPressed.Add(this, [] { OnMenuButtonPressed(); });
    events.OnEmojiButtonPressed.Add(
        this,
        [](EmojiAnimationType type, const std::string& driverId) {
            const Tank* player = LevelManager::Instance().GetLevel()->GetPlayerTank();
            if (player && player->DriverID == driverId)  // Others tease too.
                OnEmojiButtonPressed(type, driverId);
        });
    Level::OnLevelStateChanged.Add(
        this, [this](LevelState, LevelState) { _aims.clear(); });
    Level::OnTankCreate.Add(
        this, [this](Tank&) { ArrangeArrows(); });
    Level::OnTankDeathEvent.Add(this, [this](Tank&) { ArrangeArrows(); });
}

void GameScreen::CloseAnimationEnd() {
    GUIScreen::CloseAnimationEnd();
    if (_window)
        UiManager::Instance().DestroyWidget(*_window);
}

void GameScreen::ArrangeArrows() const {
    std::vector<TankNavigationArrowOld*> arrows;
    for (const Ref<TankNavigationArrow>& arrow : _window->GetTankNavigationArrows())
        arrows.push_back(static_cast<TankNavigationArrowOld*>(arrow.Get()));
    for (TankNavigationArrowOld* arrow : arrows)
        arrow->SetArrows(arrows);
}

// For the match.

void GameScreen::CustomUpdate() {
    _window->CustomUpdate();
    const auto duration = engine::Duration(_window->GetOwner().Find<HealthBars>()->shakeDuration);
    for (HealthBar& bar : _healthBars) {
        const float share = bar.front->GetShare();
        if (share >= std::exchange(bar.shown, share))
            continue;
        bar.luminescence->color = bar.luminescence->color.WithAlpha(1);
        Tween(*bar.luminescence).Alpha(0, duration);
    }
}

void GameScreen::DeactiveHudOnFire() {
    _aims.clear();
    _window->DeactiveHudOnFire();
}

SharingDamageInfo* GameScreen::GetSharingDamageInfo() const {
    return sharingDamageInfoOld.Get();
}

void GameScreen::SetTimerActive(bool isActive) {
    timerLayouter->SetActive(isActive);
}

void GameScreen::SetTimerFillAmount(float fillAmount, int currentTime) {
    timerProgressBar->SetShare(fillAmount);
    timerCounter->SetText(std::to_string(currentTime));
}

void GameScreen::EnableDisabledFireButtons(bool isEnable) {
    _window->fireButton->SetInteractable(!isEnable);
}

void GameScreen::EnableMenuButtons(bool isEnable) {
    _window->menuRoot->SetActive(isEnable);
}

// The aim.

void GameScreen::EventsDispatcher_OnTankControl() {
    Remember(Time::Now());
    MoveStick(_window->GetTouches().aimJoystick->GetValue() * StickReach);
    OnTankControl();
}

void GameScreen::Remember(double time) {
    const Level* match = LevelManager::Instance().GetLevel();
    if (const Tank* tank = match ? match->GetCurrentTank() : nullptr)
        _aims.push_back({time, tank->GetWeaponDragRatio(), tank->GetTargetBarrelAngle()});
}

void GameScreen::MoveStick(Vec2 way) const {
    _window->GetTouches().aimJoystickSprite->GetOwner().Find<Rectangle>()->SetOffset(way);
}

// A drag that is too short changes nothing.
void GameScreen::BackgroundButton_OnDown() {
    _aims.clear();
    Remember(0);
}

void GameScreen::BackgroundButton_OnUp() {
    const double moment = Time::Now() - lagControlTime;
    const auto later = std::ranges::upper_bound(_aims, moment, {}, &Aim::time);
    if (_aims.size() > 1 && later != _aims.begin())
        LevelManager::Instance().GetLevel()->OnDragWeapon(std::prev(later)->dragRatio,
                                                          std::prev(later)->angle);
    _aims.clear();
    MoveStick({});
}

}
