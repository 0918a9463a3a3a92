/*
 * Runs an online match in which both devices play out the same turns by themselves and are kept in
 * step by messages and shared random seeds. When a turn begins, the random numbers are seeded, the
 * timer starts, the master sends the time and the whole state of the match, and one frame later
 * the acts that came early are carried out. A turn ends with a shot or when its time is over.
 * After the shot, EnableTargeting waits for the tanks to land before it begins the next turn.
 * Incoming acts go to OnlineShots first; only the time and emojis are handled here.
 */
#include "battle/online/LevelMultiplayer.h"

#include "battle/BattleWindow.h"
#include "battle/BonusManager.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/MatchRandom.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/OnlineShots.h"
#include "battle/online/TankOnline.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/overlays/EmojiSkeletonAnimation.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"
#include "engine/device/SteadyClock.h"
#include "foundation/CustomDebug.h"
#include "foundation/CustomPlayerPrefs.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/extensions/TimeSpanExtension.h"
#include "foundation/kinds/LevelState.h"
#include "gameflow/GameManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(LevelMultiplayer)

namespace {

constexpr double LongestLanding = 5;  // Seconds after which thrown tanks count as landed.
// Seconds without a new state after which the match counts as broken.
constexpr float LongestStandstill = 90;

MultiplayerManager& GetManager() {
    return MultiplayerManager::Instance();
}

bool AmIMaster() {
    return GetManager().AmIMasterPlayer();
}

}

LevelMultiplayer::LevelMultiplayer() : _shots(std::make_unique<OnlineShots>(*this)) {}

// Defined where OnlineShots.h is included, because a unique_ptr can delete only a complete type.
LevelMultiplayer::~LevelMultiplayer() = default;

void LevelMultiplayer::OnEnable() {
    Level::OnEnable();
    Listen(WebsocketsManager::OnEventCall, &LevelMultiplayer::WebsocketsManager_OnEventCall);
    Listen(GameManager::OnGamePause, &LevelMultiplayer::GameManager_OnGamePause);
    Listen(
        OnApplyHit, [this](const AchivementInfo&) { _shots->NoteHit(); });
    Listen(OnExplode, [this](const DamageInfo&) { _shots->NoteHit(); });
}

void LevelMultiplayer::OnFrame() {
    _shots->ApplyReceivedHealth();
    _reports.turnEventData.Time += Time::Delta();
    _standstill += Time::RealDelta();
    // ChangeLevelStateOldNew sets the counter back at each change of state. It is also set back
    // here, so that a broken match is reported once and not again in each following frame.
    if (_standstill > LongestStandstill) {
        _standstill = 0;
        GetManager().HandleDisconnectMatchMessage();
    }
    if (IsTimerActive())
        UpdateTimer(Time::Delta());
}

// Uses the general random numbers, because the MatchRandom of a match is itself made from these
// seeds.
std::vector<int> LevelMultiplayer::GenerateRandomSeeds() {
    std::vector<int> seeds(START_RANDOM_SEED_COUNT);
    std::ranges::generate(seeds, [] { return Random::Range(-10000, 10000); });
    return seeds;
}

// May be null, for which CloseTurn checks.
Tank* LevelMultiplayer::GetPlayerTank() const {
    return GetTankByID(GetManager().GetPlayerId());
}

// Players take turns in joining the teams: numbers 0 and 2 get the first team, 1 and 3 the second.
// ActGate derives from the same order whose turn it is, so both places have to change together.
void LevelMultiplayer::FillListTankTypes() {
    const std::vector<MultiplayerEventPlayer>& players = GetManager().AllPlayers;
    for (std::size_t i = 0; i < players.size(); ++i)
        CreateTankOf(players[i], i % 2 == 1);
}

