#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

/// Tells the player how the tank aims: the angle in degrees, and the power in percent.
class TargetInfo : public WorldSpaceUiBase {
    FIELDS(TargetInfo, WorldSpaceUiBase, angleLabel, powerLabel, slideX)

public:
    Ref<Text> angleLabel;
    Ref<Text> powerLabel;
    float slideX = 200;  ///< It makes way for the shot, the more the barrel points up.

    /// Degrees, and a share of the full power.
    void SetTargetInfo(float angle, float power);

    void OnAfterFrame() override;

private:
    float _angle = 0;
};

}
