#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A soda machine that falls from the sky and throws out cans, which explode.
class GrenadeLauncherDivide : public WeaponGeneral {
    FIELDS(GrenadeLauncherDivide, WeaponGeneral, muzzleTransform)

public:
    /// A part of the soda machine that stays horizontal when the soda machine leans.
    Ref<SceneObject> muzzleTransform;

    void RotateMuzzle();
};

}
