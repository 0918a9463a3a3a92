#pragma once

#include "foundation/GameFlow.h"

#include <optional>
#include <span>
#include <vector>

namespace engine {
struct Contact;
struct Mesh;
}

namespace GameFlow {

/// Geometry in the plane of the game, and what is done with the children of an object. Angles are in degrees,
/// counter-clockwise.
class StuffUtility {
public:
    /// Destroys the direct children and all below them.
    static void DestroyAllChildren(const SceneObject& parent) {
        for (const auto& child : parent.GetChildren())
            child->Destroy();
    }

    // Where the end of a vector lies that starts at an anchor and is turned.
    static Vec2 Rotate(Vec2 anchor, Vec2 vector, float degrees) {
        return anchor + vector.GetRotated(degrees);
    }
    static Vec3 Rotate(const Vec3& anchor, const Vec3& vector, float degrees) {
        return anchor + Vec3::From(vector.GetFlat().GetRotated(degrees));
    }

    /// Destroys each object with a T that is switched on, from this one down.
    template<typename T>
    static void DestroyAllChildren(const SceneObject& parent) {
        for (T* component : parent.FindAllInChildren<T>())
            component->GetOwner().Destroy();
    }

    /// The components T of the direct children.
    template<typename T>
    static std::vector<T*> GetFirstLevelChildren(const SceneObject& parent, bool includeInactive) {
        std::vector<T*> components =
            parent.FindAllInChildren<T>(includeInactive ? Inactive::Include : Inactive::Skip);
        std::erase_if(components, [&](T* component) { return component->GetOwner().GetParent() != &parent; });
        return components;
    }

    // The middle of some contacts; there must be one.
    static Vec2 GetAverageContactPoint(std::span<const Contact> contacts);
    static Vec2 GetAverageNormal(std::span<const Contact> contacts);

    static Vec2 Clamp(Vec2 point, float min, float max);
    static float Cross(Vec2 v1, Vec2 v2) { return v1.x * v2.y - v1.y * v2.x; }
    static float Dot(Vec2 v1, Vec2 v2) { return v1.x * v2.x + v1.y * v2.y; }
    static Vec2 Center(Vec2 a, Vec2 b, Vec2 c) { return a + ((b - a) + (c - a)) * (1 / 3.0f); }
    static float Angle(Vec2 v1, Vec2 v2);     ///< From the first to the second, up to 180.
    static float AngleAbs(Vec2 v1, Vec2 v2);  ///< The same, whichever way.

    /// Above 0 if the contour runs counter-clockwise.
    static float PolyArea(std::span<const Vec2> contour);

    /// The triangle runs counter-clockwise; its border counts.
    static bool IsPointInsideTriangle(Vec2 a, Vec2 b, Vec2 c, Vec2 point);

    /// In one of the triangles whose corners the indices name, clockwise.
    static bool IsPointInsideMesh(std::span<const Vec3> vertices, std::span<const int> indices, Vec2 point);
    static bool IsPointInsideMesh(const Mesh& mesh, Vec2 point);

    // Where they cross. What only touches does not.
    static std::optional<Vec2> IntersectionLineAndLineSegment(Vec2 lineStart, Vec2 lineEnd, Vec2 segmentStart,
                                                              Vec2 segmentEnd);
    static std::optional<Vec2> IntersectionLineSegmentAndLineSegment(Vec2 start1, Vec2 end1, Vec2 start2,
                                                                     Vec2 end2);

    /// Where a line goes through a triangle: x is the share of the way from start to end, which may lie
    /// before or behind them, y and z the weights of vert1 and vert2.
    static std::optional<Vec3> IntersectLineTriangle(const Vec3& startLine, const Vec3& endLine,
                                                     const Vec3& vert0, const Vec3& vert1, const Vec3& vert2);
};

}
