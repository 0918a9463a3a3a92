#include "battle/overlays/TankPointer.h"

#include "battle/tanks/Tank.h"

#include <cmath>

namespace GameFlow {

COMPONENT(TankPointer)

void TankPointer::Turn(Vec2 way) const {
    constexpr float Step = 30;  // Degrees.
    if (arrow)
        arrow->transform.SetRotation(std::round(way.GetAngle() / Step) * Step + 90);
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
