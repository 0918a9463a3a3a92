/*
 * Shows a panel for debugging over the game with Dear ImGui: buttons for options, and a log.
 * TakeEvent gets SDL events between frames and stores finger and keys; Draw runs when the game has
 * been drawn, passes this input to ImGui and builds the windows anew. While drawing, the windows
 * note their areas in _covered, from which the next touch is judged to belong to the panel or the
 * game. Sizes are meant for a screen 1080 pixels high and are multiplied by _scale.
 */
#include "engine/debug/DebugPanel.h"

#include "engine/core/Log.h"
#include "engine/debug/ToImGui.h"
#include "engine/Game.h"

#include <backends/imgui_impl_opengl3.h>
#include <imgui.h>
#include <imgui_stdlib.h>
#include <SDL.h>

#include <algorithm>
#include <chrono>
#include <cmath>
#include <ctime>

namespace engine {

namespace {

constexpr std::size_t MostLines = 1000;
constexpr std::size_t MostLastOptions = 4;

constexpr ImU32 Lit = IM_COL32(66, 150, 250, 190);
// The keys that are passed on to ImGui, for editing text in the filters. Letters arrive as
// SDL_TEXTINPUT instead.
constexpr std::array Keys = {std::pair(SDL_SCANCODE_BACKSPACE, ImGuiKey_Backspace),
                             std::pair(SDL_SCANCODE_LEFT, ImGuiKey_LeftArrow),
                             std::pair(SDL_SCANCODE_RIGHT, ImGuiKey_RightArrow)};

// This and the next two arrays are indexed by the number of a Level, so they must keep its order.
constexpr std::array LevelNames = {"E", "W", "I"};
constexpr std::array LevelColors = {IM_COL32(255, 122, 107, 255), IM_COL32(240, 194, 75, 255),
                                    IM_COL32(255, 255, 255, 255)};
constexpr std::array LevelButtons = {IM_COL32(194, 59, 59, 190), IM_COL32(168, 128, 42, 190),
                                     IM_COL32(66, 150, 250, 102)};

double Now() {
    using namespace std::chrono;
    // A steady clock doesn't jump when the time of the system is set, which would disturb frame
    // times and blinking.
    return duration<double>(steady_clock::now().time_since_epoch()).count();
}

std::string GetTimeOfDay() {
    const std::time_t now = std::time(nullptr);
    char text[16];
    std::strftime(text, sizeof text, "%H:%M:%S", std::localtime(&now));
    return text;
}

bool Contains(const std::string& text, const std::string& part) {
    // Takes an unsigned char, because std::tolower is undefined for negative values, as the bytes
    // of UTF-8 letters can be in a char.
    const auto lower = [](unsigned char letter) { return std::tolower(letter); };
    // The empty part is tested separately: the search would find it as an empty range, which looks
    // like no match.
    return part.empty() || !std::ranges::search(text, part, {}, lower, lower).empty();
}

void SetKeyDown(ImGuiKey key, bool isDown) {
    ImGuiIO& io = ImGui::GetIO();
#if IMGUI_VERSION_NUM < 18700  // The one of Debian 12.
    // Older versions look keys up through KeyMap. Mapping each key to itself lets KeysDown use the
    // same numbers.
    io.KeyMap[key] = key;
    io.KeysDown[key] = isDown;
#else
    io.AddKeyEvent(key, isDown);
#endif
}

}

DebugPanel::DebugPanel(Game& game) : _game(game), _scale(game.screen.size.y / 1080), _lastFrame(Now()) {
    ImGui::CreateContext();
    ImGuiIO& io = ImGui::GetIO();
    // Without a file name, ImGui stores no window positions, and each start begins with the
    // default layout.
    io.IniFilename = nullptr;
    io.ConfigWindowsMoveFromTitleBarOnly = true;
    io.Fonts->AddFontFromFileTTF("/usr/share/fonts/truetype/dejavu/DejaVuSansMono.ttf", 27 * _scale);
    ImGuiStyle& style = ImGui::GetStyle();
    style.FramePadding = {13, 13};
    style.ItemSpacing = {8, 8};
    style.WindowPadding = {18, 14};
    style.ScrollbarSize = 28;
    // Multiplies the sizes set so far, so it must come after them and only once. The font has been
    // loaded in its scaled size already.
    style.ScaleAllSizes(_scale);
    ImGui_ImplOpenGL3_Init("#version 300 es");
    // The game now holds a pointer to this panel in both callbacks, which the destructor has to
    // take back.
    game.takeEvent = [this](const SDL_Event& event) { return TakeEvent(event); };
    game.OnDrawn.Add(this, &DebugPanel::Draw);
}

DebugPanel::~DebugPanel() {
    // First cuts the ties to the game, so that no event or frame arrives while ImGui is taken
    // down. The backend ends before the context that it uses.
    _game.takeEvent = nullptr;
    _game.OnDrawn.RemoveAll(this);
    ImGui_ImplOpenGL3_Shutdown();
    ImGui::DestroyContext();
}

void DebugPanel::AddOption(Option option) {
    // Categories keep the order in which their first options were added.
    if (std::ranges::find(_categories, option.category) == _categories.end())
        _categories.push_back(option.category);
    _options.push_back(std::move(option));
}

void DebugPanel::SetOpen(bool isOpen) {
    // Listeners hear of real changes only, not of opening an open panel.
    if (std::exchange(_isOpen, isOpen) != isOpen)
        OnVisibilityChanged(isOpen);
}

void DebugPanel::AddLine(Level level, const std::string& text) {
    // Drops the older 500 lines at once, so that a full log doesn't have to move all its lines for
    // each new one.
    if (_lines.size() == MostLines)
        _lines.erase(_lines.begin(), _lines.begin() + MostLines / 2);
    _lines.push_back({GetTimeOfDay(), level, text});
    // Counts on when old lines are dropped, so a level can show more messages than the log still
    // holds.
    ++_lineCounts[std::size_t(level)];
}

void DebugPanel::Blink() {
    _blinkStart = Now();
}

bool DebugPanel::TakeEvent(const SDL_Event& event) {
    ImGuiIO& io = ImGui::GetIO();
    // Converts from window units to pixels of the game's screen. In a window 960 wide, x = 480 is
    // half, which gives 960 on a screen of 1920.
    const auto getMouse = [&](int x, int y) {
        int width = 0;
        int height = 0;
        SDL_GetWindowSize(SDL_GL_GetCurrentWindow(), &width, &height);
        return Vec2{float(x) / float(width), float(y) / float(height)} * _game.screen.size;
    };
    switch (event.type) {
        case SDL_FINGERDOWN:
        case SDL_FINGERMOTION:
        case SDL_FINGERUP:
            // SDL gives finger positions as shares of the window, from 0 to 1.
            return TakeTouch(event, Vec2{event.tfinger.x, event.tfinger.y} * _game.screen.size);
        case SDL_MOUSEBUTTONDOWN:
        case SDL_MOUSEBUTTONUP:
            // SDL can also turn touches into mouse events. These are skipped, since the finger
            // events have been handled.
            return event.button.which != SDL_TOUCH_MOUSEID &&
                   TakeTouch(event, getMouse(event.button.x, event.button.y));
        case SDL_MOUSEMOTION:
            return event.motion.which != SDL_TOUCH_MOUSEID &&
                   TakeTouch(event, getMouse(event.motion.x, event.motion.y));
        case SDL_MOUSEWHEEL:
            // Added up, because several wheel events can arrive before the next frame.
            io.MouseWheel += float(event.wheel.y);
            return IsCovered(_finger);
        case SDL_TEXTINPUT:
            if (io.WantTextInput)
                io.AddInputCharactersUTF8(event.text.text);
            return io.WantTextInput;
        case SDL_KEYDOWN:
        case SDL_KEYUP:
            // Keys are passed on even if no text field is active, so that ImGui also learns of a
            // release after the field was left. The game is kept from them only while text is
            // being entered.
            for (const auto& [code, key] : Keys)
                if (event.key.keysym.scancode == code)
                    SetKeyDown(key, event.type == SDL_KEYDOWN);
            return io.WantTextInput;
        default:
            return false;
    }
}

// A touch that began on the panel belongs to it until the finger is lifted.
bool DebugPanel::TakeTouch(const SDL_Event& event, Vec2 pixel) {
    _finger = pixel;
    const bool isDown = event.type == SDL_FINGERDOWN || event.type == SDL_MOUSEBUTTONDOWN;
    const bool isUp = event.type == SDL_FINGERUP || event.type == SDL_MOUSEBUTTONUP;
    // _wasPressed outlasts the release, so a tap that begins and ends between two frames still
    // reaches ImGui in Draw.
    if (isDown && IsCovered(pixel))
        return _isPressed = _wasPressed = true;
    // A touch beside the panel is announced as shares of the screen, and the game gets the event
    // as well.
    if (isDown)
        OnTap({pixel.x / _game.screen.size.x, pixel.y / _game.screen.size.y});
    // The release belongs to whoever got the press: it returns the old state and clears it.
    // Movements just return the state, even when the finger has left the panel.
    return isUp ? std::exchange(_isPressed, false) : _isPressed;
}

bool DebugPanel::IsCovered(Vec2 pixel) const {
    return std::ranges::any_of(
        _covered,
        [&](const Area& area) {
            // The right and lower edges don't belong to an area, so two areas side by side share
            // no pixel.
            return pixel.x >= area.from.x && pixel.y >= area.from.y && pixel.x < area.to.x &&
                   pixel.y < area.to.y;
        });
}

void DebugPanel::Draw() {
    const double now = Now();
    const float seconds = float(now - std::exchange(_lastFrame, now));
    // Measured before the return below, so that the frame times are complete when the panel is
    // opened.
    _frameHill.Add(seconds * 1000);
    const bool isBlinking = now - _blinkStart < 2;
    // Cleared even if nothing is drawn. Areas left from a closed panel would keep taking touches
    // from the game.
    _covered.clear();
    if (!_isTriggerEnabled && !_isOpen && !isBlinking)
        return;

    ImGuiIO& io = ImGui::GetIO();
    io.DisplaySize = ToImGui(_game.screen.size);
    // ImGui needs a time above 0, even if two frames come at almost the same moment.
    io.DeltaTime = std::max(seconds, 0.001f);
    io.MousePos = ToImGui(_finger);
    // While the finger is down, _wasPressed isn't consumed. After the release it gives one more
    // frame with the button down, and the frame after that sees it go up, which ImGui takes as a
    // click.
    io.MouseDown[0] = _isPressed || std::exchange(_wasPressed, false);
    ImGui_ImplOpenGL3_NewFrame();
    ImGui::NewFrame();
    if (_isOpen) {
        DrawOptions();
        DrawLog();
    } else if (_isTriggerEnabled) {
        DrawTrigger();
    }
    if (isBlinking)
        DrawBlink();
    ImGui::Render();
    ImGui_ImplOpenGL3_RenderDrawData(ImGui::GetDrawData());
}

void DebugPanel::DrawTrigger() {
    const float size = 104 * _scale;
    // At the left edge, halfway up: on a screen 1080 high, the square of 104 begins at y = 488.
    const Vec2 from = {0, (_game.screen.size.y - size) / 2};
    const Vec2 to = from + Vec2{size, size};
    _covered.push_back({from, to});
    ImGui::SetNextWindowPos(ToImGui(from));
    ImGui::SetNextWindowSize({size, size});
    ImGui::SetNextWindowBgAlpha(0);
    ImGui::Begin("Trigger", nullptr,
                 ImGuiWindowFlags_NoDecoration | ImGuiWindowFlags_NoMove | ImGuiWindowFlags_NoSavedSettings);
    ImGui::GetWindowDrawList()->AddRectFilled(ToImGui(from), ToImGui(to), IM_COL32(15, 15, 15, 128));
    // Back to the corner, as the window's padding would otherwise shift the button away from the
    // drawn square.
    ImGui::SetCursorPos({0, 0});
    if (ImGui::InvisibleButton("open", {size, size}))
        SetOpen(true);
    ImGui::End();
}

// The squares fade in and out within two seconds.
void DebugPanel::DrawBlink() {
    // Goes from 0 to 1 while alpha rises and falls: after half a second the share is 0.25 and
    // alpha 51, after one second it peaks at 102.
    const double share = (Now() - _blinkStart) / 2;
    const int alpha = int(102 * (1 - std::abs(share * 2 - 1)));
    const float size = 160 * _scale;
    // The space left for the upper left corner of a square. Multiplied by 0, 0.5 and 1, it puts
    // squares at the edges and in the middle without crossing the border.
    const Vec2 room = _game.screen.size - Vec2{size, size};
    for (const float x : {0.0f, 0.5f, 1.0f})
        for (const float y : {0.0f, 1.0f}) {
            const Vec2 from = room * Vec2{x, y};
            ImGui::GetForegroundDrawList()->AddRectFilled(ToImGui(from), ToImGui(from + Vec2{size, size}),
                                                          IM_COL32(255, 255, 255, alpha));
        }
}

void DebugPanel::DrawOptions() {
    const Vec2 screen = _game.screen.size;
    ImGui::SetNextWindowPos({0, 0}, ImGuiCond_FirstUseEver);
    // On 1920 x 1080, both widths are about 1196. A narrower screen takes the share instead: 1440
    // x 1080 gives 897. The condition leaves the window where the user moves it later.
    ImGui::SetNextWindowSize({std::min(1196 * _scale, screen.x * 0.623f), screen.y}, ImGuiCond_FirstUseEver);
    // ImGui sets this to false when the window's close button is pressed. It is evaluated after
    // End, because the window has to be finished in any case.
    bool isOpen = true;
    ImGui::Begin("Options", &isOpen, ImGuiWindowFlags_NoCollapse);
    // Asked in each frame, as the user can move and resize the window.
    const ImVec2 from = ImGui::GetWindowPos();
    const ImVec2 size = ImGui::GetWindowSize();
    _covered.push_back({{from.x, from.y}, {from.x + size.x, from.y + size.y}});

    ImGui::AlignTextToFramePadding();
    ImGui::TextUnformatted("Filter");
    ImGui::SameLine(136 * _scale);
    ImGui::SetNextItemWidth(-1);
    ImGui::InputText("##filter", &_optionFilter);
    if (!_lastOptions.empty()) {
        ImGui::AlignTextToFramePadding();
        ImGui::TextUnformatted("Again");
        ImGui::SameLine(136 * _scale);
        // An option can stand here and in its group at once, so these buttons get an id scope of
        // their own.
        ImGui::PushID("again");
        DrawButtons(_lastOptions);
        ImGui::PopID();
    }
    ImGui::BeginChild("groups");
    for (const std::string& category : _categories)
        DrawGroup(category);
    ImGui::EndChild();
    ImGui::End();
    if (!isOpen)
        SetOpen(false);
}

void DebugPanel::DrawGroup(const std::string& category) {
    // Holds positions in _options, by which Press and _lastOptions know an option too.
    std::vector<std::size_t> options;
    for (std::size_t i = 0; i < _options.size(); ++i)
        if (_options[i].category == category && Contains(_options[i].name, _optionFilter))
            options.push_back(i);
    if (options.empty())
        return;
    const std::string count = std::to_string(options.size());
    // A flatter padding for the header. It is popped before the buttons are drawn, so they keep
    // their full height.
    ImGui::PushStyleVar(ImGuiStyleVar_FramePadding, {13 * _scale, 9 * _scale});
    const float end = ImGui::GetWindowContentRegionMax().x;
    // The overlap flag belongs to the number of options, which is drawn onto the header at its
    // right end.
    const bool isUnfolded = ImGui::CollapsingHeader(
        category.c_str(), ImGuiTreeNodeFlags_DefaultOpen | ImGuiTreeNodeFlags_AllowItemOverlap);
    ImGui::SameLine(end - ImGui::CalcTextSize(count.c_str()).x - 16 * _scale);
    ImGui::TextDisabled("%s", count.c_str());
    ImGui::PopStyleVar();
    if (isUnfolded)
        DrawButtons(options);
}

// Draws buttons as wide as their names, in as many lines as needed.
void DebugPanel::DrawButtons(std::vector<std::size_t> options) {
    // In screen coordinates, like GetItemRectMax below.
    const float end = ImGui::GetWindowPos().x + ImGui::GetWindowContentRegionMax().x;
    const ImGuiStyle& style = ImGui::GetStyle();
    const auto getWidth = [&](const Option& option) {
        return ImGui::CalcTextSize(option.name.c_str()).x + 2 * style.FramePadding.x;
    };
    // Works on its own copy of the list: Press reorders _lastOptions, which may be the list that
    // is being drawn.
    for (std::size_t i = 0; i < options.size(); ++i) {
        const std::size_t index = options[i];
        const Option& option = _options[index];
        const bool isLast = !_lastOptions.empty() && _lastOptions.front() == index;
        ImGui::PushStyleColor(ImGuiCol_Button, isLast ? Lit : ImGui::GetColorU32(ImGuiCol_Button));
        // The index serves as id, because options in different categories can have the same name.
        ImGui::PushID(int(index));
        if (ImGui::Button(option.name.c_str(), {getWidth(option), 0}))
            Press(index);
        ImGui::PopID();
        ImGui::PopStyleColor();
        // Looks ahead whether the next button fits. If this one ends at 500, the gap is 8 and the
        // next is 126 wide, it would end at 634: it stays on the line if the edge is at 640, and
        // wraps at 630.
        const bool isNextOnLine =
            i + 1 < options.size() &&
            ImGui::GetItemRectMax().x + style.ItemSpacing.x + getWidth(_options[options[i + 1]]) < end;
        if (isNextOnLine)
            ImGui::SameLine();
    }
}

void DebugPanel::Press(std::size_t index) {
    const Option& option = _options[index];
    // Moves the option to the front without listing it twice. From 3, 7, 1, 5, pressing 1 gives 1,
    // 3, 7, 5, and pressing 9 instead gives 9, 3, 7, 1.
    std::erase(_lastOptions, index);
    _lastOptions.insert(_lastOptions.begin(), index);
    // The minimum keeps resize from filling a short list up with zeros, which would stand for the
    // first option.
    _lastOptions.resize(std::min(_lastOptions.size(), MostLastOptions));
    // An exception must not leave Draw halfway, with ImGui's windows and stacks still open. It
    // goes to the log under the option's name.
    try {
        option.action();
    } catch (...) {
        Log::CurrentException(option.name);
    }
}

void DebugPanel::DrawLog() {
    const Vec2 screen = _game.screen.size;
    const float width = std::min(714 * _scale, screen.x * 0.372f);
    ImGui::SetNextWindowPos({screen.x - width, screen.y - 520 * _scale}, ImGuiCond_FirstUseEver);
    ImGui::SetNextWindowSize({width, 520 * _scale}, ImGuiCond_FirstUseEver);
    // Has no close button, since it is shown and hidden together with the options.
    ImGui::Begin("Log", nullptr, ImGuiWindowFlags_NoCollapse);
    const ImVec2 from = ImGui::GetWindowPos();
    const ImVec2 size = ImGui::GetWindowSize();
    _covered.push_back({{from.x, from.y}, {from.x + size.x, from.y + size.y}});
    DrawLevels();

    ImGui::AlignTextToFramePadding();
    ImGui::TextUnformatted("Filter");
    ImGui::SameLine();
    ImGui::SetNextItemWidth(-1);
    ImGui::InputText("##filter", &_consoleFilter);
    // A negative height leaves that much room at the bottom, here for the frame times.
    ImGui::BeginChild("lines", {0, -122 * _scale});
    for (const Line& line : _lines)
        if (_areLevelsShown[std::size_t(line.level)] && Contains(line.text, _consoleFilter)) {
            ImGui::TextDisabled("%s", line.time.c_str());
            ImGui::SameLine();
            ImGui::PushStyleColor(ImGuiCol_Text, LevelColors[std::size_t(line.level)]);
            // The text is passed as an argument, not as the format, so a percent sign in a message
            // is harmless.
            ImGui::TextWrapped("%s %s", LevelNames[std::size_t(line.level)], line.text.c_str());
            ImGui::PopStyleColor();
        }
    // Follows new lines only if the log is scrolled to its end. Someone reading further up isn't
    // pulled away.
    if (ImGui::GetScrollY() >= ImGui::GetScrollMaxY())
        ImGui::SetScrollHereY(1);
    ImGui::EndChild();
    _frameHill.Draw(_scale);
    ImGui::End();
}

// The button of each level shows the number of its messages, and hides or shows them.
void DebugPanel::DrawLevels() {
    for (std::size_t level = 0; level < LevelNames.size(); ++level) {
        const ImU32 hidden = IM_COL32(60, 60, 60, 190);
        // A click below changes the color from the next frame on. The push has exactly one pop
        // either way.
        ImGui::PushStyleColor(ImGuiCol_Button, _areLevelsShown[level] ? LevelButtons[level] : hidden);
        const std::string label = std::string(LevelNames[level]) + " " + std::to_string(_lineCounts[level]);
        if (ImGui::Button((label + "##" + LevelNames[level]).c_str()))
            _areLevelsShown[level] = !_areLevelsShown[level];
        ImGui::PopStyleColor();
        // Also after the last level, so that Copy continues the line.
        ImGui::SameLine();
    }
    if (ImGui::Button("Copy")) {
        std::string text;
        // Copies all lines, including those hidden by the filter or their level.
        for (const Line& line : _lines)
            text += line.time + " " + LevelNames[std::size_t(line.level)] + " " + line.text + "\n";
        SDL_SetClipboardText(text.c_str());
    }
    ImGui::SameLine();
    if (ImGui::Button("Clear")) {
        _lines.clear();
        // The counts start over with the lines, so the buttons show 0 again.
        _lineCounts = {};
    }
}

}
