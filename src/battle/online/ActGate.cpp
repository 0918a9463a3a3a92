#include "battle/online/ActGate.h"

#include "battle/BonusManager.h"
#include "battle/online/LevelMultiplayer.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/online/WebsocketsManager.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Log.h"
#include "engine/device/SteadyClock.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/GameManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

/// The parts of an act that the gate checks.
struct ActGate::Claim {
    std::optional<std::string> player = {};  ///< The player whom the act is about.
    std::optional<int> round = {};
    bool isPossible = true;  ///< Whether everything that the act names exists and fits this match.

    template<typename Message>
    static Claim Read(const Yaml& act) {
        return Of(Json::Deserialize<Message>(act));
    }

    static Claim Of(const BarrelTransformMessage& barrel) { return {barrel.DriverID}; }
    static Claim Of(const TapActivationMessage& tap) { return {tap.DriverID}; }
    static Claim Of(const TimeMessage& time) { return {.round = time.roundNumber}; }
    static Claim Of(const EmojiMessage& emoji) { return {emoji.DriverID}; }
    static Claim Of(const MapInfoMessage&) { return {}; }
    static Claim Of(const GeneralFireMessage& approval);
    static Claim Of(const TankHealthPointsMessage& health) { return {health.DriverID}; }
    static Claim Of(const GetBoxInfoMessage& gift) { return {gift.driverID}; }
    static Claim Of(const PlayerOnlineMessage& back) { return {back.UserID}; }
    static Claim Of(const FireMessage& fire);
    static Claim Of(const BoxInfoMessage& box);
    static Claim Of(const SyncMessage& state);
    static Claim Of(const MovementStateChangeMessage& move);
    static Claim Of(const ShootingInfoMessage& caption);
};

struct ActGate::Rule {
    // Who may send the act.
    enum From {
        Master,
        Owner,  // The player whom the act is about.
    };
    // When the act is accepted.
    enum When {
        Always,
        BeforeBattle,
        InBattle,
        InTurn,  // Until the shot of the turn whose number the act contains.
        // The act is the state of the match, and begins its turn on this device. Accepted until the shot of
        // that turn, and a second time only if this device has asked for it.
        AsState,
        InOwnTurn,  // In the turn of the player whom the act is about, until the shot.
        AsShot,     // The act is a player's shot. Accepted in that player's turn, which it ends.
        AfterShot,  // After the shot of the player whom the act is about, until the next shot.
    };
    static constexpr int Any = std::numeric_limits<int>::max();

    MultiplayerEventCodes code;
    From from;
    When when;
    int mostInRound;
    /// On average. After an interruption, the acts of the last LongestSilence seconds may come at once.
    double mostPerSecond;
    Claim (*read)(const Yaml& act);
};

// For a new act, add a description in content/settings/MatchMessages.yaml, a line here, and a Claim::Of for
// its record. If this device answers the act, the answers must stay well below the allowance in
// server/limiter.js: the answer to PlayerOnline is the whole state of the match.
// clang-format off
const ActGate::Rule ActGate::Rules[] = {
    //  Message                                  Sender        Time                Most a round Most a second
    {MultiplayerEventCodes::Map,                 Rule::Master, Rule::BeforeBattle, 1,           1,   Claim::Read<MapInfoMessage>},
    {MultiplayerEventCodes::Sync,                Rule::Master, Rule::AsState,      1,           1,   Claim::Read<SyncMessage>},
    {MultiplayerEventCodes::StartTimer,          Rule::Master, Rule::InTurn,       Rule::Any,   2,   Claim::Read<TimeMessage>},
    {MultiplayerEventCodes::GeneralFire,         Rule::Master, Rule::AsShot,       1,           1,   Claim::Read<GeneralFireMessage>},
    {MultiplayerEventCodes::HealthPoints,        Rule::Master, Rule::InBattle,     Rule::Any,   50,  Claim::Read<TankHealthPointsMessage>},
    {MultiplayerEventCodes::BonusBox,            Rule::Master, Rule::InBattle,     10,          1,   Claim::Read<BoxInfoMessage>},
    {MultiplayerEventCodes::GetBonusBox,         Rule::Master, Rule::InBattle,     Rule::Any,   1,   Claim::Read<GetBoxInfoMessage>},
    {MultiplayerEventCodes::MovementStateChange, Rule::Owner,  Rule::InOwnTurn,    2000,        50,  Claim::Read<MovementStateChangeMessage>},
    {MultiplayerEventCodes::Fire,                Rule::Owner,  Rule::AsShot,       1,           1,   Claim::Read<FireMessage>},
    {MultiplayerEventCodes::TapActivation,       Rule::Owner,  Rule::AfterShot,    20,          2,   Claim::Read<TapActivationMessage>},
    {MultiplayerEventCodes::BarrelTransform,     Rule::Owner,  Rule::InBattle,     Rule::Any,   4,   Claim::Read<BarrelTransformMessage>},
    {MultiplayerEventCodes::Emoji,               Rule::Owner,  Rule::InBattle,     Rule::Any,   3,   Claim::Read<EmojiMessage>},
    {MultiplayerEventCodes::ShootingInfo,        Rule::Owner,  Rule::InBattle,     Rule::Any,   0.5, Claim::Read<ShootingInfoMessage>},
    {MultiplayerEventCodes::PlayerOnline,        Rule::Owner,  Rule::Always,       Rule::Any,   0.2, Claim::Read<PlayerOnlineMessage>},
};
// clang-format on

