/*
 * Places its object between two others, reading both again at each update. Both references must be
 * set.
 */
#include "foundation/tweens/TweenTransform.h"

#include "foundation/tweens/MoveObject.h"

namespace GameFlow {

COMPONENT(TweenTransform)

TweenTransform& TweenTransform::SetTransform(SceneObject& object, SceneObject& transform, float duration) {
    auto& tween = InitGO<TweenTransform>(object, duration);
    // The start is the moving object itself, so the steps build on each other: on the way from 0
    // to 100, factor 0.1 leads to 10, and 0.2 then to 10 + 0.2 * 90 = 28.
    tween.beginTransform = object;
    tween.endTransform = transform;
    tween.Play();
    return tween;
}

void TweenTransform::TweenUpdateRuntime(float factor, bool) {
    const Transform& begin = beginTransform->transform;
    const Transform& end = endTransform->transform;
    Transform& moved = GetTransform();

    // World coordinates, because the two objects may have different parents.
    Vec3 position = Mix(begin.GetWorldPosition(), end.GetWorldPosition(), factor);
    if (ignoreZ)
        position.z = moved.GetWorldPosition().z;
    const float rotation = ignoreRotation ? begin.GetWorldRotation()
                                          : Mix(begin.GetWorldRotation(), end.GetWorldRotation(), factor);
    // MoveObject expects a position relative to the parent, so the object must have one.
    MoveObject(GetOwner(), GetOwner().GetParent()->transform.FromWorld(position));
    moved.SetWorldRotation(rotation);
}

}
