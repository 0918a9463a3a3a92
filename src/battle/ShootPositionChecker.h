#pragma once

#include "foundation/GameFlow.h"

#include <optional>

namespace GameFlow {

DECLARE_ENUM(CollideObjectType)
class TrajectoryDrawer;

/// Predicts where the shot that a TrajectoryDrawer shows will hit the ground. Tanks in the way are ignored.
class ShootPositionChecker : public Component {
    FIELDS(ShootPositionChecker, Component, countPhantomPoints)

public:
    int countPhantomPoints = 50;  ///< Number of points of the trajectory that are checked.

    void Initialize(TrajectoryDrawer& trajectoryDrawer);

    /// Predicts where the shot will hit. Calls UpdatePhantomDots and GetPositionTerrain.
    void UpdateShootPosition();
    /// Stores points of the trajectory that is shown now. The hit is calculated from them.
    void UpdatePhantomDots();
    /// Finds the point where the trajectory hits the ground. If there is none, takes the left or right end of
    /// the ground.
    void GetPositionTerrain();

    /// Position of the predicted hit, relative to the ground.
    const Vec3& GetShootPositionTerrain() const { return _shootPositionTerrain; }
    /// Position of the predicted hit in the world.
    const Vec3& GetShootPositionWorld() const { return _shootPositionWorld; }

    /// Returns the point where a projectile that has flown from previous to current will hit an object of
    /// this type. Returns nothing if that point is farther away than rayLength.
    static std::optional<Vec3> GetCollidePosition(const Vec3& current, const Vec3& previous,
                                                  CollideObjectType type, float rayLength);

private:
    float FindLandingX() const;

    Ref<TrajectoryDrawer> _trajectoryDrawer;
    std::vector<Vec3> _phantomPoints;
    Vec3 _shootPositionTerrain;
    Vec3 _shootPositionWorld;
};

}
