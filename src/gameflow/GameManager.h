#pragma once

#include "engine/core/Enum.h"
#include "foundation/GameEvents.h"
#include "foundation/IInitializableAsync.h"
#include "foundation/Retina.h"
#include "foundation/SingletonComponent.h"

#include <map>

namespace Modules::Trellis::Ioc {
class ISubscriptionToken;
}

namespace GameFlow {

DECLARE_ENUM(GameState)
class CameraController;
class RemoteConfigService;
class WidgetBase;

/// Leads the game from its start to the main menu, knows what it is doing as a whole, and tells everybody
/// when that changes or the phone wants something.
class GameManager : public SingletonComponent<GameManager>, public IInitializableAsync, public GameEvents {
    FIELDS(GameManager, SingletonComponent<GameManager>, preLoadedManagers, postLoadedManagers)

public:
    // Whoever waits for something to happen has to be there from the beginning, in this order: before the
    // splash, or behind it. All others are made when they are needed first.
    std::vector<Template<SceneObject>> preLoadedManagers;
    std::vector<Template<SceneObject>> postLoadedManagers;

    /// How the player's group in a test has changed while the game started. Empty if it has not.
    std::map<std::string, std::string> DataChangeAbGroup;

    void Initialize(RemoteConfigService& remoteConfigService);

    /// Makes all managers and opens the main menu. What goes wrong on the way is logged and left out.
    Task<> Initialize() override;
    bool IsInitialized() const override { return _isInitialized; }

    GameState GetCurrentGameState() const { return _currentGameState; }

    /// Whoever hears of the new state may set another one at once.
    void SetCurrentGameState(GameState state);

    bool IsGamePaused() const { return _isGamePaused; }
    void SetIsGamePaused(bool isPaused);

    /// The player wants to be forgotten: the game stands still until it is closed.
    bool IsPersonalDataDeleted() const { return _isPersonalDataDeleted; }
    void SetIsPersonalDataDeleted(bool isDeleted);

    /// 2 if the older interface counts in pixels of half the size, otherwise 1.
    static float GetRetinaMultiplier() { return Retina::GetMultiplier(); }

    /// The splash moves its bar by the steps of the start, so nothing is left to do here.
    void ChangeLoaderProgress(float) {}

    /// The camera of the battle.
    CameraController& GetGameCameraController() const;

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;
    void OnDestroy() override;

private:
    Task<> StartApplication();
    void CreateManagers(std::vector<Template<SceneObject>>& managers);
    Task<> InitializeManagers();
    Task<> InitializeManager(std::string name, IInitializableAsync& manager);
    void ShowCutScene();
    void CutScenePopup_OnHide(WidgetBase& popup);
    void ReportInterruptedBattle();
    void StandStill();
    void CachedEventChangeAbGroup(const std::map<std::string, std::string>& change);
    void Device_OnPause(bool isPaused);

    std::vector<Ref<SceneObject>> _loadedManagers;
    RemoteConfigService* _remoteConfigService = nullptr;
    std::shared_ptr<const Modules::Trellis::Ioc::ISubscriptionToken> _privacySubscription;
    GameState _currentGameState{};
    bool _isGamePaused = false;
    bool _isPersonalDataDeleted = false;
    bool _wasApplicationStarted = false;
    bool _canReturn = false;  // The menu has been there: only then the player can come back to it.
    bool _isInitialized = false;
};

}
