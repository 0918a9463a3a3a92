/*
 * Plays the game by commands from the standard input, in simulated time. Words with "=" are stored
 * before the game starts. After that, each line goes through Obey to a touch, a key, a wait or a
 * picture. Time passes only while a command runs, in steps of one frame, so the same commands take
 * the same game time on a slow computer.
 */
#include "app/StartGame.h"
#include "engine/Game.h"
#include "engine/render/Window.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/FingerEvent.h"
#include "tools/Folders.h"
#include "tools/Tool.h"

#include <algorithm>
#include <cstdio>
#include <iostream>
#include <sstream>

using namespace engine;

namespace {

constexpr const char* Help =
    R"(Starts the game and reads commands, one a line, which touch the screen and draw pictures:
    hand [--size 1920x1080] [KEY=VALUE...]
      wait 2.5              waits some seconds
      tap 960 540           taps a position, in pixels from the upper left corner
      drag 100 900 300 900  drags to another position. A fifth number: seconds to stay at the end
      back                  presses the back button of the device
      draw /tmp/a.png       saves a picture of the screen. Without a file, prints the time
    KEY=VALUE stores a number or a "text" in the player's data before the start. cons=1 means that the player
    has agreed to the terms.
)";

constexpr double Frame = 1 / 60.0;

class Hand {
public:
    explicit Hand(Vec2 size)
        : _window("Hand", int(size.x), int(size.y)),
          _game(ContentFolder, AtlasFolder, FontFolder, {size, {}}) {}

    // The entry must contain "=". NAME="Ann" stores the text Ann without its quotes, and anything
    // else becomes a whole number, or 0 if it doesn't start with one.
    void Save(const std::string& entry) {
        const std::size_t end = entry.find('=');
        const std::string value = entry.substr(end + 1);
        if (value.starts_with('"'))
            _game.device.store.SetText(entry.substr(0, end), value.substr(1, value.size() - 2));
        else
            _game.device.store.SetInt(entry.substr(0, end), std::atoi(value.c_str()));
    }

    void Start() { app::StartGame(_game); }

    void Obey(const std::string& line) {
        std::istringstream words(line);
        std::string action;
        words >> action;
        // Comes before the numbers are read, because a file name isn't a number.
        if (action == "draw")
            return Draw(words);
        std::vector<double> numbers;
        // Stops at the first word that isn't a number. "tap 960 x" therefore has one number, fits
        // no command and is reported as unknown.
        for (double number = 0; words >> number;)
            numbers.push_back(number);
        if (action == "wait" && numbers.size() == 1)
            Wait(numbers[0]);
        else if (action == "tap" && numbers.size() == 2)
            Drag(ToPixel(numbers, 0), ToPixel(numbers, 0), 0.05);
        else if (action == "drag" && numbers.size() >= 4)
            Drag(ToPixel(numbers, 0), ToPixel(numbers, 2), numbers.size() > 4 ? numbers[4] : 0);
        else if (action == "back")
            GoBack();
        else if (!action.empty() && action[0] != '#')
            throw std::runtime_error("Unknown command: \"" + line + "\". hand --help lists all commands.");
    }

private:
    // Needs two numbers from this index on. Obey checks how many there are before it calls this.
    static Vec2 ToPixel(const std::vector<double>& numbers, std::size_t first) {
        return {float(numbers[first]), float(numbers[first + 1])};
    }

    // Only the last frames are drawn, because a touch needs to know where things are. Without the layout of
    // all frames, movements in windows would start at a wrong position.
    void Wait(double seconds) {
        constexpr double Seen = 4 * Frame;
        // Without this call, the graphics driver keeps everything that was drawn so far in memory.
        _window.Present();
        for (; seconds > Seen; seconds -= Frame, _time += Frame) {
            _game.HandleEvents();
            _game.loop.Advance(Frame);
            _game.device.store.Commit();
            for (Canvas* canvas : _game.GetRoot().FindAllInChildren<Canvas>())
                canvas->GetOutermost().Arrange(_game.screen);
        }
        // These frames run in full even for a shorter wait: the 0.05 seconds of a tap become four
        // frames, about 0.067 seconds.
        for (double rest = 0; rest < Seen; rest += Frame, _time += Frame) {
            _game.HandleEvents();
            _game.Advance(Frame);
        }
    }

    void Drag(Vec2 from, Vec2 to, double seconds) {
        constexpr int Steps = 12;
        Send(SDL_FINGERDOWN, from);
        // A tap has the same start and end, so it sends no motion that could look like a drag.
        // Otherwise the finger moves in 12 equal steps, one a frame, and the last one is exactly
        // at the end: a drag by 200 pixels moves about 17 at a time.
        for (int step = 1; step <= Steps && (to - from).GetLength() > 0; ++step)
            Send(SDL_FINGERMOTION, from + (to - from) * (float(step) / Steps));
        if (seconds > 0)
            Wait(seconds);
        Send(SDL_FINGERUP, to);
        // Gives the game some frames to react before the next command.
        Wait(0.1);
    }

    void GoBack() {
        SDL_Event event = {.type = SDL_KEYDOWN};
        event.key.keysym.sym = SDLK_AC_BACK;
        Send(event);
        Wait(0.1);
    }

    void Send(SDL_EventType type, Vec2 pixel) { Send(MakeFingerEvent(type, pixel, _game.screen.size)); }

    // Runs a frame after each event, so the game sees a finger go down, move and go up in
    // different frames.
    void Send(SDL_Event event) {
        SDL_PushEvent(&event);
        _game.HandleEvents();
        _game.Advance(Frame);
        _time += Frame;
    }

    void Draw(std::istringstream& words) {
        std::string file;
        if (words >> file)
            _window.Capture().Save(file);
        std::printf("%.1f %s\n", _time, file.c_str());
        // Another program may read this through a pipe and wait for the line, which would stay in
        // the buffer otherwise.
        std::fflush(stdout);
    }

    // Declared before the game, so it's created first and destroyed last.
    Window _window;
    Game _game;
    double _time = 0;
};

int Run(const Words& words) {
    Vec2 size = {1920, 1080};
    // Has to be the first word. A size that can't be read leaves the default, and "1280" alone
    // changes just the width.
    if (words.size() > 1 && words[0] == "--size")
        std::sscanf(words[1].c_str(), "%fx%f", &size.x, &size.y);
    Hand hand(size);
    for (const std::string& word : words)
        if (word.find('=') != std::string::npos)
            hand.Save(word);
    hand.Start();
    for (std::string line; std::getline(std::cin, line);)
        try {
            // A wrong command is reported and skipped, and the game goes on with the next line.
            hand.Obey(line);
        } catch (const std::runtime_error& error) {
            std::fprintf(stderr, "%s\n", error.what());
        }
    return 0;
}

}

int main(int count, char* arguments[]) {
    return RunTool(count, arguments, Help, Run);
}
