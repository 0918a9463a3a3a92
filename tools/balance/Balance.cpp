#include "app/player/Hand.h"
#include "battle/AchivementInfo.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Log.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/render/Window.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tools/Folders.h"
#include "tools/Processes.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <cstdlib>
#include <numeric>
#include <optional>
#include <random>

using namespace GameFlow;

namespace {

constexpr const char* Help = R"(Plays the story without a picture and prints how hard each level is:
    balance                    all levels, 60 matches each: some minutes
    balance 2 3 --matches 400  only these, and more exactly: 60 matches are good to 6 points, 400 to 2.5
    balance --wish             with which damage factor each level would be as hard as wanted
    --processes 3              so many matches at a time
    --miss 1.5                 a hand that misses by half as much again
    --tank Koalitsia           what the player drives; Abrams without it
    --seed 1000                other matches
)";

// The opponents are the real ones. The player is a hand that finds the aim which would hit, at the angle next
// to 45 degrees that passes over all hills, and then misses to one side. It fires what is loaded, drives
// before one shot in ten or when no aim would do, takes about 8 seconds for a turn, and never pays to go on.

/// Players who come to a level for the first time, on average. Between two rows all of it grows evenly. What
/// they own comes from playing through all rewards with dice, without gems and the card shop.
struct Player {
    double level;
    double battles;    ///< Behind them. In the first six the tanks stand closer together.
    double miss;       ///< Two shots of three land nearer than that.
    double tankLevel;  ///< 0.5 is level 1 for every second player.
    double weaponLevel;
    double bigShotLevel;  ///< The first chests bring cards for this one.
};
constexpr Player Players[] = {
    {1, 0, 530, 0, 1, 1},         {3, 2, 490, 0, 1, 1},         {6, 5, 430, 0.5, 1.5, 2.5},
    {10, 10, 330, 1.1, 1.8, 3.3}, {15, 17, 330, 1.7, 1.8, 3.5}, {20, 25, 330, 2, 1.9, 3.5},
    {25, 34, 330, 2.4, 1.9, 3.6},
};

constexpr double DriveChance = 0.1;
constexpr double AimSeconds = 8;
constexpr double StepSeconds = 0.1;
constexpr double LongestMatch = 1200;

/// How many players shall win a level at the first try.
struct Goal {
    double level;
    double won;
};
constexpr Goal Goals[] = {{1, 98}, {25, 55}};

constexpr float MissUnit = 2500;  // The misses of bots are printed in shares of it.

constexpr int Levels = 25;
constexpr int MostTurns = 20;  // Of both sides, that are written down.

template<typename Row, std::size_t Count>
double At(const Row (&rows)[Count], double level, double Row::*field) {
    for (std::size_t i = 1; i < Count; ++i)
        if (level <= rows[i].level)
            return std::lerp(rows[i - 1].*field, rows[i].*field,
                             (level - rows[i - 1].level) / (rows[i].level - rows[i - 1].level));
    return rows[Count - 1].*field;
}

struct Options {
    std::vector<int> levels;
    int matches = 60;
    int processes = 3;
    int seed = 0;
    double miss = 1;
    TankType tank = TankType::Abrams;
    bool isWish = false;
    bool wantsHelp = false;
};

/// One match, as a process tells it to the one that counts.
struct Record {
    int level = 0;
    bool isWon = false;
    int playerHealth = 0;  ///< At the start.
    int shots = 0;
    int hits = 0;
    int botShots = 0;
    int botHits = 0;
    float seconds = 0;     ///< Until it is decided.
    float healthLeft = 0;  ///< From 0 to 1.
    int turnCount = 0;
    struct {
        short toBot;
        short toPlayer;
    } turns[MostTurns] = {};  ///< What was lost in each turn, the player's first.
};

