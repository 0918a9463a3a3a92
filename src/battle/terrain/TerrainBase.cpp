/*
 * Keeps the ground as a row of points and derives the collider, the mesh and the outline from it.
 * OnStart creates the heights, and everything else on the ground follows from them. Explosions
 * then move points and refresh the collider, while the mesh waits for RecalculateMesh or
 * SmoothTerrainMesh. The points are relative to the ground object, and the surface starts at
 * element 1 of startTerrainPoints. The rest of the code spawns stones, objects and animals, and
 * passes the force of explosions on to them and to tanks.
 */
#include "battle/terrain/TerrainBase.h"

#include "battle/BonusManager.h"
#include "battle/CollideObjectType.h"
#include "battle/LevelObject.h"
#include "battle/online/MultiplayerManager.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/AnimalObject.h"
#include "battle/terrain/Background.h"
#include "battle/terrain/BezierPlatform.h"
#include "battle/terrain/BezierSpline.h"
#include "battle/terrain/DestroyTerrainEffect.h"
#include "battle/terrain/ObjectsOnTerrainManager.h"
#include "battle/terrain/Stone.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/terrain/TerrainMesh.h"
#include "battle/weapons/base/DamageInfo.h"
#include "engine/animation/Curve.h"
#include "engine/core/Angle.h"
#include "engine/core/Random.h"
#include "engine/physics/GroundCollider.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/pool/PoolableObjectInfo.h"
#include "gameflow/LevelManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TerrainBase)

void TerrainBase::OnStart() {
    // Stones recognise the ground by this kind when they decide whether to crumble.
    GetOwner().Get<LevelObject>().collideObjectType = CollideObjectType::Terrain;
    // Has to come first, because the mesh, the outline and the objects are all made from the
    // finished points.
    InitializeTerrain();
    RecalculateMesh();
    DrawOutline();
    SpawnObjectsOnTerrain();
}

// Returns fire, smoke and other effects on the ground to their pools, so that the next match can use them.
void TerrainBase::OnDisable() {
    if (!effectsRoot)
        return;
    for (PoolableObjectInfo* effect : effectsRoot->FindAllInChildren<PoolableObjectInfo>(Inactive::Include))
        effect->ReturnToPool();
}

int TerrainBase::GetRoutIndex(float x) const {
    // With a spacing of 10 and the ground at -1000, an x of -955 gives 4. The distance has no
    // sign, so -1045 gives 4 as well, and there is no upper limit.
    return int(std::abs(x - GetTransform().GetPosition().x) / GetSpacing());
}

Vec2 TerrainBase::GetSurfacePoint(int index) const {
    // The index counts surface points, so element 0 is skipped. The result is in world
    // coordinates, unlike that of GetNearestPoint.
    return startTerrainPoints[std::size_t(index) + 1] + GetTransform().GetWorldPosition().GetFlat();
}

void TerrainBase::InitializeTerrain() {
    _collider = GetOwner().Find<GroundCollider>();
    // Rounds up so that the last point reaches the right border: a width of 1000 with a spacing of
    // 30 gives 34 gaps and 35 points.
    const int count = int(std::ceil((rightBorder - leftBorder) / GetSpacing())) + 1;
    startTerrainPoints = GroundCollider::MakePath(count, GetSpacing(), bottom);
    TerrainManager& manager = TerrainManager::Instance();
    // Sets currentTerrain here, because tools show grounds without a match.
    manager.currentTerrain = *this;
    // A follower doesn't draw its own random hills, but uses the key frames that the manager
    // already holds.
    if (!MultiplayerManager::IsFollower())
        manager.keyFramePropertiesForGeneratingCurve = GenerateKeyFrameProperties();
    if (IsOnline())
        MultiplayerManager::Instance().SendMap(type);
    generatedCurve = ChooseCurve();
    ApplyHeights(generatedCurve);
    AddSideWalls();
    // The heights must be final here. Whoever moves points later has to update the collider again.
    UpdateCollider();
}

