#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

/// Shows how much of a currency the player has. The number runs to its new value while the icon hops.
class CurrencyCounterBase : public Component {
    FIELDS(CurrencyCounterBase, Component, text, icon, vfx)

public:
    Ref<Text> text;
    Ref<SceneObject> icon;
    Ref<ParticleEffect> vfx;  ///< For what was gained.

    void OnStart() override;
    void UpdateValues(bool valueIncreased);

protected:
    virtual int GetAmount() const = 0;

private:
    void UpdateText(int amount);

    int _shownAmount = 0;
};

}
