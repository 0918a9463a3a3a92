#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// An effect that plays when an animation raises the event with this name.
struct EffectForEvent {
    FIELDS(EffectForEvent, void, eventName, effectType, fxRoot)

    std::string eventName;
    EffectType effectType{};
    Ref<SceneObject> fxRoot;

    /// Plays all effects of an animation's event for some seconds. Returns false if there is none.
    static bool Play(const std::vector<EffectForEvent>& effects, std::string_view event, float seconds);
};

}
