#pragma once

#include "engine/render/Drawable.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

#include <span>

namespace GameFlow {

/// The ground as it is seen: soil below the surface, darker with the depth, and a line along its edge.
class TerrainMesh : public Drawable {
    FIELDS(TerrainMesh, Drawable, drawing, groundSpriteScale, colors, depth, bottom, lineWidth, lineColor,
           leftCliff, rightCliff)

public:
    std::string drawing;            ///< The soil; repeats.
    float groundSpriteScale = 960;  ///< So wide and half as high is one piece of it.
    std::vector<Color> colors;      ///< Lie over the soil, from the first surface down to a depth.
    float depth = 1300;
    float bottom = -2000;
    float lineWidth = 16;
    Color lineColor = Color::Hex(0x2E1A52);

    // They hang at both ends of the surface, and hide where the soil ends.
    Ref<SceneObject> leftCliff;
    Ref<SceneObject> rightCliff;

    /// From left to right. Only what differs from the last surface costs time.
    void SetSurface(std::span<const Vec2> surface);

    void Draw(const Brush& brush) override;

private:
    void Build();
    void WriteColumn(std::size_t i);
    Color GetColorAt(std::size_t i, float y) const;
    std::size_t GetShadeHeight() const { return colors.size() + 2; }

    std::vector<Vec2> _surface;
    std::vector<float> _shadeTops;  // A smooth line along the first surface: craters don't move the colours.
    Mesh _soil;
    Mesh _shade;
    Mesh _line;
};

}
