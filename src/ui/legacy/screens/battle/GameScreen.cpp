#include "ui/legacy/screens/battle/GameScreen.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/windows/buttons/AdvancedButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/EmojiPanel.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/WeaponBar.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GameScreen)

void GameScreen::Show(Callback onFinished, bool immediately, float delay) {
    if (!LevelManager::Instance().GetLevel())
        StartMatch();
    Join();
    GUIScreen::Show(std::move(onFinished), immediately, delay);
}

void GameScreen::StartMatch() {
    LevelManager& match = LevelManager::Instance();
    match.currentLevelType = LevelType::VsAILevel;
    match.currentSessionTankTypeLeftPlayer = match.currentSessionTankTypeRightPlayer =
        match.GetCurrentTankType();
    GUIScreenManager::Instance();
    GameManager::Instance().SetCurrentGameState(GameState::Versus);
}

void GameScreen::Join() {
    LeaveWindow();
    _window = UiManager::Instance().Get<GameWindow>();
    BattleTouches& touches = _window->GetTouches();
    touches.aimJoystickSensitivityReduction = maxStretch;
    for (const auto& button : {touches.backgroundButton, touches.aimJoystickButton}) {
        button->onDown.Add(this, &GameScreen::BackgroundButton_OnDown);
        button->onClick.Add(this, &GameScreen::BackgroundButton_OnUp);
    }
    EventsDispatcher::Instance().OnTankControl.Add(
        this,
        [this] {
            Remember(Time::Now());
            OnTankControl();
        });
    _window->menuButton->onClick.Add(this, [] { OnMenuButtonPressed(); });
    const EmojiPanel& panel = *_window->GetOwner().Find<EmojiPanel>();
    panel.angryEmojiButton->onClick.Add(
        this, [this] { SendEmoji(EmojiAnimationType::Angry); });
    panel.ggEmojiButton->onClick.Add(
        this, [this] { SendEmoji(EmojiAnimationType::GG); });
    panel.funEmojiButton->onClick.Add(
        this, [this] { SendEmoji(EmojiAnimationType::Fun); });
    panel.sadEmojiButton->onClick.Add(this, [this] { SendEmoji(EmojiAnimationType::Sad); });
}

void GameScreen::LeaveWindow() {
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->OnTankControl.RemoveAll(this);
    if (!_window)
        return;
    const BattleTouches& touches = _window->GetTouches();
    for (const auto& button : {touches.backgroundButton, touches.aimJoystickButton}) {
        button->onDown.RemoveAll(this);
        button->onClick.RemoveAll(this);
    }
    const EmojiPanel& panel = *_window->GetOwner().Find<EmojiPanel>();
    for (const auto& button : {_window->menuButton, panel.angryEmojiButton, panel.ggEmojiButton,
                               panel.funEmojiButton, panel.sadEmojiButton})
        button->onClick.RemoveAll(this);
    _window = {};
}

void GameScreen::OnDisable() {
    LeaveWindow();
}

Tank* GameScreen::GetTank() {
    const Level* match = LevelManager::Instance().GetLevel();
    return match ? match->GetCurrentTank() : nullptr;
}

void GameScreen::Remember(double time) {
    if (const Tank* tank = GetTank())
        _aims.push_back({time, tank->GetWeaponDragRatio(), tank->GetTargetBarrelAngle()});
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
}

void GameScreen::SendEmoji(EmojiAnimationType type) {
    if (const Tank* player = LevelManager::Instance().GetLevel()->GetPlayerTank())
        OnEmojiButtonPressed(type, player->DriverID);
}

// The window itself knows what else the button does.
void GameScreen::AndroidBackButtonPressed() {
    if (_window)
        _window->GetWeaponBar().SetNeedShowWeaponsBar(false);
}

}