// Online, the players' experience doesn't change the hills, because both devices need the same ones.
bool TerrainBase::IsOnline() const {
    return LevelManager::Instance().currentLevelType == LevelType::Multiplayer;
}

// Levels of the story have their own hills. New players fight on hills that a designer has drawn.
Curve TerrainBase::ChooseCurve() {
    const TerrainManager& manager = TerrainManager::Instance();
    const LevelManager& levels = LevelManager::Instance();
    if (levels.currentLevelType == LevelType::StoryLevel && levels.levelSetup)
        return levels.levelSetup->levelCurve;
    // Battle counts 0 and 1 get a drawn curve. Online this test is skipped, since the two players'
    // counts can differ.
    if (!IsOnline() && (!useGeneratedCurve || ProgressManager::Instance().GetBattleCount() < 2)) {
        const TerrainCurve* drawn = GetCurrentTerrainCurve();
        return drawn ? drawn->points : Curve();
    }
    std::vector<Curve::Point> points;
    for (const Vec2 keyFrame : manager.keyFramePropertiesForGeneratingCurve)
        points.push_back({keyFrame.x, keyFrame.y});
    return Curve(std::move(points));
}

const TerrainCurve* TerrainBase::GetCurrentTerrainCurve() {
    // Before the first battle is counted, the curve is looked up on each call. After that the
    // first one found is kept, while a null result is looked up again.
    if (!_currentTerrainCurve || ProgressManager::Instance().GetBattleCount() == 0)
        _currentTerrainCurve = TerrainManager::Instance().GetCurveByLevelNumber();
    return _currentTerrainCurve;
}

void TerrainBase::ApplyHeights(const Curve& curve) {
    const int battles = isDebugGeneration ? debugMatchesCount : ProgressManager::Instance().GetBattleCount();
    // Online matches take the hard limits whatever the battle count is.
    const bool isEasy = battles < matchesCountForSwitchDifficulty && !IsOnline();
    // Hides the other bottom, which InitializeTerrain hands to MakePath.
    const float bottom = isEasy ? bottomLimitGenerateEasy : bottomLimitGenerateHard;
    const float top = isEasy ? topLimitGenerateEasy : topLimitGenerateHard;
    const float ground = GetTransform().GetWorldPosition().y;
    const int count = GetSurfaceCount();
    for (int i = 0; i < count; ++i)
        startTerrainPoints[std::size_t(i) + 1].y =
            bottom - ground + curve.At(float(i) / float(count)) * (top - bottom);
}

std::vector<Vec2> TerrainBase::GenerateSlopes(bool hasPlains) const {
    // The highest number of slopes that can be needed: if each is at least 0.1 wide, 10 of them
    // reach the end.
    const int steps = int(std::nearbyint(1 / minOffsetXEasy));
    const float steepness = std::tan(ToRadians(terrainCurveSegmengDegreesAngle)) * 4;
    std::vector<Vec2> keyFrames;
    float height = Random::Range(0.4f, 1.0f);
    float x = 0;
    for (int i = 0; i <= steps; ++i) {
        // Added before the test below, so the curve also gets the key frame that lies beyond 1.
        keyFrames.push_back({x, height});
        if (x > 1)
            break;
        const float width = Random::Range(minOffsetXEasy, maxOffsetXEasy);
        // With plains, the even steps keep their height, so flat parts and slopes alternate,
        // starting with a flat one.
        if (!hasPlains || i % 2 == 1) {
            // The upper end of an integer range is excluded, so the draw is 0 or 1 and the sign -1
            // or 1.
            const float rise = width * steepness * float(2 * Random::Range(0, 2) - 1);
            // A step that would leave the range from 0.2 to 1 is turned round: from 0.8, a rise of
            // 0.4 leads to 0.4 instead of 1.2. The turned step isn't checked again, so heights
            // stay in the range only while width * steepness is at most 0.4.
            const bool isTooFar = height + rise < 0.2f || height + rise > 1;
            height += isTooFar ? -rise : rise;
        }
        x += width;
    }
    return keyFrames;
}

