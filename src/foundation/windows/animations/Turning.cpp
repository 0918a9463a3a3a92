/*
 * Makes an endless tween that turns an object from the angle it has at the time of the call. The
 * function in the tween keeps its own start angle and last share between calls.
 */
#include "foundation/windows/animations/Turning.h"

#include "engine/core/SceneObject.h"

namespace GameFlow {

PropertyTween MakeTurning(engine::SceneObject& object, float degrees, float duration, LoopType loopType) {
    engine::Transform& transform = object.transform;
    const auto apply = [&transform, start = transform.GetRotation(), degrees, loopType,
                        before = 0.0f](float share) mutable {
        // A share below the last one means that a new repetition has begun. With 90 degrees from
        // 0, the start then becomes 90 and the second round runs to 180.
        if (loopType == LoopType::Incremental && share < before)
            start += degrees;
        before = share;
        transform.SetRotation(start + degrees * share);
    };
    return {engine::AnyRef(&object), duration, apply, 0, true, loopType};
}

}
