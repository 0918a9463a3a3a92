#include "ui/menu/garage/GarageTank.h"

#include "battle/EffectManager.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/extensions/ArrayExtension.h"
#include "gameflow/VibrationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"

#include <utility>

namespace GameFlow {

COMPONENT(GarageTank)

void GarageTank::OnCreate() {
    tankAnimation->OnNotice.Add(this, &GarageTank::TankAnimation_State);
    EventsDispatcher::Instance().TankColliderClick.Add(
        this,
        [this] {
            if (IsActive())
                Attack();
        });
    AudioManager::Instance().OnPause.Add(this, [this](AudioType type, bool isPaused) {
        if (type == AudioType::HangarTank && isPaused)
            StopAudio();
    });
}

void GarageTank::InitTank(TankType type) {
    _cachedTankType = type;
    tankAnimation->SetSkeleton(ContentManager::Instance().GetTankByType(type)->drawing);
}

void GarageTank::ShowTank() {
    GetOwner().SetActive(true);
}

void GarageTank::HideTank() {
    GetOwner().SetActive(false);
}

void GarageTank::OnEnable() {
    Play(inAnimationSetting);
}

void GarageTank::OnDisable() {
    StopAudio();
}

void GarageTank::Attack() {
    const Animation* present = tankAnimation->GetSkeleton().GetTrack(0).GetAnimation();
    if (!present || present->name != attackAnimationSetting.animationName)
        Play(attackAnimationSetting);
}

void GarageTank::Battle() {
    Play(outAnimationSetting);
}

void GarageTank::Choose(bool isChoose) {
    Play(chooseAnimationSetting);
    EffectManager::Instance().PlayEffectWith(isChoose ? EffectType::TankChoose : EffectType::TankBuy,
                                             tankAnimation->GetOwner(), {}, 1);
}

void GarageTank::Play(const SoundAnimationSettings& settings) {
    tankAnimation->GetSkeleton().Play(settings.animationName);
    PlayAudio(settings.audioKey);
}

void GarageTank::PlayIdle() {
    if (!idleAnimationSettings.empty())
        Play(ArrayExtension::RandomObject(idleAnimationSettings));
}

// The garage is heard only where the player looks at it.
void GarageTank::PlayAudio(const std::string& key) {
    StopAudio();
    if (key.empty() || !AudioManager::Instance().IsEnableAudioByType(AudioType::HangarTank))
        return;
    SoundManager::Instance().PlayAudioWithKey(key);
    _playingSound = key;
}

void GarageTank::StopAudio() {
    if (const std::string key = std::exchange(_playingSound, {});
        !key.empty() && AudioManager::HasFoundInstance())
        SoundManager::Instance().StopAudioWithKey(key);
}

void GarageTank::TankAnimation_State(const Notice& notice) {
    EffectManager& effects = EffectManager::Instance();
    if (notice.kind == Notice::Completed)
        PlayIdle();
    else if (notice.event == "Dust" && fxDustTransform)
        effects.PlayEffectWith(EffectType::TankDustFinish, *fxDustTransform, {}, 1);
    else if (notice.event == "Fire" && fxFireTransform && fxFireType != EffectType::None) {
        effects.PlayEffectWith(fxFireType, *fxFireTransform, {}, 3);
        VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    }
}

}
