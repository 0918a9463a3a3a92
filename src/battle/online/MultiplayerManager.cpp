/*
 * Leads a device into an online match, keeps it in step with the master and takes it out again
 * when the opponent or the connection is gone. The master starts at once, while the other device
 * starts after the Map act, or jumps straight into the battle when a Sync act reaches it outside
 * one. A state from the master is stored in LastSyncMessage and marked by isNeedSync, and
 * SyncIfNeeded applies it when no shot stands in the way. Delayed calls are scheduled with this
 * object as their target, so unscheduling for that target cancels all of them together.
 */
#include "battle/online/MultiplayerManager.h"

#include "battle/BonusManager.h"
#include "battle/match/BattleFinish.h"
#include "battle/online/ActGate.h"
#include "battle/online/LevelMultiplayer.h"
#include "battle/online/OnlineShots.h"
#include "battle/online/TankOnline.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "engine/core/Random.h"
#include "engine/device/Journal.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/messages/UniversalPopup.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(MultiplayerManager)

namespace {

constexpr float SecondsBeforeStart = 0.1f;
// Seconds to wait for the ground from the master before searching for another opponent.
constexpr float LongestWaitForMap = 20;

// Whether this device knows the tank's position better than the master's message, because the player has
// driven or fired in this turn.
bool IsAhead(const Tank& tank) {
    return tank.IsPlayerTank() && tank.IsTargetingTank() &&
           (tank.IsReadyForShot() || tank.GetEngine().GetCurrentTankMovingTime() > 0);
}

}

MultiplayerManager::MultiplayerManager() : _gate(std::make_unique<ActGate>()) {}

MultiplayerManager::~MultiplayerManager() = default;

void MultiplayerManager::OnEnable() {
    Listen(WebsocketsManager::OnEventCall, &MultiplayerManager::WebsocketsManager_OnEventCall);
    Listen(WebsocketsManager::OnActSent, &MultiplayerManager::WebsocketsManager_OnActSent);
    Listen(Level::OnLevelStateChanged, &MultiplayerManager::Level_OnLevelStateChanged);
    Listen(GameManager::OnGameFocus, &MultiplayerManager::GameManager_OnGameFocus);
}

void MultiplayerManager::OnDestroy() {
    // The waiting lambdas hold a plain pointer to this object and must not run after it is
    // destroyed. The scheduler itself may already be gone at this point.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
}

const MultiplayerEventPlayer* MultiplayerManager::GetPlayer() const {
    // The result points into AllPlayers, so it is invalid once that list is assigned or cleared.
    // It is null while the list has no entry for this device.
    const auto player = std::ranges::find(AllPlayers, WebsocketsManager::Instance().GetGeneratedDeviceID(),
                                          &MultiplayerEventPlayer::id);
    return player == AllPlayers.end() ? nullptr : &*player;
}

const MultiplayerEventPlayer* MultiplayerManager::GetMasterPlayer() const {
    // The lowest masterId wins, so both devices name the same master without asking each other: of
    // the ids 3 and 7, the player with 3 is the master.
    const auto master = std::ranges::min_element(AllPlayers, {}, &MultiplayerEventPlayer::masterId);
    return master == AllPlayers.end() ? nullptr : &*master;
}

std::string MultiplayerManager::GetPlayerId() const {
    const MultiplayerEventPlayer* player = GetPlayer();
    return player ? player->id : "";
}

std::string MultiplayerManager::GetShownName(const PregameInfoMessage& player) {
    constexpr int LongestNickname = 20;
    return StringExtension::Shorten(player.nickname, LongestNickname);
}

bool MultiplayerManager::AmIMasterPlayer() const {
    const MultiplayerEventPlayer* player = GetPlayer();
    // A device that isn't in the list counts as its own master. If the player is found, the list
    // isn't empty, so GetMasterPlayer can't return null here.
    return !player || player->masterId == GetMasterPlayer()->masterId;
}

bool MultiplayerManager::IsFollower() {
    return LevelManager::Instance().currentLevelType == LevelType::Multiplayer &&
           !Instance().AmIMasterPlayer();
}

LevelMultiplayer* MultiplayerManager::GetLevelMultiplayer() const {
    Level* level = LevelManager::Instance().GetLevel();
    return level ? level->As<LevelMultiplayer>() : nullptr;
}

bool MultiplayerManager::IsInBattle() {
    const GameState state = GameManager::Instance().GetCurrentGameState();
    return state == GameState::Game || state == GameState::Versus || state == GameState::Result;
}

