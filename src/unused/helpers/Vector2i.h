#pragma once

#include "engine/core/Vec3.h"

#include <string>
#include <string_view>

namespace GameFlow {

/// A point with whole numbers, such as a cell of a grid.
struct Vector2i {
    FIELDS(Vector2i, void, x, y)

    int x = 0;
    int y = 0;

    static const Vector2i zero;
    static const Vector2i one;
    static const Vector2i left;
    static const Vector2i right;
    static const Vector2i up;
    static const Vector2i down;

    bool operator==(const Vector2i&) const = default;
    Vector2i operator+(Vector2i other) const { return {x + other.x, y + other.y}; }

    /// Returns the number of steps between two cells, without diagonal steps.
    static int Distance(Vector2i v1, Vector2i v2) { return std::abs(v1.x - v2.x) + std::abs(v1.y - v2.y); }
    engine::Vec3 ConvertToV3() const { return {float(x), float(y), 0}; }
    int GetHashCode() const { return x ^ y; }

    // The form is "3  -4". Without two parts, a text is read as zero; a part that isn't a number is 0.
    std::string ToString() const { return std::to_string(x) + "  " + std::to_string(y); }
    static Vector2i Parse(std::string_view text);
};

}
