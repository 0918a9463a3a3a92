#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that bursts into stones, which fly at the nearest enemy one after another.
class StoneBlast : public WeaponGeneral {
    FIELDS(StoneBlast, WeaponGeneral, tankDetectDistance)

public:
    float tankDetectDistance = 3000;

    void DivideExplosionActivity() override;
    void ChildEmitAction(WeaponGeneral& child) override;

private:
    Ref<Tank> _aimTank;
};

}