// The master creates the ground and begins. The other device waits until the ground has arrived.
void MultiplayerManager::HandleStartMatchMessage(const MultiplayerEventMessageStartingMatch& message) {
    // This has to come first: a timer left from an earlier match would otherwise clear the new
    // AllPlayers and start another search.
    ForgetMatch();
    CurrentMatch = message.match;
    AllPlayers = message.match.players;
    for (MultiplayerEventPlayer& player : AllPlayers)
        player.isInGame = true;
    _gate->ExpectMatch();
    CustomDebug::Log(std::string("I AM MASTER PLAYER: ") + (AmIMasterPlayer() ? "True" : "False"));
    if (!AmIMasterPlayer()) {
        // An arriving Map act cancels this timer, and so does a Sync act that leads into
        // ReturnToMatch.
        Scheduler::Instance().CallMethodWithDelay(
            this,
            [this] {
                AllPlayers.clear();  // From now on, acts of the slow opponent are ignored.
                WebsocketsManager::Instance().SearchAgain();
            },
            LongestWaitForMap);
        return;
    }
    // Only the master draws a background. The other device gets it through TakeMap.
    TerrainManager::Instance().SetCurrentBackgroundType(Random::Range(0, 2) == 0 ? BackgroundType::Canyon
                                                                                 : BackgroundType::Chinatown);
    StartMatch();
}

// Drops the timers, the flags and the state of the gate, but leaves AllPlayers, CurrentMatch and
// LastSyncMessage as they are.
void MultiplayerManager::ForgetMatch() {
    Scheduler::Instance().UnscheduleAllMethodForTarget(this);
    isNeedSync = WasReturnInMultiplayerGame = false;
    _gate->ForgetMatch();
}

// The master comes here directly, the other device a moment after the ground has arrived.
void MultiplayerManager::StartMatch() {
    LevelManager& levels = LevelManager::Instance();
    levels.currentLevelType = LevelType::Multiplayer;
    for (const MultiplayerEventPlayer& player : AllPlayers)
        if (player.id != GetPlayerId())
            levels.currentSessionTankTypeRightPlayer = TankType(player.info.TankType);
    GameManager::Instance().SetCurrentGameState(GameState::Versus);
    WebsocketsManager::HideSearch();
}

void MultiplayerManager::SendMap(BackgroundType type) const {
    // Callers needn't check their role, because a device that isn't the master sends nothing.
    if (!AmIMasterPlayer())
        return;
    MapInfoMessage message;
    message.BackgroundType = int(type);
    // The points from which the curve is generated are sent, not the finished ground.
    message.KeyFramePropertiesForCurve = TerrainManager::Instance().keyFramePropertiesForGeneratingCurve;
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::Map, message);
}

void MultiplayerManager::TakeMap(const MapInfoMessage& map) const {
    TerrainManager& manager = TerrainManager::Instance();
    manager.keyFramePropertiesForGeneratingCurve = map.KeyFramePropertiesForCurve;
    // Puts the points in rising order of x, whatever their order in the message: (3, 1), (0, 2)
    // becomes (0, 2), (3, 1). Points with the same x keep the order in which they were sent.
    std::ranges::stable_sort(manager.keyFramePropertiesForGeneratingCurve, {}, &Vec2::x);
    manager.SetCurrentBackgroundType(BackgroundType(map.BackgroundType));
}

void MultiplayerManager::WebsocketsManager_OnEventCall(int key, const ActMessage&,
                                                       const std::string& packet) {
    switch (MultiplayerEventCodes(key)) {
        case MultiplayerEventCodes::Map:
            // Stops the wait for the ground, which would otherwise end in a new search during the
            // match. If a second Map act follows quickly, it also replaces the start that is still
            // pending.
            Scheduler::Instance().UnscheduleAllMethodForTarget(this);
            TakeMap(WebsocketsManager::ReadAct<MapInfoMessage>(packet));
            Scheduler::Instance().CallMethodWithDelay(
                this, [this] { StartMatch(); }, SecondsBeforeStart);
            break;
        case MultiplayerEventCodes::Sync:
            TakeSync(WebsocketsManager::ReadAct<SyncMessage>(packet));
            break;
        case MultiplayerEventCodes::PlayerOnline:
            if (const auto message = WebsocketsManager::ReadAct<PlayerOnlineMessage>(packet);
                message.IsOnline && GetLevelMultiplayer()->IsTargeting())
                GetLevelMultiplayer()->SendSync(message.playerId);
            break;
        default:
            break;
    }
}

