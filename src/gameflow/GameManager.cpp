#include "gameflow/GameManager.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/Level.h"
#include "battle/match/BattleFinish.h"
#include "battle/tanks/Tank.h"
#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/Scheduler.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "services/AnalyticsManager.h"

namespace GameFlow {

COMPONENT(GameManager)

namespace {

/// A mistake in one part of the start must not keep the player out of the rest.
template<typename Action>
void Attempt(const char* part, const Action& action) {
    try {
        action();
    } catch (...) {
        Log::CurrentException(std::string("Start of the game, ") + part);
    }
}

}

void GameManager::OnCreate() {
    SingletonComponent::OnCreate();
    Device& device = Device::Get();
    device.OnPause.Add(this, &GameManager::Device_OnPause);
    device.OnFocus.Add(
        this, [](bool hasFocus) { OnGameFocus(hasFocus); });
    device.OnLowMemory.Add(
        this, [] { OnGameMemoryWarning(); });
    device.OnQuit.Add(this, [] { OnGameUnload(); });
}

void GameManager::OnDestroy() {
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

Task<> GameManager::StartApplication() {
    CreateManagers();
    co_await NextFrame();
    Attempt("remote settings", [] { OnInstantiatePostLoaded(); });
    ProgressManager& progress = ProgressManager::Instance();
    if (!CustomPlayerPrefs::HasKey("is_need_send_retention_events"))
        progress.IsNeedSendRetentionEvents = progress.TotalSessionsCount <= 0;
    Attempt(
        "loaded", [] { OnGameLoaded(); });
    Attempt(
        "device", [] { SendTechDataRequested(); });
    Attempt("menu", [this] { SetCurrentGameState(GameState::Menu); });
    _isStarted = true;

    if (!progress.WasSentAppsflyerID)
        Scheduler::Instance().CallMethodWithDelay(
            this, [] { ProgressManager::Instance().WasSentAppsflyerID = true; }, 3);
    Attempt(
        "reports", [this] { ReportInterruptedBattle(); });
    Attempt("reminders", [] { NotificationManager::Instance().RecalculateNotifications(); });
    CustomPlayerPrefs::SetInt("FIRST_LAUNCH", 0);
}

// Whoever waits for something to happen has to be there from the beginning; all others are made when they are
// needed first.
void GameManager::CreateManagers() {
    Attempt(
        "sounds", [] { AudioManager::Instance(); });
    Attempt(
        "progress", [] { ProgressManager::Instance(); });
    Attempt(
        "story", [] { StoryManager::Instance(); });
    Attempt(
        "garage", [] { GarageChangesHandler::Instance(); });
    Attempt(
        "analytics", [] { AnalyticsManager::Instance(); });
    Attempt(
        "matches", [] { LevelManager::Instance(); });
    Attempt("windows", [] { GUIScreenManager::Instance(); });
}

// A battle in which the game was closed counts as left.
void GameManager::ReportInterruptedBattle() {
    BattleFinish battle;
    battle.battleId = StringExtension::PascalToSnakeCase(CustomPlayerPrefs::GetString(Level::BATTLE_ID));
    battle.finishReason = "game_closed";
    battle.result = "none";
    Level::SendLevelFinishEvent(battle);
    AnalyticsManager::Instance().SendPendingEvents();
}

void GameManager::SetCurrentGameState(GameState state) {
    if (state == _currentGameState)
        return;
    const GameState previous = std::exchange(_currentGameState, state);
    if (state == GameState::Game || state == GameState::Versus || state == GameState::Result)
        CustomAdvertisingManager::Instance().ShowBanner();
    OnGameStateChanged(previous, state);
}

void GameManager::Device_OnPause(bool isPaused) {
    SetIsGamePaused(isPaused);
    if (!isPaused && _isStarted)
        OnGameReturned();
}

// The device saves everything once all have heard of it.
void GameManager::SetIsGamePaused(bool isPaused) {
    if (isPaused == _isGamePaused)
        return;
    _isGamePaused = isPaused;
    OnGamePause(isPaused);
}

}
