#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Stays where it lands and hiccups. Each time its children fly farther.
class PumpkinBombs : public WeaponGeneral {
    FIELDS(PumpkinBombs, WeaponGeneral, timeForEmission, velocityIncreaseDelta, splits)

public:
    float timeForEmission = 0.5f;
    float velocityIncreaseDelta = 0.08f;  ///< More speed for each next one, in shares of the highest.
    std::vector<int> splits = {3};        ///< At each level.

    void ActivationActivity() override;

private:
    Task<> Hiccup();
};

}
