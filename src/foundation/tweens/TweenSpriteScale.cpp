/*
 * Scales the object that holds the sprite, which must be set, and keeps its z.
 */
#include "foundation/tweens/TweenSpriteScale.h"

namespace GameFlow {

COMPONENT(TweenSpriteScale)

void TweenSpriteScale::TweenUpdateRuntime(float factor, bool) {
    Transform& target = sprite->GetTransform();
    target.SetScale(Vec3::From(Mix(beginScale, endScale, factor), target.GetScale().z));
}

}
