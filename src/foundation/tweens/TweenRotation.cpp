/*
 * Turns the target by mixing two plain angles, without looking for the shorter way round.
 */
#include "foundation/tweens/TweenRotation.h"

namespace GameFlow {

COMPONENT(TweenRotation)

TweenRotation& TweenRotation::SetRotation(SceneObject& object, float eulerAngle, float duration) {
    auto& tween = InitGO<TweenRotation>(object, duration);
    // The angle is read as 0 to 360: an object set to -10 starts at 350, and turns back by 350 to
    // reach 0.
    tween.beginRotation = tween.GetCurrentRotation();
    tween.endRotation = eulerAngle;
    tween.Play();
    return tween;
}

Transform& TweenRotation::GetTargetTransform() const {
    return targetTransform ? targetTransform->transform : GetTransform();
}

void TweenRotation::TweenUpdateRuntime(float factor, bool) {
    SetCurrentRotation(Mix(beginRotation, endRotation, factor));
}

}
