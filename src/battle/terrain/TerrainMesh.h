#pragma once

#include "engine/render/Drawable.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

#include <span>

namespace GameFlow {

/// Draws the ground: soil that gets darker with its depth, and a line along the surface.
class TerrainMesh : public Drawable {
    FIELDS(TerrainMesh, Drawable, drawing, groundSpriteScale, colors, depth, bottom, lineWidth, lineColor,
           leftCliff, rightCliff)

public:
    /// The soil continues this far behind the cliff at each end of the ground.
    static constexpr Vec2 Shoulder = {200, -40};

    std::string drawing;  ///< Drawing of the soil, which repeats.
    /// Width of one repetition of the soil's drawing, in units. The height is half of the width.
    float groundSpriteScale = 960;
    /// Colours over the soil, from the surface at the start of the match down to the depth below.
    std::vector<Color> colors;
    float depth = 1300;
    float bottom = -2000;
    float lineWidth = 16;
    Color lineColor = Color::Hex(0x2E1A52);

    // Drawings at both ends of the surface, which hide the ends of the soil.
    Ref<SceneObject> leftCliff;
    Ref<SceneObject> rightCliff;

    /// Sets the surface from left to right. Only points that have changed since the last call cost time.
    void SetSurface(std::span<const Vec2> surface);

    void Draw(const Brush& brush) override;

private:
    void Build();
    void WriteColumn(std::size_t i);
    Color GetColorAt(std::size_t i, float y) const;
    std::size_t GetShadeHeight() const { return colors.size() + 2; }

    std::vector<Vec2> _surface;
    std::vector<float> _shadeTops;  ///< Heights at which the colours begin. Craters don't change them.
    Mesh _soil;
    Mesh _shade;
    Mesh _line;
};

}
