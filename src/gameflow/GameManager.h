#pragma once

#include "engine/core/Dictionary.h"
#include "engine/core/Enum.h"
#include "foundation/GameEvents.h"
#include "foundation/IInitializableAsync.h"
#include "foundation/Retina.h"
#include "foundation/SingletonComponent.h"

namespace Modules::Trellis::Ioc {
class ISubscriptionToken;
}

namespace GameFlow {

DECLARE_ENUM(GameState)
class CameraController;
class RemoteConfigService;
class WidgetBase;

/// Leads the game from its start to the main menu. Knows the state of the whole game, and raises an event
/// when the state changes or the device reports something, such as a pause.
class GameManager : public SingletonComponent<GameManager>, public IInitializableAsync, public GameEvents {
    FIELDS(GameManager, SingletonComponent<GameManager>, preLoadedManagers, postLoadedManagers)

public:
    // Managers that must exist early because they wait for events. They are created in order: the first list
    // before the splash appears, the second while it is shown. Others are created at their first use.
    std::vector<Template<SceneObject>> preLoadedManagers;
    std::vector<Template<SceneObject>> postLoadedManagers;

    /// The first change of the player's group in an A/B test since the start of the game, as parameters of a
    /// report. Empty if there was none.
    engine::Dictionary<std::string, std::string> DataChangeAbGroup;

    void Initialize(RemoteConfigService& remoteConfigService);

    /// Creates all managers and opens the main menu. If a part of this fails, logs the error and goes on.
    Task<> Initialize() override;
    bool IsInitialized() const override { return _isInitialized; }

    GameState GetCurrentGameState() const { return _currentGameState; }

    /// Sets the state and raises OnGameStateChanged. A subscriber may set another state at once. In the
    /// states Versus, Game and Result, first shows the advertising banner.
    void SetCurrentGameState(GameState state);

    bool IsGamePaused() const { return _isGamePaused; }
    void SetIsGamePaused(bool isPaused);

    /// If true, the player has asked to delete all personal data, and the game stands still until it is
    /// closed. Never true yet, because no service passes on such a request.
    bool IsPersonalDataDeleted() const { return _isPersonalDataDeleted; }
    void SetIsPersonalDataDeleted(bool isDeleted);

    static float GetRetinaMultiplier() { return Retina::GetMultiplier(); }

    /// Does nothing, because the progress bar of the splash follows the loading steps by itself.
    void ChangeLoaderProgress(float) {}

    CameraController& GetGameCameraController() const;  ///< The camera of battles.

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
    void CachedEventChangeAbGroup(const engine::Dictionary<std::string, std::string>& change);
    void Device_OnPause(bool isPaused);

    std::vector<Ref<SceneObject>> _loadedManagers;
    RemoteConfigService* _remoteConfigService = nullptr;
    std::shared_ptr<const Modules::Trellis::Ioc::ISubscriptionToken> _privacySubscription;
    GameState _currentGameState{};
    bool _isGamePaused = false;
    bool _isPersonalDataDeleted = false;
    bool _wasApplicationStarted = false;
    bool _canReturn = false;  // Whether the menu has been open. Before that, OnGameReturned isn't raised.
    bool _isInitialized = false;
};

}
