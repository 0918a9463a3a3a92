/*
 * Replaces the mesh of ColorQuad with a grid that has a line of points across the gradient at each
 * distinct key time, coloured by Evaluate.
 */
#include "legacy/toolkit/shapes/GradientQuad.h"

#include "legacy/toolkit/shapes/GridMesh.h"

namespace GameFlow {

COMPONENT(GradientQuad)

Mesh GradientQuad::UpdateMesh(const Rect& area) const {
    const bool isHorizontal = gradientDirection == GradientDirectionEnum::Horizontal;
    const std::vector<float> edges = {0, 1};
    const std::vector<float> portions = gradientColors.GetPortions();
    // Times are shares of the side: on a width of 200, keys at 0, 0.5 and 1 put columns 0, 100 and
    // 200 from the left edge.
    return MakeGridMesh(isHorizontal ? portions : edges, isHorizontal ? edges : portions,
                        [&](float x, float y) {
                            return Mesh::Point{Vec2{area.x, area.y} + area.GetSize() * Vec2{x, y},
                                               {},
                                               gradientColors.Evaluate(isHorizontal ? x : y)};
                        });
}

}
