/*
 * Creates the ground of a match from a template and then changes it as weapons hit it. A hit moves
 * surface points, redraws the mesh, refits grass and crater edges to the new surface and finally
 * raises OnTerrainChanged. The indices of the points moved last are kept between these steps,
 * because the edge of a new crater is built from them. Decals and lasting effects are listed on
 * the current ground, and new ones are checked against those lists by distance. CreateTerrain has
 * to succeed before the ground can be changed or queried.
 */
#include "battle/terrain/TerrainManager.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/terrain/BezierPlatform.h"
#include "battle/terrain/BezierSpline.h"
#include "battle/terrain/DecalRoot.h"
#include "battle/terrain/DecalType.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "foundation/assets/FindTemplate.h"
#include "foundation/CustomDebug.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/pool/PoolManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(TerrainManager)

namespace {

// Whether decals of these types must keep a distance from each other. Some types can lie anywhere.
bool AreAlike(DecalType a, DecalType b) {
    // Relies on the order of the enum: Explosion_1 to Explosion_3 must stay next to each other.
    const auto isExplosion = [](DecalType type) {
        return type >= DecalType::Explosion_1 && type <= DecalType::Explosion_3;
    };
    // Testing a is enough: if b is a different type, the pair can be alike only when both are
    // explosions.
    const bool isAlone = a == DecalType::None || a == DecalType::RailGun || a == DecalType::Acid_1 ||
                         a == DecalType::Hyperblast;
    return !isAlone && (a == b || (isExplosion(a) && isExplosion(b)));
}

// Adds points to a line so that neighbours are at most 50 units apart.
std::vector<Vec2> Densify(const std::vector<Vec2>& line) {
    // A gap of 120 gives 120 / 50 = 2 extra points, at one and two thirds of the way, so
    // neighbours end up 40 apart. A gap of exactly 50 stays as it is.
    constexpr int Distance = 50;
    std::vector<Vec2> dense;
    for (const Vec2 point : line) {
        if (!dense.empty()) {
            // The last point added is the previous point of the line, since each pass ends by
            // adding its own. It is copied because push_back below may move the vector's contents.
            const Vec2 start = dense.back();
            const float length = (point - start).GetLength();
            const int count = length > Distance ? int(length) / Distance : 0;
            for (int i = 1; i <= count; ++i)
                dense.push_back(start + (point - start) * (float(i) / float(count + 1)));
        }
        dense.push_back(point);
    }
    return dense;
}

}

void TerrainManager::OnCreate() {
    SingletonComponent::OnCreate();
    // Templates that are already set take precedence; the lookup fills an empty list only.
    if (terrainTemplates.empty())
        terrainTemplates = TemplatesOf<BackgroundType, TerrainBase>("Ground");
}

void TerrainManager::OnEnable() {
    Listen(Level::OnRoundChanged, &TerrainManager::Level_OnRoundChanged);
}

SceneObject* TerrainManager::CreateTerrain(BackgroundType type, int landscapeCurveID) {
    // If no template has this type, the result is null and the previous ground, if there is one,
    // stays current.
    const auto found =
        std::ranges::find(terrainTemplates, type, [](const auto& terrain) { return terrain->type; });
    if (found == terrainTemplates.end())
        return nullptr;
    currentTerrain = Instantiate(**found, GetScene().GetRoot());
    currentTerrain->LandscapeCurveID = landscapeCurveID;
    // Crater edges and touched points belong to the surface of the previous ground, so they must
    // not carry over to the new one.
    _bezierOutlinesCraters.clear();
    TouchedIndecesPoints.clear();
    _roundNumber = 1;
    return &currentTerrain->GetOwner();
}

std::vector<BackgroundType> TerrainManager::GetAvailableBackgrounds() {
    std::vector<BackgroundType> types;
    for (const auto& terrain : terrainTemplates)
        types.push_back(terrain->type);
    // The first call returns every type, because no background has been listed yet. Later calls
    // leave out the current one, so that the next match looks different. With a single template,
    // the second call therefore returns an empty list.
    if (std::exchange(_hasListedBackgrounds, true))
        std::erase(types, _currentBackgroundType);
    return types;
}

void TerrainManager::MainMenuScreen_OnPlayButtonClick(LevelType) {
    const std::vector<BackgroundType> types = GetAvailableBackgrounds();
    // With an empty list the current type is kept, so a lone template is used again and again.
    if (shouldRandomBackgroundType && !types.empty())
        _currentBackgroundType = ArrayExtension::RandomObject(types);
}

