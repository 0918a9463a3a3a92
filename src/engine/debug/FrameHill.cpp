/*
 * Keeps the latest 96 frame times and draws them as a filled curve with a small vehicle riding on
 * it. Add shifts in one time per call; Draw turns the times into points on the screen and hands
 * them to DriveTank. The vehicle's height and speed last from one Draw to the next and advance by
 * one step per call, however much time has passed. Draw needs an open ImGui window, because it
 * paints into that window's draw list.
 */
#include "engine/debug/FrameHill.h"

#include "engine/debug/ToImGui.h"

#include <algorithm>

namespace engine {

namespace {

constexpr float SmoothFrame = 16.7f;  // Milliseconds at 60 frames a second.
constexpr float SmoothHeight = 0.58f;

constexpr ImU32 Blue = IM_COL32(66, 150, 250, 255);
constexpr ImU32 Yellow = IM_COL32(230, 179, 51, 255);
constexpr ImU32 Steel = IM_COL32(143, 163, 191, 255);

struct Box {
    float x, y, width, height;
    ImU32 color;
};
// Left, top, width and height at scale 1, with y = 0 at the ground and negative values above it.
// Later boxes cover earlier ones.
constexpr Box Tank[] = {{0, -8, 64, 8, IM_COL32(34, 43, 56, 255)},
                        {4, -14, 8, 6, Steel},
                        {18, -14, 8, 6, Steel},
                        {32, -14, 8, 6, Steel},
                        {46, -14, 8, 6, Steel},
                        {-2, -28, 68, 14, Blue},
                        {12, -42, 32, 14, Blue},
                        {44, -40, 26, 8, Yellow},
                        {56, -26, 8, 8, IM_COL32(255, 248, 196, 255)},
                        {6, -50, 4, 22, IM_COL32(255, 255, 255, 255)},
                        {-8, -50, 14, 8, Yellow}};

// Subtracting 32, half the width of the first box, makes the tank turn about the middle of its
// underside, where it touches the hill.
void DrawTank(Vec2 foot, float turn, float scale) {
    const auto turned = [&](float x, float y) {
        return ToImGui(foot + (Vec2{x - 32, y} * scale).GetRotated(turn));
    };
    for (const Box& box : Tank)
        ImGui::GetWindowDrawList()->AddQuadFilled(turned(box.x, box.y), turned(box.x + box.width, box.y),
                                                  turned(box.x + box.width, box.y + box.height),
                                                  turned(box.x, box.y + box.height), box.color);
}

}

void FrameHill::Add(float milliseconds) {
    std::ranges::rotate(_frameTimes, _frameTimes.begin() + 1);
    _frameTimes.back() = milliseconds;
}

void FrameHill::Draw(float scale) {
    ImDrawList& canvas = *ImGui::GetWindowDrawList();
    const ImVec2 from = ImGui::GetCursorScreenPos();
    const Vec2 size = {ImGui::GetContentRegionAvail().x, 114 * scale};
    const float bottom = from.y + size.y;
    canvas.AddRectFilled(from, {from.x + size.x, bottom}, IM_COL32(41, 74, 122, 138));

    Points hill;
    for (std::size_t i = 0; i < hill.size(); ++i) {
        // 16.7 ms fills 0.58 of the chart's height and 25 ms about 0.87. From about 27 ms on, the
        // cap of 0.94 keeps the curve inside the chart.
        const float height = std::min(_frameTimes[i] / SmoothFrame * SmoothHeight, 0.94f);
        hill[i] = {from.x + size.x * float(i) / float(hill.size() - 1), bottom - height * size.y};
    }
    for (std::size_t i = 1; i < hill.size(); ++i) {
        const ImVec2 a = ToImGui(hill[i - 1]);
        const ImVec2 b = ToImGui(hill[i]);
        canvas.AddQuadFilled({a.x, bottom}, a, b, {b.x, bottom}, IM_COL32(66, 150, 250, 115));
        canvas.AddLine(a, b, Yellow, 3 * scale);
    }
    const float smooth = bottom - SmoothHeight * size.y;
    canvas.AddLine({from.x, smooth}, {from.x + size.x, smooth}, IM_COL32(255, 255, 255, 90), 2 * scale);
    canvas.AddText({from.x + 12 * scale, smooth - 30 * scale}, IM_COL32(200, 210, 224, 255), "16.7 ms");
    DriveTank(hill, bottom, scale);
}

// The tank stays in place while the hill moves to the left below it. Where the hill drops, the tank falls.
void FrameHill::DriveTank(const Points& hill, float bottom, float scale) {
    // Must stay at least 4 away from both ends of the array, because the slope below is taken from
    // the points 4 before and 4 after it.
    constexpr std::size_t Place = 42;
    const float ground = bottom - hill[Place].y;
    // On the ground, the speed becomes 0.6 of the climb, and the next line lifts the tank all the
    // way up. At scale 1, a rise from 20 to 30 leaves a speed of 6. If the ground then drops to
    // 25, the speed is 5.1 and the tank flies up to 35.1 before it falls.
    _tankSpeed = _tankHeight <= ground ? (ground - _tankHeight) * 0.6f : _tankSpeed - 0.9f * scale;
    _tankHeight = std::max(_tankHeight + _tankSpeed, ground);
    DrawTank({hill[Place].x, bottom - _tankHeight}, (hill[Place + 4] - hill[Place - 4]).GetAngle(), scale);
}

}
