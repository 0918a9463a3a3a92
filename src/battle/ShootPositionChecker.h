#pragma once

#include "foundation/GameFlow.h"

#include <optional>

namespace GameFlow {

DECLARE_ENUM(CollideObjectType)
class TrajectoryDrawer;

/// Foretells where the shot that a TrajectoryDrawer shows will meet the ground. Tanks do not stop it.
class ShootPositionChecker : public Component {
    FIELDS(ShootPositionChecker, Component, countPhantomPoints)

public:
    int countPhantomPoints = 50;

    void Initialize(TrajectoryDrawer& trajectoryDrawer);

    void UpdateShootPosition();  ///< Both of these:
    void UpdatePhantomDots();    ///< looks at the line anew,
    void GetPositionTerrain();   ///< and finds the point of the ground where it ends or leaves the match.

    const Vec3& GetShootPositionTerrain() const { return _shootPositionTerrain; }  ///< On the ground,
    const Vec3& GetShootPositionWorld() const { return _shootPositionWorld; }      ///< and in the world.

    /// What something that flies from one point to the next will meet within a distance.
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
