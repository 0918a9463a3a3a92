#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

/// Text that shows the aim of a tank: the angle in degrees, and the power in percent.
class TargetInfo : public WorldSpaceUiBase {
    FIELDS(TargetInfo, WorldSpaceUiBase, angleLabel, powerLabel, slideX)

public:
    Ref<Text> angleLabel;
    Ref<Text> powerLabel;
    /// If the barrel points straight up, the text moves aside by this distance to make room for the shot.
    float slideX = 200;

    /// Shows an aim. The angle is in degrees, and the power from 0 to 1.
    void SetTargetInfo(float angle, float power);
};

}
