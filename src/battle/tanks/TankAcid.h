#pragma once

#include "foundation/GameFlow.h"

#include <memory>

namespace GameFlow {

class Tank;
class WeaponOnTerrainInfo;

/// Acid that sticks to a tank for some turns, after a hit or on poisoned ground. It hurts at the start of
/// each turn of the tank's team.
class TankAcid : public Component {
    FIELDS(TankAcid, Component)

public:
    void Take(const std::shared_ptr<const WeaponOnTerrainInfo>& acid);

    void OnEnable() override;
    void OnFrame() override;

private:
    void Level_OnRoundChanged(int round);
    void Hurt();
    void WearOff();
    Tank& GetTank() const;

    std::shared_ptr<const WeaponOnTerrainInfo> _acid;
    int _startRound = 0;
    bool _mustHurt = false;
};

}
