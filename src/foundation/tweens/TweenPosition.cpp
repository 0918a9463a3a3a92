#include "foundation/tweens/TweenPosition.h"

namespace GameFlow {

COMPONENT(TweenPosition)

TweenPosition& TweenPosition::SetPosition(SceneObject& object, const Vec3& position, float duration) {
    auto& tween = InitGO<TweenPosition>(object, duration);
    tween.beginPosition = object.transform.GetPosition();
    tween.endPosition = position;
    tween.Play();
    return tween;
}

void TweenPosition::TweenUpdateRuntime(float factor, bool) {
    GetTransform().SetPosition(Mix(beginPosition, endPosition, factor));
}

}
