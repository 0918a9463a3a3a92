/*
 * Declares a garage tank that keeps its running wave effects, so that an animation event can end
 * them.
 */
#pragma once

#include "ui/menu/garage/GarageTank.h"

namespace GameFlow {

/// A tank with loudspeakers. Waves come out of them as long as the bass plays.
class GarageTankDubstep : public GarageTank {
    FIELDS(GarageTankDubstep, GarageTank, soundEffectType, soundEffectTransforms, backSoundEffectType,
           backSoundEffectTransforms)

public:
    static constexpr const char* SOUND_EFFECT_START_NAME = "Sound_Effect_Start";
    static constexpr const char* SOUND_EFFECT_END_NAME = "Sound_Effect_Stop";

    EffectType soundEffectType = EffectType::TankDubstepBass;
    std::vector<Ref<SceneObject>> soundEffectTransforms;
    EffectType backSoundEffectType = EffectType::TankDubstepBassBack;
    std::vector<Ref<SceneObject>> backSoundEffectTransforms;

protected:
    void TankAnimation_State_Event(const std::string& event) override;

private:
    // These effects are in _tankEffects too, since they have no time limit. If the tank was hidden
    // meanwhile, StopEffects no longer finds them there and skips them.
    Effects _soundEffects;
};

}
