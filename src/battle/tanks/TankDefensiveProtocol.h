#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// A protection that reduces the damage of every hit on a tank by some percent, for some turns. The
/// WeaponEffect of the same object draws it.
class TankDefensiveProtocol : public Component {
    FIELDS(TankDefensiveProtocol, Component)

public:
    float DamageDecreasePercent = 0;
    Ref<Tank> OwnerTank;
    int StartRound = 0;
    int RoundCount = 0;

    /// Starts the protection, or starts it again.
    void SetTankDefensiveProtocolOn(Tank& owner, int startRound, int roundCount, float damageDecreasePercent);

    void SetVisibleEffect(bool isVisible);

    /// Returns the damage that is left of a hit. If the protection is visible, plays its effect for hits.
    float Soften(float damage) const;

    void OnEnable() override;
    void OnAfterFrame() override;  ///< Keeps the protection's effect upright while the tank tilts.

private:
    void Level_OnRoundChanged(int round);

    Ref<SceneObject> _deffensiveEffect;
};

}
