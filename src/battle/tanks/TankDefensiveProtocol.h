#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class Tank;

/// Takes a share off every hit on its tank, for some rounds. The WeaponEffect beside it knows how it looks.
class TankDefensiveProtocol : public Component {
    FIELDS(TankDefensiveProtocol, Component)

public:
    float DamageDecreasePercent = 0;
    Ref<Tank> OwnerTank;
    int StartRound = 0;
    int RoundCount = 0;

    /// Begins anew, also if it is there already.
    void SetTankDefensiveProtocolOn(Tank& owner, int startRound, int roundCount, float damageDecreasePercent);

    void SetVisibleEffect(bool isVisible);

    /// What is left of a hit. Whoever sees the protection also sees how it gives way.
    float Soften(float damage) const;

    void OnEnable() override;
    void OnAfterFrame() override;  ///< It stays upright while the tank tilts.

private:
    void Level_OnRoundChanged(int round);

    Ref<SceneObject> _deffensiveEffect;
};

}
