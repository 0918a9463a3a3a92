#pragma once

#include "battle/terrain/BezierPlatformInfo.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/BezierSpline.h"
#include "battle/terrain/ObstacleBase.h"
#include "engine/render/Mesh.h"
#include "foundation/GameFlow.h"

namespace engine {
class BoxCollider;
class PolygonCollider;
}

namespace GameFlow {

class BezierPlatformStand;
class TerrainBase;

/// What stands below a type of platform, what is stuck onto it, and what is at its ends.
struct PlatformTypeInfo {
    FIELDS(PlatformTypeInfo, void, type, standTemplate, decalsTemplates, texture, platformEndSpriteName)

    BezierPlatformType type = BezierPlatformType::Grass;
    Template<BezierPlatformStand> standTemplate;
    Template<SceneObject> decalsTemplates;
    DrawingName texture;                ///< For platforms that name none.
    DrawingName platformEndSpriteName;  ///< Its pivot lies on the end, and it looks to the left.
};

/// What runs along the edge of the ground: grass on the hills, embers and soot around a crater. Wherever the
/// ground below it goes, it goes too.
class BezierPlatform : public ObstacleBase {
    FIELDS(BezierPlatform, ObstacleBase, platformType, texture, height, stepPerPoint, taper, grassItems,
           itemsScale, maxItemsScale, minGrassDistance, maxGrassDistance, gradientItems, gradientScale,
           maxGradientScale, minGradientDistance, maxGradientDistance, gradientPositionCoef, beginColor,
           endColor, changeColorDuration, platformTypeInfos, standParent, decalsParent, leftEdge, rightEdge,
           leftEdgeCollider, rightEdgeCollider, polygonCollider)

public:
    BezierPlatformType platformType = BezierPlatformType::Grass;
    std::string texture;   ///< Repeats along the edge.
    float height = 100;    ///< Percent of its natural size.
    int stepPerPoint = 3;  ///< How finely a stretch between four points is drawn.
    float taper = 160;     ///< Length in which it gets thinner where it ends.

    // Small things along the edge: tufts, embers. Those of craters change from one colour to another.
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

    // For platforms that hang in the air. All of these may be missing.
    std::vector<PlatformTypeInfo> platformTypeInfos;
    Ref<SceneObject> standParent;  ///< The platform itself, unless set.
    Ref<SceneObject> decalsParent;
    Ref<Sprite> leftEdge;
    Ref<Sprite> rightEdge;
    Ref<BoxCollider> leftEdgeCollider;
    Ref<BoxCollider> rightEdgeCollider;
    Ref<PolygonCollider> polygonCollider;  ///< With one, others can stand on it.

    /// The points of the ground that it runs along, if it is the edge of a crater.
    std::vector<int> TerrainIndeces;

    std::string GetTemplateName() const override { return "BezierPlatform"; }
    std::string Serialize() const override;
    void Deserialize(const std::string& json) override;

    // What stands below it and is stuck onto it, if its type has such things. Each change sets them up anew.
    bool HasStands() const { return _info.hasStands; }
    void SetHasStands(bool hasStands);
    float GetDistanceBetweenStands() const { return _info.distanceBetweenStands; }
    void SetDistanceBetweenStands(float distance);
    float GetFirstStandHeight() const { return _info.firstStandHeight; }
    void SetFirstStandHeight(float height);
    void CreateStands();
    void DestroyStands();
    bool HasDecals() const { return _info.hasDecals; }
    void SetHasDecals(bool hasDecals);
    float GetDistanceBetweenDecals() const { return _info.distanceBetweenDecals; }
    void SetDistanceBetweenDecals(float distance);
    void CreateDecals();
    void DestroyDecals();

    /// How thick its strip is.
    float GetHeight() const;

    const BezierSpline& GetBezierSpline() const { return _spline; }

    /// Builds it along a line from left to right, with all small things.
    virtual void ConstructPlatform(const BezierSpline& spline);

    // Parts of that: what others stand on, and what is at both ends.
    void ConstructCollider();
    void UpdateEdges();

    /// Shows only what still lies on the surface, after it has changed from one x to another. Returns whether
    /// anything is left.
    bool FitToSurface(const TerrainBase& terrain, float from, float to);

    /// Lies down on the surface between two places, as where a tank has worn off a peak.
    void FollowSurface(const TerrainBase& terrain, float from, float to);

    void Draw(const Brush& brush) override;

protected:
    virtual void AddAllItems();

    // The drawing that is written down first.
    virtual const std::string& GetTextureName() const { return texture; }
    virtual void SetTextureName(const std::string& name) { texture = name; }

    /// The points of the line that are joined by straight pieces.
    std::vector<Vec2> GetLine(const BezierSpline& spline) const;

    /// What is written down as its line.
    void SetSpline(const BezierSpline& spline) { _spline = spline; }

private:
    bool IsGrass() const;
    const PlatformTypeInfo* GetTypeInfo() const;

    /// A place on the line. There is one every 20 units.
    struct Sample {
        Vec2 point;
        Vec2 normal;         // Points out of the ground.
        float distance = 0;  // From the start of the line.
        bool isVisible = true;
        Ref<SceneObject> items[2] = {};
    };

    /// What all small things of a kind have in common.
    struct ItemKind {
        const std::vector<Template<SceneObject>>& templates;
        Vec2 distances;
        Vec2 minScale;
        Vec2 maxScale;
        float depth;
    };

    void PlaceEdge(Sprite* edge, BoxCollider* collider, const Sample& end, bool isRight) const;
    void TakeSamples(const std::vector<Vec2>& line);
    void AddItems(const ItemKind& kind, int index);
    SceneObject& AddItem(const ItemKind& kind, const Sample& sample);
    void Tint(SceneObject& item);
    bool IsVisible(std::size_t sample) const {
        return sample < _samples.size() && _samples[sample].isVisible;
    }
    void HideTufts();
    void CutAtGaps(const TerrainBase& terrain, std::size_t start, std::size_t end);
    void CutTowards(const TerrainBase& terrain, const Sample& visible, Sample& hidden) const;
    /// Lets the edge of a crater hang into the ground as that runs on there, so that one goes on in another.
    void HangInto(const TerrainBase& terrain, float from, float to);
    void Hide(std::size_t sample);
    void HideItems(std::size_t sample);
    void BuildMesh();
    void WriteColumns(std::size_t start, std::size_t end);
    void WriteColumn(std::size_t column, const Sample& sample, float thickness);
    float GetThickness(std::size_t sample) const;

    BezierPlatformInfo _info;  // As it was written down.
    BezierSpline _spline;
    std::vector<Ref<BezierPlatformStand>> _stands;
    std::vector<Ref<SceneObject>> _decals;
    std::vector<Ref<PolygonCollider>> _colliders;  // Besides the one that a designer has set.
    std::vector<Sample> _samples;
    Mesh _mesh;  // A column of points for each sample.
};

}
