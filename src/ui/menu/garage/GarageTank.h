#pragma once

#include "foundation/audio/AudioManager.h"
#include "foundation/GameFlow.h"
#include "foundation/kinds/EffectType.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
class TankEffectsSettings;

/// An animation and the sound that belongs to it.
struct SoundAnimationSettings {
    FIELDS(SoundAnimationSettings, void, animationName, audioKey)

    std::string animationName;
    std::string audioKey = {};
};

/// A tank in the garage: drives in, breathes, makes its joke now and then, and fires when it is touched. Its
/// animations tell when something steams, shines or burns; a tank with effects of its own has a class of its
/// own.
class GarageTank : public Component {
    FIELDS(GarageTank, Component, idleAnimationSettings, inAnimationSetting, outAnimationSetting,
           attackAnimationSetting, chooseAnimationSetting, tankAnimation, fxDustTransform, fxFireTransforms,
           fxFireType, fxLanternTransform, fxLanternType, fxSteamTransforms, fxSteamType,
           fxAdditionalSteamTransforms, fxAdditionalSteamType, tankDefaultEffectsSettings, lockColor)

public:
    std::vector<SoundAnimationSettings> idleAnimationSettings = {
        {"idle"}, {"idle"}, {"joke"}};  ///< One after the other, by chance.
    SoundAnimationSettings inAnimationSetting = {"tank_in"};
    SoundAnimationSettings outAnimationSetting = {"tank_out"};
    SoundAnimationSettings attackAnimationSetting = {"attack"};
    SoundAnimationSettings chooseAnimationSetting = {"choose"};
    Ref<SkeletonAnimation> tankAnimation;  ///< Unless set, that of its own object.

    Ref<SceneObject> fxDustTransform;                ///< Unless set, the child "Dust".
    std::vector<Ref<SceneObject>> fxFireTransforms;  ///< Unless set, the muzzle.
    EffectType fxFireType = EffectType::TankShot;
    std::vector<Ref<SceneObject>> fxLanternTransform;  ///< Headlights, which always shine.
    EffectType fxLanternType = EffectType::None;
    std::vector<Ref<SceneObject>> fxSteamTransforms;
    EffectType fxSteamType = EffectType::None;
    std::vector<Ref<SceneObject>> fxAdditionalSteamTransforms;
    EffectType fxAdditionalSteamType = EffectType::None;
    Ref<TankEffectsSettings> tankDefaultEffectsSettings;  ///< Whatever else it always shows.
    Color lockColor = {0x6F, 0x61, 0x91, 0xFF};

    void InitTank(TankType type);
    TankType CachedTankType() const { return _cachedTankType; }

    // Only one tank of the garage is shown. The others rest.
    void ShowTank();
    void HideTank();

    /// Lets the tank live on if it is of that type and the player has it; otherwise its lights go out, and it
    /// stands still after the present animation.
    void EnableIdleAnimation(TankType type);

    void Attack();  ///< Plays the attack animation, unless it is playing already.
    void Battle();  ///< Drives off.

    /// Is glad that it was chosen or bought.
    void Choose(bool isChoose);
    void PlayBuyEffect();

    /// In its colours, or as a grey statue.
    void GrayTank(bool isEnable);

    /// For a window that shows a tank as a present: it waits, drives in and only then begins to shine.
    void InitTankOnGetWeaponPopup(TankType type);
    void StartAnimationGetWeapon();
    bool IsNeedEnableEffectsOnUpgrade = false;
    void ClearTankEffects() { StopEffects(_tankEffects); }
    void SetAnimationLayer(const Layer& layer);
    void SetAnimationOrder(int order) { tankAnimation->order = order; }

    void StopAnimation();
    bool IsTankAnimationStopped() const { return tankAnimation->speed == 0; }
    void SetIsTankAnimationStopped(bool isStopped) { tankAnimation->speed = isStopped ? 0.0f : 1.0f; }

    void OnCreate() override;
    void OnEnable() override;
    void OnDisable() override;

protected:
    /// Its animation has come to the moment of that name.
    virtual void TankAnimation_State_Event(const std::string& event);

    /// What burns, steams and shines until the tank rests.
    virtual void CreateStaticEffects();

    // Without a place or a type nothing happens. Without seconds an effect lasts until the tank rests.
    using Effects = std::vector<Ref<SceneObject>>;
    Effects PlayEffects(EffectType type, const Effects& places, float seconds = 0);
    void PlayEffect(EffectType type, const Ref<SceneObject>& place, float seconds = 0);
    void StopEffects(Effects effects);

private:
    void Play(const SoundAnimationSettings& settings);
    void PlayIdle();
    void PlayAudio(const SoundAnimationSettings& settings);
    void StopAudio();
    void TankAnimation_State(const Notice& notice);
    void ChangeStateAudio(AudioType type, bool isPaused);
    void GarageBackground_OnSelectedTankChanged(TankType type);

    TankType _cachedTankType{};
    bool _isNeedIdle = true;
    SoundAnimationSettings _currentSoundSettings;  // Of the animation that plays, or will in this frame.
    std::string _playingSound;
    Effects _tankEffects;  // Those that last.
};

}