namespace {

constexpr double LongestSilence = 30;  // Seconds. The server closes silent connections earlier.
constexpr double ShortestRound = 2;
// Acts that are stored until the tanks exist. The server never delivers so many at once.
constexpr std::size_t MostEarlyActs = 1000;
constexpr std::size_t MostCrates = 50;

bool IsInOnlineBattle() {
    const GameState state = GameManager::Instance().GetCurrentGameState();
    return (state == GameState::Game || state == GameState::Versus) &&
           MultiplayerManager::Instance().GetLevelMultiplayer();
}

// Returns the state of the match while a team aims in this turn. The left team has the odd turns.
LevelState GetTurnOfRound(int round) {
    return round % 2 == 1 ? LevelState::FirstTeamTargeting : LevelState::SecondTeamTargeting;
}

/// Returns the state of the match while this player aims, or nothing if the player isn't in this match.
std::optional<LevelState> GetTurnOfPlayer(const std::string& id) {
    const std::vector<MultiplayerEventPlayer>& players = MultiplayerManager::Instance().AllPlayers;
    const auto player = std::ranges::find(players, id, &MultiplayerEventPlayer::id);
    if (player == players.end())
        return {};
    return GetTurnOfRound(1 + int(player - players.begin()));
}

/// Returns the ground of the online battle, or null outside of one.
const TerrainBase* FindGroundOfBattle() {
    return IsInOnlineBattle() ? TerrainManager::Instance().currentTerrain.Get() : nullptr;
}

bool IsOverGround(const Vec3& place) {
    const TerrainBase* ground = FindGroundOfBattle();
    return !ground || (place.x >= ground->leftBorder && place.x <= ground->rightBorder);
}

// Whether the points can be the ground of this match. Explosions change only their height, and only within
// limits: higher points would make the edges of craters very long and slow to calculate.
bool IsSameGround(const std::vector<Vec2>& points) {
    const TerrainBase* ground = FindGroundOfBattle();
    const auto canBe = [&](Vec2 told, Vec2 own) {
        return told.x == own.x && told.y >= ground->bottom && told.y <= ground->topLimitDestroy;
    };
    return !ground || std::ranges::equal(points, ground->startTerrainPoints, canBe);
}

}

ActGate::Claim ActGate::Claim::Of(const FireMessage& fire) {
    return {fire.DriverID, fire.RoundNumber,
            CharacterManager::HasWeapon(WeaponType(fire.WeaponType)) && IsOverGround(fire.Position)};
}

ActGate::Claim ActGate::Claim::Of(const GeneralFireMessage& approval) {
    Claim claim = Of(approval.FireMessage);
    claim.isPossible &= IsOverGround(approval.MasterPosition);
    return claim;
}

ActGate::Claim ActGate::Claim::Of(const BoxInfoMessage& box) {
    return {
        .player = box.isRegular ? std::optional(box.driverID.value_or("")) : std::nullopt,
        .isPossible = IsOverGround(box.Position) && BonusManager::Instance().bonusBoxes.size() < MostCrates};
}

