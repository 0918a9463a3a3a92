#pragma once

#include <cstdint>
#include <vector>

namespace GameFlow {

/// Cuts the surfaces of grounds into triangles.
class Triangulator {
public:
    /// Joins points that stand in columns into a strip of triangles. They are counted down each column, from
    /// the left one to the right one.
    static std::vector<std::uint32_t> TriangulateTerrain(std::uint32_t columns, std::uint32_t height);
};

}
