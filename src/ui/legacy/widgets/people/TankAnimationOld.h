/*
 * Declares a component that turns the notices of one skeleton into sounds, muzzle effects and the
 * next round of animations.
 */
#pragma once

#include "foundation/kinds/EffectType.h"
#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank that drives in and fires, again and again.
class TankAnimationOld : public Component {
    FIELDS(TankAnimationOld, Component, tankAnimation, inAnimationSetting, attackAnimationSetting,
           fxFireTransforms, fxFireType)

public:
    // Must equal the name of the event inside the attack animation, or Fire isn't called.
    static constexpr const char* FIRE_ANIMATION_EVENT = "Fire";

    Ref<SkeletonAnimation> tankAnimation;
    SoundAnimationSettings inAnimationSetting = {"tank_in"};
    SoundAnimationSettings attackAnimationSetting = {"attack"};
    // Each fire event plays one effect at every object in this list, so no entry may be null.
    std::vector<Ref<SceneObject>> fxFireTransforms;
    EffectType fxFireType = EffectType::TankShot;

    void OnEnable() override;
    void OnStart() override;

private:
    void TankAnimation_OnNotice(const Notice& notice);
    void PlaySound(const std::string& animation) const;
    void Fire() const;
};

}
