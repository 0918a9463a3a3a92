#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// A visual effect, and the places of a tank where it is shown.
struct TankDefaultEffectsSettings {
    FIELDS(TankDefaultEffectsSettings, void, effectType, effectRoots, isFront)

    EffectType effectType{};
    std::vector<Ref<SceneObject>> effectRoots;
    bool isFront = false;  ///< If true, the effect is drawn in front of the tank.
};

/// Visual effects that a tank always shows in menus, such as the candles of a magician.
class TankEffectsSettings : public Component {
    FIELDS(TankEffectsSettings, Component, tankDefaultEffectsSettings)

public:
    std::vector<TankDefaultEffectsSettings> tankDefaultEffectsSettings;

    static constexpr int FRONT_EFFECT_ORDER_OFFSET = 5;
    static constexpr int BACK_EFFECT_ORDER_OFFSET = 0;

    /// Starts the effects, and adds them to tankEffects. If isUI is false, tankEffects has to be an empty
    /// list, otherwise nothing happens.
    void SpawnEffects(Layer layer, int orderInLayer, bool isUI,
                      std::vector<Ref<SceneObject>>* tankEffects) const;
};

}
