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

/// Geometry in two dimensions, and the children of an object. Angles are in degrees, counter-clockwise.
class StuffUtility {
public:
    static void DestroyAllChildren(const SceneObject& parent) {
        for (const auto& child : parent.GetChildren())
            child->Destroy();
    }

    // Rotate a vector and add it to the anchor.
    static Vec2 Rotate(Vec2 anchor, Vec2 vector, float degrees) {
        return anchor + vector.GetRotated(degrees);
    }
    static Vec3 Rotate(const Vec3& anchor, const Vec3& vector, float degrees) {
        return anchor + Vec3::From(vector.GetFlat().GetRotated(degrees));
    }

    /// Destroys the active objects that have a T, among the parent and everything below it.
    template<typename T>
    static void DestroyAllChildren(const SceneObject& parent) {
        for (T* component : parent.FindAllInChildren<T>())
            component->GetOwner().Destroy();
    }

    /// Returns the components of type T on the direct children of the parent.
    template<typename T>
    static std::vector<T*> GetFirstLevelChildren(const SceneObject& parent, bool includeInactive) {
        std::vector<T*> components =
            parent.FindAllInChildren<T>(includeInactive ? Inactive::Include : Inactive::Skip);
        std::erase_if(components, [&](T* component) { return component->GetOwner().GetParent() != &parent; });
        return components;
    }

    // The average of some physics contacts. There must be at least one.
    static Vec2 GetAverageContactPoint(std::span<const Contact> contacts);
    static Vec2 GetAverageNormal(std::span<const Contact> contacts);

    static Vec2 Clamp(Vec2 point, float min, float max);
    static float Cross(Vec2 v1, Vec2 v2) { return v1.x * v2.y - v1.y * v2.x; }
    static float Dot(Vec2 v1, Vec2 v2) { return v1.x * v2.x + v1.y * v2.y; }
    static Vec2 Center(Vec2 a, Vec2 b, Vec2 c) { return a + ((b - a) + (c - a)) * (1 / 3.0f); }
    static float Angle(Vec2 v1, Vec2 v2);     ///< The angle from v1 to v2, from -180 to 180.
    static float AngleAbs(Vec2 v1, Vec2 v2);  ///< The angle between two vectors, from 0 to 180.

    /// Above 0 if the points are in counter-clockwise order.
    static float PolyArea(std::span<const Vec2> contour);

    /// The corners must be in counter-clockwise order. Points on the border count as inside.
    static bool IsPointInsideTriangle(Vec2 a, Vec2 b, Vec2 c, Vec2 point);

    /// Every three indices are a triangle, in clockwise order.
    static bool IsPointInsideMesh(std::span<const Vec3> vertices, std::span<const int> indices, Vec2 point);
    static bool IsPointInsideMesh(const Mesh& mesh, Vec2 point);

    // The point where two lines cross, or nothing if they don't cross or only touch.
    static std::optional<Vec2> IntersectionLineAndLineSegment(Vec2 lineStart, Vec2 lineEnd, Vec2 segmentStart,
                                                              Vec2 segmentEnd);
    static std::optional<Vec2> IntersectionLineSegmentAndLineSegment(Vec2 start1, Vec2 end1, Vec2 start2,
                                                                     Vec2 end2);

    /// Returns where a line crosses a triangle: x is the position on the line, where startLine is 0 and
    /// endLine is 1; y and z are the barycentric coordinates for vert1 and vert2.
    static std::optional<Vec3> IntersectLineTriangle(const Vec3& startLine, const Vec3& endLine,
                                                     const Vec3& vert0, const Vec3& vert1, const Vec3& vert2);
};

}
