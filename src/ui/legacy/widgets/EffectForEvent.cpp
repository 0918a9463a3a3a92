/*
 * Starts each effect whose name equals the event and whose fxRoot is set, so one event can start
 * several. Entries without a root don't count as played.
 */
#include "ui/legacy/widgets/EffectForEvent.h"

#include "battle/EffectManager.h"

namespace GameFlow {

bool EffectForEvent::Play(const std::vector<EffectForEvent>& effects, std::string_view event, float seconds) {
    bool hasPlayed = false;
    for (const EffectForEvent& effect : effects)
        if (effect.eventName == event && effect.fxRoot) {
            EffectManager::Instance().PlayEffectWith(effect.effectType, *effect.fxRoot, {}, seconds);
            hasPlayed = true;
        }
    return hasPlayed;
}

}
