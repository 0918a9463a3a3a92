/*
 * Inserts one endless turning per target at time 0, so that they turn together. The turnings
 * repeat by themselves, so the sequence needs no rounds.
 */
#include "foundation/windows/animations/NewRotationAnimation.h"

#include "foundation/windows/animations/Turning.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(NewRotationAnimation)

void NewRotationAnimation::PlayAnimation() {
    // Static, so that the pointer given to Insert stays valid after this method returns.
    static const AnimationTypeCurvePair Evenly;
    StartSequence();
    for (const auto& object : targetTransforms)
        Insert(0, MakeTurning(*object, rotationAxis, lenght, loopType), &Evenly);
}

}
