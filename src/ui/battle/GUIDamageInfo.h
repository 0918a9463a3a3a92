#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// A number that jumps out of a tank that is hurt or mended, and falls apart in the air.
class GUIDamageInfo : public Component {
    FIELDS(GUIDamageInfo, Component, damageLabel, decreaseHealthColor, increaseDamageColor)

public:
    Ref<Text> damageLabel;
    Color decreaseHealthColor;
    Color increaseDamageColor;  ///< Of health that it gains.

    void ShowDamage(float damage, bool isDecreaseDamage);
};

}
