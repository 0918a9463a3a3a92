/*
 * Runs the inherited split first, then shakes the camera.
 */
#include "battle/weapons/kinds/splitters/MiniVMark.h"

namespace GameFlow {

COMPONENT(MiniVMark)

void MiniVMark::DivideExplosionActivity() {
    WeaponGeneral::DivideExplosionActivity();
    ShakeCamera();
}

}
