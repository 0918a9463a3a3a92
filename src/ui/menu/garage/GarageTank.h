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

/// A tank in the garage. It drives in, plays idle animations, and fires when it is touched. Events in its
/// animations start effects such as steam, dust and fire. Tanks with special effects have subclasses.
class GarageTank : public Component {
    FIELDS(GarageTank, Component, idleAnimationSettings, inAnimationSetting, outAnimationSetting,
           attackAnimationSetting, chooseAnimationSetting, tankAnimation, fxDustTransform, fxFireTransforms,
           fxFireType, fxLanternTransform, fxLanternType, fxSteamTransforms, fxSteamType,
           fxAdditionalSteamTransforms, fxAdditionalSteamType, tankDefaultEffectsSettings, lockColor)

public:
    /// Played one after the other in random order.
    std::vector<SoundAnimationSettings> idleAnimationSettings = {{"idle"}, {"idle"}, {"joke"}};
    SoundAnimationSettings inAnimationSetting = {"tank_in"};
    SoundAnimationSettings outAnimationSetting = {"tank_out"};
    SoundAnimationSettings attackAnimationSetting = {"attack"};
    SoundAnimationSettings chooseAnimationSetting = {"choose"};
    Ref<SkeletonAnimation> tankAnimation;  ///< If not set, that of the same object is used.

    Ref<SceneObject> fxDustTransform;                ///< If not set, the child "Dust" is used.
    std::vector<Ref<SceneObject>> fxFireTransforms;  ///< Muzzles. If empty, the child "Gun/Muzzle" is used.
    EffectType fxFireType = EffectType::TankShot;
    std::vector<Ref<SceneObject>> fxLanternTransform;  ///< Headlights, which are off on locked tanks.
    EffectType fxLanternType = EffectType::None;
    std::vector<Ref<SceneObject>> fxSteamTransforms;
    EffectType fxSteamType = EffectType::None;
    std::vector<Ref<SceneObject>> fxAdditionalSteamTransforms;
    EffectType fxAdditionalSteamType = EffectType::None;
    Ref<TankEffectsSettings> tankDefaultEffectsSettings;  ///< Other effects that are always visible.
    Color lockColor = {0x6F, 0x61, 0x91, 0xFF};

    void InitTank(TankType type);
    TankType CachedTankType() const { return _cachedTankType; }

    // Show and hide this tank. Only one tank of the garage is visible at a time.
    void ShowTank();
    void HideTank();

    /// Continues the idle animations if this tank has the given type and belongs to the player. Otherwise
    /// ends the tank's effects, and stops the tank after the current animation.
    void EnableIdleAnimation(TankType type);

    void Attack();  ///< Plays the attack animation, unless it is playing already. The game doesn't call this.
    void Battle();  ///< Lets the tank drive off.

    /// Plays the animation and the effect for a tank that the player has selected (true) or bought (false).
    void Choose(bool isChoose);
    void PlayBuyEffect();  ///< Not called.

    /// Switches between the tank's normal colours (true) and a grey tank that doesn't move (false).
    void GrayTank(bool isEnable);

    /// Only for UpgradeWeaponPopupOld: the first function prepares the tank, and the second one lets it drive
    /// in. If IsNeedEnableEffectsOnUpgrade is true, its effects start when it has arrived.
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
    /// Called when the tank's animation reaches an event, such as "Fire".
    virtual void TankAnimation_State_Event(const std::string& event);

    virtual void CreateStaticEffects();  ///< Starts the effects that last until the tank is hidden.

    // Play effects at these positions. Nothing happens without a position or with EffectType::None. Effects
    // of 0 seconds last until the tank is hidden.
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
    // Settings of the animation that plays now or starts in this frame.
    SoundAnimationSettings _currentSoundSettings;
    std::string _playingSound;
    Effects _tankEffects;  // Effects that last until the tank is hidden.
};

}