class Match {
public:
    Match(engine::Game& game, const Options& options, int level, int seed)
        : _game(game), _options(options), _random(unsigned(seed) * 2654435761u + unsigned(level)) {
        _record.level = level;
        engine::Random::Seed(std::uint64_t(seed) * 100 + std::uint64_t(level));
        PreparePlayer();
        ProgressManager::Instance().MainStoryLevel = level - 1;
        TerrainManager::Instance().SetCurrentBackgroundType(
            StoryManager::Instance().GetLevelSetup()->BackgroundType);
        _match = DebugMatch::Start(LevelType::StoryLevel, options.tank);
        Level::OnApplyHit.Add(this, [this](const AchivementInfo& hit) { NoteHit(hit); });
        Advance(0);
    }
    ~Match() {
        Level::OnApplyHit.RemoveAll(this);
        DebugMatch::End();
        _game.loop.Advance(StepSeconds);
    }

    Record Play() {
        _record.playerHealth = GetPlayer().GetHealthPoints();
        if (_options.isWish)
            MakeImmortal();
        LevelState before = LevelState::None;
        while (!IsOver() && _seconds < LongestMatch) {
            const LevelState state = _match->GetCurrentLevelState();
            if (state != before && _match->IsTargeting())
                BeginTurn(state);
            before = state;
            if (state == LevelState::FirstTeamTargeting && !_hasFired)
                TakeTurn();
            Advance(StepSeconds);
            if (_record.seconds == 0 && !(GetPlayer().IsAlive() && GetBot().IsAlive()))
                _record.seconds = float(_seconds);
        }
        NoteLosses();
        _record.isWon = IsOver() && LevelManager::Instance().LastLevelResultType == ResultScreenType::Win;
        _record.healthLeft = float(GetPlayer().GetHealthPoints()) / float(_record.playerHealth);
        return _record;
    }

private:
    Tank& GetPlayer() const { return *_match->firstTeamTanks.front(); }
    Tank& GetBot() const { return *_match->secondTeamTanks.front(); }

    void Advance(double seconds) {
        _game.loop.Advance(seconds);
        _seconds += seconds;
    }

    bool IsOver() const {
        return GameManager::Instance().GetCurrentGameState() == GameState::Result ||
               (_options.isWish && _record.turnCount >= MostTurns);
    }

    double Draw() { return std::uniform_real_distribution<>()(_random); }

    // Some have the next level already.
    int DrawLevel(double Player::*field) { return int(At(Players, _record.level, field) + Draw()); }

    void PreparePlayer() {
        ProgressManager& progress = ProgressManager::Instance();
        progress.SetBattleCount(int(std::lround(At(Players, _record.level, &Player::battles))));
        progress.SetTankInfo(_options.tank, DrawLevel(&Player::tankLevel), 0);
        for (const WeaponType weapon : ContentManager::Instance().WeaponTypesForTankType(_options.tank))
            progress.SetWeaponInfo(
                weapon,
                DrawLevel(weapon == WeaponType::BigShot ? &Player::bigShotLevel : &Player::weaponLevel), 0);
    }

    // Then one can work out how the match would have ended for any health.
    void MakeImmortal() {
        GetPlayer().hpMultiplier = 1000;
        GetPlayer().InitializeTank();
        GetBot().maxHealthAiStoryMode = 100000;
        GetBot().InitializeTank();
    }

    // Turns.

    void BeginTurn(LevelState state) {
        NoteLosses();
        _hasFired = false;
        _wasBotHurt = false;
        if (state == LevelState::SecondTeamTargeting) {
            ++_record.botShots;
            _wasPlayerHurt = false;
        }
    }

    void NoteLosses() {
        const int player = GetPlayer().GetHealthPoints(), bot = GetBot().GetHealthPoints();
        if (_hasBegun && _record.turnCount < MostTurns) {
            _record.turns[_record.turnCount].toPlayer = short(_playerHealth - player);
            _record.turns[_record.turnCount].toBot = short(_botHealth - bot);
            ++_record.turnCount;
        }
        _hasBegun = true;
        _playerHealth = player;
        _botHealth = bot;
    }

