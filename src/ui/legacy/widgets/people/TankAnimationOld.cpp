/*
 * Repeats two animations of a tank, driving in and attacking, with sounds and muzzle effects.
 * OnStart plays the first and queues the second, and from then on the notices of the skeleton
 * drive the rest. A started animation plays its sound, a fire event shows the effects, and the end
 * of the attack queues both animations again.
 */
#include "ui/legacy/widgets/people/TankAnimationOld.h"

#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"

namespace GameFlow {

COMPONENT(TankAnimationOld)

void TankAnimationOld::OnEnable() {
    Listen(tankAnimation->OnNotice, &TankAnimationOld::TankAnimation_OnNotice);
}

void TankAnimationOld::OnStart() {
    tankAnimation->GetSkeleton().Play(inAnimationSetting.animationName);
    tankAnimation->GetSkeleton().Queue(attackAnimationSetting.animationName);
}

// Just the end of the attack refills the queue. If the end of the drive-in did so too, the queue
// would grow faster than it is played.
void TankAnimationOld::TankAnimation_OnNotice(const Notice& notice) {
    if (notice.kind == Notice::Started)
        PlaySound(notice.animation);
    else if (notice.kind == Notice::Event && notice.event == FIRE_ANIMATION_EVENT)
        Fire();
    else if (notice.kind == Notice::Completed && notice.animation == attackAnimationSetting.animationName)
        for (const auto& setting : {inAnimationSetting, attackAnimationSetting})
            tankAnimation->GetSkeleton().Queue(setting.animationName);
}

void TankAnimationOld::PlaySound(const std::string& animation) const {
    // The animation is matched by name, and a setting with an empty audioKey stays silent.
    for (const auto& setting : {inAnimationSetting, attackAnimationSetting})
        if (setting.animationName == animation && !setting.audioKey.empty())
            SoundManager::Instance().PlayAudioWithKey(setting.audioKey);
}

void TankAnimationOld::Fire() const {
    constexpr float EffectSeconds = 3;
    for (const auto& muzzle : fxFireTransforms)
        EffectManager::Instance().PlayEffectWith(fxFireType, *muzzle, {}, EffectSeconds);
}

}
