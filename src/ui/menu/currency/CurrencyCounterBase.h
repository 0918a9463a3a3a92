#pragma once

#include "foundation/windows/layout/TextWithScaledBackground.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

/// Shows how much of a currency the player has. The number runs to its new value while the icon hops.
class CurrencyCounterBase : public TextWithScaledBackground {
    FIELDS(CurrencyCounterBase, TextWithScaledBackground, icon, vfx)

public:
    Ref<SceneObject> icon;
    Ref<ParticleEffect> vfx;  ///< For what was gained.

    void OnCreate() override;
    void OnStart() override { UpdateValues(false); }
    void UpdateValues(bool valueIncreased);
    void Shake();  ///< There is too little.

protected:
    virtual int GetAmount() const = 0;

private:
    void ShowAmount(int amount);

    int _amount = -1;  // Not counted yet.
    int _shownAmount = 0;  // On its way there.
};

}