void TerrainBase::AddSideWalls() {
    for (std::size_t i = 0; i < quads.size(); ++i) {
        SceneObject& wall = Instantiate(*quads[i], GetOwner());
        // Leaves a gap of 100 between wall and border. A wall with a scale of 400 has its centre
        // 300 outside. The first quad goes to the left, any other to the right.
        const float half = wall.transform.GetScale().x * 0.5f + 100;
        wall.transform.SetWorldPosition({i == 0 ? leftBorder - half : rightBorder + half, 0, 0});
    }
}

float TerrainBase::GetSurfaceHeight(float x) const {
    // Here x is relative to the ground. A place of 3.25 lies a quarter of the way from surface
    // point 3 to point 4.
    const float place = (x - startTerrainPoints[1].x) / GetSpacing();
    // Stops one before the last point, because the next line but one also reads the right
    // neighbour. Beyond either end, the height of the outermost point applies.
    const int left = std::clamp(int(place), 0, GetSurfaceCount() - 2);
    const Vec2* points = &startTerrainPoints[std::size_t(left) + 1];
    return std::lerp(points[0].y, points[1].y, std::clamp(place - float(left), 0.0f, 1.0f));
}

Vec2 TerrainBase::GetNearestPoint(float x) const {
    const float place = (x - startTerrainPoints[1].x) / GetSpacing();
    return startTerrainPoints[std::size_t(std::clamp(int(std::lround(place)), 0, GetSurfaceCount() - 1)) + 1];
}

Vec2 TerrainBase::GetPlaceAlong(float x, float distance) const {
    // The sign of the distance gives the direction. Quarter steps follow the bends of the surface
    // closely enough to measure along it.
    const float step = std::copysign(GetSpacing() / 4, distance);
    Vec2 place{x, GetSurfaceHeight(x)};
    for (float rest = std::abs(distance);;) {
        const Vec2 next{place.x + step, GetSurfaceHeight(place.x + step)};
        const float length = (next - place).GetLength();
        // Ends inside the step that uses up the rest. On a slope that rises 7.5 per step of 10,
        // each step is 12.5 long, so a distance of 25 moves x by only 20.
        if (length >= rest)
            return place + (next - place) * (rest / length);
        rest -= length;
        place = next;
    }
}

// Moves the surface points inside of a circle, and those above the circle.
std::vector<int> TerrainBase::RecalculateCollider(const Change& change) {
    // The change comes in world coordinates, the points are relative to the ground.
    const Vec2 center = change.center - GetTransform().GetWorldPosition().GetFlat();
    std::vector<int> touched;
    std::vector<Vec2> cutAway;
    for (int i = 0; i < GetSurfaceCount(); ++i) {
        Vec2& point = startTerrainPoints[std::size_t(i)];
        const float side = std::abs(point.x - center.x);
        if (side >= change.radius)
            continue;
        const bool isInside = (point - center).GetLength() < change.radius;
        // Soil below the centre and outside of the circle isn't reached. Points above the circle
        // go on, because their support is gone.
        if (!isInside && point.y <= center.y)
            continue;
        // Half the height of the circle at this x: with a radius of 50 and a side of 30 it is 40.
        // Around a centre at 100, the point drops to 60, or rises to 140 for an increase.
        const float half = std::sqrt(change.radius * change.radius - side * side);
        const float floor = std::clamp(center.y - half, bottomLimitDestroy, topLimitDestroy);
        // Stores the top and bottom of the falling column, and must do so before the point is
        // moved below.
        if (!change.isIncrease && !isInside)
            cutAway.insert(cutAway.end(), {point, {point.x, floor}});
        if (change.isIncrease)
            point.y = std::clamp(center.y + half, bottomLimitDestroy, topLimitDestroy);
        else if (!change.isRectangle)
            point.y = floor;
        else if (point.y > center.y - change.depth)
            point.y = std::clamp(center.y - change.depth, bottomLimitDestroy, topLimitDestroy);
        // An index into startTerrainPoints, as SmoothTerrainPoints uses it, and one more than
        // GetSurfacePoint expects for the same point.
        touched.push_back(i);
    }
    if (!cutAway.empty())
        ShowCollapse(cutAway);
    UpdateCollider();
    return touched;
}

