#pragma once

#include "engine/physics/Collider.h"

#include <span>
#include <vector>

namespace engine {

/// Ground that can be dug and heaped up at any time. It is solid below its surface, whatever its shape; rays
/// and other questions see a change at once. The ground can be moved, but not turned or scaled.
///
/// Its path is closed and has an even number of points: the lower left corner, then the surface from left to
/// right, then the bottom from right to left. Below each point of the surface lies one of the bottom.
class GroundCollider : public Collider {
    FIELDS(GroundCollider, Collider)

public:
    /// A path to begin with: flat at height 0, from x = 0 on.
    static std::vector<Vec2> MakePath(int surfacePoints, float spacing, float bottom);

    const std::vector<Vec2>& GetPath() const { return _path; }

    /// At the next step bodies that are buried now are lifted, and those that lost their footing fall.
    void SetPath(std::span<const Vec2> path);

    /// How high the surface lies at a place of the world.
    float GetHeight(float x) const;

    /// Points out of the surface.
    Vec2 GetNormal(float x) const;

    void OnEnable() override;
    bool Contains(Vec2 point) const override;
    Rect GetBounds() const override;

private:
    friend class World;
    class Crossing;

    std::span<const Vec2> GetSurface() const;
    void FindTops();

    /// The part of the surface between two of its points that lies at a place of the ground.
    std::size_t FindSegment(float x) const;

    std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const override;
    std::optional<RayHit> MeetRay(Vec2 from, Vec2 to) const override;
    void MeetSurface(Vec2 start, Vec2 way, Crossing& crossing) const;
    bool PassesAbove(std::size_t hill, Vec2 start, Vec2 way) const;

    /// Whether the ray crosses one of these parts of the surface, the nearest first.
    bool MeetParts(std::size_t first, std::size_t last, Vec2 start, Vec2 way, Crossing& crossing) const;
    bool ReachesInto(Vec2 center, float radius) const override;

    /// Hands the new surface on. Returns where it has changed in the world, or nothing.
    Rect TakeChange();

    /// How far something would have to be lifted to lie on the surface; less than 0 above it. Stops looking
    /// as soon as it is deep enough.
    float GetDepth(const Collider& collider, float enough = std::numeric_limits<float>::infinity()) const;
    float GetDepthBetween(Vec2 left, Vec2 right) const;

    std::vector<Vec2> _path = {{0, -1}, {0, 0}, {1, 0}, {1, -1}};
    std::vector<float> _tops = {0};  // The highest point of each hill: so many parts of the surface in a row.
    float _top = 0;                  // Of them all.
    Vec2 _origin;
    float _changeStart = 0;  // The part of the surface that has changed since the last step.
    float _changeEnd = 0;
};

}
