/*
 * Estimates a landing point by following the trajectory's points and casting a short ray ahead of
 * each one. Initialize must come first, because the points are requested from the
 * TrajectoryDrawer. UpdatePhantomDots stores them in _phantomPoints, and GetPositionTerrain then
 * turns the first ground hit into a point of the current terrain, so the two must run in this
 * order.
 */
#include "battle/ShootPositionChecker.h"

#include "battle/CollideObjectType.h"
#include "battle/LevelObject.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"
#include "engine/physics/Physics.h"
#include "engine/ui/Keyboard.h"

namespace GameFlow {

COMPONENT(ShootPositionChecker)

namespace {

// The prediction looks for ground up to this distance ahead of each point of the trajectory, and farther
// ahead of the last point.
constexpr float StepAhead = 10;
constexpr float LastStepAhead = 100;

// Tanks are included for callers that ask for other types than Terrain. GetCollidePosition filters
// the hits by type afterwards.
LayerMask LayerMaskForCheckingCollision() {
    return {"Terrain", "Tank", "CurrentTank"};
}

}

// Sets the dotted line that shows the shot. From then on, developers can update the predicted hit with the
// key G.
void ShootPositionChecker::Initialize(TrajectoryDrawer& trajectoryDrawer) {
    _trajectoryDrawer = trajectoryDrawer;
    if (Keyboard::Exists())
        Keyboard::Get().OnKey.Add(this, [this](const std::string& key) {
            // GetPositionTerrain uses the current terrain without a check, so the key does nothing
            // while there is none.
            if (key == "G" && IsActive() && TerrainManager::Instance().currentTerrain)
                UpdateShootPosition();
        });
}

void ShootPositionChecker::UpdateShootPosition() {
    UpdatePhantomDots();
    GetPositionTerrain();
}

void ShootPositionChecker::UpdatePhantomDots() {
    _phantomPoints.assign(std::size_t(countPhantomPoints), {});
    _trajectoryDrawer->UpdatePhantomDots(_phantomPoints);
}

// Uses only the x of the hit. The height comes from the terrain point at that index, so the result
// is one of the ground's own points.
void ShootPositionChecker::GetPositionTerrain() {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const auto index = std::size_t(ground.GetRoutIndex(FindLandingX()));
    _shootPositionTerrain = Vec3::From(ground.startTerrainPoints[index]);
    _shootPositionWorld = ground.GetTransform().ToWorld(_shootPositionTerrain);
}

float ShootPositionChecker::FindLandingX() const {
    // The first point is compared with itself and so has no direction; the second gives the first
    // real one.
    Vec3 previous = _phantomPoints.empty() ? Vec3() : _phantomPoints.front();
    for (const Vec3& point : _phantomPoints) {
        // Compares addresses to recognize the last point, which needs the longer ray because no
        // later point continues the search.
        const float distance = &point == &_phantomPoints.back() ? LastStepAhead : StepAhead;
        if (const auto hit = GetCollidePosition(point, previous, CollideObjectType::Terrain, distance))
            return hit->x;
        previous = point;
    }
    // Without a hit, the side of the last point decides. With borders at 0 and 100, an x of 49
    // gives 0, and an x of 50 gives 100.
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    const float middle = (ground.leftBorder + ground.rightBorder) / 2;
    return previous.x < middle ? ground.leftBorder : ground.rightBorder;
}

std::optional<Vec3> ShootPositionChecker::GetCollidePosition(const Vec3& current, const Vec3& previous,
                                                             CollideObjectType type, float rayLength) {
    // The ray starts at current and continues the direction of flight, so the stretch between
    // previous and current isn't searched.
    const Vec2 way = (current - previous).GetFlat();
    for (const RayHit& hit :
         Physics::Get().CastRayThrough(current.GetFlat(), way, rayLength, LayerMaskForCheckingCollision())) {
        // The collider may belong to a child of the LevelObject. Hits without such an object are
        // skipped.
        const auto* object = hit.collider->GetOwner().FindInParents<LevelObject>();
        if (object && (type == CollideObjectType::All || type == object->collideObjectType))
            return Vec3::From(hit.point, current.z);
    }
    return {};
}

}
