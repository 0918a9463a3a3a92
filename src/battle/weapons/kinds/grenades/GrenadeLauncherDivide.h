#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A machine that falls from the sky and throws out the grenades inside it.
class GrenadeLauncherDivide : public WeaponGeneral {
    FIELDS(GrenadeLauncherDivide, WeaponGeneral, muzzleTransform)

public:
    /// A part of the machine that stays horizontal when the machine leans.
    Ref<SceneObject> muzzleTransform;

    void RotateMuzzle();
};

}
