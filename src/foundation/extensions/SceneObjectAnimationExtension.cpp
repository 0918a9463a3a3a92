/*
 * Plays, restarts, speeds up and stops the effects below an object. Playing and stopping reach the
 * particles with one call for the whole object, but the skeletons one by one. Nothing is kept
 * between calls: the components are looked up anew each time.
 */
#include "foundation/extensions/SceneObjectAnimationExtension.h"

#include "engine/animation/SkeletonAnimation.h"
#include "engine/render/ParticleEffect.h"

namespace GameFlow {

using engine::ParticleEffect;
using engine::SceneObject;
using engine::SkeletonAnimation;

namespace {

std::vector<SkeletonAnimation*> FindAnimations(const SceneObject& object) {
    std::vector<SkeletonAnimation*> animations = object.FindAllInChildren<SkeletonAnimation>();
    // Rewind and Stop work on a skeleton, so components without one are dropped here.
    std::erase_if(animations, [](const SkeletonAnimation* animation) { return !animation->HasSkeleton(); });
    return animations;
}

// A skeleton starts its animation whenever it is enabled.
void Rewind(SkeletonAnimation& animation) {
    const bool isEnabled = animation.IsEnabled();
    animation.SetEnabled(false);
    // Puts back the former state, so an animation that was switched off stays off and doesn't
    // start.
    animation.SetEnabled(isEnabled);
}

void Stop(SkeletonAnimation& animation) {
    animation.GetSkeleton().Clear(0);
}

}

void SceneObjectAnimationExtension::PlayFX(const SceneObject& object) {
    ParticleEffect::PlayAll(object);
    // An animation on track 0 is left to run on; only idle skeletons are started.
    for (SkeletonAnimation* animation : FindAnimations(object))
        if (!animation->GetSkeleton().GetTrack(0).GetAnimation())
            Rewind(*animation);
}

void SceneObjectAnimationExtension::ResetFX(const SceneObject& object) {
    ParticleEffect::StopAll(object);
    // Without this, particles from the last run would mix with the new ones.
    ParticleEffect::ClearAll(object);
    ParticleEffect::PlayAll(object);
    for (SkeletonAnimation* animation : FindAnimations(object))
        Rewind(*animation);
}

void SceneObjectAnimationExtension::SpeedFX(const SceneObject& object, float speed) {
    for (SkeletonAnimation* animation : object.FindAllInChildren<SkeletonAnimation>())
        animation->speed = speed;
    for (ParticleEffect* particles : object.FindAllInChildren<ParticleEffect>())
        particles->pace = speed;
}

void SceneObjectAnimationExtension::ResetAnimationToStart(const SceneObject& object) {
    for (SkeletonAnimation* animation : FindAnimations(object)) {
        Rewind(*animation);
        // Must come after Rewind, which would otherwise start the animation again.
        Stop(*animation);
    }
}

void SceneObjectAnimationExtension::StopFX(const SceneObject& object, bool cleanup) {
    ParticleEffect::StopAll(object);
    if (cleanup)
        ParticleEffect::ClearAll(object);
    for (SkeletonAnimation* animation : FindAnimations(object))
        Stop(*animation);
}

}
