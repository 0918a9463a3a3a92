#pragma once

#include "battle/EffectType.h"
#include "battle/tanks/TankType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// An animation and the sound that belongs to it.
struct SoundAnimationSettings {
    FIELDS(SoundAnimationSettings, void, animationName, audioKey)

    std::string animationName;
    std::string audioKey;
};

/// A tank in the garage: comes in, breathes, makes its joke now and then, and fires when it is touched.
class GarageTank : public Component {
    FIELDS(GarageTank, Component, idleAnimationSettings, inAnimationSetting, outAnimationSetting,
           attackAnimationSetting, chooseAnimationSetting, tankAnimation, fxDustTransform, fxFireTransform,
           fxFireType)

public:
    std::vector<SoundAnimationSettings> idleAnimationSettings;  ///< One after the other, by chance.
    SoundAnimationSettings inAnimationSetting;
    SoundAnimationSettings outAnimationSetting;
    SoundAnimationSettings attackAnimationSetting;
    SoundAnimationSettings chooseAnimationSetting;
    Ref<SkeletonAnimation> tankAnimation;
    Ref<SceneObject> fxDustTransform;
    Ref<SceneObject> fxFireTransform;
    EffectType fxFireType = EffectType::None;

    void InitTank(TankType type);
    TankType CachedTankType() const { return _cachedTankType; }

    // Only one tank of the garage is shown. The others rest.
    void ShowTank();
    void HideTank();

    void Attack();  ///< What it does when the player touches it.
    void Battle();  ///< Drives off.

    /// Is glad that it was chosen or bought.
    void Choose(bool isChoose);

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

private:
    void Play(const SoundAnimationSettings& settings);
    void PlayIdle();
    void PlayAudio(const std::string& key);
    void StopAudio();
    void TankAnimation_State(const Notice& notice);
    void AudioManager_OnPause(bool isPaused);

    TankType _cachedTankType = TankType::None;
    std::string _playingSound;
};

}