const TerrainCurve* TerrainManager::GetCurveByLevelNumber() const {
    const LevelType level = LevelManager::Instance().currentLevelType;
    const float battles = float(ProgressManager::Instance().GetBattleCount());
    const bool isBeginner = countGameForBegginerCurves > battles;
    const bool isExperienced = countGameForGeneralCurves <= battles;
    const auto& types = level == LevelType::LevelTutorial                    ? terrainCurveTypesTutorial
                        : isBeginner                                         ? terrainCurveTypesBeginner
                        : isExperienced || terrainCurveTypesBeginner.empty() ? terrainCurveTypesTutorial
                                                                             : terrainCurveTypesGeneral;
    // An empty list of types falls back to TutorialCurve1. The draw is random, so two calls can
    // return different hills; callers that need the same hills must keep the result.
    const TerrainCurveType type =
        types.empty() ? TerrainCurveType::TutorialCurve1 : ArrayExtension::RandomObject(types);
    const auto found = std::ranges::find(terrainCurves, type, &TerrainCurve::type);
    // The pointer leads into terrainCurves and is valid only as long as that list doesn't change.
    return found == terrainCurves.end() ? nullptr : &*found;
}

// Replaces the whole outline at once. Physics and mesh follow the new points, and then the
// outlines are fitted over the full width: with 10 points the surface is 1 to 5, so the range goes
// from the x of point 1 to that of point 5.
void TerrainManager::UpdateTerrain(std::vector<Vec2> points) {
    currentTerrain->startTerrainPoints = std::move(points);
    currentTerrain->UpdateCollider();
    currentTerrain->RecalculateMesh();
    const auto& surface = currentTerrain->startTerrainPoints;
    FitOutlines(surface[1].x, surface[std::size_t(currentTerrain->GetSurfaceCount())].x);
}

Vec2 TerrainManager::GetTerrainPositionForCurrentXPosition(float x) const {
    const std::size_t index = std::size_t(currentTerrain->GetRoutIndex(x));
    const auto& points = currentTerrain->startTerrainPoints;
    return {x, points[std::min(index, points.size() - 1)].y +
                   currentTerrain->GetTransform().GetWorldPosition().y};
}

bool TerrainManager::IsPositionAboveTerrain(Vec2 position) const {
    // The comparison is strict: a position exactly at the height of the surface doesn't count as
    // above it.
    return position.y > GetTerrainPositionForCurrentXPosition(position.x).y;
}

// Lifts explosions that are too deep, and leaves x and z alone. With a limit of 990 and the ground
// at y = -2000, the lowest height is -1010: an explosion at -1500 moves up to -1010, and one at
// 200 stays.
Vec3 TerrainManager::ValidExplosionPosition(const Vec3& position) const {
    const float lowest = currentTerrain->bottomLimitDestroy + currentTerrain->GetTransform().GetPosition().y;
    return {position.x, std::max(position.y, lowest), position.z};
}

// The radius is in units of terrainScale, so 2 becomes 320 at a scale of 160, while depth is
// passed on unscaled. ChangeTerrain must run before the crater's edge is made, as it supplies the
// moved points. Listeners are told last and so find the finished surface.
void TerrainManager::DecreaseTerrain(const Vec3& position, float radius, DecalType decalType,
                                     float decalScale, BezierPlatformType craterType, float depth,
                                     bool isRectangleCrater) {
    const Vec3 center = ValidExplosionPosition(position);
    if (IsMustCreateDecal(decalType, center))
        AddDecalWithType(center, decalType, decalScale);
    ChangeTerrain({center.GetFlat(), radius * currentTerrain->terrainScale, false, isRectangleCrater, depth});
    RecalculateBezierOutlineCrater(craterType);
    OnTerrainChanged(center.GetFlat(), radius * currentTerrain->terrainScale);
}

// A dome gets no decal and no edge, and its centre isn't limited in height.
void TerrainManager::IncreaseTerrain(const Vec3& position, float radius) {
    ChangeTerrain({position.GetFlat(), radius * currentTerrain->terrainScale, true});
    OnTerrainChanged(position.GetFlat(), radius * currentTerrain->terrainScale);
}

void TerrainManager::ChangeTerrain(const TerrainBase::Change& change) {
    // CurrentTouchedIndecesPoints holds just the latest change, whereas the marks in
    // TouchedIndecesPoints add up until the next CreateTerrain.
    CurrentTouchedIndecesPoints = currentTerrain->RecalculateCollider(change);
    TouchedIndecesPoints.resize(std::size_t(currentTerrain->GetSurfaceCount()));
    for (const int index : CurrentTouchedIndecesPoints)
        TouchedIndecesPoints[std::size_t(index)] = true;
    currentTerrain->RecalculateMesh();
    // Outlines are fitted in coordinates relative to the ground, but the change is given in the
    // world. The range is one point spacing wider on both sides, because slopes next to the
    // outermost moved points change too. A radius of 320 with a spacing of 40 reaches 360 to
    // either side.
    const float center = change.center.x - currentTerrain->GetTransform().GetWorldPosition().x;
    const float reach = change.radius + currentTerrain->GetSpacing();
    FitOutlines(center - reach, center + reach);
}

