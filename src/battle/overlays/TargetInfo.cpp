#include "battle/overlays/TargetInfo.h"

#include <algorithm>
#include <cmath>

namespace GameFlow {

COMPONENT(TargetInfo)

void TargetInfo::SetTargetInfo(float angle, float power) {
    // How steeply the barrel points up: 0 is level, and 1 is straight up. Always a little more than 0: if
    // there is no room above the tank, the text then moves to the side behind the barrel, where it doesn't
    // cover the shot.
    const float rise = std::clamp(1 - std::abs(angle - 90) / 90, 0.1f, 1.0f);
    offset.x = (angle > 90 ? 1 : -1) * rise * slideX;
    angleLabel->SetText(std::to_string(int(angle)));
    powerLabel->SetText(std::to_string(int(power * 100)));
}

}