void TerrainBase::ShowCollapse(const std::vector<Vec2>& points) {
    if (!aboveDestoyEffect)
        return;
    // The points are relative to the ground, so the effect is placed where the ground is.
    DestroyTerrainEffect& effect =
        Instantiate(*aboveDestoyEffect, *stonesRoot, GetTransform().GetWorldPosition());
    effect.TouchedTerrainPoints = points;
}

void TerrainBase::RecalculateTerrainPoint(int startIndex, float newPosY, bool isDecrease) {
    float& y = startTerrainPoints[std::size_t(startIndex)].y;
    // newPosY is a world height. With the ground at -50, 100 becomes 150.
    const float height = newPosY - GetTransform().GetWorldPosition().y;
    // This method can only lower a point, so several calls for one point leave it at the lowest
    // height.
    if (!isDecrease || height > y)
        return;
    y = height;
    UpdateCollider();
}

void TerrainBase::UpdateCollider() {
    // Each new path gets a new number, by which a change of the surface can be noticed.
    ++_surfaceVersion;
    _collider->SetPath(startTerrainPoints);
}

void TerrainBase::RecalculateMesh() {
    if (!_mesh)
        _mesh = GetOwner().FindInChildren<TerrainMesh>();
    // The mesh gets only the surface, without the element before it. A ground without a mesh is
    // left undrawn.
    if (_mesh)
        _mesh->SetSurface(std::span(startTerrainPoints).subspan(1, std::size_t(GetSurfaceCount())));
}

void TerrainBase::SmoothTerrainPoints(int index) {
    // Both limits keep i where it has a neighbour on each side.
    const int last = std::min(index + 4, GetSurfaceCount() - 1);
    for (int i = std::max(index - 5, 1); i <= last; ++i) {
        const float left = startTerrainPoints[std::size_t(i) - 1].y;
        const float right = startTerrainPoints[std::size_t(i) + 1].y;
        float& y = startTerrainPoints[std::size_t(i)].y;
        // Only a point higher than both neighbours is cut to their mean: 10, 30, 14 becomes 10,
        // 12, 14. The loop works in place, so the next point is compared with the new height.
        // Valleys and plateaus of equal points stay.
        if (left < y && y > right) {
            y = std::clamp((left + right) / 2, bottomLimitDestroy, topLimitDestroy);
            // Collects the span of x that has changed, with x as its left end and y as its right.
            // Nothing visible changes until SmoothTerrainMesh uses it.
            _flattened = {std::min(_flattened.x, startTerrainPoints[std::size_t(i) - 1].x),
                          std::max(_flattened.y, startTerrainPoints[std::size_t(i) + 1].x)};
        }
    }
}

void TerrainBase::SmoothTerrainMesh() {
    // Taking the span also resets it, so another call without new smoothing does no work.
    const Vec2 flattened = std::exchange(_flattened, NothingFlattened);
    if (flattened == NothingFlattened)
        return;
    UpdateCollider();
    RecalculateMesh();
    // Outlines and craters are shapes of their own and would float above the lowered peaks if they
    // didn't follow.
    for (const Ref<BezierPlatform>& outline : outlines)
        outline->FollowSurface(*this, flattened.x, flattened.y);
    for (BezierPlatform* crater : craterBezierRoot->FindAllInChildren<BezierPlatform>())
        crater->FollowSurface(*this, flattened.x, flattened.y);
}

void TerrainBase::DrawOutline() {
    if (!outlineTemplate)
        return;
    BezierSpline spline;
    spline.SetPoints(std::span(startTerrainPoints).subspan(1, std::size_t(GetSurfaceCount())));
    BezierPlatform& outline = Instantiate(*outlineTemplate, GetOwner());
    // A smaller z is nearer to the viewer, so the outline is drawn in front of the soil.
    outline.GetTransform().SetPosition({0, 10, -5});
    outline.ConstructPlatform(spline);
    // Kept so that SmoothTerrainMesh can adjust it later.
    outlines.push_back(outline);
}

