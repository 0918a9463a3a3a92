#include "foundation/extensions/SceneObjectAnimationExtension.h"

#include "engine/animation/SkeletonAnimation.h"
#include "engine/render/ParticleEffect.h"

namespace GameFlow {

using engine::ParticleEffect;
using engine::SceneObject;
using engine::SkeletonAnimation;

void SceneObjectAnimationExtension::PlayFX(const SceneObject& object) {
    ParticleEffect::PlayAll(object);
    SpeedFX(object, 1);
}

void SceneObjectAnimationExtension::ResetFX(const SceneObject& object) {
    ParticleEffect::StopAll(object);
    ParticleEffect::ClearAll(object);
    ResetAnimationToStart(object);
    PlayFX(object);
}

void SceneObjectAnimationExtension::SpeedFX(const SceneObject& object, float speed) {
    for (SkeletonAnimation* animation : object.FindAllInChildren<SkeletonAnimation>())
        animation->speed = speed;
    for (ParticleEffect* particles : object.FindAllInChildren<ParticleEffect>())
        particles->pace = speed;
}

void SceneObjectAnimationExtension::ResetAnimationToStart(const SceneObject& object) {
    for (SkeletonAnimation* animation : object.FindAllInChildren<SkeletonAnimation>())
        if (animation->HasSkeleton())
            animation->GetSkeleton().Restart();
    for (SkeletonAnimation* animation : object.FindAllInChildren<SkeletonAnimation>())
        animation->speed = 0;
}

void SceneObjectAnimationExtension::StopFX(const SceneObject& object, bool cleanup) {
    ParticleEffect::StopAll(object);
    if (cleanup)
        ParticleEffect::ClearAll(object);
    for (SkeletonAnimation* animation : object.FindAllInChildren<SkeletonAnimation>())
        if (animation->HasSkeleton())
            animation->GetSkeleton().Clear(0);
}

}
