#include "battle/overlays/TankPointer.h"

#include "battle/tanks/Tank.h"

#include <cmath>

namespace GameFlow {

COMPONENT(TankPointer)

void TankPointer::Turn(Vec2 way) const {
    if (arrow)
        arrow->transform.SetRotation(std::round(way.GetAngle() / 90 + 1) * 90);
}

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