const LevelCameraSettings& TerrainBase::GetLevelCameraSettings() const {
    return horizontalLevelCameraSettings;
}

Background& TerrainBase::GetBackground() {
    // Created on first use. The template must not be null here, which UpdateBackground checks
    // before it calls.
    if (!_background) {
        _background = Instantiate(*backgroundTemplate, GetOwner());
        _background->GetTransform().SetPosition(backgroundLocalPosition);
        _background->GetTransform().SetScale({backgroundScale, backgroundScale, backgroundScale});
        _background->InitBackground();
    }
    return *_background;
}

void TerrainBase::UpdateBackground(Vec2 cameraPosition, float cameraScale) {
    if (backgroundTemplate)
        GetBackground().UpdateBackground(cameraPosition, cameraScale);
}

// Removes stones that have rolled off the ground.
void TerrainBase::OnFrame() {
    for (auto* list : {&stonesOnScene, &temporaryStones}) {
        std::erase_if(
            *list,
            [](const Ref<Stone>& stone) {
                const bool isLost = stone && stone->GetTransform().GetPosition().y < 0;
                if (isLost)
                    stone->GetOwner().Destroy();
                // Also drops the empty references of stones that have crumbled. Each one removed
                // from stonesOnScene makes room for a new stone in SpawnStones.
                return !stone || isLost;
            });
    }
}

int TerrainBase::StoneCountByType(DecalType decalType) const {
    const auto info = std::ranges::find(stoneDecalTypeInfo, decalType, &StoneSpawnInfo::decalType);
    return info == stoneDecalTypeInfo.end() ? 0 : info->StoneCount;
}

// Stones beyond stonesCountOnStart fall beside the crater and crumble.
void TerrainBase::SpawnStones(const Vec3& position, DecalType decalType, bool startSpawn) {
    const int count = startSpawn ? stonesCountOnStart : StoneCountByType(decalType);
    // With a limit of 20 and 17 stones present, a crater that yields 5 gives 3 that stay and 2
    // that crumble. If the room is zero or negative, all of them crumble.
    const int room = startSpawn ? count : stonesCountOnStart - int(stonesOnScene.size());
    for (int i = 0; i < count; ++i) {
        if (i < room) {
            // Leaves out the outermost points, so that stones don't land right at the edge.
            const Vec2 place = startTerrainPoints[std::size_t(Random::Range(2, GetSurfaceCount() - 2))];
            stonesOnScene.push_back(AddStone(Vec3::From(place + Vec2{0, 100}), 4, 5));
            // Must be set before the stone first touches the ground, or it would crumble there.
            stonesOnScene.back()->IsStartStone = true;
        } else {
            const float index = float(i);
            // Spreads the stones on a diagonal so that they don't start inside each other: number
            // 3 is at (-50, 150), number 4 at (-100, 200).
            const Vec3 beside{-50 * (index - 2), 50 * index};
            temporaryStones.push_back(AddStone(stonesRoot->transform.FromWorld(position) + beside, 3, 3.5f));
        }
    }
}

Stone& TerrainBase::AddStone(const Vec3& position, float minScale, float maxScale) {
    // Needs at least one stone template. The position that follows is relative to stonesRoot.
    Stone& stone = Instantiate(*stones[std::size_t(Random::Range(0, int(stones.size())))], *stonesRoot);
    stone.GetTransform().SetPosition(position);
    const float scale = Random::Range(minScale, maxScale);
    stone.GetTransform().SetScale({scale, scale, 1});
    return stone;
}

