/*
 * Starts two groups of wave effects on one animation event and ends them on another.
 */
#include "ui/menu/garage/GarageTankDubstep.h"

#include <algorithm>
#include <utility>

namespace GameFlow {

COMPONENT(GarageTankDubstep)

void GarageTankDubstep::TankAnimation_State_Event(const std::string& event) {
    GarageTank::TankAnimation_State_Event(event);
    if (event != SOUND_EFFECT_START_NAME && event != SOUND_EFFECT_END_NAME)
        return;
    // Runs for both events, so a second start without a stop in between replaces the waves instead
    // of doubling them.
    StopEffects(std::exchange(_soundEffects, {}));
    if (event == SOUND_EFFECT_START_NAME) {
        _soundEffects = PlayEffects(soundEffectType, soundEffectTransforms);
        std::ranges::copy(PlayEffects(backSoundEffectType, backSoundEffectTransforms),
                          std::back_inserter(_soundEffects));
    }
}

}
