/*
 * Runs a damage number through a chain of tweens: ShowDamage starts the turn and the flight
 * together, the end of the flight starts the fade, and the end of the fade destroys the object.
 */
#include "battle/overlays/GUIDamageInfo.h"

#include "battle/match/RoundHalfToEven.h"
#include "engine/core/Random.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"

namespace GameFlow {

COMPONENT(GUIDamageInfo)

void GUIDamageInfo::ShowDamage(float damage, bool isDecreaseDamage) {
    damageLabel->SetText(std::to_string(RoundHalfToEven(damage)));
    damageLabel->color = isDecreaseDamage ? decreaseHealthColor : increaseDamageColor;
    tweenColor->beginColor = damageLabel->color;
    tweenColor->endColor = damageLabel->color.WithAlpha(0);
    // Varies the turn by up to a tenth of a second, so that numbers shown together don't move in
    // step.
    tweenRotation->duration += Random::Range(-0.1f, 0.1f);
    tweenRotation->SetEndState();
    // The flight goes to either side but always upwards.
    _flight = {Random::Range(-100.0f, 100.0f), Random::Range(100.0f, 150.0f)};
    explodeTweenPosition->endPosition = Vec3::From(_flight);
    explodeTweenPosition->SetEndState(0, {this, &GUIDamageInfo::ExplodeTweenPosition_OnFinished});
}

void GUIDamageInfo::ExplodeTweenPosition_OnFinished(ITweener&) {
    tweenColor->SetEndState(0, {this, &GUIDamageInfo::TweenColor_OnFinished});
}

void GUIDamageInfo::TweenColor_OnFinished(ITweener&) {
    GetOwner().Destroy();
}

}
