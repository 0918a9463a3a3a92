#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

/// What it calls bores itself up from the foot of the ground, one after another. It waits only 0.4 of
/// markActionDelay and of spawnChildWeaponDelay. Those that have not begun by markDestroyDelay never come.
class AugerStrike : public GeyserStrike {
    FIELDS(AugerStrike, GeyserStrike, spawnChildWeaponDelay)

public:
    float spawnChildWeaponDelay = 0.1f;

    void AirStrikeActivity() override;

private:
    Task<> Strike();
};

}
