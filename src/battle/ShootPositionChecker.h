#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TrajectoryDrawer;

/// Foretells where the shot that a TrajectoryDrawer shows will meet the ground.
class ShootPositionChecker : public Component {
    FIELDS(ShootPositionChecker, Component, countPhantomPoints)

public:
    int countPhantomPoints = 50;

    void UpdatePhantomDots();   ///< Looks at the line anew.
    void GetPositionTerrain();  ///< Finds where it ends.

    const Vec3& GetShootPositionTerrain() const { return _shootPositionTerrain; }
    const Vec3& GetShootPositionWorld() const { return _shootPositionWorld; }

private:
    std::vector<Vec3> _phantomPoints;
    Vec3 _shootPositionTerrain;
    Vec3 _shootPositionWorld;
};

}
