#pragma once

#include "engine/core/Vec2.h"

#include <array>

namespace engine {

/// Shows how long the last frames took: as a hill on which a tank drives. A fast game is a dull road.
class FrameHill {
public:
    void Add(float milliseconds);

    /// Fills the rest of the debug window that is being drawn.
    void Draw(float scale);

private:
    using Points = std::array<Vec2, 96>;

    void DriveTank(const Points& hill, float bottom, float scale);

    std::array<float, 96> _frameTimes = {};  // Milliseconds, the latest last.
    float _tankHeight = 0;
    float _tankSpeed = 0;
};

}
