#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that shakes the camera when it splits.
class MiniVMark : public WeaponGeneral {
    FIELDS(MiniVMark, WeaponGeneral)

public:
    void DivideExplosionActivity() override;
};

}
