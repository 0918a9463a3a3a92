/*
 * Leads the game from its creation to the main menu, and then turns reports of the device into
 * events of the game. OnCreate connects the device and creates the first list of managers. The
 * Initialize task then creates the second list, waits for the managers one by one, sets the Menu
 * state and sends waiting reports. Both lists end up in _loadedManagers, which decides the order
 * of initialization. Many steps run inside Attempt or a try block, so that a failure is logged and
 * the next step still runs.
 */
#include "gameflow/GameManager.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/mediation/IAdMediation.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/match/BattleFinish.h"
#include "engine/core/Log.h"
#include "engine/device/Device.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/events/EventDispatcher.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/GameState.h"
#include "foundation/Scheduler.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "services/platform/ApplicationVersionComparator.h"
#include "services/promo/QJPromoFetchManager.h"
#include "services/remote_config/RemoteConfigService.h"

namespace GameFlow {

COMPONENT(GameManager)

namespace {

constexpr double LongestInitialization = 10;  // The most seconds to wait for one manager.

/// Logs an error in one part of the start, so that the player can still use the rest of the game.
template<typename Action>
void Attempt(const char* part, const Action& action) {
    // Covers only what the action does before it returns. Work that is awaited over several frames
    // needs its own try block, as in InitializeManager.
    try {
        action();
    } catch (...) {
        Log::CurrentException(std::string("Start of the game, ") + part);
    }
}

}

void GameManager::OnCreate() {
    SingletonComponent::OnCreate();
    if (!CustomDebug::IsEnabled())
        Log::onError = Log::onInfo = [](const std::string&) {};  // The players' version writes no log.
    Device& device = Device::Get();
    // A pause goes through a method, which drops repeated reports and decides whether the player
    // has returned. The other three reports are raised as events unchanged.
    device.OnPause.Add(this, &GameManager::Device_OnPause);
    device.OnFocus.Add(
        this, [](bool hasFocus) { OnGameFocus(hasFocus); });
    device.OnLowMemory.Add(
        this, [] { OnGameMemoryWarning(); });
    device.OnQuit.Add(this, [] { OnGameUnload(); });
    CreateManagers(preLoadedManagers);
    ApplicationVersionComparator::Initialize();
}

void GameManager::OnEnable() {
    // The token is kept because OnDisable needs it to end the subscription, whose handler uses
    // this object.
    _privacySubscription = EventDispatcher::Subscribe<PrivacyPersonalDataDeletingDetected>(
        [this](const PrivacyPersonalDataDeletingDetected&) { SetIsPersonalDataDeleted(true); });
}

void GameManager::OnDisable() {
    EventDispatcher::Unsubscribe(_privacySubscription);
}

void GameManager::OnDestroy() {
    // Asks only for an existing scheduler, since none may be left when the game closes. The
    // delayed call of StartApplication is registered for this object and is cancelled here.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

// Skips managers that exist already because another part of the game has used them.
void GameManager::CreateManagers(std::vector<Template<SceneObject>>& managers) {
    // The exchange empties the member before the first manager is created, so a second call with
    // the same list creates nothing. The loop owns the templates until it ends.
    for (const Template<SceneObject>& manager : std::exchange(managers, {}))
        Attempt(
            manager.GetName().c_str(),
            [&] {
                // For a template named Foo, this looks for "AutoSingletons/Foo". Whether found or
                // newly created, the object joins _loadedManagers, so InitializeManagers waits for
                // it too. If its creation throws, it is not added.
                SceneObject* early = GetScene().GetRoot().FindChild("AutoSingletons/" + manager.GetName());
                _loadedManagers.emplace_back(early ? early : &Instantiate(*manager, GetOwner()));
            });
}

// Must not be confused with the task of the same name. The service is kept as a plain pointer, so
// it has to live at least until its first change of the group, when the handler uses it to remove
// itself.
void GameManager::Initialize(RemoteConfigService& remoteConfigService) {
    _remoteConfigService = &remoteConfigService;
    remoteConfigService.abGroupDataChangedCallback.Add(this, &GameManager::CachedEventChangeAbGroup);
}

// AnalyticsManager reports this first change later, and all others by itself.
void GameManager::CachedEventChangeAbGroup(const engine::Dictionary<std::string, std::string>& change) {
    DataChangeAbGroup = AnalyticsManager::ShortenConfig(change);
    _remoteConfigService->abGroupDataChangedCallback.Remove(this, &GameManager::CachedEventChangeAbGroup);
}

Task<> GameManager::Initialize() {
    co_await StartApplication();
    Attempt("reminders", [] { NotificationManager::Instance().RecalculateNotifications(); });
    // Set last, so IsInitialized stays false while managers are loading and until the menu and the
    // reminders have had their turn.
    _isInitialized = true;
}

Task<> GameManager::StartApplication() {
    // Tells StandStill that from now on it may also use the sounds and the advertising.
    _wasApplicationStarted = true;
    // These managers are added behind those of the first list, so the first list is also
    // initialized first.
    CreateManagers(postLoadedManagers);
    co_await InitializeManagers();
    Attempt("remote settings", [] { OnInstantiatePostLoaded(); });
    ProgressManager& progress = ProgressManager::Instance();
    // Decided from the number of sessions only while the key is missing: 0 sessions give true, 3
    // sessions give false.
    if (!CustomPlayerPrefs::HasKey("is_need_send_retention_events"))
        progress.IsNeedSendRetentionEvents = progress.TotalSessionsCount <= 0;
    QJPromoFetchManager::Initialize();
    Attempt(
        "subscribers of OnGameLoaded", [] { OnGameLoaded(); });
    Attempt(
        "report about the device", [] { SendTechDataRequested(); });
    // Comes before the film, so that the subscribers have already reacted to the Menu state when
    // the window of the film is shown.
    Attempt(
        "menu", [this] { SetCurrentGameState(GameState::Menu); });
    Attempt(
        "opening film", [this] { ShowCutScene(); });
    Attempt("reports", [] { AnalyticsManager::Instance().SendPendingEvents(); });
    progress.GameStartDateTime = DateTime::Now();
    _canReturn = true;

    // The flag is set 3 seconds later. If this object is destroyed before that, OnDestroy cancels
    // the call and the flag stays unset.
    if (!progress.WasSentAppsflyerID)
        Scheduler::Instance().CallMethodWithDelay(
            this, [] { ProgressManager::Instance().WasSentAppsflyerID = true; }, 3);
    Attempt("reports", [this] { ReportInterruptedBattle(); });
    CustomPlayerPrefs::SetInt("FIRST_LAUNCH", 0, true);
    if (IAdMediation* mediation = GetScene().GetContainer().Find<IAdMediation>())
        // Switches off a tool of the advertising service that is only for developers.
        mediation->SetCreativeDebuggerEnabled(false);
}

// Initializes the managers one after another, because a manager may use those before it.
Task<> GameManager::InitializeManagers() {
    // A reference can be empty if its object has been destroyed in the meantime, and managers
    // without IInitializableAsync are skipped. _loadedManagers must not grow while this loop
    // waits, because that would invalidate its iterator.
    for (const Ref<SceneObject>& manager : _loadedManagers)
        if (IInitializableAsync* initializable = manager ? manager->Find<IInitializableAsync>() : nullptr)
            co_await InitializeManager(manager->name, *initializable);
    co_await InitializeManager("garage", GarageChangesHandler::Instance());
}

// Waits only for a limited time: a manager that never finishes must not keep the player out of the game.
Task<> GameManager::InitializeManager(std::string name, IInitializableAsync& manager) {
    try {
        // The name is a copy, because this coroutine goes on over several frames and needs it for
        // the log at the end.
        const Task<> initialization = manager.Initialize();
        // A start at second 5 gives a limit at second 15. The loop checks for the end of the task
        // first, so a manager that is ready at once costs no frame.
        const double end = Time::RealNow() + LongestInitialization;
        while (!initialization.IsFinished() && Time::RealNow() < end)
            co_await NextFrame();
        // The task is over here, so awaiting it is not about time: it brings an exception of the
        // manager into this try block, where it is logged with the manager's name.
        if (initialization.IsFinished())
            co_await initialization;
        else
            Log::Error("Start of the game, " + name + ": takes too long. The game starts without it");
    } catch (...) {
        Log::CurrentException("Start of the game, " + name);
    }
}

// Shows the opening film, which each player sees only once.
void GameManager::ShowCutScene() {
    const ProgressManager& progress = ProgressManager::Instance();
    // The flag is set when the film is hidden, not when it is shown. A film that was never closed
    // therefore doesn't count as seen.
    if (progress.GetBattleCount() > 0 || progress.WasSuperFoolishPopupClosed)
        return;
    UiGeneralWidget& film = UiManager::Instance().Get("CutScenePopup");
    film.Show();
    film.OnHide.Add(this, &GameManager::CutScenePopup_OnHide);
}

void GameManager::CutScenePopup_OnHide(WidgetBase& popup) {
    // Removes itself, so that hiding the same window again later doesn't call this method.
    popup.OnHide.Remove(this, &GameManager::CutScenePopup_OnHide);
    ProgressManager::Instance().WasSuperFoolishPopupClosed = true;
}

// If the game was closed during a battle, reports the end of that battle at the next start.
void GameManager::ReportInterruptedBattle() {
    BattleFinish battle;
    battle.battleId = StringExtension::PascalToSnakeCase(CustomPlayerPrefs::GetString(Level::BATTLE_ID));
    battle.finishReason = "game_closed";
    battle.result = "none";
    Level::SendLevelFinishEvent(battle);
    // StartApplication has already sent the pending events before this report was made, so it
    // needs a sending of its own.
    AnalyticsManager::Instance().SendPendingEvents();
}

void GameManager::SetCurrentGameState(GameState state) {
    if (state == _currentGameState)
        return;
    // The new state is stored before the event is raised, so that a subscriber may change it
    // again. If the state goes from Menu to Versus and a subscriber then sets Game, the inner
    // event correctly passes Versus and Game, not Menu and Game.
    const GameState previous = std::exchange(_currentGameState, state);
    if (state == GameState::Game || state == GameState::Versus || state == GameState::Result)
        if (CustomAdvertisingManager* advertising = CustomAdvertisingManager::InstanceIfExist())
            advertising->ShowBanner();
    OnGameStateChanged(previous, state);
}

void GameManager::Device_OnPause(bool isPaused) {
    // The pause ends before OnGameReturned is raised, so its subscribers already see IsGamePaused
    // as false.
    SetIsGamePaused(isPaused);
    if (!isPaused && _canReturn && !_isPersonalDataDeleted)
        OnGameReturned();
}

void GameManager::SetIsGamePaused(bool isPaused) {
    if (isPaused == _isGamePaused)
        return;
    _isGamePaused = isPaused;
    // Mobile systems may end a paused game without notice, so the preferences are saved at once. A
    // repeated report never gets here and saves nothing.
    if (isPaused)
        CustomPlayerPrefs::Save();
    OnGamePause(isPaused);
}

void GameManager::SetIsPersonalDataDeleted(bool isDeleted) {
    // Only the change from false to true stops the game. A second request does nothing, and
    // setting false merely stores the value without starting the game again.
    if (!std::exchange(_isPersonalDataDeleted, isDeleted) && isDeleted)
        StandStill();
}

void GameManager::StandStill() {
    GUIManager::InputDisable(*this);
    SetIsGamePaused(true);
    Time::SetScale(0);
    // Before StartApplication, the managers of the second list don't exist yet, so the sounds and
    // the banner are left alone.
    if (!_wasApplicationStarted)
        return;
    SoundManager& sounds = SoundManager::Instance();
    sounds.SetStateMusic(false);
    sounds.SetStateSounds(false);
    CustomAdvertisingManager::Instance().HideBanner();
}

CameraController& GameManager::GetGameCameraController() const {
    return CameraController::Instance();
}

}