// Hides grass and the edges of craters where the surface has changed.
void TerrainManager::FitOutlines(float from, float to) {
    // Grass strips stay in their list whatever FitToSurface returns; crater edges are destroyed
    // when it returns false.
    for (const Ref<BezierPlatform>& outline : currentTerrain->outlines)
        outline->FitToSurface(*currentTerrain, from, to);
    DeleteInvisibleCraters(from, to);
}

void TerrainManager::DeleteInvisibleCraters(float from, float to) {
    // The test also does the fitting, so it has to run for each edge that still exists. Entries
    // whose object is already gone are dropped without a call to Destroy.
    std::erase_if(
        _bezierOutlinesCraters,
        [&](const Ref<BezierPlatform>& outline) {
            const bool isGone = !outline || !outline->FitToSurface(*currentTerrain, from, to);
            if (outline && isGone)
                outline->GetOwner().Destroy();
            return isGone;
        });
}

void TerrainManager::RecalculateBezierOutlineCrater(BezierPlatformType craterType) {
    // CreateCraterOutline reads the first and last index, so it must not get an empty list. The
    // list is empty if the explosion moved no point.
    if (!CurrentTouchedIndecesPoints.empty())
        CreateCraterOutline(CurrentTouchedIndecesPoints, craterType);
}

// The edge reaches from one point before the first moved point to one point after the last.
void TerrainManager::CreateCraterOutline(const std::vector<int>& indices, BezierPlatformType craterType) {
    const TerrainTemplateSettingsForBackgroundType* settings = FindSettings();
    if (!settings)
        return;
    const auto found = std::ranges::find(settings->craterOutlineTemplates, craterType,
                                         [](const auto& outline) { return outline->platformType; });
    if (found == settings->craterOutlineTemplates.end())
        return;
    const auto& surface = currentTerrain->startTerrainPoints;
    // Point 0 is the lower left corner and not part of the surface, hence the minimum of 1. The
    // end of the range is exclusive: moved points 5 to 9 give the line from 4 to 10.
    const int first = std::max(indices.front() - 1, 1);
    std::vector<Vec2> line(surface.begin() + first, surface.begin() + indices.back() + 2);
    BezierSpline spline;
    spline.SetPoints(Densify(line));
    BezierPlatform& outline = Instantiate(**found, *currentTerrain->craterBezierRoot);
    outline.GetTransform().SetPosition({0, 10, -10});
    outline.TerrainIndeces = indices;
    outline.ConstructPlatform(spline);
    outline.FollowSurface(*currentTerrain, line.front().x, line.back().x);
    // The new edge is added to the list after this loop, so it never meets itself. Meet is called
    // both ways, since either edge may have to adapt to the other.
    for (const Ref<BezierPlatform>& earlier : _bezierOutlinesCraters)
        if (earlier) {
            outline.FadeInto(*earlier);
            outline.Meet(*earlier);
            earlier->Meet(outline);
        }
    _bezierOutlinesCraters.push_back(outline);
}

const TerrainTemplateSettingsForBackgroundType* TerrainManager::FindSettings() const {
    // Settings for the ground's own type win, and those for None serve as the fallback. One entry
    // is chosen as a whole: a decal or edge that it lacks isn't looked up in the other.
    for (const BackgroundType type : {currentTerrain->type, BackgroundType::None})
        for (const auto& settings : terrainTemplateSettingsForBackgroundType)
            if (settings.backgroundType == type)
                return &settings;
    return nullptr;
}

// Returns false if a similar decal is too close, and then restarts that decal's round count, so
// that the old mark stands in for the new one. The minimum distance is that of the new type, not
// of the one on the ground. Types without an entry are logged and don't block the decal.
bool TerrainManager::IsMustCreateDecal(DecalType type, const Vec3& position) {
    for (const Ref<SceneObject>& object : currentTerrain->decalsOnTerrain) {
        DecalRoot* decal = object ? object->Find<DecalRoot>() : nullptr;
        if (!decal || !AreAlike(type, decal->type))
            continue;
        const auto found = std::ranges::find(decalDistanceInfoStructs, type, &DecalDistanceInfo::decalType);
        if (found == decalDistanceInfoStructs.end()) {
            CustomDebug::LogWarning("NOT FOUND MIN DECAL DISTANCE FOR DECAL TYPE" +
                                    std::string(NameOf(type)));
            continue;
        }
        const Vec3 way = object->transform.GetWorldPosition() - position;
        if (way.GetLength() < found->decalDistance) {
            decal->ResetStartRound();
            return false;
        }
    }
    return true;
}

