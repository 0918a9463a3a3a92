/*
 * Test fixture that builds a terrain, levels it and offers shortcuts to read and dig it, so that
 * expected heights can be worked out by hand.
 */
#pragma once

#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "engine/physics/Physics.h"
#include "progress/ProgressManager.h"
#include "tests/battle/terrain/WideGround.h"
#include "tests/GameTest.h"

namespace GameFlow {

/// A ground without anything on it. Its surface is flat and 2000 high, from x = 0 to 20720.
class GroundTest : public engine::GameTest {
protected:
    // The seed makes each run repeat the same random choices. Widening comes before the first
    // frames, flattening after them.
    GroundTest() {
        Random::Seed(1);
        manager.CreateTerrain(BackgroundType::Canyon);
        Widen(GetGround());
        Advance(2);
        Flatten(2000);
    }

    TerrainBase& GetGround() { return *manager.currentTerrain; }
    std::vector<Vec2>& GetPoints() { return GetGround().startTerrainPoints; }

    void Flatten(float height) {
        // Surface points have the indices 1 to GetSurfaceCount(). Point i lies at x = (i - 1) *
        // 40.
        for (int i = 1; i <= GetGround().GetSurfaceCount(); ++i)
            GetPoints()[std::size_t(i)].y = height;
        GetGround().UpdateCollider();
        GetGround().RecalculateMesh();
    }

    float GetHeight(float x) { return GetGround().GetSurfaceHeight(x); }

    // A radius of 1 stands for 160 units.
    void Dig(Vec2 center, float radius) {
        manager.DecreaseTerrain(Vec3::From(center), radius, DecalType::None, 1,
                                BezierPlatformType::MediumExplodeCrater);
    }

    TerrainManager& manager = TerrainManager::Instance();
};

}
