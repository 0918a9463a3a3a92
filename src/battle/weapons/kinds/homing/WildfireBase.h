#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A nest: stops, stands up, and lets out what lives in it. At higher levels it then dives at somebody
/// itself.
class WildfireBase : public WeaponGeneralCollision {
    FIELDS(WildfireBase, WeaponGeneralCollision, radius, diveVelocityRatio)

public:
    float radius = 2000;
    float diveVelocityRatio = 0.5f;

    void DivideExplosionActivity() override;
    void AfterDivideAction() override;
};

}