    void NoteHit(const AchivementInfo& hit) {
        if (hit.damageHealthPoints <= 0 || hit.damageInfo.ownerTank.Get() == hit.damagedTank.Get())
            return;
        if (hit.damagedTank.Get() == &GetPlayer())
            _record.botHits += !std::exchange(_wasPlayerHurt, true);
        else
            _record.hits += !std::exchange(_wasBotHurt, true);
    }

    void TakeTurn() {
        _hasFired = true;
        Wait(AimSeconds / 2);
        if (Draw() < DriveChance)
            Drive(Draw() < 0.5 ? MovingState::MoveRight : MovingState::MoveLeft);
        std::optional<float> angle = FindAngle();
        for (int tries = 0; tries < 2 && !angle && CanAct(); ++tries) {
            Drive(Hand(GetPlayer(), GetBot()).IsOpponentRight() ? MovingState::MoveRight
                                                                : MovingState::MoveLeft);
            angle = FindAngle();
        }
        Wait(AimSeconds / 2);
        if (!CanAct())
            return;
        const double share = _options.miss * Hand::GetShareOfMiss(_record.shots);
        const double miss =
            std::normal_distribution<>(0, share * At(Players, _record.level, &Player::miss))(_random);
        ++_record.shots;
        FireAt(angle, float(miss));
        while (_match->IsShooting() && !IsOver()) {
            TapOverBot();
            Advance(StepSeconds);
        }
    }

    bool CanAct() const {
        return _match->GetCurrentLevelState() == LevelState::FirstTeamTargeting && GetPlayer().IsAlive();
    }

    void Wait(double seconds) {
        for (double end = _seconds + seconds; _seconds < end && CanAct();)
            Advance(StepSeconds);
    }

    void Drive(MovingState direction) {
        if (!CanAct())
            return;
        GetPlayer().SetMovingState(direction);
        Wait(0.5 + Draw());
        if (GetPlayer().GetMovingState() != MovingState::None)
            GetPlayer().SetMovingState(MovingState::Braking);
        for (int i = 0; i < 20 && GetPlayer().GetMovingState() != MovingState::None; ++i)
            Wait(StepSeconds);
    }

    std::optional<float> FindAngle() const {
        return CanAct() ? Hand(GetPlayer(), GetBot()).FindAngle() : std::nullopt;
    }

    void FireAt(std::optional<float> angle, float miss) {
        const Hand::Aim aim = Hand(GetPlayer(), GetBot()).GetAim(angle, miss);
        Fire(aim.angle, aim.power);
    }

    void Fire(float angle, float power) {
        Tank& tank = GetPlayer();
        tank.AngleOnChange(power, angle);
        tank.SetReadyForShot(true);
        _match->Fire();
    }

    // Some weapons wait for a finger.
    void TapOverBot() {
        for (const Ref<WeaponGeneral>& weapon : _match->weapons)
            if (weapon && std::abs(weapon->GetPosition().x - GetBot().GetCenterPoint().x) < 400)
                return _match->OnDownTap();
    }

