#pragma once

#include "foundation/GameFlow.h"

#include <deque>

namespace GameFlow {

/// A smooth line that an object leaves behind and the wind carries away, frame by frame. What stays where the
/// object was is a Ribbon.
class Trail : public Drawable {
    FIELDS(Trail, Drawable, speed, vertexCount, test, prevPointPositionDelta, width)

public:
    Vec2 speed;            ///< How far it drifts in each frame,
    float test = 1;        ///< times this.
    int vertexCount = 20;  ///< It appears as soon as it has so many points, and never gets longer.
    float prevPointPositionDelta = 0.5f;  ///< Each point goes between its neighbours. With less it shrinks.
    float width = 10;                     ///< Where it begins; at its end it is thin.

    struct Vertex {
        Vec2 point;  ///< In the world.
        double time;
    };

    /// Adds the present place of the object.
    void UpdateLine(double now);

    /// What is drawn.
    const std::vector<Vec2>& GetLine() const { return _line; }

    void OnAfterFrame() override { UpdateLine(Time::Now()); }
    void Draw(const Brush& brush) override;

private:
    std::deque<Vertex> _vertices;  // The newest first.
    std::vector<Vec2> _line;
};

}
