#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bursts into stones that go for the nearest tank, one after another.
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
