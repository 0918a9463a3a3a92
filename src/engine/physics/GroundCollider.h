#pragma once

#include "engine/physics/Collider.h"

#include <span>
#include <vector>

namespace engine {

/// Ground that can be dug and heaped up at any time. It is solid below its surface. Rays and GetHeight see a
/// change at once. The ground can be moved, but not turned or scaled.
///
/// The path is closed and has an even number of points: the lower left corner, the surface from left to
/// right, and the bottom from right to left. Below each point of the surface lies one of the bottom.
class GroundCollider : public Collider {
    FIELDS(GroundCollider, Collider)

public:
    /// Returns a path for SetPath: flat ground that starts at x = 0, from the height "bottom" up to 0.
    static std::vector<Vec2> MakePath(int surfacePoints, float spacing, float bottom);

    const std::vector<Vec2>& GetPath() const { return _path; }

    /// The next physics step lifts buried bodies to the surface. Those that have lost their ground fall.
    void SetPath(std::span<const Vec2> path);

    // The surface at a horizontal position of the world: its height and its normal.
    float GetHeight(float x) const;
    Vec2 GetNormal(float x) const;

    void OnEnable() override;
    bool Contains(Vec2 point) const override;
    Rect GetBounds() const override;

private:
    friend class World;
    class Crossing;

    std::span<const Vec2> GetSurface() const;
    void FindTops();

    /// Returns the index of the surface's segment at x, which is relative to the ground's origin.
    std::size_t FindSegment(float x) const;

    std::unique_ptr<b2Shape> MakeShape(const Matrix& toBody) const override;
    std::optional<RayHit> MeetRay(Vec2 from, Vec2 to) const override;
    void MeetSurface(Vec2 start, Vec2 way, Crossing& crossing) const;
    bool PassesAbove(std::size_t hill, Vec2 start, Vec2 way) const;

    /// Whether a ray crosses one of these segments. Checks them from first to last, up to the first hit.
    bool MeetParts(std::size_t first, std::size_t last, Vec2 start, Vec2 way, Crossing& crossing) const;
    bool ReachesInto(Vec2 center, float radius) const override;

    /// Passes the changed surface to Box2D. Returns the area of the world that has changed, or an empty one.
    Rect TakeChange();

    /// Returns how far a collider has to be lifted to lie on the surface. Less than 0 if it is above the
    /// surface. To save time, may return any depth from "enough" on instead of the full one.
    float GetDepth(const Collider& collider, float enough = std::numeric_limits<float>::infinity()) const;
    float GetDepthBetween(Vec2 left, Vec2 right) const;

    std::vector<Vec2> _path = {{0, -1}, {0, 0}, {1, 0}, {1, -1}};
    std::vector<float> _tops = {0};  // The highest point of each hill, which has PartsPerHill segments.
    float _top = 0;                  // The highest point of the whole surface.
    Vec2 _origin;
    /// The part of the surface that has changed since the previous physics step, from left to right.
    float _changeStart = 0;
    float _changeEnd = 0;
};

}
