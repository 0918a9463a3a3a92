#include "battle/tanks/TankSkeletonAnimation.h"

#include "foundation/Constants.h"

namespace GameFlow {

COMPONENT(TankSkeletonAnimation)

namespace {

// Track of the animation that aims the barrel. Animations on higher tracks don't move the barrel.
constexpr int AimTrack = 0;
constexpr int BodyTrack = 1;

const char* GetName(AnimationType type) {
    switch (type) {
        case AnimationType::TankDeath:
            return "death";
        case AnimationType::TankMove:
            return "move";
        case AnimationType::TankShot:
            return "shot";
        case AnimationType::TankStop:
            return "stop";
        case AnimationType::PreDeath:
            return "pre_death";
        case AnimationType::Aim:
            return "aiming";
        case AnimationType::TankStopBack:
            return "stop_back";
        default:
            return Constants::TankAnimations::IdleAnimationName;
    }
}

}

Skeleton& TankSkeletonAnimation::GetSkeleton() const {
    return GetOwner().Get<SkeletonAnimation>().GetSkeleton();
}

void TankSkeletonAnimation::OnCreate() {
    GetSkeleton().Play(GetName(AnimationType::Aim), {.track = AimTrack});
    GetSkeleton().GetTrack(AimTrack).speed = 0;
    EnableAnimation(true, AnimationType::TankIdle);
}

void TankSkeletonAnimation::EnableAnimation(bool isLoop, AnimationType type) {
    Skeleton& skeleton = GetSkeleton();
    skeleton.Play(GetName(type), {.track = BodyTrack, .loop = isLoop});
    const bool isLast = type == AnimationType::TankDeath || type == AnimationType::PreDeath;
    if (!isLoop && !isLast)
        skeleton.Queue(GetName(AnimationType::TankIdle), {.track = BodyTrack, .loop = true});
}

void TankSkeletonAnimation::SetSkeletonDataAsset(const std::string& skeleton) {
    GetOwner().Get<SkeletonAnimation>().SetSkeleton(skeleton);
}

// The aim animation begins with the barrel straight down, and ends with it straight up. A skeleton without
// this animation needs a slot "muzzle_1" on the bone of its barrel.
void TankSkeletonAnimation::OnFrame() {
    Skeleton& skeleton = GetSkeleton();
    Track& track = skeleton.GetTrack(AimTrack);
    const SkeletonData& data = skeleton.GetData();
    if (track.GetAnimation())
        track.time = (_rotateBarrelBone / 180 + 0.5) * track.GetAnimation()->duration;
    else if (const Slot* muzzle = data.FindSlot("muzzle_1")) {
        const Bone& barrel = data.bones[std::size_t(muzzle->bone)];
        skeleton.Turn(barrel, -_rotateBarrelBone - barrel.rotation);
    }
}

}
