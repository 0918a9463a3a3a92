/*
 * Drives one scale for a whole list of objects through a single tween, which is tied to the first
 * object. So the first entry must be set for an animation, while empty entries after it are
 * skipped.
 */
#include "unused/animations/states/ArrayScaleAnimation.h"

#include "engine/core/Mix.h"

namespace Template::Scripts::Core::Infrastructure::Animations::Scale {

COMPONENT(ArrayScaleAnimation)

void ArrayScaleAnimation::PlayStartAnimationImmediately() {
    Stop();
    SetScale(from);
}

void ArrayScaleAnimation::PlayFinishAnimationImmediately() {
    Stop();
    SetScale(to);
}

std::optional<GameFlow::PropertyTween> ArrayScaleAnimation::GetTween() {
    if (target.empty() || !target.front())
        return {};
    // Only the x scale of the first object counts: if it is 0.5 and "to" is 1, all objects jump to
    // 0.5 and are at 0.75 when the share is 0.5.
    const float start = playFromCurrentValue ? target.front()->transform.GetScale().x : from;
    SetScale(start);
    const auto apply = [this, start, end = to](float share) { SetScale(engine::Mix(start, end, share)); };
    return ReplaceTween(GameFlow::PropertyTween{target.front(), length, apply});
}

void ArrayScaleAnimation::SetScale(float scale) {
    for (const auto& object : target)
        if (object)
            object->transform.SetScale({scale, scale, scale});
}

}
