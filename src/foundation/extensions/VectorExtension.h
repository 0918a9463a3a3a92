/*
 * Converts, moves, mirrors, compares and limits vectors of two and three components. The functions
 * keep no state and return new values, so a caller must use the result. Several forms for Vec2
 * convert to Vec3, or back, and leave the work to the operators or to the form for Vec3.
 */
#pragma once

#include "engine/core/Vec3.h"
#include "foundation/extensions/NumericExtension.h"

namespace GameFlow {

/// Functions for Vec2 and Vec3 that their operators don't offer.
class VectorExtension {
    using Vec2 = engine::Vec2;
    using Vec3 = engine::Vec3;

public:
    static Vec2 ToVector2(const Vec3& vector) { return vector.GetFlat(); }
    static Vec3 ToVector3(Vec2 vector) { return Vec3::From(vector); }

    // The result has the type of the first vector.
    static Vec3 Add(const Vec3& vector, Vec2 added) { return vector + Vec3::From(added); }
    static Vec3 Sub(const Vec3& vector, Vec2 removed) { return vector - Vec3::From(removed); }
    static Vec2 Add(Vec2 vector, const Vec3& added) { return vector + added.GetFlat(); }
    static Vec2 Sub(Vec2 vector, const Vec3& removed) { return vector - removed.GetFlat(); }

    static Vec3 Translate(const Vec3& vector, float dx, float dy, float dz) {
        return vector + Vec3{dx, dy, dz};
    }
    // A Vec2 has no z to add to, so dz itself becomes the z: (1, 2) moved by (3, 4, 5) is (4, 6,
    // 5).
    static Vec3 Translate(Vec2 vector, float dx, float dy, float dz) {
        return {vector.x + dx, vector.y + dy, dz};
    }
    static Vec2 Translate(Vec2 vector, float dx, float dy) { return vector + Vec2{dx, dy}; }

    // Replaces one component in a copy; the given vector stays as it was.
    static Vec2 SetX(Vec2 vector, float x) { return {x, vector.y}; }
    static Vec2 SetY(Vec2 vector, float y) { return {vector.x, y}; }
    static Vec3 SetX(const Vec3& vector, float x) { return {x, vector.y, vector.z}; }
    static Vec3 SetY(const Vec3& vector, float y) { return {vector.x, y, vector.z}; }
    static Vec3 SetZ(const Vec3& vector, float z) { return {vector.x, vector.y, z}; }

    // Mirrors at zero by changing the sign of one component.
    static Vec2 FlipX(Vec2 vector) { return {-vector.x, vector.y}; }
    static Vec2 FlipY(Vec2 vector) { return {vector.x, -vector.y}; }
    static Vec3 FlipX(const Vec3& vector) { return {-vector.x, vector.y, vector.z}; }
    static Vec3 FlipY(const Vec3& vector) { return {vector.x, -vector.y, vector.z}; }
    static Vec3 FlipZ(const Vec3& vector) { return {vector.x, vector.y, -vector.z}; }

    /// Whether each component of the two vectors differs by less than epsilon.
    static bool CompareTo(const Vec3& a, const Vec3& b, float epsilon) {
        const Vec3 difference = a - b;
        // The comparison is strict: with an epsilon of 0, even equal vectors don't match.
        return std::abs(difference.x) < epsilon && std::abs(difference.y) < epsilon &&
               std::abs(difference.z) < epsilon;
    }
    static bool CompareTo(Vec2 a, Vec2 b, float epsilon) {
        return CompareTo(Vec3::From(a), Vec3::From(b), epsilon);
    }

    /// Rounds each component down to a whole number.
    static Vec3 FloorVector(const Vec3& vector) {
        // Goes down for negative numbers too: -1.5 becomes -2, whereas NumericExtension::Cut goes
        // towards zero.
        return {std::floor(vector.x), std::floor(vector.y), std::floor(vector.z)};
    }

    // Limits each component by itself, not the length, so the direction can change: (-2, 0.5, 7)
    // between 0 and 1 becomes (0, 0.5, 1).
    static Vec3 Clamp(const Vec3& vector, float min, float max) {
        return {NumericExtension::Clamp(vector.x, min, max), NumericExtension::Clamp(vector.y, min, max),
                NumericExtension::Clamp(vector.z, min, max)};
    }
    static Vec2 Clamp(Vec2 vector, float min, float max) {
        return Clamp(Vec3::From(vector), min, max).GetFlat();
    }
};

}
