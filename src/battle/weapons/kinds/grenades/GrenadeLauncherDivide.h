#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A machine that falls from the sky and throws out the grenades inside it.
class GrenadeLauncherDivide : public WeaponGeneral {
    FIELDS(GrenadeLauncherDivide, WeaponGeneral, muzzleTransform)

public:
    Ref<SceneObject> muzzleTransform;  ///< A part of the machine that stays level when the machine leans.

    void RotateMuzzle();
};

}
