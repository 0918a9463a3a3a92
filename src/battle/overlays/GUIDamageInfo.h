#pragma once

#include "battle/overlays/WorldSpaceUiBase.h"

namespace GameFlow {

class ITweener;
class TweenColor;
class TweenPosition;
class TweenRotation;

/// A number that jumps out of a tank that is hurt or mended, turns in the air and fades.
class GUIDamageInfo : public WorldSpaceUiBase {
    FIELDS(GUIDamageInfo, WorldSpaceUiBase, damageLabel, decreaseHealthColor, increaseDamageColor, tweenColor,
           explodeTweenPosition, tweenRotation)

public:
    Ref<Text> damageLabel;
    Color decreaseHealthColor;
    Color increaseDamageColor;  ///< Of health that it gains.
    Ref<TweenColor> tweenColor;
    Ref<TweenPosition> explodeTweenPosition;
    Ref<TweenRotation> tweenRotation;

    void ShowDamage(float damage, bool isDecreaseDamage);

private:
    void ExplodeTweenPosition_OnFinished(ITweener&);
    void TweenColor_OnFinished(ITweener&);
};

}
