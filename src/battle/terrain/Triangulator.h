#pragma once

#include <cstdint>
#include <vector>

namespace GameFlow {

/// Divides the mesh of a ground into triangles.
class Triangulator {
public:
    /// Returns the triangles between columns of points, as three indices for each triangle. Points are
    /// numbered down each column, from left to right.
    static std::vector<std::uint32_t> TriangulateTerrain(std::uint32_t columns, std::uint32_t height);
};

}
