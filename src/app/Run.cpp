#include "app/Run.h"

#include "app/Options.h"
#include "app/ShowTemplate.h"
#include "engine/core/Log.h"
#include "engine/Game.h"
#include "engine/render/NoGraphics.h"
#include "engine/render/Window.h"
#include "engine/ui/FingerEvent.h"
#include "tools/Folders.h"

#include <algorithm>
#include <cctype>
#include <chrono>
#include <cstdio>
#include <filesystem>
#include <stdexcept>
#include <sys/stat.h>
#include <thread>

namespace app {

using namespace engine;

namespace {

// Makes a text a third longer, to test the space for other languages. Numbers don't get longer.
std::string MakeLonger(const std::string& text) {
    const std::size_t letters =
        std::ranges::count_if(text, [](unsigned char letter) { return std::isalpha(letter); });
    std::string longer = text;
    for (std::size_t i = 0; i < (letters + 2) / 3; ++i)
        longer += "nesa"[i % 4];
    return longer;
}

void Advance(Game& game, int frames) {
    for (int i = 0; i < frames && game.HandleEvents(); ++i)
        game.Advance(1 / 60.0);
}

void Tap(Game& game, Vec2 pixel) {
    for (const SDL_EventType type : {SDL_FINGERDOWN, SDL_FINGERUP}) {
        SDL_Event event = MakeFingerEvent(type, pixel, game.screen.size);
        SDL_PushEvent(&event);
        Advance(game, 4);
    }
}

void DrawPicture(Game& game, const Window& window, const Options& options) {
    const int frames = options.frames > 0 ? options.frames : 60;
    Advance(game, frames);
    for (const Vec2 pixel : options.taps) {
        Tap(game, pixel);
        Advance(game, frames);
    }
    window.Capture().Save(options.picture);
}

// The game draws 60 frames a second. More would only heat up the device.
constexpr auto FrameTime = std::chrono::microseconds(1'000'000 / 60);

// Plays this many frames or, if 0, until the player closes the game. In the background, waits for events.
void Play(Game& game, Window& window, int frames) {
    using Clock = std::chrono::steady_clock;
    auto before = Clock::now();
    auto next = before;  // The earliest time of the next frame.
    for (int frame = 0; (frames == 0 || frame < frames) && game.HandleEvents(); ++frame) {
        const auto now = Clock::now();
        if (game.device.IsPaused()) {
            SDL_WaitEvent(nullptr);
            before = Clock::now();
            continue;
        }
        game.screen.size = window.GetPixelSize();
        game.Advance(std::chrono::duration<double>(now - before).count());
        window.Present();
        next = std::max(next + FrameTime, Clock::now());
        std::this_thread::sleep_until(next);
        before = now;
    }
}

// Tells why the game can't start, also to players who have started it without a terminal.
int ShowReason(const std::exception& error) {
    SDL_ShowSimpleMessageBox(SDL_MESSAGEBOX_INFORMATION, "Tanks for Tea", error.what(), nullptr);
    std::fprintf(stderr, "%s\n", error.what());
    return 1;
}

}

int Run(const std::vector<std::string>& arguments, const std::function<void(Game&)>& startGame,
        const std::vector<std::filesystem::path>& moreTemplates) {
    try {
        const Options options = Options::Read(arguments);
        if (options.wantsHelp)
            return std::puts(Options::Help) < 0;
        if (!options.picture.empty())
            SDL_setenv("SDL_VIDEODRIVER", "offscreen", 0);
        Window window("Tanks for Tea", int(options.size.x), int(options.size.y));
        if (options.picture.empty() && options.frames == 0 && !window.IsVisible())
            throw std::runtime_error("There is no display; --picture FILE.png draws into a file instead");
        Game game(ContentFolder, AtlasFolder, FontFolder,
                  {options.size, {options.notch, 0, options.notch, 0}}, options.device);
        // Closes the folder to other users of the computer. Earlier versions left it open.
        if (options.device.dataFolder == Options::GetOwnFolder())
            chmod(options.device.dataFolder.c_str(), S_IRWXU);
        if (game.device.GetReachability() == Reachability::None)
            Log::Info("There is no network: online matches are not possible now.");
        for (const std::filesystem::path& folder : moreTemplates)
            game.templates.AddFolder(folder);
        if (!options.device.language.empty())
            game.texts.SetLanguage(options.device.language);
        if (options.isLonger)
            game.art.translate = [&](const std::string& text) {
                return MakeLonger(game.texts.GetText(text));
            };
        // Nobody accepts the terms or watches the opening film for a screenshot, so both count as done.
        if (!options.picture.empty())
            for (const char* done : {"cons", "was_super_foolish_popup_closed"})
                game.device.store.SetInt(done, 1);
        for (const auto& [key, number] : options.saved)
            game.device.store.SetInt(key, number);
        options.show.empty() ? startGame(game) : ShowTemplate(game, options.show);
        if (options.picture.empty())
            Play(game, window, options.frames);
        else
            DrawPicture(game, window, options);
        return 0;
    } catch (const StoreInUse& error) {
        return ShowReason(error);
    } catch (const NoGraphics& error) {
        return ShowReason(error);
    } catch (const std::exception& error) {
        std::fprintf(stderr, "%s\n", error.what());
        return 1;
    }
}

}