    engine::Game& _game;
    const Options& _options;
    std::mt19937 _random;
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

/// A game without a picture.
class Stage {
public:
    Stage() {
        engine::Log::onError = [](const std::string& text) { std::fprintf(stderr, "%s\n", text.c_str()); };
    }
    engine::Window window{"Balance", 480, 270};
    engine::Game game{engine::ContentFolder, engine::AtlasFolder, engine::FontFolder, {{480, 270}, {}}};
};

std::vector<Record> PlayAll(const Options& options) {
    return RecordInProcesses<Record>(
        options.processes,
        [&](int process, const auto& record) {
            Stage stage;
            const int count = int(options.levels.size()) * options.matches;
            for (int i = process; i < count; i += options.processes)
                record(Match(stage.game, options, options.levels[std::size_t(i / options.matches)],
                             options.seed + i % options.matches)
                           .Play());
        });
}

std::vector<Record> OfLevel(const std::vector<Record>& records, int level) {
    std::vector<Record> some;
    std::ranges::copy_if(records, std::back_inserter(some),
                         [&](const Record& record) { return record.level == level; });
    return some;
}

template<typename Function>
double Mean(const std::vector<Record>& records, const Function& value) {
    double sum = 0;
    for (const Record& record : records)
        sum += double(value(record));
    return records.empty() ? 0 : sum / double(records.size());
}

const LevelSetup& GetSetup(int level) {
    ProgressManager::Instance().MainStoryLevel = level - 1;
    return *StoryManager::Instance().GetLevelSetup();
}

double GetWon(const std::vector<Record>& records) {
    return 100 * Mean(
                     records, [](const Record& record) { return record.isWon; });
}

void PrintSetups(const Options& options, const std::vector<Record>& all) {
    const Stage stage;
    std::puts(
        "| level | enemy | fires in turn | weapon level | health | damage factor | true shots, % | misses by "
        "| won, % |");
    std::puts("|---|---|---|---|---|---|---|---|---|");
    for (const int level : options.levels) {
        const LevelSetup& setup = GetSetup(level);
        const std::vector<EnemyAggressivenessData>& rows = setup.enemyAggressiveness;
        std::vector<std::string> weapons;
        for (const EnemyAggressivenessData& row : rows)
            if (const std::string name(NameOf(row.weaponType)); std::ranges::count(weapons, name) == 0)
                weapons.push_back(name);
        std::printf(
            "| %d | %s | ", level,
            ContentManager::Instance().GetTankByType(setup.EnemyTankType)->GetTankNameLocalization().c_str());
        for (const std::string& weapon : weapons)
            std::printf("%s%s", &weapon == &weapons.front() ? "" : ", ", weapon.c_str());
        std::printf(" | %d | %g | %g | %g |", rows.front().weaponLevel, setup.GetTankHp(),
                    setup.GetDamageMultiplier(), rows.front().minSuccessfulValue);
        for (std::size_t i = 0; i < std::min<std::size_t>(rows.size(), 4); ++i)
            std::printf(" %g", rows[i].shootPositionError / MissUnit);
        std::printf(" | %.0f |\n", GetWon(OfLevel(all, level)));
    }
}

void PrintMeasures(const Options& options, const std::vector<Record>& all) {
    std::puts(
        "\n| level | won, % | wanted, % | shots | seconds | health left after a win, % | player's shots that "
        "hurt, % | "
        "bot's, % | matches in which the bot hurt, % | matches |");
    std::puts("|---|---|---|---|---|---|---|---|---|---|");
    for (const int level : options.levels) {
        const std::vector<Record> records = OfLevel(all, level);
        std::vector<Record> won;
        std::ranges::copy_if(records, std::back_inserter(won), &Record::isWon);
        const double shots = Mean(
            records, [](const Record& record) { return record.shots; });
        const double botShots = Mean(
            records, [](const Record& record) { return record.botShots; });
        std::printf("| %d | %.0f | %.0f | %.1f | %.0f | %.0f | %.0f | %.0f | %.0f | %zu |\n", level,
                    GetWon(records), At(Goals, level, &Goal::won), shots,
                    Mean(records, [](const Record& record) { return record.seconds; }),
                    100 * Mean(won, [](const Record& record) { return record.healthLeft; }),
                    100 * Mean(records, [](const Record& record) { return record.hits; }) / shots,
                    100 * Mean(records, [](const Record& record) { return record.botHits; }) / botShots,
                    100 * Mean(records, [](const Record& record) { return record.botHits > 0; }),
                    records.size());
    }
}

/// How a match would have gone on for other numbers, worked out from those in which nobody could die.
class Wish {
public:
    Wish(const std::vector<Record>& records, float health, float factor)
        : _records(records), _health(int(health)), _factor(factor) {}

