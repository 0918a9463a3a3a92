#include "battle/overlays/TargetInfo.h"

#include "engine/ui/Rectangle.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TargetInfo)

void TargetInfo::SetTargetInfo(float angle, float power) {
    _angle = angle;
    angleLabel->SetText(std::to_string(int(angle)));
    powerLabel->SetText(std::to_string(int(power * 100)));
}

void TargetInfo::OnAfterFrame() {
    WorldSpaceUiBase::OnAfterFrame();
    // On a high hill, the text lies beside the barrel instead of above it.
    const float drop = MoveBelowBars(offset.y / 2);
    const float side = _angle > 90 ? 1 : -1;
    // How steeply the barrel points up: 0 is level, and 1 is straight up.
    const float rise = std::clamp(1 - std::abs(_angle - 90) / 90, 0.0f, 1.0f);
    GetPlace().SetOffset(GetPlace().GetOffset() + Vec2{side * (rise * slideX + drop), 0});
}

}
