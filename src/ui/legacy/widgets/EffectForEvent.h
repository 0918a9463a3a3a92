#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// An effect that an animation asks for by the name of an event.
struct EffectForEvent {
    FIELDS(EffectForEvent, void, eventName, effectType, fxRoot)

    std::string eventName;
    EffectType effectType{};
    Ref<SceneObject> fxRoot;

    /// Plays all those of an event, each for some seconds. False if there is none.
    static bool Play(const std::vector<EffectForEvent>& effects, std::string_view event, float seconds);
};

}
