#pragma once

#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainCurve.h"
#include "engine/core/Enum.h"
#include "foundation/kinds/BackgroundType.h"
#include "foundation/SingletonComponent.h"

namespace GameFlow {

DECLARE_ENUM(BezierPlatformType)
DECLARE_ENUM(DecalType)
DECLARE_ENUM(LevelType)
DECLARE_ENUM(WeaponOnTerrainType)
DECLARE_ENUM(WeaponType)
class DecalRoot;
class EffectOnTerrain;

/// The decals and crater edges that explosions leave on a type of ground.
struct TerrainTemplateSettingsForBackgroundType {
    FIELDS(TerrainTemplateSettingsForBackgroundType, void, backgroundType, craterOutlineTemplates, decals,
           decalsBackTerrain)

    BackgroundType backgroundType = BackgroundType::None;  ///< None: all types that aren't listed.
    std::vector<Template<BezierPlatform>> craterOutlineTemplates;
    std::vector<Template<DecalRoot>> decals;
    std::vector<Template<DecalRoot>> decalsBackTerrain;  ///< Never read.
};

/// A decal of this type is added only if no similar decal is nearer than decalDistance. Values up to 150 have
/// no effect, because decals lie 150 units in front of the ground.
struct DecalDistanceInfo {
    FIELDS(DecalDistanceInfo, void, decalType, decalDistance)

    DecalType decalType{};
    float decalDistance = 0;
};

/// Creates the ground of a match. Weapons call DecreaseTerrain for a crater and IncreaseTerrain for a hill:
/// the manager then changes the surface, adds a decal and the edge of the crater, and raises
/// OnTerrainChanged. What patches do to tanks is in EffectsOnTerrainManager.
class TerrainManager : public SingletonComponent<TerrainManager> {
    FIELDS(TerrainManager, SingletonComponent<TerrainManager>, terrainTemplates, shouldRandomBackgroundType,
           terrainCurves, terrainCurveTypesTutorial, terrainCurveTypesBeginner, terrainCurveTypesGeneral,
           countGameForBegginerCurves, countGameForGeneralCurves, terrainTemplateSettingsForBackgroundType,
           minEffectDistance, selfDestroyedWeaponOnTerrainTypes, decalDistanceInfoStructs)

public:
    /// Passes the centre of the change in the world, and its radius. Objects there have to settle again.
    inline static Event<Vec2, float> OnTerrainChanged;

    std::vector<Template<TerrainBase>> terrainTemplates;
    /// If true, the PLAY button chooses a random ground for each match.
    bool shouldRandomBackgroundType = true;

    // Hills that a designer has drawn, for players with few battles.
    std::vector<TerrainCurve> terrainCurves;
    std::vector<TerrainCurveType> terrainCurveTypesTutorial;
    std::vector<TerrainCurveType> terrainCurveTypesBeginner;
    std::vector<TerrainCurveType> terrainCurveTypesGeneral;
    // From these numbers of battles on, the General hills replace the Beginner ones, and the Tutorial ones
    // replace the General ones.
    float countGameForBegginerCurves = 0;
    float countGameForGeneralCurves = 0;

    std::vector<TerrainTemplateSettingsForBackgroundType> terrainTemplateSettingsForBackgroundType;
    std::vector<DecalDistanceInfo> decalDistanceInfoStructs;
    float minEffectDistance = 150;  ///< Patches of the same type are farther apart than this.
    /// Types of patches that replace each other at the same place.
    std::vector<WeaponOnTerrainType> selfDestroyedWeaponOnTerrainTypes;

    Ref<TerrainBase> currentTerrain;  ///< The ground of the current match. Null between matches.

    /// Null if there is no such ground. The hills appear in OnStart, after the match has placed the ground.
    SceneObject* CreateTerrain(BackgroundType type, int landscapeCurveID = 0);

