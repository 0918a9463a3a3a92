#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

class ITweener;
class TweenColor;
class TweenPosition;

/// The name of a weapon rises from the tank that fires it, or has found it.
class GUIWeaponShootInfo : public WorldSpaceUiBase {
    FIELDS(GUIWeaponShootInfo, WorldSpaceUiBase, movementDist, delayForStartTweenColor, damageLabel,
           tweenColorEnable, tweenColorDisable, tweenPosition)

public:
    float movementDist = 100;           ///< So far up,
    float delayForStartTweenColor = 1;  ///< and it begins to fade after so many seconds.
    Ref<Text> damageLabel;
    Ref<TweenColor> tweenColorEnable;
    Ref<TweenColor> tweenColorDisable;
    Ref<TweenPosition> tweenPosition;

    void Show(const std::string& name);

    void OnAfterFrame() override;

private:
    Task<> Fade();
    void TweenPosition_OnFinished(ITweener&);
};

}
