/*
 * Colours the corners of a model by their height and stretches the model to the size of a layout
 * cell. Both use the box around the model's corners. The colours become part of the meshes that
 * FBXMesh keeps, so a later change of the gradient shows only after these are built again.
 */
#include "unused/battle/FBXMeshWithGradient.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(FBXMeshWithGradient)

Rect FBXMeshWithGradient::GetBounds() const {
    const std::vector<Vec2>& corners = GetReferenceFBX().vertices;
    if (corners.empty())
        return {};
    const auto [left, right] = std::ranges::minmax(corners, {}, &Vec2::x);
    const auto [bottom, top] = std::ranges::minmax(corners, {}, &Vec2::y);
    return Rect::Between({left.x, bottom.y}, {right.x, top.y});
}

std::vector<Mesh> FBXMeshWithGradient::BuildMeshes() const {
    std::vector<Mesh> meshes = FBXMesh::BuildMeshes();
    const Rect bounds = GetBounds();
    // Only the first mesh, the model itself, is coloured; the shadows behind it in the list stay
    // as they are.
    for (Mesh::Point& point : meshes[0].points) {
        point.color = point.color * gradientColor;
        // Without a gradient or a height, gradientColor alone applies, and there is no division by
        // zero.
        if (gradientTexture.empty() || bounds.height <= 0)
            continue;
        const std::size_t last = gradientTexture.size() - 1;
        // Counts from the upper edge in steps of the gradient. With 3 colours, a corner a quarter
        // of the way down gets 0.5, an even mix of colours 0 and 1. At the lower edge both indices
        // are 2.
        const float place = (bounds.GetEndY() - point.position.y) / bounds.height * float(last);
        const std::size_t above = std::min(std::size_t(place), last);
        point.color =
            point.color * Color::Mix(gradientTexture[above], gradientTexture[std::min(above + 1, last)],
                                     place - float(above));
    }
    return meshes;
}

void FBXMeshWithGradient::RepositionForCell(const LayoutCellInfo& cell) {
    const Rect bounds = GetBounds();
    if (!bounds.IsEmpty())
        GetTransform().SetScale(
            {cell.cellRect.width / bounds.width, cell.cellRect.height / bounds.height, 1});
}

}