void LevelMultiplayer::CreateTankOf(const MultiplayerEventPlayer& player, bool isSecondTeam) {
    const PregameInfoMessage& info = player.info;
    Tank& tank = CreateTank(*CharacterManager::Instance().TankByType(TankType(info.TankType)), player.id,
                            isSecondTeam, GetTankPosition(!isSecondTeam), false);
    tank.SetNickname(MultiplayerManager::GetShownName(info));
    std::vector<WeaponBarInfo> weapons;
    // The lists come from a message and may differ in length, so only complete pairs are read.
    // With three types and two levels, the third type is dropped. Unknown types are skipped
    // together with their level.
    for (std::size_t i = 0; i < std::min(info.WeaponTypes.size(), info.WeaponLevels.size()); ++i)
        if (const WeaponType type = WeaponType(info.WeaponTypes[i]); CharacterManager::HasWeapon(type))
            weapons.emplace_back(type, info.WeaponLevels[i]);
    tank.SetAvailableWeapons(weapons, -1);
    tank.newWeaponTypes = ProgressManager::Instance().GetNewOpenNotPlayedWeapons();
    tank.SetCurrentTankLevel(info.TankLevel);
    tank.InitializeTank();
    // Fire, GoOnWithTurn and BeginNextTurn call TankOnline::Of for the tanks of the match, so a
    // tank can't do without this component.
    tank.GetOwner().Add<TankOnline>();
}

void LevelMultiplayer::SetCurrentLevelState(LevelState state) {
    Level::SetCurrentLevelState(state);
    // Goes on only if the level has really entered the aiming state. Otherwise the timer would
    // run, and a state would be sent, for a turn that hasn't begun.
    if (!IsTargetingState(state) || GetCurrentLevelState() != state)
        return;
    // The timer has to start before SendSync, because DescribeMatch writes into the message
    // whether it is active.
    SetTimerActive(true);
    SendSync();
}

void LevelMultiplayer::ChangeLevelStateOldNew(LevelState previous, LevelState state) {
    if (state == LevelState::Prepare) {
        // Both devices take the master's list, never their own, so that equal round numbers lead
        // to equal seeds.
        RandomSeeds = GetManager().GetMasterPlayer()->info.RandomSeeds;
        SetRandom(MatchRandom(RandomSeeds.front()));
    }
    if (IsTargetingState(state))
        SeedRandom();  // Both devices have to choose the same random wind.
    Level::ChangeLevelStateOldNew(previous, state);
    _wasPaused = false;
    _standstill = 0;
    if (IsTargetingState(state)) {
        // Stays false until GoOnWithTurn has caught up with the waiting acts.
        _hasTurnBegun = false;
        Run(GoOnWithTurn());
    }
    // Only one of the two devices reports the end to the server.
    if (state == LevelState::Finish && AmIMaster())
        WebsocketsManager::Instance().SendMatchFinishEvent();
}

// Carries out the acts of this turn that have arrived before the turn began on this device.
Task<> LevelMultiplayer::GoOnWithTurn() {
    // By the next frame, the call that changed the state has returned, and the timer of the turn
    // is running.
    co_await NextFrame();
    GetManager().SyncIfNeeded();
    _shots->NotePlaces();
    for (const Ref<Tank>& tank : tanks)
        TankOnline::Of(*tank).GoOnWithTurn();
    _hasTurnBegun = true;
    // The shot comes last because it ends the turn: the tanks have to go on with their own waiting
    // acts first.
    _shots->FireWaiting();
}

// Begins the next turn when thrown tanks have landed and set off the mines there. Otherwise the tanks would
// stand in different places on the two devices.
void LevelMultiplayer::EnableTargeting() {
    Run(BeginNextTurn());
}

