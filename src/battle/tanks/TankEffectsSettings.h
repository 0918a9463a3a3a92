#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)

/// An effect, and the places where it burns, steams or glows.
struct TankDefaultEffectsSettings {
    FIELDS(TankDefaultEffectsSettings, void, effectType, effectRoots, isFront)

    EffectType effectType{};
    std::vector<Ref<SceneObject>> effectRoots;
    bool isFront = false;  ///< Lies before the tank.
};

/// What a tank always shows while somebody looks at it, like the candles of a magician.
class TankEffectsSettings : public Component {
    FIELDS(TankEffectsSettings, Component, tankDefaultEffectsSettings)

public:
    std::vector<TankDefaultEffectsSettings> tankDefaultEffectsSettings;

    static constexpr int FRONT_EFFECT_ORDER_OFFSET = 5;
    static constexpr int BACK_EFFECT_ORDER_OFFSET = 0;

    /// Lets them begin in the layer and order of the tank, and adds them to the list, so that its owner can
    /// end them. A window gets new ones each time; any other owner only while its list is empty.
    void SpawnEffects(Layer layer, int orderInLayer, bool isUI,
                      std::vector<Ref<SceneObject>>* tankEffects) const;
};

}
