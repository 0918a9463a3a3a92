/*
 * Hands the events that the button's skeleton raises to EffectForEvent, which plays the effects
 * listed under that name for 0.95 seconds. Notices of other kinds are ignored.
 */
#include "ui/legacy/widgets/ButtonAnimation.h"

namespace GameFlow {

COMPONENT(ButtonAnimation)

void ButtonAnimation::OnEnable() {
    Listen(
        buttonAnimation->OnNotice,
        [this](const Notice& notice) {
            if (notice.kind == Notice::Event)
                PlayEffectForEventName(notice.event);
        });
}

void ButtonAnimation::PlayEffectForEventName(const std::string& event) const {
    constexpr float EffectSeconds = 0.95f;
    EffectForEvent::Play(effects, event, EffectSeconds);
}

}
