/*
 * Turns the muzzle to 180 degrees in world space, whatever the lean of its parent.
 */
#include "battle/weapons/kinds/grenades/GrenadeLauncherDivide.h"

namespace GameFlow {

COMPONENT(GrenadeLauncherDivide)

void GrenadeLauncherDivide::RotateMuzzle() {
    if (muzzleTransform)
        muzzleTransform->transform.SetWorldRotation(180);
}

}
