#include "battle/weapons/kinds/grenades/GrenadeLauncherDivide.h"

namespace GameFlow {

COMPONENT(GrenadeLauncherDivide)

void GrenadeLauncherDivide::RotateMuzzle() {
    if (muzzleTransform)
        muzzleTransform->transform.SetWorldRotation(180);
}

void GrenadeLauncherDivide::ChildEmitAction(WeaponGeneral& child) {
    if (muzzleTransform)
        child.SetPosition(muzzleTransform->transform.GetWorldPosition());
}

}
