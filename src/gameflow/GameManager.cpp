#include "gameflow/GameManager.h"

#include "engine/device/Store.h"
#include "foundation/Scheduler.h"

namespace GameFlow {

COMPONENT(GameManager)

void GameManager::OnCreate() {
    SingletonComponent::OnCreate();
    for (const Template<SceneObject>& manager : preLoadedManagers)
        _loadedManagers.emplace_back(Instantiate(*manager, GetOwner()));
}

void GameManager::OnDestroy() {
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

Task<> GameManager::Initialize() {
    co_await StartApplication();
    _isInitialized = true;
}

Task<> GameManager::StartApplication() {
    for (const Template<SceneObject>& manager : postLoadedManagers)
        _loadedManagers.emplace_back(Instantiate(*manager, GetOwner()));
    for (const Ref<SceneObject>& manager : _loadedManagers)
        if (const auto initializable = manager->Find<IInitializableAsync>()) {
            initializable->Initialize();
            co_await Until([initializable] { return initializable->IsInitialized(); });
        }
    OnInstantiatePostLoaded();
    OnGameLoaded();
    SendTechDataRequested();
    SetCurrentGameState(GameState::Menu);
}

void GameManager::SetCurrentGameState(GameState state) {
    if (state == _currentGameState)
        return;
    const GameState previous = std::exchange(_currentGameState, state);
    OnGameStateChanged(previous, state);
}

void GameManager::SetIsGamePaused(bool isPaused) {
    if (isPaused == _isGamePaused)
        return;
    _isGamePaused = isPaused;
    if (isPaused)
        Store::Get().Save();
    OnGamePause(isPaused);
}

}