    /// The share of all pairs of a player and an opponent in which the player wins, from 0 to 1.
    double GetWon(float factor) const {
        std::vector<int> bots, players;
        for (const Record& record : _records) {
            bots.push_back(FindDeath(record, false, _health, 1, 1));
            for (const double luck : {0.25, 0.75})
                players.push_back(FindDeath(record, true, record.playerHealth, factor / _factor, luck));
        }
        std::ranges::sort(bots);
        double won = 0;
        for (const int turn : players)
            won += double(std::ranges::lower_bound(bots, turn) - bots.begin());
        return won / double(bots.size() * players.size());
    }

    /// The damage factor, in steps of 0.05, that comes nearest to a share won.
    float FindFactor(double won) const {
        float best = 0.05f;
        for (float factor = 0.05f; factor < 4; factor += 0.05f)
            if (std::abs(GetWon(factor) - won) < std::abs(GetWon(best) - won))
                best = factor;
        return best;
    }

private:
    // In which turn a tank with this health would be out, with the luck of Tank::ApplyLuck. After the last
    // turn that was written down it goes on like the second half of them.
    static int FindDeath(const Record& record, bool isPlayer, int most, float factor, double luck) {
        int health = most;
        for (int turn = 0; turn < 4 * MostTurns; ++turn) {
            const auto& losses =
                record.turns[turn < MostTurns ? turn : turn % (MostTurns / 2) + MostTurns / 2];
            int lost = int(std::lround(float(isPlayer ? losses.toPlayer : losses.toBot) * factor));
            if (isPlayer && luck < 0.5 && std::abs(health - lost) < most / 10)
                lost /= 2;
            health -= lost;
            if (health <= 0 || (!isPlayer && health < most / 20))
                return turn;
        }
        return 4 * MostTurns;
    }

    const std::vector<Record>& _records;
    int _health;
    float _factor;
};

void PrintWishes(const Options& options, const std::vector<Record>& all) {
    const Stage stage;
    std::puts("| level | health | damage factor | won with it, % | wanted, % | factor for that |");
    std::puts("|---|---|---|---|---|---|");
    for (const int level : options.levels) {
        const float health = GetSetup(level).GetTankHp(), factor = GetSetup(level).GetDamageMultiplier();
        const std::vector<Record> records = OfLevel(all, level);
        const Wish wish(records, health, factor);
        const double wanted = At(Goals, level, &Goal::won);
        std::printf("| %d | %g | %g | %.0f | %.0f | %.2f |\n", level, health, factor,
                    100 * wish.GetWon(factor), wanted, wish.FindFactor(wanted / 100));
    }
}

Options ReadOptions(const std::vector<std::string>& words) {
    Options options;
    for (std::size_t i = 0; i < words.size(); ++i)
        if (words[i] == "--help")
            options.wantsHelp = true;
        else if (words[i] == "--wish")
            options.isWish = true;
        else if (words[i] == "--miss")
            options.miss = std::stod(words.at(++i));
        else if (words[i] == "--tank")
            options.tank = ValueOf<TankType>(words.at(++i)).value();
        else if (words[i] == "--matches")
            options.matches = std::stoi(words.at(++i));
        else if (words[i] == "--processes")
            options.processes = std::stoi(words.at(++i));
        else if (words[i] == "--seed")
            options.seed = std::stoi(words.at(++i));
        else
            options.levels.push_back(std::stoi(words[i]));
    if (options.levels.empty()) {
        options.levels.resize(Levels);
        std::iota(options.levels.begin(), options.levels.end(), 1);
    }
    return options;
}

}

int main(int count, char* arguments[]) {
    const Options options = ReadOptions({arguments + 1, arguments + count});
    if (options.wantsHelp)
        return std::puts(Help) < 0;
    SDL_setenv("SDL_VIDEODRIVER", "offscreen", 0);
    SDL_SetHint(SDL_HINT_NO_SIGNAL_HANDLERS, "1");  // So that Ctrl+C ends it.
    const std::vector<Record> records = PlayAll(options);
    if (options.isWish)
        return PrintWishes(options, records), 0;
    PrintSetups(options, records);
    PrintMeasures(options, records);
}