ActGate::Claim ActGate::Claim::Of(const SyncMessage& state) {
    const auto isPlaced = [](const MultiplayerTankInfo& tank) {
        return IsOverGround(tank.TankTransform.Position);
    };
    return {.round = state.RoundNumber,
            .isPossible =
                state.RoundNumber > 0 && LevelState(state.LevelState) == GetTurnOfRound(state.RoundNumber) &&
                IsSameGround(state.StartTerrainPoints) && std::ranges::all_of(state.TanksInfo, isPlaced)};
}

ActGate::Claim ActGate::Claim::Of(const MovementStateChangeMessage& move) {
    return {.player = move.DriverID, .isPossible = IsOverGround(move.Position)};
}

// Accepts only names of weapons as captions, so that players can't send strangers any text they like.
ActGate::Claim ActGate::Claim::Of(const ShootingInfoMessage& caption) {
    const auto isNamed = [&](WeaponType type) {
        const GUIWeapon* weapon =
            type == WeaponType::None ? nullptr : ContentManager::Instance().GetWeaponByType(type);
        return weapon && weapon->GetWeaponName() == caption.WeaponNameKey;
    };
    return {.player = caption.DriverID, .isPossible = std::ranges::any_of(ValuesOf<WeaponType>(), isNamed)};
}

void ActGate::ExpectMatch() {
    *this = {};
    _stage = MultiplayerManager::Instance().AmIMasterPlayer() ? Stage::NoTanks : Stage::NoGround;
    _openSince = SteadyClock::Now();
}

void ActGate::BeginBattle() {
    if (_stage != Stage::NoTanks)
        return;
    _stage = Stage::Battle;
    for (const auto& [message, packet] : std::exchange(_earlyActs, {}))
        Receive(message, packet);
}

void ActGate::ForgetMatch() {
    *this = {};
}

void ActGate::NoteSent(MultiplayerEventCodes code) {
    const MultiplayerManager& match = MultiplayerManager::Instance();
    if (code == MultiplayerEventCodes::PlayerOnline)
        ++_statesAskedFor;
    const bool isShot = code == MultiplayerEventCodes::Fire || code == MultiplayerEventCodes::GeneralFire;
    if (isShot && match.AmIMasterPlayer())
        OpenRound(match.GetLevelMultiplayer()->GetRoundNumber() + 1);
}

void ActGate::OpenRound(int round) {
    if (round <= _openRound)
        return;
    _openRound = round;
    _openSince = SteadyClock::Now();
}

// After an interruption many acts come at once: the ground, the first turn and a shot. Those for tanks that
// don't exist yet are judged later, by BeginBattle.
void ActGate::Receive(const ActMessage& message, const std::string& packet) {
    if (_stage == Stage::NoTanks) {
        if (_earlyActs.size() == MostEarlyActs)
            return Refuse(message.key, ActVerdict::TooMany);
        _earlyActs.emplace_back(message, packet);
        return;
    }
    const ActVerdict verdict = Judge(message.key, packet);
    if (verdict == ActVerdict::Late)
        return;
    if (verdict != ActVerdict::Due)
        return Refuse(message.key, verdict);
    // A state that brings the player back into a match is judged again when there is a ground to compare it
    // with.
    if (_stage == Stage::NoTanks && message.key == int(MultiplayerEventCodes::Sync))
        _earlyActs.emplace_back(message, packet);
    WebsocketsManager::OnEventCall(message.key, message, packet);
}

