#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

class ITweener;
class TweenColor;
class TweenPosition;

/// The name of a weapon, which rises from the tank that fires the weapon or has found it.
class GUIWeaponShootInfo : public WorldSpaceUiBase {
    FIELDS(GUIWeaponShootInfo, WorldSpaceUiBase, movementDist, delayForStartTweenColor, damageLabel,
           tweenColorEnable, tweenColorDisable, tweenPosition)

public:
    float movementDist = 100;           ///< Distance by which the name rises.
    float delayForStartTweenColor = 1;  ///< Seconds until the name begins to fade.
    Ref<Text> damageLabel;
    Ref<TweenColor> tweenColorEnable;
    Ref<TweenColor> tweenColorDisable;
    Ref<TweenPosition> tweenPosition;

    void Show(const std::string& name);

private:
    Task<> Fade();
    void TweenPosition_OnFinished(ITweener&);
};

}
