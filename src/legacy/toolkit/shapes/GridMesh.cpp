/*
 * Stores the points column by column and joins each column to the one before it with two triangles
 * per cell, so a single column or row gives no triangles.
 */
#include "legacy/toolkit/shapes/GridMesh.h"

namespace GameFlow {

engine::Mesh MakeGridMesh(const std::vector<float>& columns, const std::vector<float>& rows,
                          const std::function<engine::Mesh::Point(float column, float row)>& getPoint) {
    engine::Mesh mesh;
    const auto height = std::uint32_t(rows.size());
    for (const float column : columns) {
        for (const float row : rows)
            mesh.points.push_back(getPoint(column, row));
        if (mesh.points.size() == height)
            continue;
        const auto last = std::uint32_t(mesh.points.size()) - height;
        // With two rows, the second column starts at 2, and i = 2 gives {0, 1, 2} and {1, 3, 2}.
        for (std::uint32_t i = last; i + 1 < last + height; ++i)
            mesh.triangles.insert(mesh.triangles.end(),
                                  {i - height, i - height + 1, i, i - height + 1, i + 1, i});
    }
    return mesh;
}

}
