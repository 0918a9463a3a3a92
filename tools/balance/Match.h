#pragma once

#include "engine/Game.h"
#include "foundation/GameFlow.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/MovingState.h"
#include "tools/balance/Options.h"
#include "tools/balance/Players.h"

#include <optional>
#include <random>

namespace GameFlow {
struct AchivementInfo;
class Level;
class Tank;
}

namespace balance {

constexpr int MostTurns = 20;  // Later turns of a match aren't recorded. Counts the turns of both teams.

/// The result of a match, which a process sends to the main process.
struct Record {
    int level = 0;
    bool isWon = false;
    int playerHealth = 0;  ///< Health points of the player's tank at the start.
    int shots = 0;
    int hits = 0;
    int botShots = 0;
    int botHits = 0;
    float seconds = 0;     ///< Seconds until the match is decided.
    float healthLeft = 0;  ///< Share of the health that the player has left, from 0 to 1.
    int turnCount = 0;
    struct {
        short toBot;
        short toPlayer;
    } turns[MostTurns] = {};  ///< The damage in each turn. The player has the first turn.
};

/// A story level or a tournament that somebody plays for the first time, against the real opponents.
///
/// The simulated player finds the aim that would hit, at the angle nearest to 45 degrees that passes over all
/// hills, and then misses to one side. The player fires the loaded weapon (in tournaments one that does
/// damage), drives before one shot in ten or if no aim would hit, takes about 8 seconds for a turn, and never
/// pays to go on. In the story, the player also fetches crates, and then fires what was in them.
class Match {
public:
    Match(engine::Game& game, const Options& options, int level, int seed);
    ~Match();

    Record Play();

private:
    Tank& GetPlayer() const;
    Tank& GetBot() const;

    void PreparePlayer();
    void PrepareTank(TankType tank, double tankLevel, double weaponLevel, double bigShotLevel);
    int DrawLevel(double level);
    double Draw() { return std::uniform_real_distribution<>()(_random); }
    void MakeImmortal();

    void Advance(double seconds);
    bool IsOver() const;

    void BeginTurn(LevelState state);
    void NoteLosses();
    void NoteHit(const AchivementInfo& hit);

    void TakeTurn();
    void ChooseAnyWeapon();
    void ChooseHarmfulWeapon();
    void LoadFromCrate();
    bool CanAct() const;
    void Wait(double seconds);
    void Drive(MovingState direction);
    void Brake();
    void FetchCrate();
    std::optional<float> FindAngle() const;
    void Fire(std::optional<float> angle, float miss);
    void TapOverBot();

    engine::Game& _game;
    const Options& _options;
    std::mt19937 _random;
    const Cup* _cup;  ///< The tournament. Null in the story.
    double _level;    ///< The story level that the player has reached.
    Ref<Level> _match;
    Record _record;
    double _seconds = 0;
    bool _hasBegun = false;
    bool _hasFired = false;
    bool _wasBotHurt = false;
    bool _wasPlayerHurt = false;
    int _playerHealth = 0;
    int _botHealth = 0;
};

}
