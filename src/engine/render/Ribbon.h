#pragma once

#include "engine/render/Drawable.h"

#include <deque>

namespace engine {

/// A band that an object draws behind itself while it moves, thinner and paler to its end.
class Ribbon : public Drawable {
    FIELDS(Ribbon, Drawable, seconds, width, endWidth, colors)

public:
    float seconds = 0.4f;  ///< How long a piece of it lasts.
    float width = 30;
    float endWidth = 0;
    std::vector<Color> colors = {{}};  ///< Stripes, side by side.

    void Clear() { _points.clear(); }

    /// The ribbons of an object and of all below it start anew.
    static void ClearAll(const SceneObject& object);

    void OnEnable() override { Clear(); }
    void OnAfterFrame() override;
    void Draw(const Brush& brush) override;

private:
    struct Point {
        Vec2 place;  // In the world.
        double time;
    };
    void DrawStripe(const Brush& brush, float offset, float stripeWidth, Color stripe) const;

    std::deque<Point> _points;  // The newest first.
};

}
