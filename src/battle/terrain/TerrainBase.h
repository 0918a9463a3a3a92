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

/// Not used. The number of stones that a crater leaves. It depends on the type of the crater's decal.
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
    Ref<SceneObject> backTerrainDecalsRoot;  ///< Parent of decals behind the ground. Not used.
    Ref<SceneObject> effectsRoot;
    Ref<SceneObject> objectsRoot;
    Ref<SceneObject> bonusesRoot;

    // These fields set the size of the ground, the distance between the points of its surface, and the walls
    // at its ends.
    float terrainScale = 160;
    /// Distance between two surface points. It is multiplied by terrainScale.
    float distanceBetweenPoints = 0.25;
    float leftBorder = -10400;
    float rightBorder = 10300;
    float bottom = -2000;
    /// Walls at the ends of the ground: first the left one, then the right one.
    std::vector<Template<SceneObject>> quads;

    // These fields say how the hills are generated. Heights are those of the world.
    bool useGeneratedCurve = true;  ///< If false, the match uses hills that a designer has drawn.
    /// From this number of battles on, the limits called Hard apply to the hills instead of those called
    /// Easy.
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
    float terrainCurveSegmengDegreesAngle = 45;

    // No crater is deeper than bottomLimitDestroy, and no heaped up hill is higher than topLimitDestroy. Both
    // heights are relative to the position of the ground.
    float topLimitDestroy = 3000;
    float bottomLimitDestroy = 990;

    // These fields set the look of the ground: the strips along its surface, the landscape behind it, and the
    // camera.
    Template<BezierPlatform> outlineTemplate;
    Template<Background> backgroundTemplate;
    float backgroundScale = 315;
    Vec3 backgroundLocalPosition = {5500, 1780, 1320};
    LevelCameraSettings horizontalLevelCameraSettings;
    /// Settings for the portrait format. Not used: battles are always in landscape format.
    std::optional<LevelCameraSettings> verticalLevelCameraSettings;

    // These fields limit where tanks start and how far projectiles fly.
    float leftTankSpawnBorder = -10400;
    float rightTankSpawnBorder = 10300;
    /// In the first battles tanks start nearer to the middle: leftTankSpawnBorder and rightTankSpawnBorder
    /// are multiplied by this number.
    float tankOffestByBorders = 0.8;
    float leftWeaponBorder = -8300;
    float rightWeaponBorder = 8300;
    float downBorder = -2900;
    float upBorder = -2900;

    // These fields are for the stones that fall when ground collapses.
    std::vector<Template<Stone>> stones;
    std::vector<StoneSpawnInfo> stoneDecalTypeInfo;
    int stonesCountOnStart = 0;  ///< This many stones stay on the ground. All others crumble.
    float startStoneExplosionRadiusMultiple = 10;
    float spawnStoneExplosionRadiusMultiple = 1;
    float startStoneExplosionForceMultiple = 10;
    float spawnStoneExplosionForceMultiple = 1;
    Template<DestroyTerrainEffect> aboveDestoyEffect;
    std::vector<Ref<Stone>> stonesOnScene;
    std::vector<Ref<Stone>> temporaryStones;

    // These fields say which plants, props and animals stand on the ground, and how far apart the plants and
    // props are.

    /// Height at which plants, props and animals appear. Not used: they appear just above the surface.
    float objectSpawnPositionY = 6000;
    float objectSpawnPositionZ = 200;
    std::vector<AnimalInfo> animals;
    std::vector<ObjectOnTerrainType> typesBigObjectsOnTerrain;
    float minDistanceFromBigObjects = 0;
    float maxDistanceFromBigObjects = 0;
    std::vector<ObjectOnTerrainType> typesSmallObjectsOnTerrain;
    float minDistanceFromSmallObjects = 0;
    float maxDistanceFromSmallObjects = 0;

    /// The id of the hills, as given to TerrainManager::CreateTerrain. Not used.
    int LandscapeCurveID = 0;
    Curve generatedCurve;  ///< The heights of the hills at the start of the match.

    std::vector<Ref<SceneObject>> decalsOnTerrain;
    std::map<WeaponOnTerrainType, std::vector<Ref<EffectOnTerrain>>> effectsOnTerrain;
    std::vector<Ref<BezierPlatform>> outlines;  ///< Strips along the surface, such as grass.

    /// The outline of the ground, relative to the ground's position. Call UpdateCollider after each change.
    std::vector<Vec2> startTerrainPoints;

    /// The number of points of the surface, from startTerrainPoints[1] on.
    int GetSurfaceCount() const { return int(startTerrainPoints.size()) / 2; }

    /// Returns the index of the surface point that is at x or the nearest one to its left, for
    /// GetSurfacePoint.
    int GetRoutIndex(float x) const;
    int GetRoutIndex(const Vec3& position) const { return GetRoutIndex(position.x); }
    /// Returns the position of a surface point in the world. The leftmost one has the index 0. In
    /// startTerrainPoints its index is 1, because that list begins with the lower left corner of the ground.
    Vec2 GetSurfacePoint(int index) const;
    float GetSpacing() const { return distanceBetweenPoints * terrainScale; }

    /// Returns hills that a designer has drawn, or null if there are none. The first call chooses the hills.
    const TerrainCurve* GetCurrentTerrainCurve();

    /// Returns the height of the surface at x. Both are relative to the ground's position.
    float GetSurfaceHeight(float x) const;
    /// Returns the surface point that is nearest to x. The point is one of the startTerrainPoints.
    Vec2 GetNearestPoint(float x) const;

    /// A change of the ground's surface: a crater or a dome.
    struct Change {
        Vec2 center;  ///< Centre of the crater or dome, in the world.
        float radius = 0;
        bool isIncrease = false;
        bool isRectangle = false;  ///< If true, the crater has a flat floor.
        float depth = 0;           ///< Distance from the centre of the crater down to its flat floor.
    };

    /// Applies a change to the surface. Returns the indices of the moved points in startTerrainPoints, from
    /// left to right.
    std::vector<int> RecalculateCollider(const Change& change);

    /// Not used. Lowers a surface point to this height in the world, unless the point is already lower.
    void RecalculateTerrainPoint(int startIndex, float newPosY, bool isDecrease);

    /// Gives the surface to physics. Has to be called after each change of startTerrainPoints.
    void UpdateCollider();

    /// A number that grows with each change of the ground's surface.
    int GetSurfaceVersion() const { return _surfaceVersion; }

    void RecalculateMesh();

    // Flatten peaks under a driving tank. SmoothTerrainPoints is called for each surface point that the tank
    // passes, and then SmoothTerrainMesh shows the result.
    void SmoothTerrainPoints(int index);
    void SmoothTerrainMesh();

    const LevelCameraSettings& GetLevelCameraSettings() const;
    Background& GetBackground();

    /// Moves the landscape behind the ground. Called after each frame, when the camera has moved.
    void UpdateBackground(Vec2 cameraPosition, float cameraScale);
    void SpawnAnimals();

    /// Not used. Drops stones at a crater, or all over the ground if startSpawn is true.
    void SpawnStones(const Vec3& position, DecalType decalType, bool startSpawn);
    int StoneCountByType(DecalType decalType) const;

    // Apply an explosion to stones (which it pushes), to plants, props and animals (which break or hop), and
    // to crates (which it destroys).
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
