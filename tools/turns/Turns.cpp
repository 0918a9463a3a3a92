/*
 * Drives the game through a series of matches and records how well the tanks can be seen. Run
 * reads the options, opens one window and calls PlayMatch for the chosen matches. A match repeats
 * one cycle: wait for the player's turn, let some time pass, look, fire. Look gathers tank
 * lengths, pictures and a count of turns with hidden tanks in the Player, and a hook on hits adds
 * further lengths. These outlast the single match, so Report and GetSheet run after the last one.
 */
#include "battle/AchivementInfo.h"
#include "battle/camera/CameraController.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/DebugMatch.h"
#include "devtools/TankSight.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/render/Window.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tools/Folders.h"
#include "tools/Tool.h"

#include <algorithm>
#include <cstdio>
#include <numeric>

using namespace GameFlow;

namespace {

constexpr const char* Help =
    R"(Plays matches and draws the start of the player's turns, to see whether all tanks are visible:
    turns a.png        plays the story. Without a file, only prints the results
    --cups, --friends  plays tournaments or matches of two players instead, on all grounds
    --matches 25       the number of matches. From 26 on, levels that come at random after the story
    --only 7           draws only this match, in full size
    --turns 9          the number of turns in a match. Every third turn is drawn
    --seed 7           plays other matches
    --size 2340x1080   the size of the screen in pixels
    --wait 2.3         draws this many seconds after the start of a turn
Prints which tanks are cut off or covered, and by what, and how long a tank is on the screen.
)";

constexpr int Columns = 6;
constexpr int Shrunk = 4;  // A sheet with many pictures shows them this many times smaller.
constexpr int Every = 3;
// The length of a tank's body at a scale of 1, before the zoom of the camera is applied.
constexpr float DrawnTank = 440;

struct Options {
    std::string file;
    LevelType type = LevelType::StoryLevel;
    int matches = 25;
    // 0 means that no single match is chosen.
    int only = 0;
    int turns = 9;
    std::uint64_t seed = 1;
    int width = 1920;
    int height = 1080;
    double wait = 2.3;
};

// A word without dashes is the file, and a later one replaces an earlier one. If --size is the
// last word, it has no value and ends in WrongWords.
Options ReadOptions(const std::vector<std::string>& words) {
    Options options;
    for (std::size_t i = 0; i < words.size(); ++i)
        if (words[i] == "--cups")
            options.type = LevelType::LevelTournament;
        else if (words[i] == "--friends")
            options.type = LevelType::OneVsOneLevel;
        else if (words[i] == "--seed")
            options.seed = ReadValue<std::uint64_t>(words, i);
        else if (words[i] == "--matches")
            options.matches = ReadValue<int>(words, i);
        else if (words[i] == "--only")
            options.only = ReadValue<int>(words, i);
        else if (words[i] == "--turns")
            options.turns = ReadValue<int>(words, i);
        else if (words[i] == "--wait")
            options.wait = ReadValue<double>(words, i);
        else if (words[i] == "--size" && i + 1 < words.size())
            std::sscanf(words[++i].c_str(), "%dx%d", &options.width, &options.height);
        else if (words[i].starts_with("--"))
            throw WrongWords();
        else
            options.file = words[i];
    return options;
}

// Returns 0 for an empty list, as the divisor is at least 1.
double GetMean(const std::vector<float>& values) {
    return std::accumulate(values.begin(), values.end(), 0.0) /
           double(std::max(values.size(), std::size_t(1)));
}

// Averages blocks of 4 by 4 pixels, so 1920x1080 becomes 480x270. Rows and columns at the edge
// that do not fill a block are left out.
Pixels Shrink(const Pixels& pixels) {
    Pixels small{pixels.width / Shrunk, pixels.height / Shrunk, {}};
    for (int y = 0; y < small.height; ++y)
        for (int x = 0; x < small.width; ++x)
            for (int channel = 0; channel < 4; ++channel) {
                int sum = 0;
                for (int i = 0; i < Shrunk * Shrunk; ++i)
                    sum += pixels.data[(std::size_t(y * Shrunk + i / Shrunk) * std::size_t(pixels.width) +
                                        std::size_t(x * Shrunk + i % Shrunk)) *
                                           4 +
                                       std::size_t(channel)];
                small.data.push_back(std::uint8_t(sum / Shrunk / Shrunk));
            }
    return small;
}

