#pragma once

#include "battle/EffectType.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// An effect, and the places where it burns, steams or glows.
struct TankDefaultEffectsSettings {
    FIELDS(TankDefaultEffectsSettings, void, effectType, effectRoots)

    EffectType effectType = EffectType::None;
    std::vector<Ref<SceneObject>> effectRoots;
};

/// What a tank always shows while somebody looks at it, like the candles of a magician.
class TankEffectsSettings : public Component {
    FIELDS(TankEffectsSettings, Component, tankDefaultEffectsSettings)

public:
    std::vector<TankDefaultEffectsSettings> tankDefaultEffectsSettings;

    /// Lets them begin and adds them to the list, so that its owner can end them.
    void SpawnEffects(std::vector<Ref<SceneObject>>& tankEffects) const;
};

}