Task<> LevelMultiplayer::BeginNextTurn() {
    // The shot has flattened the peaks that its tank had driven over, perhaps also below the tank.
    for (const Ref<Tank>& tank : tanks)
        if (tank && tank->IsAlive() && TankOnline::Of(*tank).IsAtRest() && tank->GetEngine().IsHovering())
            tank->SetFlyAfterExplode(true);
    // A tank that never comes to rest holds up the match only until this time.
    const double end = Time::Now() + LongestLanding;
    const auto isMoved = [](const Ref<Tank>& tank) {
        return tank && tank->IsAlive() && !TankOnline::Of(*tank).IsAtRest();
    };
    // Mines are checked only when all living tanks are at rest, because the second condition isn't
    // evaluated before. If a mine goes off, the loop goes on for another frame, and tanks thrown
    // by it are waited for in turn.
    while ((std::ranges::any_of(tanks, isMoved) || StepOnMines()) && Time::Now() < end)
        co_await NextFrame();
    // The state may have changed during the wait, for example because the match is over. Then no
    // new turn may begin.
    if (GetCurrentLevelState() == LevelState::BonusTime)
        SetCurrentLevelState(GetNextTurn());
}

bool LevelMultiplayer::StepOnMines() const {
    bool isAnyHit = false;
    // The assignment with |= calls SetOffMines for each living tank, even after a hit. A
    // short-circuiting || would skip the remaining tanks.
    for (const Ref<Tank>& tank : tanks)
        if (tank && tank->IsAlive())
            isAnyHit |=
                EffectsOnTerrainManager::Instance().SetOffMines(tank->GetTransform().GetWorldPosition());
    return isAnyHit;
}

void LevelMultiplayer::SetTimerActive(bool isActive) {
    // So the first time message of the next turn comes a full period after its start.
    if (!isActive)
        _currentTimerSyncTime = 0;
    Level::SetTimerActive(isActive);
}

void LevelMultiplayer::UpdateTimer(float deltaTime) {
    SetCurrentTimerTime(GetCurrentTimerTime() + deltaTime);
    _currentTimerSyncTime += deltaTime;
    if (!IsTargeting())
        return;
    // Both devices get here, but SendSyncTimer sends only on the master.
    if (_currentTimerSyncTime >= timerSyncPeriod) {
        SendSyncTimer();
        _currentTimerSyncTime = 0;
    }
    // The delay gives a shot fired at the last moment time to arrive. With a duration of 30 and a
    // delay of 2, for example, the turn would be closed at 32.
    if (GetCurrentTimerTime() >= timerDuration + timerEndDelay)
        CloseTurn();
}

// The time of the turn is over. A player who hasn't fired yet fires now.
void LevelMultiplayer::CloseTurn() {
    if (BattleWindow* window = BattleWindow::Find())
        window->DeactiveHudOnFire();
    // OnFrame calls UpdateTimer only while the timer is active, so the turn isn't closed again in
    // the next frame.
    SetTimerActive(false);
    Tank* player = GetPlayerTank();
    // In the player's own turn this device fires. In the opponent's turn the master changes to a
    // waiting state, while the other device does nothing and relies on the master.
    if (GetCurrentTeam() == &GetPlayerTeam()) {
        if (!player || player->IsReadyForShot())
            return;  // The player has fired already. Only the master's answer is missing.
        player->SetReadyForShot(true);
        MultiplayerFire(*player);
    } else if (AmIMaster()) {
        SetCurrentLevelState(LevelState::MasterWaitAllCancelRound);
    }
}

void LevelMultiplayer::SeedRandom() {
    // Picks the seed by the number of the round, so both devices agree without a message. With 11
    // seeds, round 3 takes the seed at index 3, and round 12 the one at index 2. The list needs at
    // least two seeds, because the remainder is taken by its size minus one.
    LastRandomSeed = RandomSeeds[std::size_t(GetRoundNumber()) % (RandomSeeds.size() - 1)];
    SetRandom(MatchRandom(LastRandomSeed));
}

// Sets the random seed of the turn before and after firing. So the flight is the same on both devices,
// however many random numbers each of them has drawn before.
void LevelMultiplayer::Fire() {
    SeedRandom();
    for (const Ref<Tank>& tank : tanks) {
        if (!tank->IsAlive())
            continue;
        // True for the tanks of the team that isn't firing: when the second team fires, these are
        // the left tanks.
        if (tank->IsRightTank != (GetCurrentTeam() == &secondTeamTanks)) {
            tank->ForceStop();  // Turns the tank with the ground, which may have changed.
            TankOnline::Of(*tank).Settle();
        }
        TankOnline::Of(*tank).RenewBody();
    }
    Level::Fire();
    // Skipped if Level::Fire hasn't led to a shot.
    if (IsShooting())
        SeedRandom();
}