/// Plays the player's turns: drives a little now and then, and nearly hits.
class Player {
public:
    // Keeps references, so the window and the options must live longer than the player.
    Player(const Window& window, const Options& options) : _window(window), _options(options) {}

    void PlayMatch(int number) {
        Game game(ContentFolder, AtlasFolder, FontFolder, {_window.GetPixelSize(), {}});
        // Valid until this method returns, because the game is a local object.
        _game = &game;
        GUIScreenManager::Instance();  // Creates the GUIScreenManager, which opens the battle window.
        // The seed depends on the number of the match and not on the matches before it, so --only
        // 7 starts from the same seed as match 7 of a full run.
        Random::Seed(_options.seed * 1000 + std::uint64_t(number));
        Start(number);
        _game->Advance(0);
        if (_options.type != LevelType::LevelTournament)
            MakeTough();
        // The event is static and the handler holds this, so it is removed at the end of the
        // match; otherwise hits in the next match would be recorded twice.
        Level::OnApplyHit.Add(this,
                              [this](const AchivementInfo&) { _hitLengths.push_back(GetTankLength()); });
        for (int turn = 0; turn < _options.turns && WaitForTurn(); ++turn) {
            Play(_options.wait);
            Look(number, turn);
            Fire();
        }
        Level::OnApplyHit.RemoveAll(this);
    }

    // Needs at least one picture, since the number of columns is a divisor and the first picture
    // sets the size of the cells. Seven pictures give 6 columns and (7 + 5) / 6 = 2 rows; unused
    // cells stay white.
    Pixels GetSheet() const {
        const int columns = std::min(Columns, int(_pictures.size()));
        const int rows = (int(_pictures.size()) + columns - 1) / columns;
        const Pixels& first = _pictures.front();
        Pixels sheet{first.width * columns, first.height * rows, {}};
        sheet.data.resize(std::size_t(sheet.width) * std::size_t(sheet.height) * 4, 255);
        for (int i = 0; i < int(_pictures.size()); ++i)
            sheet.Paste(_pictures[std::size_t(i)], i % columns * first.width, i / columns * first.height);
        return sheet;
    }

    void Report() const {
        std::printf(
            "%zu turns. In %d of them a tank is partly hidden. Tanks are %.0f pixels long while aiming, %.0f "
            "at a hit.\n",
            _aimLengths.size(), _hidden, GetMean(_aimLengths), GetMean(_hitLengths));
    }

private:
    static Level* GetMatch() { return LevelManager::Instance().GetLevel(); }
    static bool IsOver() { return GameManager::Instance().GetCurrentGameState() == GameState::Result; }

    void Start(int number) const {
        const auto& types = ContentManager::Instance().allTanks;
        const auto& grounds = TerrainManager::Instance().terrainTemplates;
        const auto tank = [&](int step) { return types[std::size_t(number * step) % types.size()]->type; };
        const bool isStory = _options.type == LevelType::StoryLevel;
        // Moves ahead faster than one battle per match: matches 1, 2, 3 and 25 get the counts 0,
        // 1, 3 and 32.
        ProgressManager::Instance().SetBattleCount(number * 4 / 3 - 1);
        const LevelSetup& level = DebugMatch::ChooseLevel((number - 1) % DebugMatch::CountLevels() + 1);
        TerrainManager::Instance().SetCurrentBackgroundType(
            isStory ? StoryManager::Instance().DrawBackground(level)
                    : grounds[std::size_t(number) % grounds.size()]->type);
        const auto& cups = LevelManager::Instance().tournamentInfo;
        LevelManager::Instance().CurrentChoosedTournament = cups[std::size_t(number - 1) % cups.size()];
        DebugMatch::Start(_options.type, tank(3), isStory ? TankType::None : tank(7));
    }

    // Turns the length of the body into pixels by the width that the camera shows. At a scale of
    // 0.5, with 3840 units visible on 1920 pixels, the result is 440 * 0.5 * 1920 / 3840 = 110.
    float GetTankLength() const {
        const float length =
            DrawnTank * GetMatch()->tanks[0]->GetOwner().FindChild("Body")->transform.GetScale().y;
        return length * float(_options.width) / CameraController::Instance().GetVisibleSize().x;
    }

