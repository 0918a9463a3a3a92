#include "battle/overlays/GUIDamageInfo.h"

#include "battle/match/RoundHalfToEven.h"
#include "engine/core/Random.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"

#include <cmath>

namespace GameFlow {

COMPONENT(GUIDamageInfo)

void GUIDamageInfo::ShowDamage(float damage, bool isDecreaseDamage) {
    damageLabel->SetText(std::to_string(RoundHalfToEven(damage)));
    damageLabel->color = isDecreaseDamage ? decreaseHealthColor : increaseDamageColor;
    tweenColor->beginColor = damageLabel->color;
    tweenColor->endColor = damageLabel->color.WithAlpha(0);
    tweenRotation->duration += Random::Range(-0.1f, 0.1f);
    tweenRotation->SetEndState();
    explodeTweenPosition->endPosition = {Random::Range(-100.0f, 100.0f), Random::Range(100.0f, 150.0f), 0};
    explodeTweenPosition->SetEndState(0, {this, &GUIDamageInfo::ExplodeTweenPosition_OnFinished});
}

float GUIDamageInfo::GetEnd() const {
    return offset.x + explodeTweenPosition->endPosition.x * GetTransform().GetScale().x;
}

void GUIDamageInfo::KeepApartFrom(const GUIDamageInfo& other) {
    constexpr float Width = 180;  // Of a number with its burst.
    const float room = Width * (GetTransform().GetScale().x + other.GetTransform().GetScale().x) / 2;
    if (std::abs(GetEnd() - other.GetEnd()) < room)
        offset.x += other.GetEnd() + (other.GetEnd() > 0 ? -room : room) - GetEnd();
}

void GUIDamageInfo::ExplodeTweenPosition_OnFinished(ITweener&) {
    tweenColor->SetEndState(0, {this, &GUIDamageInfo::TweenColor_OnFinished});
}

void GUIDamageInfo::TweenColor_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
