/*
 * Drives a pipe with a single tween that is restarted for each phase: growing to maxScaleY,
 * swinging between there and minScaleY, and shrinking to 0 before the pipe is destroyed.
 */
#include "battle/weapons/kinds/underground/EqualizerEmpty.h"

namespace GameFlow {

COMPONENT(EqualizerEmpty)

void EqualizerEmpty::StartMovingAction() {
    GroundElement::StartMovingAction();
    Stretch(_info.maxScaleY, _info.initializeTime, [this](ITweener&) { Pump(); });
}

void EqualizerEmpty::Pump() {
    tweenScale->style = Tweener::Style::PingPong;
    Stretch(_info.minScaleY, _info.movingTime, {});
}

void EqualizerEmpty::Stretch(float to, float seconds, const TweenCallback& callback) {
    // Starting from the current scale avoids a jump when Hide interrupts a swing.
    tweenScale->beginScale = tweenScale->GetCurrentScale();
    tweenScale->endScale = {tweenScale->beginScale.x, to};
    tweenScale->duration = seconds;
    tweenScale->Restart(0, callback);
}

void EqualizerEmpty::CastRaycast() {
    for (const Ref<SceneObject>& root : rayCastRoots)
        BlastOnRay(*root, {0, 1}, rayLength);
}

void EqualizerEmpty::Hide() {
    GroundElement::Hide();
    // A PingPong tween would swing back up instead of finishing at 0.
    tweenScale->style = Tweener::Style::Once;
    Stretch(0, _info.hidingTime, [this](ITweener&) { SetNeedDestroy(); });
}

}
