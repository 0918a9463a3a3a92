#pragma once

#include "engine/core/Event.h"
#include "engine/core/Vec2.h"
#include "engine/debug/FrameHill.h"

#include <array>
#include <functional>
#include <optional>
#include <string>
#include <vector>

union SDL_Event;

namespace engine {

class Game;

/// Windows for developers, above the running game: actions in groups, the log, and how long frames take. Only
/// builds with DEBUG_TARGET have it.
///
///     DebugPanel panel(Game::Get());
///     panel.AddOption({"Win", [] { ... }, "Match"});
///     panel.SetTriggerEnabled(true);
class DebugPanel {
public:
    struct Option {
        std::string name;
        std::function<void()> action;
        std::string category;
        bool needsSecondTap = false;  ///< It cannot be undone.
    };

    enum class Level { Error, Warning, Info };

    Event<bool> OnVisibilityChanged;
    Event<Vec2> OnTap;  ///< Somewhere on the game, in shares of the screen.

    explicit DebugPanel(Game& game);
    ~DebugPanel();
    DebugPanel(const DebugPanel&) = delete;

    /// Groups come in the order in which they are named first.
    void AddOption(Option option);

    /// Whether there is a square at the left edge that opens the panel.
    void SetTriggerEnabled(bool isEnabled) { _isTriggerEnabled = isEnabled; }
    void SetOpen(bool isOpen);

    void AddLine(Level level, const std::string& text);

    /// Only lines with this text are shown.
    void SetConsoleFilter(const std::string& text) { _consoleFilter = text; }

    /// Lets the six places at the edge shine for a moment.
    void Blink();

private:
    struct Area {
        Vec2 from;
        Vec2 to;
    };
    struct Line {
        std::string time;
        Level level;
        std::string text;
    };

    bool TakeEvent(const SDL_Event& event);
    bool TakeTouch(const SDL_Event& event, Vec2 pixel);
    bool IsCovered(Vec2 pixel) const;
    void Draw();
    void DrawTrigger();
    void DrawOptions();
    void DrawGroup(const std::string& category);
    void DrawButtons(std::vector<std::size_t> options);
    void Press(std::size_t index);
    void DrawLog();
    void DrawLevels();
    void DrawBlink();

    Game& _game;
    float _scale;  // Of a screen that is 1080 pixels high.
    std::vector<Option> _options;
    std::vector<std::string> _categories;
    std::vector<std::size_t> _lastOptions;  // Pressed before, the latest first.
    std::optional<std::size_t> _firstTap;   // An option that waits for its second tap.
    double _firstTapTime = 0;
    std::string _optionFilter;

    std::vector<Line> _lines;
    std::array<int, 3> _lineCounts = {};
    std::array<bool, 3> _areLevelsShown = {true, true, true};
    std::string _consoleFilter;

    FrameHill _frameHill;
    double _lastFrame = 0;

    bool _isTriggerEnabled = false;
    bool _isOpen = false;
    std::vector<Area> _covered;  // Pixels that belong to the panel.
    Vec2 _finger;
    bool _isPressed = false;
    bool _wasPressed = false;  // Also if the finger has left again in the same frame.
    double _blinkStart = 0;
};

}
