/*
 * Calculates a trapezoid around the origin, whose fading edges come from transparent outer points
 * next to opaque ones a little further in.
 */
#include "legacy/toolkit/shapes/TrapezoidMesh.h"

#include "legacy/toolkit/shapes/GridMesh.h"

namespace GameFlow {

COMPONENT(TrapezoidMesh)

void TrapezoidMesh::SetTopWidth(float width) {
    _topWidth = width;
    Change();
}

void TrapezoidMesh::SetBottomWidth(float width) {
    _bottomWidth = width;
    Change();
}

void TrapezoidMesh::SetHeight(float height) {
    _height = height;
    Change();
}

Mesh TrapezoidMesh::UpdateMesh() const {
    const auto getShares = [](float fade) {
        // A fade of 0.1 gives 0, 0.1, 0.9 and 1. Above 0.5, the inner two would change places and
        // the strips would overlap.
        return fade > 0 ? std::vector<float>{0, fade, 1 - fade, 1} : std::vector<float>{0, 1};
    };
    return MakeGridMesh(getShares(smoothFactorX), getShares(smoothFactorY), [this](float x, float y) {
        const bool isEdge =
            (smoothFactorX > 0 && (x <= 0 || x >= 1)) || (smoothFactorY > 0 && (y <= 0 || y >= 1));
        // The width blends from bottom to top: with 100 below and 40 above, the middle is 70 wide,
        // so its right edge lies at 35.
        return Mesh::Point{{(x - 0.5f) * std::lerp(_bottomWidth, _topWidth, y), (y - 0.5f) * _height},
                           {},
                           Color{}.WithAlpha(isEdge ? 0 : 1)};
    });
}

}
