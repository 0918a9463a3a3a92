#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class TerrainBase;

/// Foretells where the shot that a TrajectoryDrawer shows will meet the ground. Tanks do not stop it.
class ShootPositionChecker : public Component {
    FIELDS(ShootPositionChecker, Component, countPhantomPoints)

public:
    int countPhantomPoints = 50;

    void UpdatePhantomDots();  ///< Looks at the line anew.
    void
    GetPositionTerrain();  ///< Finds the point of the ground where it ends, or the border where it leaves.

    const Vec3& GetShootPositionWorld() const { return _shootPositionWorld; }

private:
    float FindLandingX(const TerrainBase& ground) const;

    std::vector<Vec3> _phantomPoints;
    Vec3 _shootPositionWorld;
};

}
