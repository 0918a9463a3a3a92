/*
 * Plays one match between two bots in fixed steps of a sixtieth of a second, and saves the
 * pictures of the requested seconds as one sheet. Run reads the words, opens the window, creates
 * the game with the window's pixel size, seeds the random numbers and starts the match. Draw then
 * moves the game's time forward from one picture to the next.
 */
#include "battle/bots/AI.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/TerrainManager.h"
#include "devtools/DebugMatch.h"
#include "engine/core/Random.h"
#include "engine/Game.h"
#include "engine/render/Window.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/GUIScreenManager.h"
#include "tools/Folders.h"
#include "tools/Tool.h"

#include <algorithm>
#include <cstdio>

using namespace GameFlow;

namespace {

constexpr const char* Help =
    R"(Lets two bots fight, and draws the match at some seconds, three pictures in a row:
    battle a.png Abrams T34 Port 3 6.5 10
    --seed 7           plays another match
    --size 2340x1080   the size of each picture in pixels
)";

constexpr double Frame = 1 / 60.0;
constexpr int Columns = 3;

struct Options {
    std::string file;
    std::vector<TankType> tanks;
    BackgroundType ground = BackgroundType::Canyon;
    std::vector<double> seconds;
    std::uint64_t seed = 1;
    int width = 1280;
    int height = 720;

    // The ground may be left out, because it has a default, but exactly two tanks are needed:
    // StartFight reads tanks[0] and tanks[1].
    bool IsComplete() const { return !file.empty() && tanks.size() == 2 && !seconds.empty(); }
};

Options ReadOptions(const std::vector<std::string>& words) {
    Options options;
    // Words without dashes are recognized by their content, so tanks, ground, file and seconds can
    // be mixed freely. Only the order of the two tanks matters.
    for (std::size_t i = 0; i < words.size(); ++i)
        if (words[i] == "--seed")
            options.seed = ReadValue<std::uint64_t>(words, i);
        else if (words[i] == "--size" && i + 1 < words.size())
            std::sscanf(words[++i].c_str(), "%dx%d", &options.width, &options.height);
        else if (const auto tank = ValueOf<TankType>(words[i]))
            options.tanks.push_back(*tank);
        else if (const auto ground = ValueOf<BackgroundType>(words[i]))
            options.ground = *ground;
        else if (words[i].ends_with(".png"))
            options.file = words[i];
        else if (const auto second = ToNumber<double>(words[i]))
            options.seconds.push_back(*second);
        else
            throw WrongWords();
    // Draw can't go back in time. Unsorted, the seconds 10 and 3 would give a second picture just
    // one frame after the first.
    std::ranges::sort(options.seconds);
    return options;
}

void StartFight(Game& game, const Options& options) {
    GUIScreenManager::Instance();  // Creates the GUIScreenManager, which opens the battle window.
    TerrainManager::Instance().SetCurrentBackgroundType(options.ground);
    Level& match = DebugMatch::Start(LevelType::OneVsOneLevel, options.tanks[0], options.tanks[1]);
    game.Advance(0);
    for (const Ref<Tank>& tank : match.tanks)
        match.AddAi(*tank);
}

Pixels Draw(Game& game, const Window& window, const Options& options) {
    const int count = int(options.seconds.size());
    // Rounds up, so that a started row gets its full height: four pictures need (4 + 2) / 3 = 2
    // rows.
    const int rows = (count + Columns - 1) / Columns;
    // With fewer than three pictures the sheet is only as wide as they are.
    Pixels sheet{options.width * std::min(count, Columns), options.height * rows, {}};
    sheet.data.resize(std::size_t(sheet.width) * sheet.height * 4);
    for (int i = 0; i < count; ++i) {
        // Steps the loop alone until at most one frame is left, and takes the last step with
        // game.Advance right before the capture. For second 3 the loop stops at about 2.983, so
        // the picture shows the first frame at or just after 3.
        while (Time::Now() < options.seconds[i] - Frame)
            game.loop.Advance(Frame);
        game.Advance(Frame);
        // Fills the sheet row by row: the fifth picture, i = 4, goes to column 1 of row 1.
        sheet.Paste(window.Capture(), i % Columns * options.width, i / Columns * options.height);
    }
    return sheet;
}

int Run(const Words& words) {
    const Options options = ReadOptions(words);
    if (!options.IsComplete())
        throw WrongWords();
    Window window("Battle", options.width, options.height);
    Game game(ContentFolder, AtlasFolder, FontFolder, {window.GetPixelSize(), {}});
    // Seeded after the game is created and before the fight starts, so the match begins from this
    // seed whatever the creation has drawn.
    Random::Seed(options.seed);
    StartFight(game, options);
    Draw(game, window, options).Save(options.file);
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
