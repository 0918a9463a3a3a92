/*
 * Shows the aim in whole numbers without rounding: a power of 0.756 reads 75.
 */
#include "ui/battle/TargetInfo.h"

namespace GameFlow {

COMPONENT(TargetInfo)

void TargetInfo::SetTargetInfo(float angle, float power) {
    angleLabel->SetText(std::to_string(int(angle)));
    powerLabel->SetText(std::to_string(int(power * 100)));
}

}
