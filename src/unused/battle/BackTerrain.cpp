/*
 * Deforms the outline of background hills by changing the height of its points, while their x
 * coordinates stay fixed. CutBackTerrain picks a centre near the impact, and RecalculateCollider
 * moves the points around it within the limits from InitializeBackTerrain. RecalculateUV works
 * separately, on the vertices.
 */
#include "unused/battle/BackTerrain.h"

#include "engine/core/Random.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(BackTerrain)

void BackTerrain::InitializeBackTerrain(float bottomLimitDestroy, float topLimitDestroy) {
    _bottomLimitDestroy = bottomLimitDestroy;
    _topLimitDestroy = topLimitDestroy;
}

// The crater is a little beside the one in the ground: exactly behind it, both would look like one hole.
void BackTerrain::CutBackTerrain(Vec2 position, float radius, bool isIncreaseTerrain) {
    // The index follows from x alone, so the points must be evenly spaced from about x = 0, and
    // there must be at least three. With a spacing of 50, x = 130 gives 2.6 and so point 3.
    const float spacing = startTerrainPoints[2].x - startTerrainPoints[1].x;
    const int last = int(startTerrainPoints.size()) - 1;
    const int nearest = std::clamp(int(std::nearbyint(position.x / spacing)), 0, last);
    const Vec2 shift{radius * Random::Range(-0.5f, 0.5f), radius / 2};
    RecalculateCollider(startTerrainPoints[std::size_t(nearest)] + shift, radius, isIncreaseTerrain);
}

void BackTerrain::RecalculateCollider(Vec2 position, float radius, bool isIncreaseTerrain) {
    // Only the first half of the outline and one more point can move: of 10 points, those with the
    // indices 0 to 5. The minimum matters for an empty outline.
    const std::size_t end = std::min(startTerrainPoints.size() / 2 + 1, startTerrainPoints.size());
    for (std::size_t i = 0; i < end; ++i) {
        Vec2& point = startTerrainPoints[i];
        const float side = std::abs(position.x - point.x);
        if (side >= radius || (position.y >= point.y && (point - position).GetLength() >= radius))
            continue;
        // Half the height of the circle at this x. A radius of 50 and a point 30 to the side give
        // 40, so around a centre at height 200 a crater puts the point at 160, and a heap at 240.
        const float half = std::sqrt(radius * radius - side * side);
        point.y = std::clamp(position.y + (isIncreaseTerrain ? half : -half), _bottomLimitDestroy,
                             _topLimitDestroy);
    }
}

void BackTerrain::RecalculateUV() {
    textureUV.clear();
    for (const Vec3& vertex : vertices)
        textureUV.push_back(vertex.GetFlat() * (1 / spriteScale));
}

}
