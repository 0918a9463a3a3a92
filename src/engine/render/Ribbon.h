#pragma once

#include "engine/render/Drawable.h"

#include <deque>

namespace engine {

/// The trail of a moving object: a band that gets narrower and more transparent towards its end.
class Ribbon : public Drawable {
    FIELDS(Ribbon, Drawable, seconds, width, endWidth, colors)

public:
    float seconds = 0.4f;  ///< Until a piece of the trail disappears.
    float width = 30;
    float endWidth = 0;
    std::vector<Color> colors = {{}};  ///< Of stripes that lie side by side.
    float widthMultiplier = 1;         ///< Factor for both widths.

    void Clear() { _points.clear(); }

    /// Removes the trails of an object and of its children.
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
