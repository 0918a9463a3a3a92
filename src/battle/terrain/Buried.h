#pragma once

#include "engine/core/Matrix.h"
#include "engine/render/Drawable.h"
#include "engine/render/DrawingName.h"
#include "foundation/GameFlow.h"

namespace engine {
struct Drawing;
}

namespace GameFlow {

class TerrainBase;

/// A scene in the soil, and the root, chain or tunnel that connects it with the surface.
struct HangingScene {
    FIELDS(HangingScene, void, scene, rope)
    DrawingName scene;
    DrawingName rope;
};

/// Little scenes, lost things and stones in the soil of a ground. They are only decoration. The random seed
/// of the match decides what lies where, so both devices of an online match show the same.
class Buried : public Drawable {
    FIELDS(Buried, Drawable, scenes, hangingScenes, sceneCount, rareScenes, rareShare, lostThings,
           lostThingCount, stones, stoneCount)

public:
    // Scenes are little pictures, such as a mole in a train. They lie below the deepest craters.
    std::vector<DrawingName> scenes;
    std::vector<HangingScene> hangingScenes;
    int sceneCount = 7;  ///< The largest number of scenes in a match.
    std::vector<DrawingName> rareScenes;
    float rareShare = 0.1f;  ///< The share of matches that show one of the rareScenes.

    // Lost things and stones lie everywhere, and vanish when a crater comes near.
    std::vector<DrawingName> lostThings;
    int lostThingCount = 12;
    std::vector<DrawingName> stones;
    int stoneCount = 200;

    struct Thing {
        const engine::Drawing* drawing;
        const engine::Drawing* rope;  ///< Connects the thing with the surface. May be null.
        Matrix place;                 ///< Converts coordinates of the thing's drawing to those of the ground.
        Rect area;                    ///< The rectangle around the thing, in the coordinates of the ground.
    };
    const std::vector<Thing>& GetThings() const { return _things; }

    void OnStart() override;
    void Draw(const Brush& brush) override;

private:
    void Arrange(const TerrainBase& ground);
    void DropUncovered(const TerrainBase& ground);
    void DrawRope(const Thing& thing, const TerrainBase& ground, const Brush& brush) const;

    int _seed = 0;
    std::vector<Thing> _things;
    // Version of the ground's surface to which _things was last adapted. 0 before the first frame.
    int _surfaceVersion = 0;
};

}
