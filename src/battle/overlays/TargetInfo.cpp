#include "battle/overlays/TargetInfo.h"

#include "engine/ui/Rectangle.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TargetInfo)

namespace {

/// The whole part. What is nearly 45 is meant to be 45.
std::string Shorten(float value) {
    constexpr float Tolerance = 0.001f;
    return std::to_string(int(value + (value < 0 ? -Tolerance : Tolerance)));
}

}

void TargetInfo::SetTargetInfo(float angle, float power) {
    _angle = angle;
    angleLabel->SetText(Shorten(angle));
    powerLabel->SetText(Shorten(power * 100));
}

void TargetInfo::OnAfterFrame() {
    WorldSpaceUiBase::OnAfterFrame();
    const float side = _angle > 90 ? 1 : -1;
    const float rise = std::clamp(1 - std::abs(_angle - 90) / 90, 0.0f, 1.0f);  // 1 is straight up.
    GetPlace().SetOffset(GetPlace().GetOffset() + Vec2{side * rise * slideX, 0});
}

}
