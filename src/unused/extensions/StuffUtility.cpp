/*
 * Computes averages of contacts, angles, areas and crossings of lines. The 2D triangle and
 * crossing tests rest on GetSide, whose sign tells on which side of a line a point lies.
 * IsPointInsideTriangle wants its corners counter-clockwise, so IsInsideOneOf passes each index
 * triple in reverse, which suits clockwise meshes. Both overloads of IsPointInsideMesh go through
 * it and differ only in how they fetch a position.
 */
#include "unused/extensions/StuffUtility.h"

#include "engine/core/Angle.h"
#include "engine/physics/Contact.h"
#include "engine/render/Mesh.h"
#include "foundation/extensions/VectorExtension.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

namespace {

Vec2 GetAverage(std::span<const Contact> contacts, Vec2 Contact::*part) {
    Vec2 sum;
    for (const Contact& contact : contacts)
        sum += contact.*part;
    // contacts must hold at least one item, or 1 / 0 makes the result NaN.
    return sum * (1 / float(contacts.size()));
}

/// Above 0 if the point is on the left of the line from start to end, and below 0 on the right.
float GetSide(Vec2 start, Vec2 end, Vec2 point) {
    return StuffUtility::Cross(end - start, point - start);
}

template<typename Indices, typename GetPosition>
bool IsInsideOneOf(const Indices& indices, const GetPosition& getPosition, Vec2 point) {
    // i + 2 < size can't wrap round for short lists as size - 2 would, and it leaves out an
    // incomplete last triple.
    for (std::size_t i = 0; i + 2 < indices.size(); i += 3)
        if (StuffUtility::IsPointInsideTriangle(getPosition(indices[i + 2]), getPosition(indices[i + 1]),
                                                getPosition(indices[i]), point))
            return true;
    return false;
}

// IntersectLineTriangle has to call this and Dot with ::GameFlow::, because the class's own
// functions of these names hide them.
Vec3 Cross(const Vec3& a, const Vec3& b) {
    return {a.y * b.z - a.z * b.y, a.z * b.x - a.x * b.z, a.x * b.y - a.y * b.x};
}

float Dot(const Vec3& a, const Vec3& b) {
    return a.x * b.x + a.y * b.y + a.z * b.z;
}

}

Vec2 StuffUtility::GetAverageContactPoint(std::span<const Contact> contacts) {
    return GetAverage(contacts, &Contact::point);
}

Vec2 StuffUtility::GetAverageNormal(std::span<const Contact> contacts) {
    return GetAverage(contacts, &Contact::normal);
}

Vec2 StuffUtility::Clamp(Vec2 point, float min, float max) {
    return VectorExtension::Clamp(point, min, max);
}

float StuffUtility::Angle(Vec2 v1, Vec2 v2) {
    // The result is signed, from -180 to 180: going from 1, 0 to 0, 1 gives 90. Both arguments
    // grow alike with the lengths, so the vectors needn't be normalised.
    return ToDegrees(std::atan2(Cross(v1, v2), Dot(v1, v2)));
}

float StuffUtility::AngleAbs(Vec2 v1, Vec2 v2) {
    // Rounding can push the product of two unit vectors just past 1, where acos gives NaN; hence
    // the clamp.
    return ToDegrees(std::acos(std::clamp(Dot(v1.GetNormalized(), v2.GetNormalized()), -1.0f, 1.0f)));
}

float StuffUtility::PolyArea(std::span<const Vec2> contour) {
    float sum = 0;
    // The shoelace formula: each corner is crossed with the one before it, and the first with the
    // last. The square 0,0 1,0 1,1 0,1 gives 0 + 0 + 1 + 1 = 2, so the area is 1. In the opposite
    // order it is -1.
    for (std::size_t i = 0; i < contour.size(); ++i)
        sum += Cross(contour[i == 0 ? contour.size() - 1 : i - 1], contour[i]);
    return sum / 2;
}

bool StuffUtility::IsPointInsideTriangle(Vec2 a, Vec2 b, Vec2 c, Vec2 point) {
    // A point on an edge gives 0 and counts as inside.
    return GetSide(b, c, point) >= 0 && GetSide(c, a, point) >= 0 && GetSide(a, b, point) >= 0;
}

bool StuffUtility::IsPointInsideMesh(std::span<const Vec3> vertices, std::span<const int> indices,
                                     Vec2 point) {
    return IsInsideOneOf(
        indices, [&](int index) { return vertices[std::size_t(index)].GetFlat(); }, point);
}

bool StuffUtility::IsPointInsideMesh(const Mesh& mesh, Vec2 point) {
    return IsInsideOneOf(
        mesh.triangles, [&](std::size_t index) { return mesh.points[index].position; }, point);
}

std::optional<Vec2> StuffUtility::IntersectionLineAndLineSegment(Vec2 lineStart, Vec2 lineEnd,
                                                                 Vec2 segmentStart, Vec2 segmentEnd) {
    // The product is below 0 only if the segment's ends lie on opposite sides of the line. A
    // parallel segment, or one that merely touches the line with an end, yields nothing.
    if (GetSide(lineStart, lineEnd, segmentStart) * GetSide(lineStart, lineEnd, segmentEnd) >= 0)
        return {};
    const float start = GetSide(segmentStart, segmentEnd, lineStart);
    const float end = GetSide(segmentStart, segmentEnd, lineEnd);
    return lineStart + (lineEnd - lineStart) * (start / (start - end));
}

std::optional<Vec2> StuffUtility::IntersectionLineSegmentAndLineSegment(Vec2 start1, Vec2 end1, Vec2 start2,
                                                                        Vec2 end2) {
    // Adds the condition that the other function leaves out: the first segment must itself reach
    // across the second.
    if (GetSide(start2, end2, start1) * GetSide(start2, end2, end1) >= 0)
        return {};
    return IntersectionLineAndLineSegment(start1, end1, start2, end2);
}

std::optional<Vec3> StuffUtility::IntersectLineTriangle(const Vec3& startLine, const Vec3& endLine,
                                                        const Vec3& vert0, const Vec3& vert1,
                                                        const Vec3& vert2) {
    const Vec3 direction = endLine - startLine;
    const Vec3 edge1 = vert1 - vert0;
    const Vec3 edge2 = vert2 - vert0;
    // This is the Möller-Trumbore method, which finds the crossing without computing the plane of
    // the triangle first.
    const Vec3 p = ::GameFlow::Cross(direction, edge2);
    const float determinant = ::GameFlow::Dot(edge1, p);
    // 0 means that the line is parallel to the triangle's plane, or that the line has no length or
    // the triangle no area.
    if (determinant == 0)
        return {};
    const Vec3 way = startLine - vert0;
    const Vec3 q = ::GameFlow::Cross(way, edge1);
    const float u = ::GameFlow::Dot(way, p) / determinant;
    const float v = ::GameFlow::Dot(direction, q) / determinant;
    // u and v are the weights of vert1 and vert2, and 1 - u - v is that of vert0. If one of them
    // is negative, the crossing lies outside the triangle.
    if (u < 0 || u > 1 || v < 0 || u + v > 1)
        return {};
    // The first number is the place along the line, 0 at startLine and 1 at endLine. It isn't
    // limited, so crossings before or beyond these points are returned too.
    return Vec3{::GameFlow::Dot(edge2, q) / determinant, u, v};
}

}