ActVerdict ActGate::Judge(int key, const std::string& packet) {
    const Rule* rule = std::ranges::find(Rules, MultiplayerEventCodes(key), &Rule::code);
    const std::optional<Yaml> act = WebsocketsManager::ReadValidMessage(packet, "act");
    if (rule == std::end(Rules) || !act)
        return ActVerdict::Nonsense;
    const MultiplayerManager& match = MultiplayerManager::Instance();
    if (!match.GetPlayer())
        return ActVerdict::Late;

    const Claim claim = rule->read(*act);
    if (rule->from == Rule::Master ? match.AmIMasterPlayer() : claim.player == match.GetPlayerId())
        return ActVerdict::WrongSender;
    if (!claim.isPossible || (claim.player && !GetTurnOfPlayer(*claim.player)))
        return ActVerdict::Impossible;
    if (_stage != Stage::Battle || !IsInOnlineBattle())
        return JudgeOutsideBattle(*rule, claim);
    if (const ActVerdict verdict = JudgeTime(*rule, claim); verdict != ActVerdict::Due)
        return verdict;

    const int round = claim.round.value_or(_openRound);
    const ActVerdict verdict = Count(*rule, round);
    if (verdict != ActVerdict::Due)
        return verdict;
    if (round < _openRound)
        return ActVerdict::Late;
    if (rule->when == Rule::AsState)
        OpenRound(round);
    if (rule->when == Rule::AsShot)
        OpenRound(round + 1);
    return verdict;
}

// Outside of a battle two acts are accepted: the ground begins a battle, and the state of the match brings
// the player back into a running one, unless the player is looking for another opponent.
ActVerdict ActGate::JudgeOutsideBattle(const Rule& rule, const Claim& claim) {
    const bool isWaiting = _stage == Stage::NoGround;
    const bool isBeginning = rule.when == Rule::BeforeBattle && isWaiting;
    const bool isReturn = rule.when == Rule::AsState && !WebsocketsManager::Instance().IsSearching();
    if (MultiplayerManager::IsInBattle() || (!isBeginning && !isReturn))
        return isWaiting && rule.when != Rule::Always ? ActVerdict::WrongTime : ActVerdict::Late;
    *this = {};
    _stage = Stage::NoTanks;
    _openRound = claim.round.value_or(1);
    _openSince = SteadyClock::Now();
    return ActVerdict::Due;
}

// Acts about earlier turns pass this check, because Judge has to count them before it ignores them.
ActVerdict ActGate::JudgeTime(const Rule& rule, const Claim& claim) const {
    const int round = claim.round.value_or(_openRound);
    const auto isOwn = [&](int turn) { return GetTurnOfPlayer(*claim.player) == GetTurnOfRound(turn); };
    const auto dueIf = [](bool isDue, ActVerdict otherwise) { return isDue ? ActVerdict::Due : otherwise; };
    switch (rule.when) {
        case Rule::BeforeBattle:
            return ActVerdict::Repeated;
        case Rule::InTurn:
        case Rule::AsState:
            // The other device can't be more turns ahead than fit into the time that has passed.
            return dueIf(round - _openRound <= (SteadyClock::Now() - _openSince) / ShortestRound,
                         ActVerdict::WrongTime);
        case Rule::InOwnTurn:  // Late acts are normal: a tank may come to a stop after it has fired.
            return dueIf(isOwn(round), round > 1 ? ActVerdict::Late : ActVerdict::WrongTime);
        case Rule::AsShot:
            return dueIf(round <= _openRound && isOwn(round), ActVerdict::WrongTime);
        case Rule::AfterShot:
            if (round == 1)
                return ActVerdict::WrongTime;
            return dueIf(isOwn(round - 1), ActVerdict::Late);
        default:
            return ActVerdict::Due;
    }
}

ActVerdict ActGate::Count(const Rule& rule, int round) {
    Tally& tally = _tallies[rule.code];
    if (round < tally.round)
        return ActVerdict::WrongTime;
    const double now = SteadyClock::Now();
    const double busyUntil = std::max(tally.busyUntil, now - LongestSilence) + 1 / rule.mostPerSecond;
    if (busyUntil > now)
        return ActVerdict::TooMany;
    const int before = round == tally.round ? tally.inRound : 0;
    if (before >= rule.mostInRound) {
        if (rule.when != Rule::AsState || _statesAskedFor == 0)
            return ActVerdict::Repeated;
        --_statesAskedFor;
    }
    tally = {round, before + 1, busyUntil};
    return ActVerdict::Due;
}

// Logs only the first refused act: a device that sends one usually sends many.
void ActGate::Refuse(int key, ActVerdict verdict) {
    if (!std::exchange(_hasRefused, true))
        Log::Info(
            "The other device of the match sends messages that are refused. The first one has the key " +
            std::to_string(key) + ": " + std::string(NameOf(verdict)));
    OnRefused(key, verdict);
}

}
