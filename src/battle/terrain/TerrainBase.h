#pragma once

#include "battle/camera/LevelCameraSettings.h"
#include "battle/terrain/AnimalInfo.h"
#include "engine/animation/Curve.h"
#include "engine/physics/RigidBody.h"
#include "foundation/GameFlow.h"

#include <map>
#include <optional>

namespace engine {
class GroundCollider;
}

namespace GameFlow {

DECLARE_ENUM(BackgroundType)
DECLARE_ENUM(DecalType)
DECLARE_ENUM(ObjectOnTerrainType)
DECLARE_ENUM(WeaponOnTerrainType)
class Background;
class BezierPlatform;
class DamageInfo;
class DestroyTerrainEffect;
class EffectOnTerrain;
class Stone;
class Tank;
class TerrainMesh;
struct TerrainCurve;

/// Only for SpawnStones, which isn't called: the number of stones at a crater with this decal.
struct StoneSpawnInfo {
    FIELDS(StoneSpawnInfo, void, decalType, StoneCount)

    DecalType decalType{};
    int StoneCount = 0;
};

/// The ground of a match: hills into which explosions dig craters, and everything that stands on the hills.
///
/// The surface is a part of startTerrainPoints, which contains the lower left corner, then the surface from
/// left to right, and then the bottom from right to left. GetRoutIndex finds the surface point for an x.
///
/// Derived classes generate the hills. TerrainManager creates the ground and lets weapons change it.
/// TerrainMesh draws the soil, BezierPlatform the grass and the edges of craters, and Background the
/// landscape behind. ObjectsOnTerrainManager places plants, props and animals.
class TerrainBase : public Component {
    FIELDS(TerrainBase, Component, type, stonesRoot, craterBezierRoot, decalsRoot, backTerrainDecalsRoot,
           effectsRoot, objectsRoot, bonusesRoot, quads, useGeneratedCurve, isDebugGeneration,
           debugMatchesCount, matchesCountForSwitchDifficulty, minOffsetXEasy, maxOffsetXEasy,
           topLimitGenerateEasy, bottomLimitGenerateEasy, topLimitGenerateHard, bottomLimitGenerateHard,
           terrainCurveSegmengDegreesAngle, topLimitDestroy, bottomLimitDestroy, terrainScale,
           distanceBetweenPoints, bottom, outlineTemplate, backgroundTemplate, backgroundScale,
           backgroundLocalPosition, horizontalLevelCameraSettings, verticalLevelCameraSettings, stones,
           stoneDecalTypeInfo, stonesCountOnStart, startStoneExplosionRadiusMultiple,
           spawnStoneExplosionRadiusMultiple, startStoneExplosionForceMultiple,
           spawnStoneExplosionForceMultiple, aboveDestoyEffect, leftWeaponBorder, rightWeaponBorder,
           leftBorder, rightBorder, leftTankSpawnBorder, rightTankSpawnBorder, downBorder, upBorder,
           tankOffestByBorders, objectSpawnPositionY, objectSpawnPositionZ, animals, typesBigObjectsOnTerrain,
           minDistanceFromBigObjects, maxDistanceFromBigObjects, typesSmallObjectsOnTerrain,
           minDistanceFromSmallObjects, maxDistanceFromSmallObjects)

public:
    BackgroundType type{};

    // Parents of the objects that are created on the ground during a match.
    Ref<SceneObject> stonesRoot;
    Ref<SceneObject> craterBezierRoot;
    Ref<SceneObject> decalsRoot;
    Ref<SceneObject> backTerrainDecalsRoot;  ///< Never read.
    Ref<SceneObject> effectsRoot;
    Ref<SceneObject> objectsRoot;
    Ref<SceneObject> bonusesRoot;

    // The size of the ground.
    float terrainScale = 160;
    float distanceBetweenPoints = 0.25;  ///< Is multiplied by terrainScale.
    float leftBorder = -10400;
    float rightBorder = 10300;
    float bottom = -2000;
    std::vector<Template<SceneObject>> quads;  ///< The left and the right wall.

