#pragma once

#include "engine/core/Event.h"
#include "engine/core/Vec2.h"
#include "engine/debug/FrameHill.h"

#include <array>
#include <functional>
#include <string>
#include <vector>

union SDL_Event;

namespace engine {

class Game;

/// Windows for developers above the running game: buttons in groups, the log, and a chart of frame times.
/// Exists only in builds with DEBUG_TARGET.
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
    };

    enum class Level { Error, Warning, Info };

    Event<bool> OnVisibilityChanged;
    /// Raised for touches outside of the panel, with a position from the upper left corner (0, 0) to (1, 1).
    Event<Vec2> OnTap;

    explicit DebugPanel(Game& game);
    ~DebugPanel();
    DebugPanel(const DebugPanel&) = delete;

    /// Groups are shown in the order in which their first button was added.
    void AddOption(Option option);

    /// Sets whether a square at the left edge of the screen opens the panel.
    void SetTriggerEnabled(bool isEnabled) { _isTriggerEnabled = isEnabled; }
    void SetOpen(bool isOpen);

    void AddLine(Level level, const std::string& text);

    /// Shows only those lines of the log that contain this text.
    void SetConsoleFilter(const std::string& text) { _consoleFilter = text; }

    /// Briefly shows six squares at the upper and lower edge of the screen. Developers touch them in a
    /// secret order to enable the trigger.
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
    float _scale;  // Factor for all sizes, which are meant for a screen 1080 pixels high.
    std::vector<Option> _options;
    std::vector<std::string> _categories;
    std::vector<std::size_t> _lastOptions;  // Shown again under "Again".
    std::string _optionFilter;

    std::vector<Line> _lines;
    std::array<int, 3> _lineCounts = {};
    std::array<bool, 3> _areLevelsShown = {true, true, true};
    std::string _consoleFilter;

    FrameHill _frameHill;
    double _lastFrame = 0;

    bool _isTriggerEnabled = false;
    bool _isOpen = false;
    std::vector<Area> _covered;  // What the panel covers, in pixels.
    Vec2 _finger;
    bool _isPressed = false;
    // Whether a finger touched the panel since the previous frame, even if it was lifted again.
    bool _wasPressed = false;
    double _blinkStart = 0;
};

}