void MultiplayerManager::WebsocketsManager_OnActSent(MultiplayerEventCodes code, const Yaml&) {
    _gate->NoteSent(code);
}

// While a shot is still seen on this device, the master's state has to wait. Otherwise tanks would jump.
void MultiplayerManager::TakeSync(SyncMessage message) {
    // Only the newest state is kept. It replaces one that is still waiting.
    LastSyncMessage = std::move(message);
    // Outside a battle the flag stays false, and ReturnToMatch only prepares the level. When the
    // act is delivered again during the battle, this line sets the flag, and the state is applied
    // after LevelState::Prepare.
    isNeedSync = IsInBattle();
    if (!isNeedSync)
        ReturnToMatch();  // The ActGate delivers the state again when the tanks exist.
    else if (GetLevelMultiplayer()->IsTargeting())
        SyncIfNeeded();
}

void MultiplayerManager::SyncIfNeeded() {
    const LevelMultiplayer* level = GetLevelMultiplayer();
    // The order of these checks matters: LastSyncMessage may be read only when isNeedSync is set,
    // because TakeSync stores the message before it sets the flag. Clearing the flag before Sync
    // makes sure that a state is applied once.
    if (level && isNeedSync && !level->GetShots().IsWaiting(LastSyncMessage->RoundNumber)) {
        isNeedSync = false;
        Sync();
    }
}

int MultiplayerManager::GetWaitingRound() const {
    // 0 means that no state is waiting. With a state of round 7 pending the result is 7, and after
    // Sync it is 0 again.
    return isNeedSync ? LastSyncMessage->RoundNumber : 0;
}

void MultiplayerManager::ReturnToMatch() {
    // A pending StartMatch would put the game back to GameState::Versus, and the timer for the
    // ground would start a new search.
    Scheduler::Instance().UnscheduleAllMethodForTarget(this);
    // Stays set until Sync has used it, since SyncTank and the creation of effects depend on it.
    WasReturnInMultiplayerGame = true;
    TakeMap(LastSyncMessage->MapInfo);
    LevelManager::Instance().currentLevelType = LevelType::Multiplayer;
    GameManager::Instance().SetCurrentGameState(GameState::Game);
}

// The tanks exist in the frame after LevelState::Prepare. Only then can waiting acts be handled.
void MultiplayerManager::Level_OnLevelStateChanged(LevelState state, LevelState previous) {
    if (state == LevelState::Prepare)
        Scheduler::Instance().CallMethodWithDelay(
            this, [this] { _gate->BeginBattle(); }, 0);
    // Applies the stored state once a match that was entered through ReturnToMatch has left
    // LevelState::Prepare. A match begun in the normal way doesn't need this.
    if (WasReturnInMultiplayerGame && previous == LevelState::Prepare)
        Scheduler::Instance().CallMethodWithDelay(
            this, [this] { SyncIfNeeded(); }, 0);
}

void MultiplayerManager::Sync() {
    LevelMultiplayer* level = GetLevelMultiplayer();
    // The master's own state is the one that counts, so it never takes over another.
    if (AmIMasterPlayer() || !level || !LastSyncMessage)
        return;
    // Must run before anything is overwritten, or the two states would already be equal and the
    // log would show no difference.
    NoteDifference(*level);
    const SyncMessage message = *LastSyncMessage;
    TerrainManager& ground = TerrainManager::Instance();
    // Shots are calculated on both devices, so the seeds have to be the same before the next one.
    level->RandomSeeds = message.RandomSeeds;
    ground.UpdateTerrain(message.StartTerrainPoints);
    level->CounterID = message.CounterID;
    BonusManager::Instance().CounterID = message.BonusCounterID;
    for (const MultiplayerTankInfo& info : message.TanksInfo)
        SyncTank(info, *level);
    // If the master is in round 6 and this device in round 5, it jumps to the master's turn. If
    // both are in round 5 and the player is targeting, only ground, tanks, seeds and counters are
    // corrected, and the local state goes on.
    if (WasReturnInMultiplayerGame || level->GetCurrentLevelState() == LevelState::WaitSync ||
        message.RoundNumber > level->GetRoundNumber())
        CatchUp(*level);
    if (!level->IsTimerActive())
        level->SetTimerActive(true);
    // The flag is cleared only here, after SyncTank and the condition above have read it. Effects
    // are created just on a return, because a device that stayed in the match has them from its
    // own shots.
    if (std::exchange(WasReturnInMultiplayerGame, false))
        for (const MultiplayerEffectOnTerrainInfo& info : message.EffectOnTerrainInfos)
            CreateEffectOnTerrain(info, ground.currentTerrain->GetOwner());
    OnSync();
}

