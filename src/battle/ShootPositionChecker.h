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

    /// Predicts the hit by calling the next two functions. Only a key for developers does this.
    void UpdateShootPosition();
    /// Stores points of the trajectory that is shown now.
    void UpdatePhantomDots();
    /// Finds where the trajectory hits the ground. If it doesn't, takes the left or right end of the ground.
    void GetPositionTerrain();

    // The predicted hit, relative to the ground and in the world.
    const Vec3& GetShootPositionTerrain() const { return _shootPositionTerrain; }
    const Vec3& GetShootPositionWorld() const { return _shootPositionWorld; }

    /// Returns where a projectile that has flown from previous to current will hit an object of this type, or
    /// nothing if that is farther away than rayLength.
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
