/*
 * Answers questions about the two teams, the player's tank and the turn, and supplies the match's
 * random numbers. Most answers derive from _currentTeam and from which team contains the player's
 * tank, so both must be kept up to date through their setters. Teams keep dead tanks and may hold
 * empty references, which the searches skip. Enemy selection goes by health at the start of the
 * turn, while the alive counts go by the present state.
 */
#include "battle/LevelTeams.h"

#include "battle/MatchRandom.h"
#include "battle/tanks/Tank.h"
#include "engine/core/Random.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"

#include <algorithm>
#include <limits>

namespace GameFlow {

COMPONENT(LevelTeams)

namespace {

constexpr const char* NoEnemy = "No alive enemy find";

bool Contains(const Team& team, const Tank* tank) {
    // A null tank belongs to no team, even if the team holds an empty reference.
    return std::ranges::any_of(
        team, [&](const Ref<Tank>& member) { return tank && member.Get() == tank; });
}

/// Returns the tank of a team that is nearest to a position and for which isWanted is true, or null. If two
/// are equally near, returns the first one.
Tank* FindNearest(const Team& team, const Vec3& position, bool (*isWanted)(const Tank&)) {
    Tank* nearest = nullptr;
    float shortest = std::numeric_limits<float>::max();
    for (const Ref<Tank>& tank : team) {
        // An empty reference gets the shortest distance so far, which fails the strict comparison
        // below. That keeps isWanted from dereferencing null.
        const float distance =
            tank ? (tank->GetTransform().GetWorldPosition() - position).GetLength() : shortest;
        if (distance < shortest && isWanted(*tank)) {
            nearest = tank.Get();
            shortest = distance;
        }
    }
    return nearest;
}

// A tank destroyed during the current turn still counts here, because this reads the earlier
// health instead of IsAlive.
bool LivedWhenTurnBegan(const Tank& tank) {
    return tank.LastHealthPoints != 0;
}

}

// Constructor and destructor are defined here because the header only forward-declares
// MatchRandom, and unique_ptr needs the complete type to delete it.
LevelTeams::LevelTeams() = default;
LevelTeams::~LevelTeams() = default;

bool LevelTeams::IsHotSeat() const {
    return levelType == LevelType::OneVsOneLevel;
}

bool LevelTeams::IsAgainstBots() const {
    return levelType == LevelType::StoryLevel || levelType == LevelType::VsAILevel ||
           levelType == LevelType::TwoVsTwoLevel || levelType == LevelType::PlayerAndTwoAIVsThreeAI;
}

Tank* LevelTeams::GetPlayerTank() const {
    if (_playerTank)
        return _playerTank.Get();
    // Until a tank is set explicitly, the player's tank is looked up by index; an index beyond the
    // team gives null.
    const auto index = std::size_t(tankNumbrer);
    return index < firstTeamTanks.size() ? firstTeamTanks[index].Get() : nullptr;
}

void LevelTeams::SetPlayerTank(Tank* tank) {
    _playerTank = tank;
}

Tank* LevelTeams::GetCurrentTank() const {
    return IsHotSeat() ? _currentTank.Get() : GetPlayerTank();
}

void LevelTeams::SetCurrentTank(Tank* tank) {
    // Outside hot seat the call has no effect, as GetCurrentTank then follows the player's tank.
    if (IsHotSeat())
        _currentTank = tank;
}

const Team& LevelTeams::GetEnemyTeam() const {
    // Teams are compared by address, so _currentTeam must point to one of this object's own
    // vectors. Before the first turn it is null, and the first team is returned.
    return _currentTeam == &firstTeamTanks ? secondTeamTanks : firstTeamTanks;
}

const Team& LevelTeams::GetPlayerTeam() const {
    // Without a player's tank this falls through to the second team.
    return Contains(firstTeamTanks, GetPlayerTank()) ? firstTeamTanks : secondTeamTanks;
}

bool LevelTeams::IsPlayerStartLeftSide() const {
    return IsHotSeat() || &GetPlayerTeam() == &firstTeamTanks;
}

bool LevelTeams::IsPlayerTankShoot() const {
    const Tank* player = GetPlayerTank();
    return player && _currentTeam == &GetPlayerTeam() && !player->IsReadyForShot();
}

LevelState LevelTeams::GetPlayerTargetingState() const {
    return Contains(firstTeamTanks, GetPlayerTank()) ? LevelState::FirstTeamTargeting
                                                     : LevelState::SecondTeamTargeting;
}

LevelState LevelTeams::GetNextTurn() const {
    // With no current team yet, the first team gets the turn.
    return _currentTeam == &firstTeamTanks ? LevelState::SecondTeamTargeting : LevelState::FirstTeamTargeting;
}

LevelState LevelTeams::GetEnemyTargetingState() const {
    return Contains(firstTeamTanks, GetPlayerTank()) ? LevelState::SecondTeamTargeting
                                                     : LevelState::FirstTeamTargeting;
}

int LevelTeams::AliveInTeamCount(const Team& team) {
    return int(std::ranges::count_if(
        team, [](const Ref<Tank>& tank) { return tank && tank->IsAlive(); }));
}

Tank* LevelTeams::GetFirstAlive(const Team& team) {
    const auto first =
        std::ranges::find_if(team, [](const Ref<Tank>& tank) { return tank && tank->IsAlive(); });
    return first == team.end() ? nullptr : first->Get();
}

bool LevelTeams::IsTeamReady(const Team& team) {
    // Dead tanks and empty references don't hold up the team, so a team with nobody alive counts
    // as ready.
    return std::ranges::all_of(
        team, [](const Ref<Tank>& tank) { return !tank || !tank->IsAlive() || tank->IsReadyForShot(); });
}

Tank* LevelTeams::GetTankByID(const std::string& driverId) const {
    for (const Ref<Tank>& tank : tanks)
        if (tank && tank->DriverID == driverId)
            return tank.Get();
    return nullptr;
}

Tank* LevelTeams::GetNearestAliveTank(const Vec3& position) const {
    return FindNearest(
        tanks, position, [](const Tank& tank) { return tank.IsAlive(); });
}

Tank& LevelTeams::GetAliveEnemy() {
    // This is a copy, so filtering out the dead leaves the real team untouched.
    Team enemies = GetEnemyTeam();
    std::erase_if(enemies, [](const Ref<Tank>& tank) { return !tank || !LivedWhenTurnBegan(*tank); });
    if (enemies.empty())
        throw std::logic_error(NoEnemy);
    return *enemies[std::size_t(GetRandom().Next(int(enemies.size())))];
}

Tank& LevelTeams::GetNearestAliveEnemy(const Vec3& position) const {
    Tank* enemy = FindNearest(GetEnemyTeam(), position, LivedWhenTurnBegan);
    if (!enemy)
        throw std::logic_error(NoEnemy);
    return *enemy;
}

MatchRandom& LevelTeams::GetRandom() {
    // The generator is created on first use with an arbitrary seed, unless SetRandom has supplied
    // one before.
    if (!_random)
        _random = std::make_unique<MatchRandom>(Random::Range(0, std::numeric_limits<int>::max()));
    return *_random;
}

void LevelTeams::SetRandom(const MatchRandom& random) {
    // Stores a copy, so draws made here don't advance the caller's generator. Two devices given
    // equal generators get equal numbers only if they draw in the same order.
    _random = std::make_unique<MatchRandom>(random);
}

float LevelTeams::RandomFloat(float min, float max) {
    // Scales the drawn fraction to the range: between 2 and 6, a draw of 0.25 gives 3.
    return float(std::abs(max - min) * GetRandom().NextDouble() + min);
}

}
