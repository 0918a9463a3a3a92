#include "battle/ShootPositionChecker.h"

#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"

namespace GameFlow {

COMPONENT(ShootPositionChecker)

namespace {

// How far ahead of its points the shot is followed; the last one may be just above the ground.
constexpr float StepAhead = 10;
constexpr float LastStepAhead = 100;

}

void ShootPositionChecker::UpdatePhantomDots() {
    _phantomPoints.assign(std::size_t(countPhantomPoints), {});
    GetOwner().Find<TrajectoryDrawer>()->UpdatePhantomDots(_phantomPoints);
}

void ShootPositionChecker::GetPositionTerrain() {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const int index = ground.GetRoutIndex(FindLandingX(ground));
    _shootPositionWorld =
        ground.GetTransform().ToWorld(Vec3::From(ground.startTerrainPoints[std::size_t(index)]));
}

float ShootPositionChecker::FindLandingX(const TerrainBase& ground) const {
    Vec3 previous = _phantomPoints.empty() ? Vec3() : _phantomPoints.front();
    for (const Vec3& point : _phantomPoints) {
        const Vec2 way = (point - previous).GetFlat().GetNormalized();
        const float distance = &point == &_phantomPoints.back() ? LastStepAhead : StepAhead;
        const Vec2 ahead = point.GetFlat() + way * distance;
        if (!TerrainManager::Instance().IsPositionAboveTerrain(ahead))
            return ahead.x;
        previous = point;
    }
    const float middle = (ground.leftBorder + ground.rightBorder) / 2;
    return previous.x < middle ? ground.leftBorder : ground.rightBorder;
}

}
