#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// The name of a weapon rises from the tank that fires it, or has found it.
class GUIWeaponShootInfo : public Component {
    FIELDS(GUIWeaponShootInfo, Component, movementDist, delayForStartTweenColor, damageLabel,
           simpleWeaponColor)

public:
    float movementDist = 100;           ///< So far up,
    float delayForStartTweenColor = 1;  ///< and fades after so many seconds.
    Ref<Text> damageLabel;
    Color simpleWeaponColor;

    void Show(const std::string& name);
};

}
