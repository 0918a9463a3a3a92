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

/// What blasts leave behind on a ground.
struct TerrainTemplateSettingsForBackgroundType {
    FIELDS(TerrainTemplateSettingsForBackgroundType, void, backgroundType, craterOutlineTemplates, decals,
           decalsBackTerrain)

    BackgroundType backgroundType = BackgroundType::None;  ///< None holds for all that are not listed.
    std::vector<Template<BezierPlatform>> craterOutlineTemplates;
    std::vector<Template<DecalRoot>> decals;
    std::vector<Template<DecalRoot>> decalsBackTerrain;  ///< For the hills behind.
};

/// Two marks of a kind lie at least so far apart. They hang 150 units above the ground, which counts.
struct DecalDistanceInfo {
    FIELDS(DecalDistanceInfo, void, decalType, decalDistance)

    DecalType decalType{};
    float decalDistance = 0;
};

/// Makes the ground of a match, and changes it when something digs, heaps up or burns.
class TerrainManager : public SingletonComponent<TerrainManager> {
    FIELDS(TerrainManager, SingletonComponent<TerrainManager>, terrainTemplates, shouldRandomBackgroundType,
           terrainCurves, terrainCurveTypesTutorial, terrainCurveTypesBeginner, terrainCurveTypesGeneral,
           countGameForBegginerCurves, countGameForGeneralCurves, terrainTemplateSettingsForBackgroundType,
           minEffectDistance, selfDestroyedWeaponOnTerrainTypes, decalDistanceInfoStructs)

public:
    /// Where and how far around the ground has changed. Who stands there settles anew.
    inline static Event<Vec2, float> OnTerrainChanged;

    std::vector<Template<TerrainBase>> terrainTemplates;
    bool shouldRandomBackgroundType = true;  ///< Each match from the menu has another ground.

    // Hills that a designer has drawn, for players with few battles.
    std::vector<TerrainCurve> terrainCurves;
    std::vector<TerrainCurveType> terrainCurveTypesTutorial;
    std::vector<TerrainCurveType> terrainCurveTypesBeginner;
    std::vector<TerrainCurveType> terrainCurveTypesGeneral;
    float countGameForBegginerCurves = 0;
    float countGameForGeneralCurves = 0;

    std::vector<TerrainTemplateSettingsForBackgroundType> terrainTemplateSettingsForBackgroundType;
    std::vector<DecalDistanceInfo> decalDistanceInfoStructs;
    float minEffectDistance = 150;  ///< Two burning, poisoned or other patches lie farther apart.
    std::vector<WeaponOnTerrainType>
        selfDestroyedWeaponOnTerrainTypes;  ///< Of these only the last one stays at a place.

    // The ground.
    Ref<TerrainBase> currentTerrain;  ///< Null between matches.

    /// Null if there is no such ground. It is built in its OnStart, when the match has put it into its place.
    SceneObject* CreateTerrain(BackgroundType type, int landscapeCurveID = 0);

    /// Where the next match takes place.
    BackgroundType GetCurrentBackgroundType() const { return _currentBackgroundType; }
    void SetCurrentBackgroundType(BackgroundType type) { _currentBackgroundType = type; }
    std::vector<BackgroundType>
    GetAvailableBackgrounds();  ///< From the second time on without the present one.
    void MainMenuScreen_OnPlayButtonClick(LevelType level);

    std::vector<Vec2> keyFramePropertiesForGeneratingCurve;  ///< Online both players have the same hills.
    const TerrainCurve* GetCurveByLevelNumber() const;  ///< One that suits the player's experience, or null.
    void UpdateTerrain(std::vector<Vec2> points);       ///< Takes over the surface of the other player.

    /// The point of the surface at or before x, with the height of the world.
    Vec2 GetTerrainPositionForCurrentXPosition(float x) const;
    bool IsPositionAboveTerrain(Vec2 position) const;

    // Digging and heaping up. Positions are those of the world; the radius is multiplied by terrainScale.
    void DecreaseTerrain(const Vec3& position, float radius, DecalType decalType, float decalScale,
                         BezierPlatformType craterType, float depth = 0, bool isRectangleCrater = false);
    void IncreaseTerrain(const Vec3& position, float radius);
    Vec3 ValidExplosionPosition(const Vec3& position) const;  ///< Not below the deepest place.

    // The points of the surface that were moved: by the last change, in order, and by any of this match.
    std::vector<int> CurrentTouchedIndecesPoints;
    std::vector<bool> TouchedIndecesPoints;

    // What runs along the edge of a crater: along the last one, or along such points of the surface.
    void RecalculateBezierOutlineCrater(BezierPlatformType craterType);
    void CreateCraterOutline(const std::vector<int>& indices, BezierPlatformType craterType);

    // Marks on the ground.
    bool IsMustCreateDecal(DecalType type, const Vec3& position);
    SceneObject* AddDecalWithType(const Vec3& position, DecalType type,
                                  float scale);  ///< Null without a template.
    bool RemoveDecal(SceneObject& decal);        ///< Whether it was there.
    int GetRoundNumber() const { return _roundNumber; }

    // What burns, is poisoned or the like.
    std::vector<Ref<EffectOnTerrain>>& EffectList(WeaponOnTerrainType kind) const;
    void AddEffectOnTerrain(WeaponOnTerrainType kind, EffectOnTerrain& effect) const;
    void RemoveEffect(EffectOnTerrain& effect, WeaponOnTerrainType kind) const;
    bool IsEffectNear(const EffectOnTerrain& effect, const Vec3& position) const;

    /// Whether there is room for another one.
    bool IsNeedInstantiateEffectOnTerrain(WeaponOnTerrainType kind, const Vec3& position) const;

    /// Whether another one is to be seen at a place: not if the same already lies there, nor without a
    /// ground. Others make way.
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