    // Advances in steps of 1/30 second, rounded up to whole steps, and stops early once the result
    // is shown.
    void Play(double seconds) {
        for (double time = 0; time < seconds && !IsOver(); time += 1 / 30.0)
            _game->loop.Advance(1 / 30.0);
    }

    // Gives the tanks so much health that the match lasts for all turns.
    static void MakeTough() {
        for (const Ref<Tank>& tank : GetMatch()->tanks) {
            tank->hpMultiplier = 10;
            tank->maxHealthAiStoryMode *= 10;
            tank->InitializeTank();
        }
    }

    // Waits for up to 600 * 0.1 = 60 seconds of game time. False means that the match is over or
    // not in its targeting state, and ends the turns in PlayMatch.
    bool WaitForTurn() {
        for (int i = 0; i < 600 && !IsOver() && !GetMatch()->IsPlayerAiming(); ++i)
            Play(0.1);
        return !IsOver() && GetMatch()->IsTargeting();
    }

    void Look(int match, int turn) {
        _game->Advance(1 / 60.0);  // Draws frames, because the layout of the window is calculated only then.
        _game->Advance(1 / 60.0);
        std::string found;
        for (const Ref<Tank>& tank : GetMatch()->tanks)
            if (tank && tank->IsAlive())
                for (const std::string& obstacle : TankSight::FindObstacles(*tank))
                    found += (tank->IsPlayerTank() ? " own:" : " other:") + obstacle;
        _aimLengths.push_back(GetTankLength());
        if (!found.empty()) {
            ++_hidden;
            std::printf("match %d turn %d:%s\n", match, turn + 1, found.c_str());
        }
        // turn starts at 0, so the pictures show turns 1, 4 and 7 in the numbering of the printed
        // lines.
        if (!_options.file.empty() && turn % Every == 0)
            _pictures.push_back(_options.only ? _window.Capture() : Shrink(_window.Capture()));
    }

    void Fire() {
        Tank& tank = *GetMatch()->GetCurrentTank();
        if (Random::Value() < 0.4f) {
            tank.SetMovingState(Random::Value() < 0.5f ? MovingState::MoveLeft : MovingState::MoveRight);
            Play(Random::Range(0.3f, 1.5f));
            tank.SetMovingState(MovingState::None);
            Play(0.5);
        }
        // Driving takes game time, in which the turn can end, and the aim below needs a first
        // weapon.
        if (!GetMatch()->IsTargeting() || tank.weapons.empty())
            return;
        const float way = GetMatch()->GetAliveEnemy().GetCenterPoint().x - tank.GetWeaponSpawnPoint().x;
        // On level ground a shot at 45 degrees flies speed * speed / gravity, so the speed is the
        // root of distance times gravity. The random factor of 0.92 to 1.08 acts squared on the
        // distance, as about 0.85 to 1.17. Differences in height are not considered.
        const float speed =
            std::sqrt(std::abs(way) * WeaponGeneral::GRAVITY_ACCELERATION / WeaponGeneral::SCALE);
        tank.AngleOnChange(speed / tank.weapons.front()->GetMaxVelocity() * Random::Range(0.92f, 1.08f),
                           way > 0 ? 45 : 135);
        tank.SetReadyForShot(true);
        GetMatch()->Fire();
        // Gives the shot some time before WaitForTurn looks for the next turn.
        Play(0.5);
    }

    Game* _game = nullptr;
    const Window& _window;
    const Options& _options;
    std::vector<Pixels> _pictures;
    std::vector<float> _aimLengths;  // The length of a tank at the start of each turn, in pixels.
    std::vector<float> _hitLengths;
    // Counts turns and not tanks: two covered tanks in one turn add 1.
    int _hidden = 0;
};

int Run(const Words& words) {
    // Wrong words throw here, before a window opens.
    const Options options = ReadOptions(words);
    Window window("Turns", options.width, options.height);
    Player player(window, options);
    // The larger number lets --only reach beyond --matches, such as --only 40 with the default of
    // 25.
    for (int match = 1; match <= std::max(options.matches, options.only); ++match)
        if (!options.only || options.only == match)
            player.PlayMatch(match);
    player.Report();
    if (!options.file.empty())
        player.GetSheet().Save(options.file);
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
