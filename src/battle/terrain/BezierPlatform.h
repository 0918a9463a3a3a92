#pragma once

#include "battle/terrain/BezierPlatformType.h"
#include "engine/render/Drawable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

class BezierSpline;
class TerrainBase;

/// What runs along the edge of the ground: grass on the hills, embers and soot around a crater. Wherever the
/// ground below it goes, it goes too.
class BezierPlatform : public Drawable {
    FIELDS(BezierPlatform, Drawable, platformType, texture, height, stepPerPoint, taper, grassItems,
           itemsScale, maxItemsScale, minGrassDistance, maxGrassDistance, gradientItems, gradientScale,
           maxGradientScale, minGradientDistance, maxGradientDistance, gradientPositionCoef, beginColor,
           endColor, changeColorDuration)

public:
    BezierPlatformType platformType = BezierPlatformType::Grass;
    std::string texture;   ///< Repeats along the edge.
    float height = 100;    ///< Percent of its natural size.
    int stepPerPoint = 3;  ///< How finely a stretch between four points is drawn.
    float taper = 160;     ///< Length in which it gets thinner where it ends.

    // Small things along the edge: tufts, embers. All but grass changes from one colour to another.
    std::vector<Template<SceneObject>> grassItems;
    Vec2 itemsScale = {1, 1};
    Vec2 maxItemsScale = {1, 1};
    float minGrassDistance = 0;
    float maxGrassDistance = 0;
    Color beginColor;
    Color endColor;
    float changeColorDuration = 0;

    // Others, a little deeper in the ground.
    std::vector<Template<SceneObject>> gradientItems;
    Vec2 gradientScale = {1, 1};
    Vec2 maxGradientScale = {1, 1};
    float minGradientDistance = 0;
    float maxGradientDistance = 0;
    float gradientPositionCoef = 0.2;  ///< How deep, in shares of the height.

    /// Builds it along a line from left to right, with all small things.
    void ConstructPlatform(const BezierSpline& spline);

    /// Shows only what still lies on the surface. Returns whether anything is left.
    bool FitToSurface(const TerrainBase& terrain);

    void Draw(const Brush& brush) override;

private:
    struct Sample {
        Vec2 point;
        Vec2 normal;  // Points out of the ground.
        bool isVisible = true;
    };

    /// A small thing, and the sample it stands on.
    struct Item {
        std::size_t sample;
        Ref<SceneObject> object;
    };

    /// What all small things of a kind have in common.
    struct ItemKind {
        const std::vector<Template<SceneObject>>& templates;
        Vec2 distances;
        Vec2 minScale;
        Vec2 maxScale;
        float depth;
    };
    void TakeSamples(const std::vector<Vec2>& line);
    void AddItems(const ItemKind& kind);
    void AddItem(const ItemKind& kind, std::size_t sample);
    void Tint(SceneObject& item);

    /// Draws the samples from one up to but not including another.
    void AddRun(std::size_t start, std::size_t end);

    std::vector<Sample> _samples;
    std::vector<Item> _items;
    std::vector<Mesh> _runs;
};

}
