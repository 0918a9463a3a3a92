#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

/// A projectile that makes other projectiles rise from below the ground where it has landed, one after
/// another. It waits only 0.4 times markActionDelay and spawnChildWeaponDelay. Projectiles that haven't
/// started after markDestroyDelay never start.
class AugerStrike : public GeyserStrike {
    FIELDS(AugerStrike, GeyserStrike, spawnChildWeaponDelay)

public:
    float spawnChildWeaponDelay = 0.1f;

    void AirStrikeActivity() override;

private:
    Task<> Strike();
};

}
