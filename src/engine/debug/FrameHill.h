#pragma once

#include "engine/core/Vec2.h"

#include <array>

namespace engine {

/// A chart of frame times, drawn as a hill on which a tank drives. The slower the game, the higher the hill.
class FrameHill {
public:
    void Add(float milliseconds);

    /// Draws into the rest of the current ImGui window. The scale is 1 for a screen 1080 pixels high.
    void Draw(float scale);

private:
    using Points = std::array<Vec2, 96>;

    void DriveTank(const Points& hill, float bottom, float scale);

    std::array<float, 96> _frameTimes = {};  // In milliseconds, the latest last.
    float _tankHeight = 0;
    float _tankSpeed = 0;
};

}
