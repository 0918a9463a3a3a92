#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace GameFlow {

/// A second row of hills behind the ground of a battle. Explosions leave craters in it too.
class BackTerrain : public Component {
    FIELDS(BackTerrain, Component, spriteScale)

public:
    float spriteScale = 2000;  ///< Units after which the drawing repeats.

    /// The outline of the hills, with points in the same order as those of TerrainBase.
    std::vector<Vec2> startTerrainPoints;
    std::vector<Vec3> vertices;
    std::vector<Vec2> textureUV;

    /// Must be called first. No crater gets deeper, and no heap higher, than these limits.
    void InitializeBackTerrain(float bottomLimitDestroy, float topLimitDestroy);

    /// Makes a crater near a point of the hills, or a heap if isIncreaseTerrain is true.
    void CutBackTerrain(Vec2 position, float radius, bool isIncreaseTerrain);

    /// Moves surface points in or above a circle to its lower edge, or to its upper one if isIncreaseTerrain.
    void RecalculateCollider(Vec2 position, float radius, bool isIncreaseTerrain);
    void RecalculateUV();

private:
    float _bottomLimitDestroy = 0;
    float _topLimitDestroy = 0;
};

}