void LevelMultiplayer::MultiplayerFire(Tank& tank) {
    _shots->MultiplayerFire(tank);
}

void LevelMultiplayer::OnDownTap() {
    _shots->Tap();
}

void LevelMultiplayer::WebsocketsManager_OnEventCall(int key, const ActMessage&, const std::string& packet) {
    // ActGate has already checked the sender and the time of the act. OnlineShots gets each act,
    // also those handled below.
    _shots->Take(MultiplayerEventCodes(key), packet);
    switch (MultiplayerEventCodes(key)) {
        case MultiplayerEventCodes::StartTimer:
            TakeTime(WebsocketsManager::ReadAct<TimeMessage>(packet));
            break;
        case MultiplayerEventCodes::Emoji: {
            const auto emoji = WebsocketsManager::ReadAct<EmojiMessage>(packet);
            EventsDispatcher::Instance().CallEmojiButtonPressedEvent(EmojiAnimationType(emoji.EmojiType),
                                                                     emoji.DriverID);
            break;
        }
        default:
            break;
    }
}

void LevelMultiplayer::TakeTime(const TimeMessage& message) {
    // ActGate may be ahead of the screen, so the time of the next turn can arrive while the last
    // shot is still shown. It must not change the timer then.
    if (IsTargeting())
        SetCurrentTimerTime(float(message.currentTimerTime));
}

// Builds the message on both devices but sends it only on the master. SendSync puts the returned
// message into the state of the match.
TimeMessage LevelMultiplayer::SendSyncTimer(const std::optional<std::string>& playerID) const {
    TimeMessage message;
    message.key = int(MultiplayerEventCodes::StartTimer);
    message.playerId = playerID;
    message.time = WebsocketsManager::Instance().GetServerTime();
    message.currentTimerTime = GetCurrentTimerTime();
    message.roundNumber = GetRoundNumber();
    if (AmIMaster())
        WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::StartTimer, message);
    return message;
}

void LevelMultiplayer::SendSync(const std::optional<std::string>& playerID) {
    if (!AmIMaster())
        return;
    CustomDebug::Log("SendSync");
    // The time is sent on its own first, and then once more as a part of the state.
    SyncMessage message = DescribeMatch(SendSyncTimer(playerID));
    message.playerId = playerID;
    WebsocketsManager::Instance().SendAct(MultiplayerEventCodes::Sync, message);
    MultiplayerManager::OnSync();
}

