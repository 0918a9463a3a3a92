/*
 * Scales the target in x and y. SetScale starts from the current scale, and both it and the update
 * reach the object through GetTargetTransform.
 */
#include "foundation/tweens/TweenScale.h"

namespace GameFlow {

COMPONENT(TweenScale)

TweenScale& TweenScale::SetScale(SceneObject& object, Vec2 scale, float duration) {
    auto& tween = InitGO<TweenScale>(object, duration);
    tween.beginScale = tween.GetCurrentScale();
    tween.endScale = scale;
    tween.Play();
    return tween;
}

Transform& TweenScale::GetTargetTransform() const {
    return targetTransform ? targetTransform->transform : GetTransform();
}

void TweenScale::SetCurrentScale(Vec2 scale) {
    Transform& target = GetTargetTransform();
    // The transform takes three values, so z is read back to keep it unchanged.
    target.SetScale(Vec3::From(scale, target.GetScale().z));
}

void TweenScale::TweenUpdateRuntime(float factor, bool) {
    SetCurrentScale(Mix(beginScale, endScale, factor));
}

}
