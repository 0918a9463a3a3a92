#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bursts and leaves something behind: fire, slime, flour. It digs nothing.
class Napalm : public WeaponGeneral {
    FIELDS(Napalm, WeaponGeneral, additionalEffectCount, distanceBetweenAdditionalEffect)

public:
    int additionalEffectCount = 0;  ///< More of it to both sides.
    float distanceBetweenAdditionalEffect = 170;

    void CollisionActivity(const CollisionInfo& collision) override;

protected:
    /// Whoever its blast reaches cannot drive in the next turn.
    void FreezeTanks() const;
};

}
