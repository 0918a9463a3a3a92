#include "battle/overlays/GUIDamageInfo.h"

#include "battle/match/RoundHalfToEven.h"
#include "engine/animation/Tween.h"
#include "engine/core/Random.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"

namespace GameFlow {

COMPONENT(GUIDamageInfo)

void GUIDamageInfo::ShowDamage(float damage, bool isDecreaseDamage) {
    if (_damage > 0)
        Tween(*damageLabel).Scale(1.3f, 0.05s).Scale(1, 0.2s);
    _damage += damage;
    _isDecreaseDamage = isDecreaseDamage;
    damageLabel->SetText((isDecreaseDamage ? "-" : "+") + std::to_string(RoundHalfToEven(_damage)));
    damageLabel->color = isDecreaseDamage ? decreaseHealthColor : increaseDamageColor;
    tweenColor->beginColor = damageLabel->color;
    tweenColor->endColor = damageLabel->color.WithAlpha(0);
    tweenColor->ResetTween();
    tweenColor->SetEnabled(false);
    tweenRotation->duration += Random::Range(-0.1f, 0.1f);
    tweenRotation->SetEndState();
    explodeTweenPosition->endPosition = {0, Random::Range(48.0f, 56.0f), 0};
    explodeTweenPosition->SetEndState(0, {this, &GUIDamageInfo::ExplodeTweenPosition_OnFinished});
}

void GUIDamageInfo::ExplodeTweenPosition_OnFinished(ITweener&) {
    tweenColor->SetEndState(0, {this, &GUIDamageInfo::TweenColor_OnFinished});
}

void GUIDamageInfo::TweenColor_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
