#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Parts with a little jerk.
class MiniVMark : public WeaponGeneral {
    FIELDS(MiniVMark, WeaponGeneral)

public:
    void DivideExplosionActivity() override;
};

}
