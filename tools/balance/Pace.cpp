/*
 * Measures how the time between a shot of the player and the next aim is spent. Pace listens to
 * the events of the match and splits each round into phases: Begin closes the current phase, adds
 * its time to the round and opens the next one. What no event tells, namely what the bot does and
 * whether the camera moves, is checked after each step of the game loop. A finished round goes to
 * the callback when the player fires again, and Print later makes a table of all rounds.
 */
#include "tools/balance/Pace.h"

#include "battle/AchivementInfo.h"
#include "battle/bots/AI.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/LevelTournamentWave.h"
#include "battle/tanks/Tank.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <numeric>

namespace balance {

using namespace GameFlow;

namespace {

// Indexed by Phase, so the order must be the same as there, with the camera last.
constexpr const char* Names[] = {
    "projectile flies", "its effect",     "pause",        "crates, praise",
    "the bot thinks",   "the bot drives", "the bot aims", "the bot's projectile flies",
    "its effect",       "pause",          "crates",       "the camera still moves"};
// Movement of the camera later than this many seconds after the player's turn began isn't counted.
constexpr double LongestGlide = 3.5;
// A camera that moves by a smaller share of the picture in a frame counts as standing still.
constexpr float Unseen = 0.0008f;

// Accepts a lambda or a pointer to a method. There must be at least one round. With 20 rounds, the
// median is the sorted value at index 10 and the 90 percent value that at index 18.
template<typename Get>
void PrintRow(const char* name, const std::vector<Round>& rounds, Get get) {
    std::vector<float> seconds;
    for (const Round& round : rounds)
        seconds.push_back(std::invoke(get, round));
    std::ranges::sort(seconds);
    const float sum = std::accumulate(seconds.begin(), seconds.end(), 0.0f);
    std::printf("| %s | %.1f | %.1f | %.1f |\n", name, seconds[seconds.size() / 2],
                seconds[seconds.size() * 9 / 10], sum / float(seconds.size()));
}

}

float Round::GetSum() const {
    // Leaves out the camera, because its time runs while the player can already aim.
    return std::accumulate(seconds, seconds + int(Phase::Camera), 0.0f);
}

Pace::Pace(engine::Game& game, std::function<void(const Round&)> record)
    : _game(game), _record(std::move(record)) {
    Level::OnLevelStateChanged.Add(
        this, [this](LevelState state, LevelState) { NoteState(state); });
    Level::OnExplode.Add(
        this, [this](const DamageInfo&) { NoteBlast(); });
    Level::OnApplyHit.Add(
        this, [this](const AchivementInfo&) { NoteBlast(); });
    // A new wave or a new tank of the player interrupts the usual course, so the current round is
    // dropped. Phase::Count means that nothing is measured until the next shot.
    LevelTournamentWave::OnWaveCreate.Add(
        this, [this](int) { _phase = Phase::Count; });
    LevelTournamentWave::OnPlayerTankCreate.Add(this, [this] { _phase = Phase::Count; });
    game.loop.OnStepEnd.Add(this, [this] {
        NoteBot();
        NoteCamera();
    });
}

// The handlers capture this object, so none may remain when it is gone.
Pace::~Pace() {
    Level::OnLevelStateChanged.RemoveAll(this);
    Level::OnExplode.RemoveAll(this);
    Level::OnApplyHit.RemoveAll(this);
    LevelTournamentWave::OnWaveCreate.RemoveAll(this);
    LevelTournamentWave::OnPlayerTankCreate.RemoveAll(this);
    _game.loop.OnStepEnd.RemoveAll(this);
}

void Pace::Begin(Phase phase) {
    const double now = engine::Time::RealNow();
    // Adds instead of assigning, because a phase can come more than once in a round. Nothing is
    // added for Count, which is no phase, or for Camera, whose time NoteCamera sets.
    if (_phase < Phase::Camera)
        _round.seconds[int(_phase)] += float(now - _since);
    _since = now;
    _phase = phase;
}

void Pace::NoteState(LevelState state) {
    if (state == LevelState::FirstTeamShoot) {
        // Only now is the camera's time final. A round that wasn't followed by another shot is
        // never recorded.
        if (_phase == Phase::Camera)
            _record(_round);
        _round = {};
        // Keeps Begin from adding the time since the last change to the new round.
        _phase = Phase::Count;
        return Begin(Phase::Flight);
    }
    if (_phase == Phase::Count)
        return;
    // Both sides pass through the same states, so the current phase tells whose turn it is:
    // EffectDelay after Flight starts Pause, but after BotFlight it starts BotPause. This needs
    // all phases of the bot to come after those of the player.
    const bool isBots = _phase >= Phase::BotThinks;
    if (state == LevelState::EffectDelay)
        Begin(isBots ? Phase::BotPause : Phase::Pause);
    else if (state == LevelState::BonusTime)
        Begin(isBots ? Phase::BotCrates : Phase::Crates);
    else if (state == LevelState::SecondTeamTargeting)
        Begin(Phase::BotThinks);
    else if (state == LevelState::SecondTeamShoot)
        Begin(Phase::BotFlight);
    else if (state == LevelState::FirstTeamTargeting)
        Begin(Phase::Camera);
}

// Only the first blast of a shot changes the phase, and later ones find it already changed.
// Without any blast, the flight lasts until the next state.
void Pace::NoteBlast() {
    if (_phase == Phase::Flight)
        Begin(Phase::Effects);
    else if (_phase == Phase::BotFlight)
        Begin(Phase::BotEffects);
}

void Pace::NoteBot() {
    // Null if the match was ended during the bot's turn.
    const Level* match = LevelManager::Instance().GetLevel();
    if (!match || (_phase != Phase::BotThinks && _phase != Phase::BotDrives))
        return;
    const auto anyone = [&](AIState state) {
        return std::ranges::any_of(match->secondTeamTanks, [&](const Ref<Tank>& tank) {
            return tank->IsAlive() && tank->GetAI()->GetState() == state;
        });
    };
    // Braking still counts as driving. A bot that aims without driving goes straight from thinking
    // to aiming, and its time for driving stays 0.
    if (anyone(AIState::Moving) || anyone(AIState::Braking)) {
        if (_phase == Phase::BotThinks)
            Begin(Phase::BotDrives);
    } else if (anyone(AIState::Targeting)) {
        Begin(Phase::BotAims);
    }
}

void Pace::NoteCamera() {
    if (_phase != Phase::Camera)
        return;
    const CameraController& camera = CameraController::Instance();
    // The exchange stores the current position for the next frame and returns that of the last
    // one.
    const engine::Vec2 way = camera.GetPosition() - std::exchange(_cameraPosition, camera.GetPosition());
    const float growth = camera.GetScale() - std::exchange(_cameraScale, camera.GetScale());
    // The limit is relative to the picture: with a visible width of 2000, a movement of up to 1.6
    // in a frame counts as standing still.
    const bool moves =
        way.GetLength() > Unseen * camera.GetVisibleSize().x || std::abs(growth) > Unseen * camera.GetScale();
    const double seconds = engine::Time::RealNow() - _since;
    // Overwritten with each movement, so that the time of the last one remains. If the camera
    // moves until 1.2 seconds and then rests, the result is 1.2.
    if (moves && seconds < LongestGlide)
        _round.seconds[int(Phase::Camera)] = float(seconds);
}

void Pace::Print(const std::vector<Round>& rounds) {
    // PrintRow would read from an empty list.
    if (rounds.empty())
        return;
    std::printf("| seconds in %zu rounds | median | 90 %% | mean |\n|---|---|---|---|\n", rounds.size());
    for (int i = 0; i < int(Phase::Camera); ++i)
        PrintRow(Names[i], rounds, [i](const Round& round) { return round.seconds[i]; });
    // Printed ahead of the camera's row, because the sum covers only the rows above it.
    PrintRow("from FIRE to the next aim", rounds, &Round::GetSum);
    PrintRow(Names[int(Phase::Camera)], rounds,
             [](const Round& round) { return round.seconds[int(Phase::Camera)]; });
}

}