    // The hills. Heights are those of the world.
    /// If false, the match uses hills that a designer has drawn, as in a player's first two battles.
    bool useGeneratedCurve = true;
    /// From this number of battles on, and always online, the limits called Hard replace those called Easy.
    int matchesCountForSwitchDifficulty = 10;
    float topLimitGenerateEasy = 2000;
    float bottomLimitGenerateEasy = 1200;
    float topLimitGenerateHard = 3000;
    float bottomLimitGenerateHard = 1200;
    /// If true, the hills are as high as for a player with debugMatchesCount battles.
    bool isDebugGeneration = false;
    int debugMatchesCount = 10;
    /// Smallest and largest width of a slope or a plain, as a share of the ground's width.
    float minOffsetXEasy = 0.02;
    float maxOffsetXEasy = 0.08;
    /// Larger angles make steeper slopes, but not of this angle.
    float terrainCurveSegmengDegreesAngle = 45;

    // Limits for craters and heaped up hills, relative to the position of the ground.
    float topLimitDestroy = 3000;
    float bottomLimitDestroy = 990;

    // The grass along the surface, the landscape behind, and the camera.
    Template<BezierPlatform> outlineTemplate;
    Template<Background> backgroundTemplate;
    float backgroundScale = 315;
    Vec3 backgroundLocalPosition = {5500, 1780, 1320};
    LevelCameraSettings horizontalLevelCameraSettings;
    /// Never read: matches are always shown in landscape format, however the device is held.
    std::optional<LevelCameraSettings> verticalLevelCameraSettings;

    // Where tanks start, and how far projectiles fly.
    float leftTankSpawnBorder = -10400;
    float rightTankSpawnBorder = 10300;
    /// In the first battles both borders are multiplied by this number, so that tanks start closer.
    float tankOffestByBorders = 0.8;
    float leftWeaponBorder = -8300;
    float rightWeaponBorder = 8300;
    float downBorder = -2900;
    float upBorder = -2900;

    // The stones that fall when ground collapses.
    std::vector<Template<Stone>> stones;
    std::vector<StoneSpawnInfo> stoneDecalTypeInfo;
    int stonesCountOnStart = 0;  ///< One more than this many stones stay on the ground. All others crumble.
    // Factors for the radius and the force with which an explosion pushes stones: "start" for those that
    // stay, "spawn" for those that crumble.
    float startStoneExplosionRadiusMultiple = 10;
    float spawnStoneExplosionRadiusMultiple = 1;
    float startStoneExplosionForceMultiple = 10;
    float spawnStoneExplosionForceMultiple = 1;
    Template<DestroyTerrainEffect> aboveDestoyEffect;
    std::vector<Ref<Stone>> stonesOnScene;    ///< Those that stay.
    std::vector<Ref<Stone>> temporaryStones;  ///< Those that crumble.

    // Plants, props and animals, and the distances between the plants and props.
    float objectSpawnPositionY = 6000;  ///< Never read: objects appear just above the surface.
    float objectSpawnPositionZ = 200;
    std::vector<AnimalInfo> animals;
    std::vector<ObjectOnTerrainType> typesBigObjectsOnTerrain;
    float minDistanceFromBigObjects = 0;
    float maxDistanceFromBigObjects = 0;
    std::vector<ObjectOnTerrainType> typesSmallObjectsOnTerrain;
    float minDistanceFromSmallObjects = 0;
    float maxDistanceFromSmallObjects = 0;

    int LandscapeCurveID = 0;  ///< Never read. The id that was given to TerrainManager::CreateTerrain.
    Curve generatedCurve;      ///< The heights of the hills at the start of the match.

    std::vector<Ref<SceneObject>> decalsOnTerrain;
    std::map<WeaponOnTerrainType, std::vector<Ref<EffectOnTerrain>>> effectsOnTerrain;
    std::vector<Ref<BezierPlatform>> outlines;  ///< Strips along the surface, such as grass.

    /// The outline of the ground, relative to the ground's position. Call UpdateCollider after each change.
    std::vector<Vec2> startTerrainPoints;

    /// The number of points of the surface, from startTerrainPoints[1] on.
    int GetSurfaceCount() const { return int(startTerrainPoints.size()) / 2; }

    /// The index for GetSurfacePoint of the surface point at x, or of the next one to its left.
    int GetRoutIndex(float x) const;
    int GetRoutIndex(const Vec3& position) const { return GetRoutIndex(position.x); }
    /// The position of a surface point in the world. Index 0 is startTerrainPoints[1].
    Vec2 GetSurfacePoint(int index) const;
    float GetSpacing() const { return distanceBetweenPoints * terrainScale; }

