/*
 * Sinks an object onto the ground once the surface or the object has changed. OnStep compares the
 * surface version and the transform's last change with the pair it stored before, and on a
 * difference CheckFall asks FindPosition for the resting place. If that differs enough in height,
 * FallDown hands the way to the position tween that OnCreate has set up. While the tween runs,
 * OnStep leaves the stored pair alone, so a change during a fall is noticed afterwards.
 */
#include "battle/terrain/FallingObject.h"

#include "battle/terrain/TerrainManager.h"
#include "foundation/tweens/TweenPosition.h"

#include <algorithm>
#include <numeric>
#include <utility>

namespace GameFlow {

COMPONENT(FallingObject)

namespace {

constexpr float Nearest = 0.1f;  // Players can't see a smaller distance between an object and the ground.

// The result may be negative, which lifts the object: distances of 10 and -30 give -10, so it
// rises by 10. The list must not be empty, which OnStep ensures for both functions.
float AverageDistance(const std::vector<float>& distances) {
    return std::accumulate(distances.begin(), distances.end(), 0.0f) / float(distances.size());
}

float MaxDistance(const std::vector<float>& distances) {
    // The floor of 0 keeps an object from being lifted: -5 and -20 give 0.
    return std::max(std::ranges::max(distances), 0.0f);
}

}

void FallingObject::OnCreate() {
    _tweenPosition = TweenPosition::InitGO<TweenPosition>(GetOwner());
    _tweenPosition->method = Tweener::Method::EaseIn;
    _tweenPosition->movesInSteps = true;
    _tweenPosition->ignoreTimeScale = false;
}

float FallingObject::DistanceForTerrain(const Vec3& point) {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    // Takes the surface point after the one that GetRoutIndex finds, without interpolation. At the
    // right end the index stays at the last point.
    const int index = std::min(terrain.GetRoutIndex(point) + 1, terrain.GetSurfaceCount() - 1);
    return point.y - terrain.GetTransform().GetWorldPosition().y -
           terrain.startTerrainPoints[std::size_t(index)].y;
}

void FallingObject::OnStep() {
    const TerrainBase* terrain = TerrainManager::Instance().currentTerrain.Get();
    if (checkingPositions.empty() || !terrain || _tweenPosition->IsRun())
        return;
    // Only a change of the ground or a movement of the object can let it fall.
    const std::pair state(terrain->GetSurfaceVersion(), GetTransform().GetLastChange());
    if (std::exchange(_checkedState, state) != state)
        CheckFall();
}

// The position at which the object stands on the ground, relative to the object's parent.
Vec3 FallingObject::FindPosition() const {
    std::vector<float> distances;
    for (const Ref<SceneObject>& point : checkingPositions)
        distances.push_back(DistanceForTerrain(point->transform.GetWorldPosition()));
    const float distance = isOnAverageDistance ? AverageDistance(distances) : MaxDistance(distances);
    const Vec3 target = GetTransform().GetWorldPosition() - Vec3{0, distance, 0};
    // The tween and CheckFall both work with positions relative to the parent, so the world
    // position is converted here.
    return GetOwner().GetParent()->transform.FromWorld(target);
}

void FallingObject::CheckFall() {
    const Vec3 target = FindPosition();
    if (std::abs(target.y - GetTransform().GetPosition().y) > Nearest)
        FallDown(target);
}

void FallingObject::FallDown(const Vec3& target) {
    const Vec3& position = GetTransform().GetPosition();
    _tweenPosition->beginPosition = position;
    _tweenPosition->endPosition = target;
    // Makes the speed the same for short and long falls: 300 units at a speed of 1500 take 0.2
    // seconds.
    _tweenPosition->duration = (target - position).GetFlat().GetLength() / fallingSpeed;
    _tweenPosition->SetBeginStateImmediately();
    _tweenPosition->Play();
}

}