void MultiplayerManager::SyncTank(const MultiplayerTankInfo& info, LevelMultiplayer& level) const {
    Tank* tank = level.GetTankByID(info.DriverID);
    if (!tank)
        return;
    // The tank died while this device wasn't watching. This is checked before the health is
    // overwritten below.
    if ((WasReturnInMultiplayerGame || level.IsWasPauseOnCurrentTargeting()) && info.HP <= 0 &&
        tank->IsAlive())
        tank->SetDeathOnStart();
    // A tank that is ahead keeps its position and fuel, or it would jump back under the player's
    // hands. Its health is still taken from the master.
    if (!IsAhead(*tank)) {
        tank->GetOwner().Get<TankOnline>().ForceHandleTankTransform(info.TankTransform.Position,
                                                                    info.TankTransform.EulerAngles);
        tank->GetEngine().SetGasTankVolume(info.Fuel);
    }
    tank->ChangeForciblyHealthPoints(info.HP);
}

// Logs for tests how much the match differs between the two devices. If both have calculated the same, all
// values are 0.
void MultiplayerManager::NoteDifference(const LevelMultiplayer& level) const {
    const std::vector<Vec2>& own = TerrainManager::Instance().currentTerrain->startTerrainPoints;
    const std::vector<Vec2>& masters = LastSyncMessage->StartTerrainPoints;
    float ground = 0;
    for (std::size_t i = 0; i < own.size(); ++i)
        ground = std::max(ground, (own[i] - masters[i]).GetLength());
    float tanks = 0;
    int health = 0;
    for (const MultiplayerTankInfo& info : LastSyncMessage->TanksInfo)
        if (const Tank* tank = level.GetTankByID(info.DriverID)) {
            const Vec3 way = tank->GetTransform().GetWorldPosition() - info.TankTransform.Position;
            // The remainder gives the shorter way round the circle: 359 and 1 degrees differ by 2,
            // not by 358.
            const float turn = std::abs(std::remainder(
                tank->GetTransform().GetWorldRotation() - info.TankTransform.EulerAngles.z, 360.0f));
            // One number covers both distance and angle, whichever is larger: a tank 0.5 units
            // away and turned by 2 degrees counts as 2.
            tanks = std::max(tanks, IsAhead(*tank) ? 0 : std::max(way.GetFlat().GetLength(), turn));
            health = std::max(health, std::abs(tank->GetHealthPoints() - info.HP));
        }
    Journal::Write("online", "Sync",
                   {{"round", LastSyncMessage->RoundNumber},
                    {"ownRound", level.GetRoundNumber()},
                    {"ground", ground},
                    {"tanks", tanks},
                    {"health", health}});
}

// Brings this match to the turn that the other device has reached.
void MultiplayerManager::CatchUp(LevelMultiplayer& level) const {
    // The round is set before the state, so whatever reacts to the new state already sees the
    // right round.
    level.SetRoundNumber(LastSyncMessage->RoundNumber);
    // The state travels as a number, so both devices must number LevelState in the same way.
    level.SetCurrentLevelState(LevelState(LastSyncMessage->LevelState));
    level.SetTimerActive(true);
    level.SetCurrentTimerTime(float(LastSyncMessage->TimeMessage.currentTimerTime));
    // The master decides about crates, so a drop still scheduled here for the abandoned turn must
    // not go on.
    Scheduler::Instance().UnscheduleTask(BonusManager::Instance().EventBoxDroppedTask);
}

void MultiplayerManager::CreateEffectOnTerrain(const MultiplayerEffectOnTerrainInfo& info,
                                               SceneObject& parent) const {
    const auto found = std::ranges::find(
        effectOnTerrainPrefabs, WeaponOnTerrainType(info.WeaponOnTerrainType),
        [](const Template<EffectOnTerrain>& effect) { return effect->weaponOnTerrainType; });
    // A type without a prefab is skipped, and the remaining effects are still created.
    if (found == effectOnTerrainPrefabs.end())
        return;
    EffectOnTerrain& effect = Instantiate(**found, parent);
    effect.GetTransform().SetWorldPosition(info.Position);
    if (const LevelMultiplayer* level = GetLevelMultiplayer())
        effect.AddWeaponsOnTerrain(level->GetTankByID(info.OwnerDriverID));
    // The effect keeps its age: one laid in round 3 still counts from round 3 when it is created
    // here in round 6.
    effect.StartRound = info.StartRound;
}

