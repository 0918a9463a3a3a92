/*
 * Keeps the outline of diggable ground, answers height, ray, circle and depth queries from it, and
 * passes it to Box2D as a closed chain. SetPath takes a new outline: if the columns stay the same,
 * it only notes the changed stretch, which TakeChange writes into the chain when World steps;
 * otherwise it asks for a new shape. The queries read _path and not the chain, so they don't wait
 * for that step. FindTops has to follow each change, because rays skip hills by its heights.
 */
#include "engine/physics/GroundCollider.h"

#include "engine/physics/Body.h"

#include <algorithm>
#include <stdexcept>

namespace engine {

COMPONENT(GroundCollider)

namespace {

constexpr std::size_t PartsPerHill = 16;

float Cross(Vec2 a, Vec2 b) {
    return a.x * b.y - a.y * b.x;
}

// The ground's line lies deeper by the distance that Box2D keeps between bodies, so they touch the surface.
b2Vec2 ToLine(Vec2 point) {
    constexpr float Distance = 2 * b2_polygonRadius - b2_linearSlop;
    return ToMetres(point) - b2Vec2{0, Distance};
}

Vec2 GetNormalOf(Vec2 left, Vec2 right) {
    return (right - left).GetNormalized().GetPerpendicular();
}

}

// The nearest crossing of a ray with segments of an outline, whose outside is on the left of each segment.
class GroundCollider::Crossing {
public:
    Crossing(Vec2 from, Vec2 way) : _from(from), _way(way) {}

    /// Checks a segment of the outline. Returns true if the ray crosses it nearer than all segments before.
    bool Try(Vec2 start, Vec2 end) {
        const float startSide = Cross(_way, start - _from);
        const float endSide = Cross(_way, end - _from);
        if ((startSide > 0) == (endSide > 0))
            return false;
        const Vec2 part = end - start;
        // The share of the way at which the ray meets the segment's line. A ray from (0, 10) with
        // the way (0, -20) against the segment from (-5, 0) to (5, 0) gives 100 / 200 = 0.5, which
        // is the point (0, 0).
        const float share = Cross(start - _from, part) / Cross(_way, part);
        if (!(share >= 0 && share <= std::min(_share, 1.0f)))
            return false;
        _share = share;
        _normal = part.GetNormalized().GetPerpendicular();
        return true;
    }

