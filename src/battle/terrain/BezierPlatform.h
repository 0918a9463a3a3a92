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

/// The parts of one type of platform.
struct PlatformTypeInfo {
    FIELDS(PlatformTypeInfo, void, type, standTemplate, decalsTemplates, texture, platformEndSpriteName)

    BezierPlatformType type = BezierPlatformType::Grass;
    Template<BezierPlatformStand> standTemplate;
    Template<SceneObject> decalsTemplates;
    DrawingName texture;  ///< Used if the platform has no texture itself.
    /// Drawing for the left end, mirrored for the right one. Its pivot lies on the end of the platform.
    DrawingName platformEndSpriteName;
};

/// A strip along the surface of the ground: grass on hills, or embers and soot around a crater. If the ground
/// changes, parts that are no longer on the surface vanish.
class BezierPlatform : public ObstacleBase {
    FIELDS(BezierPlatform, ObstacleBase, platformType, texture, height, stepPerPoint, taper, grassItems,
           itemsScale, maxItemsScale, minGrassDistance, maxGrassDistance, gradientItems, gradientScale,
           maxGradientScale, minGradientDistance, maxGradientDistance, gradientPositionCoef, beginColor,
           endColor, changeColorDuration, platformTypeInfos, standParent, decalsParent, leftEdge, rightEdge,
           leftEdgeCollider, rightEdgeCollider, polygonCollider)

public:
    BezierPlatformType platformType = BezierPlatformType::Grass;
    std::string texture;   ///< Drawing that repeats along the surface.
    float height = 100;    ///< Thickness in percent of the drawing's natural height.
    int stepPerPoint = 3;  ///< Number of straight pieces for each curve of the platform's line.
    /// Over this length, grass gets thinner towards a gap, and the edge of a crater fades at its ends.
    float taper = 160;

    // Small things along the edge, such as tufts or embers. Their colour changes from beginColor to endColor,
    // unless the platformType is Grass.
    std::vector<Template<SceneObject>> grassItems;
    Vec2 itemsScale = {1, 1};
    Vec2 maxItemsScale = {1, 1};
    float minGrassDistance = 0;
    float maxGrassDistance = 0;
    Color beginColor;
    Color endColor;
    float changeColorDuration = 0;

    // More small things, such as embers, a little deeper in the ground.
    std::vector<Template<SceneObject>> gradientItems;
    Vec2 gradientScale = {1, 1};
    Vec2 maxGradientScale = {1, 1};
    float minGradientDistance = 0;
    float maxGradientDistance = 0;
    float gradientPositionCoef = 0.2;  ///< The items lie height * gradientPositionCoef units deep.

    // Only for platforms that hang in the air.
    std::vector<PlatformTypeInfo> platformTypeInfos;
    Ref<SceneObject> standParent;  ///< Parent of the posts. By default this is the platform itself.
    Ref<SceneObject> decalsParent;
    Ref<Sprite> leftEdge;
    Ref<Sprite> rightEdge;
    Ref<BoxCollider> leftEdgeCollider;
    Ref<BoxCollider> rightEdgeCollider;
    Ref<PolygonCollider> polygonCollider;  ///< The collider on which objects can stand.

    std::vector<int> TerrainIndeces;  ///< Never read. The surface points that the crater has moved.

    std::string GetTemplateName() const override { return "BezierPlatform"; }
    std::string Serialize() const override;
    void Deserialize(const std::string& json) override;

    // Posts (stands) below the platform, and decals on it. Both need templates in platformTypeInfos. Each
    // function that begins with Set creates the posts or the decals again.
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

    float GetHeight() const;  ///< The thickness in units.

    const BezierSpline& GetBezierSpline() const { return _spline; }

    /// Builds the platform along a line from left to right, with all tufts, embers and other small things.
    virtual void ConstructPlatform(const BezierSpline& spline);

    // Parts of ConstructPlatform: create the collider, and place the drawings at both ends.
    void ConstructCollider();
    void UpdateEdges();

    /// Hides what is no longer on the surface between two x positions. Returns false if nothing is left.
    bool FitToSurface(const TerrainBase& terrain, float from, float to);

    /// Fades the ends of this strip where they lie on an earlier one, so that the two join softly.
    void FadeInto(const BezierPlatform& earlier);

    /// Draws the ends of this strip in full thickness where they touch another crater.
    void Meet(const BezierPlatform& other);

    /// Moves the strip onto the surface between two x positions, for example when a tank flattens a peak.
    void FollowSurface(const TerrainBase& terrain, float from, float to);

    void Draw(const Brush& brush) override;

protected:
    virtual void AddAllItems();

    // The name of the platform's drawing, which is saved with the platform.
    virtual const std::string& GetTextureName() const { return texture; }
    virtual void SetTextureName(const std::string& name) { texture = name; }

    /// Returns points on the line, to be joined by straight pieces.
    std::vector<Vec2> GetLine(const BezierSpline& spline) const;

    /// Sets the platform's line, which Serialize saves.
    void SetSpline(const BezierSpline& spline) { _spline = spline; }

private:
    bool IsGrass() const;
    const PlatformTypeInfo* GetTypeInfo() const;

    /// A point on the platform's line. There is one every 20 units.
    struct Sample {
        Vec2 point;
        Vec2 normal;         // At a right angle to the line, out of the ground.
        float distance = 0;  // Length of the line up to this point.
        bool isVisible = true;
        Ref<SceneObject> items[2] = {};
    };

    /// Settings for all small things of a kind, such as tufts or embers.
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
    void HideShortPieces();
    void CutAtGaps(const TerrainBase& terrain, std::size_t start, std::size_t end);
    void CutTowards(const TerrainBase& terrain, const Sample& visible, Sample& hidden) const;
    /// Follows the slope of the ground, so that the soot of two craters joins without a step. Ignores grass.
    void TiltSoot(const TerrainBase& terrain, float from, float to);
    void Hide(std::size_t sample);
    void HideItems(std::size_t sample);
    void BuildMesh();
    void WriteColumns(std::size_t start, std::size_t end);
    void WriteColumn(std::size_t column, const Drawing& tile, float thickness);
    float GetThickness(std::size_t sample) const;
    bool IsVisibleAt(Vec2 point) const;
    float GetOpacity(float distance) const;

    // The settings that Deserialize has read.
    BezierPlatformInfo _info;
    BezierSpline _spline;
    std::vector<Ref<BezierPlatformStand>> _stands;
    std::vector<Ref<SceneObject>> _decals;
    std::vector<Ref<PolygonCollider>> _colliders;  // All colliders except polygonCollider.
    std::vector<Sample> _samples;
    bool _fadesAtStart = false;
    bool _fadesAtEnd = false;
    bool _meetsAtStart = false;
    bool _meetsAtEnd = false;
    Mesh _mesh;  // Has a column of points for each sample.
};

}
