#pragma once

#include "engine/core/Edges.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// What the battle camera has to show at once, such as the winner and the wreck.
///
///     CameraFrame frame(tank, 230);
///     frame.Add(opponent, 230);
///     const auto [position, scale] = frame.GetView(sight, covered, 8, 20);
class CameraFrame {
public:
    /// Everything reaches so far around its middle. The first thing stays in the picture whatever happens.
    CameraFrame(Vec2 middle, float reach);
    void Add(Vec2 middle, float reach);

    struct View {
        Vec2 position;
        float scale;
    };

    /// The nearest view of all of it, between two scales, that the battle window does not cover. At scale 1
    /// the sight is so large. What lies lowest stands just above the controls, and a shot has the sky.
    View GetView(Vec2 sight, const Edges& covered, float nearest, float farthest) const;

    /// What the window leaves free of a sight, around its middle.
    static Rect GetFree(Vec2 sight, const Edges& covered);

private:
    Rect _first;
    Rect _all;
};

}
