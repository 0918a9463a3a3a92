#pragma once

#include "foundation/windows/layout/TextWithScaledBackground.h"

namespace engine {
class ParticleEffect;
}

namespace GameFlow {

/// The base class of counters of coins or gems. The number runs to its new value while the icon hops.
class CurrencyCounterBase : public TextWithScaledBackground {
    FIELDS(CurrencyCounterBase, TextWithScaledBackground, icon, vfx)

public:
    Ref<SceneObject> icon;
    Ref<ParticleEffect> vfx;  ///< Plays when the player has gained some of the currency.

    void OnCreate() override;
    void OnStart() override { UpdateValues(false); }
    void UpdateValues(bool valueIncreased);
    void Shake();  ///< Shakes the counter to show that the player has too little.

protected:
    virtual int GetAmount() const = 0;

private:
    void ShowAmount(int amount);

    int _amount = -1;      // The amount that the player has. -1 before the first update.
    int _shownAmount = 0;  // The number on the screen, which runs to _amount.
};

}