    /// Returns hills that a designer has drawn, or null if there are none. The first call chooses the hills.
    const TerrainCurve* GetCurrentTerrainCurve();

    /// Returns the height of the surface at x. Both are relative to the ground's position.
    float GetSurfaceHeight(float x) const;
    /// Returns the surface point that is nearest to x. The point is one of the startTerrainPoints.
    Vec2 GetNearestPoint(float x) const;
    /// Returns the place on the surface at this distance from x, measured along the slopes. A distance below
    /// 0 leads to the left.
    Vec2 GetPlaceAlong(float x, float distance) const;

    /// A change of the ground's surface: a crater or a dome.
    struct Change {
        Vec2 center;  ///< Centre of the crater or dome, in the world.
        float radius = 0;
        bool isIncrease = false;
        bool isRectangle = false;  ///< If true, the crater has a flat floor.
        float depth = 0;           ///< Distance from the centre of the crater down to its flat floor.
    };

    /// Returns the indices in startTerrainPoints of all points that have moved, from left to right.
    std::vector<int> RecalculateCollider(const Change& change);

    /// Not called. Lowers a surface point to this height in the world, unless the point is already lower.
    void RecalculateTerrainPoint(int startIndex, float newPosY, bool isDecrease);

    void UpdateCollider();  ///< Gives the surface to physics.

    /// A number that grows with each change of the ground's surface.
    int GetSurfaceVersion() const { return _surfaceVersion; }

    void RecalculateMesh();

    // Flatten peaks at each surface point that a tank passes, and then show the result.
    void SmoothTerrainPoints(int index);
    void SmoothTerrainMesh();

    const LevelCameraSettings& GetLevelCameraSettings() const;
    Background& GetBackground();

    /// Moves the landscape behind the ground. Called after each frame, when the camera has moved.
    void UpdateBackground(Vec2 cameraPosition, float cameraScale);
    void SpawnAnimals();

    /// Not called. Drops stones at a crater, or all over the ground if startSpawn is true.
    void SpawnStones(const Vec3& position, DecalType decalType, bool startSpawn);
    int StoneCountByType(DecalType decalType) const;

    // An explosion pushes stones, breaks plants, props and animals or makes them hop, and destroys crates.
    void ExplodeStones(const DamageInfo& explosion);
    void ExplodeDestructibleObjects(const DamageInfo& explosion);
    void ExplodeBonusBoxes(const DamageInfo& explosion);

    /// Pushes an object away from a point, if the object is within the radius.
    static void AddExplosionForce(RigidBody& body, float force, Vec2 center, float radius,
                                  ForceMode mode = ForceMode::Force);

    /// Throws a tank up and to the side, if the tank is within the radius.
    static void AddExplosionForce(Tank& tank, float force, Vec2 center, float radius);

    void OnStart() override;
    void OnFrame() override;
    void OnDisable() override;

protected:
    /// Returns the points where slopes begin and end. x is 0 at the left end of the ground and 1 at the right
    /// end, and the last point may lie beyond it. Heights go from 0 to 1. Without points the ground is flat.
    virtual std::vector<Vec2> GenerateKeyFrameProperties() const { return {}; }

    /// Returns random slopes, with or without plains between them.
    std::vector<Vec2> GenerateSlopes(bool hasPlains) const;

private:
    void InitializeTerrain();
    bool IsOnline() const;
    Curve ChooseCurve();
    void ApplyHeights(const Curve& curve);
    void AddSideWalls();
    void ShowCollapse(const std::vector<Vec2>& points);
    void DrawOutline();
    void SpawnObjectsOnTerrain();
    Stone& AddStone(const Vec3& position, float minScale, float maxScale);

    Ref<GroundCollider> _collider;
    Ref<TerrainMesh> _mesh;
    Ref<Background> _background;
    const TerrainCurve* _currentTerrainCurve = nullptr;

    static constexpr Vec2 NothingFlattened = {1e9f, -1e9f};
    // The range of x positions in which peaks have been flattened since the last SmoothTerrainMesh.
    Vec2 _flattened = NothingFlattened;
    int _surfaceVersion = 0;
};

}
