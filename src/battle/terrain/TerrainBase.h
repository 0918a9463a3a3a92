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

/// How many stones a crater leaves, by the mark on its ground.
struct StoneSpawnInfo {
    FIELDS(StoneSpawnInfo, void, decalType, StoneCount)

    DecalType decalType{};
    int StoneCount = 0;
};

/// The ground of a match: hills that blasts dig into, and all that stands on them.
///
/// Everybody finds the surface through startTerrainPoints: the lower left corner, then the surface from left
/// to right, then the bottom from right to left. GetRoutIndex tells which stretch of it lies under an x.
///
/// Derived classes shape the hills.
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

    // Whatever comes during a match hangs below one of these.
    Ref<SceneObject> stonesRoot;
    Ref<SceneObject> craterBezierRoot;
    Ref<SceneObject> decalsRoot;
    Ref<SceneObject> backTerrainDecalsRoot;  ///< On the hills behind; see BackTerrain.
    Ref<SceneObject> effectsRoot;
    Ref<SceneObject> objectsRoot;
    Ref<SceneObject> bonusesRoot;

    // Its size. Lengths marked with * are multiplied by terrainScale.
    float terrainScale = 160;
    float distanceBetweenPoints = 0.25;  ///< * Of two neighbours on the surface.
    float leftBorder = -10400;
    float rightBorder = 10300;
    float bottom = -2000;
    std::vector<Template<SceneObject>> quads;  ///< Walls beside the ground: the left one, then the right one.

    // How hills are made up. All heights are those of the world.
    bool useGeneratedCurve = true;  ///< Otherwise hills that a designer has drawn.
    int matchesCountForSwitchDifficulty =
        10;  ///< From so many battles on hills may be as high as the hard ones.
    float topLimitGenerateEasy = 2000;
    float bottomLimitGenerateEasy = 1200;
    float topLimitGenerateHard = 3000;
    float bottomLimitGenerateHard = 1200;
    bool isDebugGeneration = false;  ///< The hills are those of a player
    int debugMatchesCount = 10;      ///< with so many battles.
    float minOffsetXEasy = 0.02;     ///< Width of a slope or a plain, in shares of the ground.
    float maxOffsetXEasy = 0.08;
    float terrainCurveSegmengDegreesAngle = 45;

    // Nothing digs deeper or heaps up higher.
    float topLimitDestroy = 3000;
    float bottomLimitDestroy = 990;

    // The way it looks.
    Template<BezierPlatform> outlineTemplate;
    Template<Background> backgroundTemplate;
    float backgroundScale = 315;
    Vec3 backgroundLocalPosition = {5500, 1780, 1320};
    LevelCameraSettings horizontalLevelCameraSettings;
    std::optional<LevelCameraSettings> verticalLevelCameraSettings;  ///< Not used: battles are seen across.

    // Where tanks start and where shots end.
    float leftTankSpawnBorder = -10400;
    float rightTankSpawnBorder = 10300;
    float tankOffestByBorders = 0.8;  ///< In the first battles tanks start so much nearer to the middle.
    float leftWeaponBorder = -8300;
    float rightWeaponBorder = 8300;
    float downBorder = -2900;
    float upBorder = -2900;

    // Stones of what has collapsed.
    std::vector<Template<Stone>> stones;
    std::vector<StoneSpawnInfo> stoneDecalTypeInfo;
    int stonesCountOnStart = 0;  ///< So many stay; all others crumble on the ground.
    float startStoneExplosionRadiusMultiple = 10;
    float spawnStoneExplosionRadiusMultiple = 1;
    float startStoneExplosionForceMultiple = 10;
    float spawnStoneExplosionForceMultiple = 1;
    Template<DestroyTerrainEffect> aboveDestoyEffect;
    std::vector<Ref<Stone>> stonesOnScene;
    std::vector<Ref<Stone>> temporaryStones;

    // What stands and walks on it.
    float objectSpawnPositionY = 6000;  ///< Only a note: objects appear just above the surface.
    float objectSpawnPositionZ = 200;
    std::vector<AnimalInfo> animals;
    std::vector<ObjectOnTerrainType> typesBigObjectsOnTerrain;
    float minDistanceFromBigObjects = 0;
    float maxDistanceFromBigObjects = 0;
    std::vector<ObjectOnTerrainType> typesSmallObjectsOnTerrain;
    float minDistanceFromSmallObjects = 0;
    float maxDistanceFromSmallObjects = 0;

    int LandscapeCurveID = 0;  ///< What TerrainManager::CreateTerrain was given.
    Curve generatedCurve;      ///< The hills as they were at first.

    std::vector<Ref<SceneObject>> decalsOnTerrain;
    std::map<WeaponOnTerrainType, std::vector<Ref<EffectOnTerrain>>> effectsOnTerrain;
    std::vector<Ref<BezierPlatform>> outlines;  ///< What grows along the surface.

    std::vector<Vec2>
        startTerrainPoints;  ///< As seen from the ground. Whoever writes here calls UpdateCollider.

    /// The number of points of the surface, from startTerrainPoints[1] on.
    int GetSurfaceCount() const { return int(startTerrainPoints.size()) / 2; }

    /// Callers add 1 for the point at or before x, and 2 for the one after it.
    int GetRoutIndex(float x) const;
    int GetRoutIndex(const Vec3& position) const { return GetRoutIndex(position.x); }
    float GetSpacing() const { return distanceBetweenPoints * terrainScale; }

    /// The hills that a designer has drawn for this ground. Null if there are none.
    const TerrainCurve* GetCurrentTerrainCurve();

    /// As seen from the ground.
    float GetSurfaceHeight(float x) const;
    Vec2 GetNearestPoint(float x) const;  ///< Of those that the surface is made of.

    /// A crater, or a dome.
    struct Change {
        Vec2 center;  ///< In the world.
        float radius = 0;
        bool isIncrease = false;
        bool isRectangle = false;  ///< A crater with a flat floor,
        float depth = 0;           ///< so deep below its centre.
    };

    /// Cuts or raises the surface. Returns the points that it has touched, from left to right.
    std::vector<int> RecalculateCollider(const Change& change);

    /// Lowers one point to a height of the world, unless it is lower already.
    void RecalculateTerrainPoint(int startIndex, float newPosY, bool isDecrease);

    /// Hands changed points to everything that shows them or stands on them.
    void UpdateCollider();

    /// A number that grows with each change of the surface.
    int GetSurfaceVersion() const { return _surfaceVersion; }

    void RecalculateMesh();

    // A driving tank flattens peaks: first each point that it passes, then all at once.
    void SmoothTerrainPoints(int index);
    void SmoothTerrainMesh();

    const LevelCameraSettings& GetLevelCameraSettings() const;
    Background& GetBackground();

    /// To be called after each frame, when the camera has moved.
    void UpdateBackground(Vec2 cameraPosition, float cameraScale);
    void SpawnAnimals();

    /// Drops stones at a crater, or all over the ground when the match starts.
    void SpawnStones(const Vec3& position, DecalType decalType, bool startSpawn);
    int StoneCountByType(DecalType decalType) const;

    // What a blast does to whatever lies on the ground, in this order.
    void ExplodeStones(const DamageInfo& explosion);
    void ExplodeDestructibleObjects(const DamageInfo& explosion);
    void ExplodeBonusBoxes(const DamageInfo& explosion);

    /// Pushes something away from a point.
    static void AddExplosionForce(RigidBody& body, float force, Vec2 center, float radius,
                                  ForceMode mode = ForceMode::Force);

    /// Throws a tank up and to its side.
    static void AddExplosionForce(Tank& tank, float force, Vec2 center, float radius);

    void OnStart() override;
    void OnFrame() override;
    void OnDisable() override;

protected:
    /// Where slopes begin and end: x from 0 to a little over 1, heights from 0 to 1. Without any the ground
    /// is flat.
    virtual std::vector<Vec2> GenerateKeyFrameProperties() const { return {}; }

    /// Slopes at random, with plains between them or one after the other.
    std::vector<Vec2> GenerateSlopes(bool hasPlains) const;

private:
    void InitializeTerrain();
    bool IsOnline() const;
    Curve ChooseCurve();
    void ApplyHeights(const Curve& curve);
    void AddSideWalls();
    void DropCutAway(const std::vector<Vec2>& points);
    void DrawOutline();
    void SpawnObjectsOnTerrain();
    Stone& AddStone(const Vec3& position, float minScale, float maxScale);

    Ref<GroundCollider> _collider;
    Ref<TerrainMesh> _mesh;
    Ref<Background> _background;
    const TerrainCurve* _currentTerrainCurve = nullptr;

    static constexpr Vec2 NotWorn = {1e9f, -1e9f};
    Vec2 _worn = NotWorn;  // From where to where peaks have been lowered since the last SmoothTerrainMesh.
    int _surfaceVersion = 0;
};

}
