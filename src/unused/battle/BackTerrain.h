#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace GameFlow {

/// A second row of hills behind the battle. Blasts scar it too.
class BackTerrain : public Component {
    FIELDS(BackTerrain, Component, spriteScale)

public:
    float spriteScale = 2000;  ///< After so many units its drawing repeats.

    std::vector<Vec2> startTerrainPoints;  ///< Laid out like those of TerrainBase.
    std::vector<Vec3> vertices;
    std::vector<Vec2> textureUV;  ///< Of the vertices.

    void InitializeBackTerrain(float bottomLimitDestroy, float topLimitDestroy);

    /// Leaves a crater, or a heap, near a place on it.
    void CutBackTerrain(Vec2 position, float radius, bool isIncreaseTerrain);

    /// Moves the points within a circle, and those above it, onto its edge.
    void RecalculateCollider(Vec2 position, float radius, bool isIncreaseTerrain);
    void RecalculateUV();

private:
    float _bottomLimitDestroy = 0;
    float _topLimitDestroy = 0;
};

}