// Takes a snapshot from which the other device can restore the match. The terrain and all tanks
// have to exist.
SyncMessage LevelMultiplayer::DescribeMatch(const TimeMessage& time) const {
    const TerrainManager& ground = TerrainManager::Instance();
    const BonusManager& crates = BonusManager::Instance();
    SyncMessage message;
    message.RandomSeeds = RandomSeeds;
    // ActGate on the other device compares these points with its own ground and refuses the state
    // if they don't fit.
    message.StartTerrainPoints = ground.currentTerrain->startTerrainPoints;
    message.Time = WebsocketsManager::Instance().GetServerTime();
    message.TimeMessage = time;
    // ActGate accepts the state only if this is the aiming state of the team whose round it is:
    // the first team in odd rounds, the second in even ones.
    message.LevelState = int(GetCurrentLevelState());
    message.RoundNumber = GetRoundNumber();
    message.CounterID = CounterID;
    message.BonusCounterID = crates.CounterID;
    message.WasTimerActive = IsTimerActive();
    message.MapInfo.BackgroundType = int(ground.GetCurrentBackgroundType());
    message.MapInfo.KeyFramePropertiesForCurve = ground.keyFramePropertiesForGeneratingCurve;
    for (const Ref<Tank>& tank : tanks) {
        MultiplayerTankInfo& info = message.TanksInfo.emplace_back();
        info.DriverID = info.TankTransform.DriverID = info.BarrelTransform.DriverID = tank->DriverID;
        info.TankTransform.Position = tank->GetTransform().GetWorldPosition();
        info.TankTransform.EulerAngles = {0, 0, tank->GetTransform().GetWorldRotation()};
        info.BarrelTransform.Angle = tank->GetBarrelAngle();
        // The velocity is read from the first weapon, so a tank is described as ready only if
        // there is one.
        info.BarrelTransform.IsReadyForShot = tank->IsReadyForShot() && !GetWeapons().empty();
        if (info.BarrelTransform.IsReadyForShot)
            info.BarrelTransform.Velocity = GetWeapons().front()->GetVelocityVector().GetLength();
        info.HP = tank->GetHealthPoints();
        info.Fuel = tank->GetEngine().gasTankVolume;
    }
    // Effects that no longer exist leave empty references in the list. An effect may also outlast
    // its owner, whose ID is then sent as an empty text.
    for (const Ref<EffectOnTerrain>& effect : weaponsOnTerrain) {
        if (!effect)
            continue;
        MultiplayerEffectOnTerrainInfo& info = message.EffectOnTerrainInfos.emplace_back();
        info.OwnerDriverID = effect->OwnerTank ? effect->OwnerTank->DriverID : "";
        info.WeaponOnTerrainType = int(effect->weaponOnTerrainType);
        info.StartRound = effect->StartRound;
        info.Position = effect->GetTransform().GetWorldPosition();
    }
    // The values are matched to the fields of the record by position, so a change of their order
    // there has to be repeated here.
    for (const Ref<BonusBox>& box : crates.bonusBoxes)
        message.BonusBoxes.push_back(
            {{}, box->ID, {}, box->GetTransform().GetWorldPosition(), int(box->bonusType)});
    return message;
}

// In the background nothing moves on this device, but the turn goes on. So the time of the turn is put
// forward when the player returns.
void LevelMultiplayer::GameManager_OnGamePause(bool isPaused) {
    if (isPaused) {
        if (!IsTargeting())
            SetTimerActive(false);
        _startPauseTime = SteadyClock::Now();
        _wasPaused = true;
        CustomDebug::Log("IsWasPauseOnCurrentTargeting True");
    } else if (IsTargeting()) {
        SetTimerActive(true);
        // Only whole seconds are added: after 12.7 seconds away the timer moves forward by 12. If
        // this exceeds the time of the turn, UpdateTimer closes it in the next frame.
        SetCurrentTimerTime(GetCurrentTimerTime() + float(std::floor(SteadyClock::Now() - _startPauseTime)));
    }
}

std::string LevelMultiplayer::GetBattleId() const {
    return GetManager().CurrentMatch ? GetManager().CurrentMatch->id : "";
}

void LevelMultiplayer::SendLevelStartEvent() {
    using Parameters = AnalyticsKeys::ParametersKeys;
    AnalyticsManager& analytics = AnalyticsManager::Instance();
    // A reference to the parameters that the analytics keep for this event, so entries not set
    // below stay as they are. That is why the tournament's entries are emptied explicitly.
    auto& data = analytics.GetEventParameters(AnalyticsKeys::LEVEL_START);
    data[Parameters::BattleID] = GetBattleId();
    data[Parameters::MatchType] =
        StringExtension::ToLower(StringExtension::PascalToSnakeCase(CustomPlayerPrefs::GetString(GAME_MODE)));
    data[Parameters::TournamentDifficulty] = "";
    data[Parameters::TournamentWave] = "";
    data[Parameters::JoinGame] =
        TimeSpanExtension::ToMMSS(DateTime::Now() - WebsocketsManager::LevelStartTime);
    data[Parameters::PLAYER_TANK] = ContentManager::GetNameTankForAnalytics(GetPlayerTank()->tankType);
    data[Parameters::LevelRandom] = "0";
    analytics.SendEvent(AnalyticsKeys::LEVEL_START, data, FirebaseAndAppmetrica);
    analytics.SendPendingEvents();
}

}
