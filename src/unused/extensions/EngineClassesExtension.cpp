/*
 * Puts rectangles and transforms back to a neutral state: FillParent makes a rectangle cover its
 * parent, and the two resets clear position, rotation and scale, keeping only z from the caller.
 */
#include "unused/extensions/EngineClassesExtension.h"

#include "engine/ui/Rectangle.h"
#include "unused/extensions/RectExtension.h"

namespace GameFlow {

void EngineClassesExtension::FillParent(Rectangle& rectangle) {
    rectangle.SetAnchors({});
    // The four setters share one signature, so they can be called through function pointers, each
    // with the distance 0.
    for (const auto set : {&RectExtension::SetLeft, &RectExtension::SetRight, &RectExtension::SetTop,
                           &RectExtension::SetBottom})
        set(rectangle, 0);
    rectangle.SetOffset({});
    rectangle.GetTransform().SetScale({1, 1, 1});
}

void EngineClassesExtension::LocalReset(Transform& transform, float z) {
    transform.SetPosition({0, 0, z});
    transform.SetRotation(0);
    transform.SetScale({1, 1, 1});
}

void EngineClassesExtension::GlobalReset(Transform& transform, float z) {
    transform.SetWorldPosition({0, 0, z});
    transform.SetWorldRotation(0);
    SetGlobalScale(transform, {1, 1, 1});
}

}
