#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

/// A projectile below which others rise out of the ground, one after another until markDestroyDelay is over.
/// markActionDelay and spawnChildWeaponDelay are in units of 0.4 seconds.
class AugerStrike : public GeyserStrike {
    FIELDS(AugerStrike, GeyserStrike, spawnChildWeaponDelay)

public:
    float spawnChildWeaponDelay = 0.1f;

    void AirStrikeActivity() override;

private:
    Task<> Strike();
};

}
