#include "battle/terrain/FallingObject.h"

#include "battle/terrain/TerrainManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(FallingObject)

float FallingObject::FindDistance() const {
    const TerrainBase& terrain = *TerrainManager::Instance().currentTerrain;
    const Vec3 ground = terrain.GetTransform().GetWorldPosition();
    float sum = 0;
    float highest = 0;
    for (const Ref<SceneObject>& point : checkingPositions) {
        const Vec3 place = point->transform.GetWorldPosition() - ground;
        const float distance = place.y - terrain.GetSurfaceHeight(place.x);
        sum += distance;
        highest = std::max(highest, distance);
    }
    return isOnAverageDistance ? sum / float(checkingPositions.size()) : highest;
}

void FallingObject::OnStep() {
    if (checkingPositions.empty() || !TerrainManager::Instance().currentTerrain)
        return;
    const float step = fallingSpeed * Time::Delta();
    const float fall = std::clamp(FindDistance(), -step, step);
    if (fall != 0)
        GetTransform().SetPosition(GetTransform().GetPosition() - Vec3{0, fall, 0});
}

}
