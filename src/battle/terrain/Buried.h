#pragma once

#include "engine/core/Matrix.h"
#include "engine/render/Drawable.h"
#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"

namespace engine {
struct Drawing;
}

namespace GameFlow {

class MatchRandom;
class TerrainBase;

/// A scene in the soil, and what leads to it from the surface: a root, a chain, a tunnel.
struct HangingScene {
    FIELDS(HangingScene, void, scene, rope)
    DrawingName scene;
    DrawingName rope;
};

/// Little scenes, lost things and stones in the soil of a ground. Each match has other ones in other places.
/// They depend on the random seed of the match, so that both devices of an online match show the same, and
/// change nothing in the match.
class Buried : public Drawable {
    FIELDS(Buried, Drawable, scenes, hangingScenes, sceneCount, rareScenes, rareShare, lostThings,
           lostThingCount, stones, stoneCount)

public:
    std::vector<DrawingName> scenes;  ///< Below the deepest craters.
    std::vector<HangingScene> hangingScenes;
    int sceneCount = 7;  ///< At most so many of all scenes.
    std::vector<DrawingName> rareScenes;
    float rareShare = 0.1f;               ///< The share of matches with one of the rare scenes.
    std::vector<DrawingName> lostThings;  ///< Everywhere. One that a crater touches is gone.
    int lostThingCount = 14;
    std::vector<DrawingName> stones;
    int stoneCount = 200;

    struct Thing {
        const engine::Drawing* drawing;
        const engine::Drawing* rope;  ///< May be null.
        Matrix place;                 ///< From the drawing to the ground.
        Rect area;
    };
    const std::vector<Thing>& GetThings() const { return _things; }

    void OnStart() override;
    void Draw(const Brush& brush) override;

private:
    void Arrange(MatchRandom luck, float width);
    void AddScenes(MatchRandom& luck, float width);
    void Scatter(const std::vector<DrawingName>& drawings, int count, float tilt, MatchRandom& luck,
                 float width);
    void Add(const HangingScene& scene, float tilt, const Rect& soil, int tries, MatchRandom& luck);
    float GetRoom(const Rect& area) const;
    void DrawRope(const Thing& thing, const TerrainBase& ground, const Brush& brush) const;
    void DropUncovered(const TerrainBase& ground);

    int _seed = 0;
    std::vector<Thing> _things;
    int _surfaceVersion = 0;
};

}
