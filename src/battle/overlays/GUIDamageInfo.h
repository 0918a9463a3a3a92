#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

class ITweener;
class TweenColor;
class TweenPosition;
class TweenRotation;

/// A number that jumps out of a tank when it loses or gains health. The number turns in the air and fades.
class GUIDamageInfo : public WorldSpaceUiBase {
    FIELDS(GUIDamageInfo, WorldSpaceUiBase, damageLabel, decreaseHealthColor, increaseDamageColor, tweenColor,
           explodeTweenPosition, tweenRotation)

public:
    Ref<Text> damageLabel;
    Color decreaseHealthColor;
    Color increaseDamageColor;  ///< Colour of the number if the tank gains health.
    Ref<TweenColor> tweenColor;
    Ref<TweenPosition> explodeTweenPosition;
    Ref<TweenRotation> tweenRotation;

    void ShowDamage(float damage, bool isDecreaseDamage);

private:
    void ExplodeTweenPosition_OnFinished(ITweener&);
    void TweenColor_OnFinished(ITweener&);
};

}
