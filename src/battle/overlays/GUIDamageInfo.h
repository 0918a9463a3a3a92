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

    /// Moves this number, so that the edge of the screen doesn't cut it, and that it doesn't hide others.
    void FindPlace();

private:
    Vec2 GetEnd();  // Moves this number to its tank, and returns the position at which its flight will end.
    void ExplodeTweenPosition_OnFinished(ITweener&);
    void TweenColor_OnFinished(ITweener&);
};

}
