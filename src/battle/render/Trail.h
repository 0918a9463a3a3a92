#pragma once

#include "foundation/GameFlow.h"

#include <deque>

namespace GameFlow {

/// A smooth line that an object leaves behind and that drifts away with the wind in each frame of the game.
/// For a line that stays where the object was, use Ribbon.
class Trail : public Drawable {
    FIELDS(Trail, Drawable, speed, vertexCount, test, prevPointPositionDelta, width)

public:
    Vec2 speed;  ///< How far the line drifts in each frame, before this is multiplied by the factor "test".
    float test = 1;  ///< Multiplies the drift of the line. At 0, the line doesn't drift.
    /// Number of points of the line. The line appears when it has this many, and doesn't get longer.
    int vertexCount = 20;
    /// Smooths the line: each point moves to the sum of its two neighbours times this. 0.5 is the middle
    /// between them.
    float prevPointPositionDelta = 0.5f;
    float width = 10;  ///< Width of the line at the object. The other end is thin.

    struct Vertex {
        Vec2 point;   ///< Position of the point in the world.
        double time;  ///< Never read.
    };

    /// Adds the current position of the object to the line.
    void UpdateLine(double now);

    /// Returns the points of the line that is drawn.
    const std::vector<Vec2>& GetLine() const { return _line; }

    void OnAfterFrame() override { UpdateLine(Time::Now()); }
    void Draw(const Brush& brush) override;

private:
    std::deque<Vertex> _vertices;  // The points of the line, the newest first.
    std::vector<Vec2> _line;
};

}