    std::optional<RayHit> GetHit(Vec2 origin) const {
        if (_share > 1)
            return {};
        return RayHit{{}, origin + _from + _way * _share, _normal, _way.GetLength() * _share};
    }

private:
    Vec2 _from;
    Vec2 _way;
    // Above 1 means no hit yet, since shares on the ray run from 0 to 1; GetHit relies on it.
    float _share = 2;
    Vec2 _normal;
};

std::vector<Vec2> GroundCollider::MakePath(int surfacePoints, float spacing, float bottom) {
    std::vector<Vec2> path = {{0, bottom}};
    for (int i = 0; i < surfacePoints; ++i)
        path.push_back({float(i) * spacing, 0});
    for (int i = surfacePoints - 1; i > 0; --i)
        path.push_back({float(i) * spacing, bottom});
    return path;
}

void GroundCollider::OnEnable() {
    // The path is relative to this position, which only OnEnable and SetPath refresh.
    _origin = GetTransform().GetWorldPosition().GetFlat();
    Collider::OnEnable();
}

std::span<const Vec2> GroundCollider::GetSurface() const {
    return std::span(_path).subspan(1, _path.size() / 2);
}

void GroundCollider::FindTops() {
    const std::span<const Vec2> surface = GetSurface();
    _tops.clear();
    for (std::size_t first = 0; first < surface.size() - 1; first += PartsPerHill) {
        // 16 segments have 17 ends, so neighbouring hills share a point. With 40 points the hills
        // start at 0, 16 and 32.
        const auto hill = surface.subspan(first, std::min(PartsPerHill + 1, surface.size() - first));
        _tops.push_back(std::ranges::max(hill, {}, &Vec2::y).y);
    }
    _top = std::ranges::max(_tops);
}

void GroundCollider::SetPath(std::span<const Vec2> path) {
    if (path.size() < 4 || path.size() % 2 != 0)
        throw std::invalid_argument("A ground needs an even number of at least 4 points");
    _origin = GetTransform().GetWorldPosition().GetFlat();
    const std::size_t surfaceEnd = path.size() / 2 + 1;
    const bool hasSameColumns =
        path.size() == _path.size() && std::ranges::equal(path, _path, {}, &Vec2::x, &Vec2::x);
    if (!hasSameColumns) {
        _path.assign(path.begin(), path.end());
        FindTops();
        return ChangeShape();
    }
    std::size_t first = 1;
    while (first < surfaceEnd && path[first] == _path[first])
        ++first;
    std::size_t last = surfaceEnd - 1;
    while (last > first && path[last] == _path[last])
        --last;
    // Has to follow both searches, which compare the new path with the old one.
    std::ranges::copy(path, _path.begin());
    FindTops();
    if (first == surfaceEnd)
        return;
    // A moved point also tilts the segments to its neighbours, so the stretch grows by one point
    // on both sides, up to the ends of the surface. If points 4 to 6 differ, it runs from point 3
    // to point 7.
    const float start = _path[std::max<std::size_t>(first - 1, 1)].x;
    const float end = _path[std::min(last + 1, surfaceEnd - 1)].x;
    // A stretch that no physics step has taken yet is joined with the new one: 10 to 20 and 40 to
    // 50 become 10 to 50.
    _changeStart = _changeEnd > _changeStart ? std::min(_changeStart, start) : start;
    _changeEnd = std::max(_changeEnd, end);
}

std::size_t GroundCollider::FindSegment(float x) const {
    const std::span<const Vec2> surface = GetSurface();
    const std::size_t last = surface.size() - 2;
    const float share = (x - surface.front().x) / (surface.back().x - surface.front().x);
    // Guesses as if the points were evenly spaced; the loops below then walk to the right segment
    // where they aren't. An x on an inner point belongs to the segment on its right, and an x
    // beyond the surface gets the segment at that end.
    std::size_t i = std::size_t(std::clamp(share, 0.0f, 1.0f) * float(surface.size() - 1));
    i = std::min(i, last);
    while (i > 0 && x < surface[i].x)
        --i;
    while (i < last && x >= surface[i + 1].x)
        ++i;
    return i;
}

float GroundCollider::GetHeight(float x) const {
    const std::span<const Vec2> surface = GetSurface();
    const std::size_t i = FindSegment(x - _origin.x);
    const float share = (x - _origin.x - surface[i].x) / (surface[i + 1].x - surface[i].x);
    return _origin.y + std::lerp(surface[i].y, surface[i + 1].y, std::clamp(share, 0.0f, 1.0f));
}

Vec2 GroundCollider::GetNormal(float x) const {
    const std::size_t i = FindSegment(x - _origin.x);
    return GetNormalOf(GetSurface()[i], GetSurface()[i + 1]);
}

bool GroundCollider::Contains(Vec2 point) const {
    const std::span<const Vec2> surface = GetSurface();
    const Vec2 place = point - _origin;
    // The range is checked because GetHeight also answers beside the ground. A point right on the
    // surface counts as outside.
    return place.x >= surface.front().x && place.x <= surface.back().x && place.y >= _path.front().y &&
           point.y < GetHeight(point.x);
}

Rect GroundCollider::GetBounds() const {
    return Rect::Between(_origin + _path.front(), _origin + Vec2{GetSurface().back().x, _top});
}

std::optional<RayHit> GroundCollider::MeetRay(Vec2 from, Vec2 to) const {
    const Vec2 start = from - _origin;
    const Vec2 way = to - from;
    if (Contains(from))
        return RayHit{{}, from, way.GetNormalized() * -1, 0};
    Crossing crossing(start, way);
    MeetSurface(start, way, crossing);
    const Vec2 lowerLeft = _path.front();
    const Vec2 lowerRight{GetSurface().back().x, lowerLeft.y};
    // The sides continue the surface clockwise, which keeps the outside on the left. Crossing
    // holds on to the nearest hit, so a side met before the surface wins.
    crossing.Try(lowerLeft, GetSurface().front());
    crossing.Try(GetSurface().back(), lowerRight);
    crossing.Try(lowerRight, lowerLeft);
    return crossing.GetHit(_origin);
}

// Skips the hills that the ray passes above, because hundreds of rays may be cast in a physics step.
void GroundCollider::MeetSurface(Vec2 start, Vec2 way, Crossing& crossing) const {
    const float above = std::max(start.y - _top, 0.0f);
    if (above > 0 && way.y >= 0)
        return;
    // Starts where the ray has come down to the highest point. From (0, 100) with the way (50,
    // -200) and _top at 20 that is x = 0 - 50 * (80 / -200) = 20.
    const std::size_t first = FindSegment(above > 0 ? start.x - way.x * (above / way.y) : start.x);
    const std::size_t last = FindSegment(start.x + way.x);
    const bool isToRight = first <= last;
    // Visits the hills in the ray's order, so the first crossing is the nearest and ends the
    // search. The end is checked before stepping, or the unsigned index could wrap below hill 0.
    for (std::size_t hill = first / PartsPerHill, end = last / PartsPerHill;; isToRight ? ++hill : --hill) {
        const std::size_t left = std::max(hill * PartsPerHill, std::min(first, last));
        const std::size_t right = std::min((hill + 1) * PartsPerHill - 1, std::max(first, last));
        // A vertical ray has first == last and skips PassesAbove, which would divide by way.x = 0.
        if ((first == last || !PassesAbove(hill, start, way)) &&
            MeetParts(isToRight ? left : right, isToRight ? right : left, start, way, crossing))
            return;
        if (hill == end)
            return;
    }
}

bool GroundCollider::PassesAbove(std::size_t hill, Vec2 start, Vec2 way) const {
    const std::span<const Vec2> surface = GetSurface();
    const float left = surface[hill * PartsPerHill].x - start.x;
    const float right = surface[std::min((hill + 1) * PartsPerHill, surface.size() - 1)].x - start.x;
    const float slope = way.y / way.x;
    // A straight ray is lowest at one edge of the hill, so two heights are enough. From y = 30
    // with a slope of -0.5, edges 10 and 26 away give 25 and 17, so a hill with its top at 15 is
    // skipped.
    return start.y + std::min(slope * left, slope * right) > _tops[hill];
}

bool GroundCollider::MeetParts(std::size_t first, std::size_t last, Vec2 start, Vec2 way,
                               Crossing& crossing) const {
    const std::span<const Vec2> surface = GetSurface();
    const int direction = first <= last ? 1 : -1;
    float side = Cross(way, surface[first + (direction < 0)] - start);
    // Walking left to segment 0 makes the end wrap around to the largest index; i wraps to the
    // same value, so the loop still stops there.
    for (std::size_t i = first, end = last + std::size_t(direction); i != end; i += std::size_t(direction)) {
        const float nextSide = Cross(way, surface[i + (direction > 0)] - start);
        if ((side > 0) != (nextSide > 0) && crossing.Try(surface[i], surface[i + 1]))
            return true;
        side = nextSide;
    }
    return false;
}

bool GroundCollider::ReachesInto(Vec2 center, float radius) const {
    if (Contains(center))
        return true;
    const Vec2 point = center - _origin;
    const std::span<const Vec2> surface = GetSurface();
    const std::size_t last = FindSegment(point.x + radius);
    for (std::size_t i = FindSegment(point.x - radius); i <= last; ++i) {
        const Vec2 part = surface[i + 1] - surface[i];
        const Vec2 way = point - surface[i];
        const float share = (way.x * part.x + way.y * part.y) / (part.x * part.x + part.y * part.y);
        if ((surface[i] + part * std::clamp(share, 0.0f, 1.0f) - point).GetLength() <= radius)
            return true;
    }
    return false;
}

// The line around the ground runs counter-clockwise: Box2D stops bodies only on the right side of a line.
std::unique_ptr<b2Shape> GroundCollider::MakeShape(const Matrix&) const {
    constexpr float Nearest = 0.01f;  // Metres. Box2D can't use points that lie closer together.
    const std::span<const Vec2> surface = GetSurface();
    if (ToMetres(surface[1] - surface[0]).Length() < Nearest)
        return nullptr;
    std::vector<b2Vec2> outline = {ToMetres(_path.front()), ToMetres({surface.back().x, _path.front().y})};
    for (std::size_t i = surface.size(); i-- > 0;)
        outline.push_back(ToLine(surface[i]));
    auto chain = std::make_unique<b2ChainShape>();
    chain->CreateLoop(outline.data(), int(outline.size()));
    return chain;
}

// Writes the surface into the existing shape, which is far quicker than creating a new one.
Rect GroundCollider::TakeChange() {
    if (!_fixture || _changeEnd <= _changeStart)
        return {};
    auto& chain = static_cast<b2ChainShape&>(*_fixture->GetShape());
    const std::span<const Vec2> surface = GetSurface();
    // Follows the order of MakeShape: two lower corners, then the surface from right to left. With
    // 4 points, surface[3] goes to vertex 2 and surface[0] to vertex 5.
    for (std::size_t i = 0; i < surface.size(); ++i)
        chain.m_vertices[1 + surface.size() - i] = ToLine(surface[i]);
    // The chain keeps its own copy of the vertex before the first one. That is surface[0], which
    // may have moved.
    chain.m_prevVertex = chain.m_vertices[chain.m_count - 2];
    b2Body& body = *_fixture->GetBody();
    body.SetTransform(body.GetPosition(), 0);  // Makes Box2D read the changed shape.
    const Rect bounds = GetBounds();
    const Rect change{_origin.x + _changeStart, bounds.y, _changeEnd - _changeStart, bounds.height};
    _changeStart = _changeEnd = 0;
    return change;
}

float GroundCollider::GetDepth(const Collider& collider, float enough) const {
    // Stays at this value for shapes other than polygons, so that the comparisons with 0 in World
    // fail.
    float depth = -std::numeric_limits<float>::infinity();
    if (!collider._fixture || collider._fixture->GetType() != b2Shape::e_polygon)
        return depth;
    const auto& polygon = static_cast<const b2PolygonShape&>(*collider._fixture->GetShape());
    const b2Transform& place = collider._fixture->GetBody()->GetTransform();
    for (int i = 0; i < polygon.m_count && depth < enough; ++i) {
        const Vec2 start = ToUnits(b2Mul(place, polygon.m_vertices[i]));
        const Vec2 end = ToUnits(b2Mul(place, polygon.m_vertices[(i + 1) % polygon.m_count]));
        depth = std::max(depth, GetHeight(start.x) - start.y);
        // The corners of the collider run counter-clockwise, so an edge from left to right is on its
        // underside. A peak of the ground may reach into the collider between the two ends of this edge.
        if (start.x < end.x)
            depth = std::max(depth, GetDepthBetween(start, end));
    }
    return depth;
}

float GroundCollider::GetDepthBetween(Vec2 left, Vec2 right) const {
    float depth = -std::numeric_limits<float>::infinity();
    const std::span<const Vec2> surface = GetSurface();
    for (std::size_t i = FindSegment(left.x - _origin.x) + 1; i < surface.size(); ++i) {
        const Vec2 peak = _origin + surface[i];
        if (peak.x >= right.x)
            break;
        // An edge from (0, 0) to (10, 2) is at height 1 where a peak lies at (5, 4), so the depth
        // is 3.
        const float share = (peak.x - left.x) / (right.x - left.x);
        depth = std::max(depth, peak.y - std::lerp(left.y, right.y, share));
    }
    return depth;
}

}