void TerrainBase::ExplodeStones(const DamageInfo& explosion) {
    const auto push = [&](const std::vector<Ref<Stone>>& list, float forceMultiple, float radiusMultiple) {
        const float force = 2 * explosion.terrainDestroyRadius * explosion.force * forceMultiple / 10;
        for (const Ref<Stone>& stone : list)
            if (stone && !std::exchange(stone->WasForced, true))
                AddExplosionForce(stone->GetOwner().Get<RigidBody>(), force, explosion.position.GetFlat(),
                                  radiusMultiple * explosion.radius);
    };
    push(stonesOnScene, startStoneExplosionForceMultiple, startStoneExplosionRadiusMultiple);
    push(temporaryStones, spawnStoneExplosionForceMultiple, spawnStoneExplosionRadiusMultiple);
}

void TerrainBase::SpawnObjectsOnTerrain() {
    ObjectsOnTerrainManager& manager = ObjectsOnTerrainManager::Instance();
    manager.CreateObjects(typesBigObjectsOnTerrain, minDistanceFromBigObjects, maxDistanceFromBigObjects);
    manager.CreateObjects(typesSmallObjectsOnTerrain, minDistanceFromSmallObjects,
                          maxDistanceFromSmallObjects);
    SpawnAnimals();
}

void TerrainBase::SpawnAnimals() {
    for (const AnimalInfo& info : animals)
        ObjectsOnTerrainManager::Instance().CreateAnimals(
            info.type, Random::Range(info.minSpawnCount, info.maxSpawnCount));
}

void TerrainBase::ExplodeDestructibleObjects(const DamageInfo& explosion) {
    auto& objects = ObjectsOnTerrainManager::Instance().objectsOnTerrainList;
    std::erase(objects, nullptr);
    // Works on a copy, newest first, because destroying an object can change the list. An entry
    // that has become null fails the cast and is skipped.
    for (const Ref<ObjectOnTerrain>& standing : std::vector(objects.rbegin(), objects.rend())) {
        const auto object = dynamic_cast<DestructibleObject*>(standing.Get());
        if (!object)
            continue;
        const Vec3 way = object->GetTransform().GetWorldPosition() - explosion.position;
        const float distance = way.GetFlat().GetLength();
        // The smaller radius is tested first. With radii of 100 and 300, an object at 80 is
        // destroyed, and one at 150 jumps with the value 0.5.
        if (distance < object->explosionRadius)
            object->DestroyObject();
        else if (distance < object->jumpRadius)
            object->Jump(distance / object->jumpRadius);
    }
}

void TerrainBase::ExplodeBonusBoxes(const DamageInfo& explosion) {
    const auto& boxes = BonusManager::Instance().bonusBoxes;
    // A copy again, for the same reason, and a box may be gone by the time its turn comes.
    for (const Ref<BonusBox>& box : std::vector(boxes.rbegin(), boxes.rend())) {
        if (!box)
            continue;
        const Vec3 way = box->GetTransform().GetWorldPosition() - explosion.position;
        if (way.GetFlat().GetLength() < box->explosionRadius)
            box->ExplodeBonusBox();
    }
}

// A tank far above or below the explosion isn't thrown, but it falls if the ground below it is gone.
void TerrainBase::AddExplosionForce(Tank& tank, float force, Vec2 center, float radius) {
    const Vec2 place = tank.GetTransform().GetWorldPosition().GetFlat();
    if ((place - center).GetLength() < radius) {
        tank.SetFlyAfterExplode(true);
        // The throw has a fixed angle of about 60 degrees, away from the centre. A tank exactly
        // above the centre goes to the left.
        const Vec2 direction = {place.x > center.x ? 1.0f : -1.0f, 1.7f};
        tank.GetThrow().Push(direction.GetNormalized() * force);
    } else if (std::abs(place.x - center.x) < radius) {
        tank.SetFlyAfterExplode(true);
    }
}

void TerrainBase::AddExplosionForce(RigidBody& body, float force, Vec2 center, float radius, ForceMode mode) {
    const Vec2 way = body.GetTransform().GetWorldPosition().GetFlat() - center;
    // The force is the same everywhere within the radius and points straight away from the centre.
    if (way.GetLength() < radius)
        body.AddForce(way.GetNormalized() * force, mode);
}

}
