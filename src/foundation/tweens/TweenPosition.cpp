/*
 * Moves an object between two positions through MoveObject, which also keeps a Rectangle's offset
 * in step. OnCreate first converts the positions from the template to the size of the screen or of
 * the drawings.
 */
#include "foundation/tweens/TweenPosition.h"

#include "foundation/Retina.h"
#include "foundation/tweens/MoveObject.h"
#include "legacy/toolkit/SizeHelper.h"

namespace GameFlow {

COMPONENT(TweenPosition)

TweenPosition& TweenPosition::SetPosition(SceneObject& object, const Vec3& position, float duration) {
    auto& tween = InitGO<TweenPosition>(object, duration);
    tween.beginPosition = object.transform.GetPosition();
    tween.endPosition = position;
    tween.Play();
    return tween;
}

// The positions are overwritten, so a second call would convert them twice. A multiplier of 2
// turns (10, 20, 5) into (20, 40, 5): z isn't scaled.
void TweenPosition::OnCreate() {
    if (!useAbsolutePosValues)
        for (Vec3* position : {&beginPosition, &endPosition})
            *position = needRecalculatePositions
                            ? SizeHelper::RecalculatePosition(*position, SizeFactor::TwoFactor,
                                                              RoundFloatEnum::DontRoundFloat)
                            : Vec3::From(position->GetFlat() * Retina::GetMultiplier(), position->z);
    // Comes last, because it may already apply beginPosition.
    Tweener::OnCreate();
}

void TweenPosition::TweenUpdateRuntime(float factor, bool) {
    MoveObject(GetOwner(), Mix(beginPosition, endPosition, factor));
}

}