    /// The type of the ground for the next match.
    BackgroundType GetCurrentBackgroundType() const { return _currentBackgroundType; }
    void SetCurrentBackgroundType(BackgroundType type) { _currentBackgroundType = type; }
    /// Returns the types of all grounds. From the second call on, the current type is missing.
    std::vector<BackgroundType> GetAvailableBackgrounds();
    /// Chooses a random ground for the next match if shouldRandomBackgroundType is true. Ignores the level.
    void MainMenuScreen_OnPlayButtonClick(LevelType level);

    /// The slopes of generated hills, which are the same on both devices of an online match.
    std::vector<Vec2> keyFramePropertiesForGeneratingCurve;
    /// Returns hills that a designer has drawn and that suit the player's experience, or null.
    const TerrainCurve* GetCurveByLevelNumber() const;
    void UpdateTerrain(std::vector<Vec2> points);  ///< Replaces the surface by that of the opponent's device.

    /// The surface at x, in the world. The height is that of a point up to two surface points farther left.
    Vec2 GetTerrainPositionForCurrentXPosition(float x) const;
    bool IsPositionAboveTerrain(Vec2 position) const;

    // Positions are those of the world, and each radius is multiplied by terrainScale.
    void DecreaseTerrain(const Vec3& position, float radius, DecalType decalType, float decalScale,
                         BezierPlatformType craterType, float depth = 0, bool isRectangleCrater = false);
    void IncreaseTerrain(const Vec3& position, float radius);
    /// Returns the position of an explosion, but not below the deepest possible crater.
    Vec3 ValidExplosionPosition(const Vec3& position) const;

    /// Indices in startTerrainPoints of the points that the latest change has moved, from left to right.
    std::vector<int> CurrentTouchedIndecesPoints;
    std::vector<bool> TouchedIndecesPoints;  ///< Never read. Whether each point was moved in this match.

    // Add the edge of a crater along the points that the latest change has moved, or along the given ones.
    void RecalculateBezierOutlineCrater(BezierPlatformType craterType);
    void CreateCraterOutline(const std::vector<int>& indices, BezierPlatformType craterType);

    /// Whether there is room for a decal. If not, the decal that is in the way stays for more turns.
    bool IsMustCreateDecal(DecalType type, const Vec3& position);
    /// Returns null if there is no template for this type.
    SceneObject* AddDecalWithType(const Vec3& position, DecalType type, float scale);
    bool RemoveDecal(SceneObject& decal);  ///< Returns whether the decal was on the ground.
    int GetRoundNumber() const { return _roundNumber; }

    // Patches.
    std::vector<Ref<EffectOnTerrain>>& EffectList(WeaponOnTerrainType kind) const;
    void AddEffectOnTerrain(WeaponOnTerrainType kind, EffectOnTerrain& effect) const;
    void RemoveEffect(EffectOnTerrain& effect, WeaponOnTerrainType kind) const;
    bool IsEffectNear(const EffectOnTerrain& effect, const Vec3& position) const;

    /// Not called. Whether there is room for another patch at this position.
    bool IsNeedInstantiateEffectOnTerrain(WeaponOnTerrainType kind, const Vec3& position) const;

    /// Makes room for a patch: removes those that it replaces at this position. Returns false if one of the
    /// same type is already there, or if there is no ground.
    bool IsNeedInstantiateIceOrFlameEffectOnTerrain(WeaponOnTerrainType kind, WeaponType weaponType,
                                                    const Vec3& position) const;

    void OnCreate() override;
    void OnEnable() override;

private:
    void Level_OnRoundChanged(int roundNumber);
    void ChangeTerrain(const TerrainBase::Change& change);
    void FitOutlines(float from, float to);
    void DeleteInvisibleCraters(float from, float to);
    const TerrainTemplateSettingsForBackgroundType* FindSettings() const;

    BackgroundType _currentBackgroundType = BackgroundType::Canyon;
    bool _hasListedBackgrounds = false;
    std::vector<Ref<BezierPlatform>> _bezierOutlinesCraters;
    int _roundNumber = 1;
};

}
