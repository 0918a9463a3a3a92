#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A machine that comes down and gives out what is in it.
class GrenadeLauncherDivide : public WeaponGeneral {
    FIELDS(GrenadeLauncherDivide, WeaponGeneral, muzzleTransform)

public:
    Ref<SceneObject> muzzleTransform;  ///< A part that stays level, however the machine leans.

    void RotateMuzzle();
};

}