void MultiplayerManager::CreateBonusBox(const BoxInfoMessage& info, SceneObject& parent) const {
    const auto found = std::ranges::find(bonusBoxPrefabs, BonusType(info.Type),
                                         [](const Template<BonusBox>& box) { return box->bonusType; });
    if (found != bonusBoxPrefabs.end())
        Instantiate(**found, parent).GetTransform().SetWorldPosition(info.Position);
}

void MultiplayerManager::HandleLeaveMatchMessage(const MultiplayerEventMessageLeavingMatch& message) {
    if (LevelManager::Instance().currentLevelType != LevelType::Multiplayer)
        return;
    // The opponent has left before the match began on this device, so this device searches for another one.
    if (WebsocketsManager::Instance().IsSearching()) {
        // Without this, the timer that waits for the ground could start a second search later.
        ForgetMatch();
        return WebsocketsManager::Instance().SearchAgain();
    }
    LevelMultiplayer* level = GetLevelMultiplayer();
    // The call repeats itself frame by frame until there are tanks. The message is copied into the
    // lambda, because the reference won't outlive this call.
    if (level && level->tanks.empty()) {  // Waits for the next frame, in which the tanks are created.
        Scheduler::Instance().CallMethodWithDelay(
            this, [this, message] { HandleLeaveMatchMessage(message); }, 0);
        return;
    }
    Tank* deserter = level ? level->GetTankByID(message.deserterId) : nullptr;
    // If the message names no tank of this level or belongs to another match, it is treated like a
    // lost connection. Otherwise the opponent's tank dies and the level itself goes on to its end.
    if (!deserter || !CurrentMatch || message.match.id != CurrentMatch->id)
        return HandleDisconnectMatchMessage();
    level->ForceTankDeath(*deserter);
}

void MultiplayerManager::HandleDisconnectMatchMessage() {
    const GameState state = GameManager::Instance().GetCurrentGameState();
    // In the menu or on the result screen there is nothing to interrupt, so the player isn't told.
    if (LevelManager::Instance().currentLevelType != LevelType::Multiplayer || state == GameState::Menu ||
        state == GameState::Result)
        return ForgetMatch();
    if (IsDecided())
        return;
    // The popup is answered later, when this object or the game may no longer exist, so both are
    // checked before the match is left.
    UniversalPopup::Tell(NoPopupType::NoNetwork, AnalyticsKeys::PopupShowReasonBreakMultiplayerGame,
                         [self = Ref<MultiplayerManager>(this)] {
                             if (self && GameManager::InstanceIfExist())
                                 self->LeaveBrokenMatch();
                         });
}

// Whether the match is decided, so that it needs no connection any more.
bool MultiplayerManager::IsDecided() const {
    const LevelMultiplayer* level = GetLevelMultiplayer();
    // Relies on the order of LevelState: PreFinish and all values after it count as decided. A new
    // state has to be placed accordingly.
    return GameManager::Instance().GetCurrentGameState() == GameState::Result ||
           (level && level->GetCurrentLevelState() >= LevelState::PreFinish);
}

void MultiplayerManager::LeaveBrokenMatch() {
    // The last shot may have decided the match while the popup was open. Then the player sees the result.
    if (IsDecided())
        return;
    // The finish event needs the level, so it is sent before the change to the menu. Without a
    // level, the game goes to the menu without an event.
    if (const LevelMultiplayer* level = GetLevelMultiplayer()) {
        BattleFinish finish = level->GetBattleFinish("disconnected");
        finish.battleId = CurrentMatch ? CurrentMatch->id : "";
        Level::SendLevelFinishEvent(finish);
    }
    GameManager::Instance().SetCurrentGameState(GameState::Menu);
}

// Acts may be lost while the game is in the background, so this device asks the master for the state.
void MultiplayerManager::GameManager_OnGameFocus(bool hasFocus) {
    if (hasFocus)
        SendPlayerOnlineInfo(true);
}

void MultiplayerManager::SendPlayerOnlineInfo(bool isOnline) const {
    const MultiplayerEventPlayer* player = GetPlayer();
    // While AllPlayers has no entry for this device, there is no match to ask about, and gaining
    // focus sends nothing.
    if (!player)
        return;
    PlayerOnlineMessage message;
    message.UserID = player->id;
    message.IsOnline = isOnline;
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::PlayerOnline, message);
}

}
