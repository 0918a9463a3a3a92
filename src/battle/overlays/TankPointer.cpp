/*
 * Plays its animation while enabled, and switches its own object off once the tank it refers to is
 * dead.
 */
#include "battle/overlays/TankPointer.h"

#include "battle/tanks/Tank.h"

namespace GameFlow {

COMPONENT(TankPointer)

void TankPointer::OnEnable() {
    animation->PlayAnimationAsync();
}

void TankPointer::OnDisable() {
    animation->Stop();
}

void TankPointer::OnAfterFrame() {
    WorldSpaceUiBase::OnAfterFrame();
    if (Tank && !Tank->IsAlive())
        GetOwner().SetActive(false);
}

}
