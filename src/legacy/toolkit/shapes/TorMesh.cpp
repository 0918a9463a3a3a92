/*
 * Calculates a ring or an arc as a grid that is bent around the origin. UpdateMesh collects shares
 * along the arc and across the width, adds those where the gradient has keys or a fade ends, and
 * turns each pair into a position and a colour. The setters drop the old mesh through Change,
 * while a value written to a public field shows at the next calculation.
 */
#include "legacy/toolkit/shapes/TorMesh.h"

#include "legacy/toolkit/shapes/GridMesh.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TorMesh)

void TorMesh::SetBigRadius(float radius) {
    _bigRadius = radius;
    Change();
}

void TorMesh::SetStartAngle(float degrees) {
    _startAngle = degrees;
    Change();
}

void TorMesh::SetSegmentAngle(float degrees) {
    _segmentAngle = degrees;
    Change();
}

void TorMesh::SetStretchSize(Vec2 size) {
    _stretchSize = size;
    Change();
}

float TorMesh::GetFade() const {
    const float width = _bigRadius - smallRadius;
    // Radii of 10 and 20 with a smoothWidth of 2 give 0.2. At 0.5 the two fades meet in the
    // middle, and beyond that they would cross.
    return width > 0 ? std::min(float(smoothWidth) / width, 0.5f) : 0;
}

// The columns of the mesh follow the arc, and its rows go from the inner to the outer edge.
Mesh TorMesh::UpdateMesh() const {
    const bool isRadial = direction == GradientDirection::Radial;
    const int count = std::max(vertexCount, 1);
    std::vector<float> columns;
    for (int i = 0; i <= count; ++i)
        columns.push_back(float(i) / float(count));
    std::vector<float> rows = {0, 1};
    const float fade = GetFade();
    if (fade > 0)
        rows.insert(rows.end(), {fade, 1 - fade});
    // A reference, so the key times go straight into the list along which the colours change.
    std::vector<float>& coloured = isRadial ? rows : columns;
    const std::vector<float> portions = gradientColors.GetPortions();
    coloured.insert(coloured.end(), portions.begin(), portions.end());
    // MakeGridMesh joins neighbours in the list, so the shares must ascend. Duplicates, such as a
    // 0 from both an edge and a key, would add strips without area.
    for (std::vector<float>* shares : {&columns, &rows}) {
        std::ranges::sort(*shares);
        shares->erase(std::ranges::unique(*shares).begin(), shares->end());
    }

    // The size spans the whole ring, hence the half: 80 by 40 with a big radius of 20 stretches it
    // by 2 and 1.
    const Vec2 stretch = _stretchSize == Vec2{} ? Vec2{1, 1} : _stretchSize * (0.5f / _bigRadius);
    return MakeGridMesh(columns, rows, [&](float along, float outwards) {
        const Vec2 edge{std::lerp(smallRadius, _bigRadius, outwards), 0};
        // Only the outermost rows are transparent. The rows at fade and 1 - fade stay opaque, so
        // the opacity changes between them and the edges.
        const bool isFaded = fade > 0 && (outwards <= 0 || outwards >= 1);
        return Mesh::Point{
            edge.GetRotated(_startAngle + _segmentAngle * along) * stretch,
            {},
            gradientColors.Evaluate(isRadial ? outwards : along) * Color{}.WithAlpha(isFaded ? 0 : 1)};
    });
}

}
