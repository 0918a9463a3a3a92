/*
 * Splits each cell of a grid of points into two triangles. Fewer than two columns or rows give an
 * empty list.
 */
#include "battle/terrain/Triangulator.h"

namespace GameFlow {

std::vector<std::uint32_t> Triangulator::TriangulateTerrain(std::uint32_t columns, std::uint32_t height) {
    std::vector<std::uint32_t> corners;
    for (std::uint32_t column = 0; column + 1 < columns; ++column)
        for (std::uint32_t i = 0; i + 1 < height; ++i) {
            // With a height of 2, the first cell gives 0, 2, 1 and 2, 3, 1.
            const std::uint32_t left = column * height + i;
            const std::uint32_t right = left + height;
            corners.insert(corners.end(), {left, right, left + 1, right, right + 1, left + 1});
        }
    return corners;
}

}