SceneObject* TerrainManager::AddDecalWithType(const Vec3& position, DecalType type, float scale) {
    const TerrainTemplateSettingsForBackgroundType* settings = FindSettings();
    if (!settings)
        return nullptr;
    const auto found =
        std::ranges::find(settings->decals, type, [](const auto& decal) { return decal->type; });
    if (found == settings->decals.end())
        return nullptr;
    SceneObject& decal = *PoolManager::Instance().PoolForObject((*found)->GetOwner()).Pop();
    // A decal from the pool may still be visible on the ground. Then its OnEnable has to run again.
    if (RemoveDecal(decal)) {
        decal.SetActive(false);
        decal.SetActive(true);
    }
    decal.SetParent(*currentTerrain->decalsRoot);
    // Turns the world position into one relative to the ground, as decals are parented below it.
    const Vec2 place = (position - currentTerrain->GetTransform().GetWorldPosition()).GetFlat();
    decal.transform.SetPosition(Vec3::From(place, -150));
    decal.transform.SetRotation(0);
    decal.transform.SetScale({scale, scale, scale});
    currentTerrain->decalsOnTerrain.push_back(decal);
    return &decal;
}

bool TerrainManager::RemoveDecal(SceneObject& decal) {
    // True only if the decal was in the list, which tells AddDecalWithType that it was still in
    // use. The object itself is neither hidden nor returned to the pool here.
    return currentTerrain && std::erase(currentTerrain->decalsOnTerrain, Ref<SceneObject>(decal)) > 0;
}

std::vector<Ref<EffectOnTerrain>>& TerrainManager::EffectList(WeaponOnTerrainType kind) const {
    // Looking up a kind for the first time adds an empty list for it. The ground must exist, which
    // is why RemoveEffect checks for it first.
    return currentTerrain->effectsOnTerrain[kind];
}

void TerrainManager::AddEffectOnTerrain(WeaponOnTerrainType kind, EffectOnTerrain& effect) const {
    EffectList(kind).push_back(effect);
}

void TerrainManager::RemoveEffect(EffectOnTerrain& effect, WeaponOnTerrainType kind) const {
    if (currentTerrain)
        std::erase(EffectList(kind), Ref<EffectOnTerrain>(effect));
}

bool TerrainManager::IsEffectNear(const EffectOnTerrain& effect, const Vec3& position) const {
    // Depth is ignored, and an effect at exactly minEffectDistance still counts as near.
    return (effect.GetTransform().GetWorldPosition() - position).GetFlat().GetLength() <= minEffectDistance;
}

bool TerrainManager::IsNeedInstantiateEffectOnTerrain(WeaponOnTerrainType kind, const Vec3& position) const {
    return std::ranges::none_of(
        EffectList(kind),
        [&](const Ref<EffectOnTerrain>& effect) { return effect && IsEffectNear(*effect, position); });
}

bool TerrainManager::IsNeedInstantiateIceOrFlameEffectOnTerrain(WeaponOnTerrainType kind,
                                                                WeaponType weaponType,
                                                                const Vec3& position) const {
    if (!currentTerrain)
        return false;
    // Kinds in this list replace one another, so a new effect of such a kind is checked against
    // all of them. A kind outside the list is checked against its own effects only.
    const auto& replaced = selfDestroyedWeaponOnTerrainTypes;
    const bool isReplacing = std::ranges::find(replaced, kind) != replaced.end();
    // The loop runs over a copy, because DeactivateAction may take the effect out of the original
    // list.
    for (const WeaponOnTerrainType type : isReplacing ? replaced : std::vector{kind})
        for (const Ref<EffectOnTerrain>& effect : std::vector(EffectList(type))) {
            if (!effect || !IsEffectNear(*effect, position))
                continue;
            // A nearby effect of the same weapon makes a new one needless. Effects of other
            // weapons are deactivated to make room, and those met before such a match stay
            // deactivated.
            if (effect->weaponType == weaponType)
                return false;
            effect->DeactivateAction();
        }
    return true;
}

void TerrainManager::Level_OnRoundChanged(int roundNumber) {
    // The round is stored even without a ground.
    _roundNumber = roundNumber;
    if (!currentTerrain)
        return;
    // A copy again, since a decal may leave the list while it handles the new round.
    for (const Ref<SceneObject>& object : std::vector(currentTerrain->decalsOnTerrain))
        if (DecalRoot* decal = object ? object->Find<DecalRoot>() : nullptr)
            decal->RoundChangeUpdateDacal(roundNumber);
}

}
