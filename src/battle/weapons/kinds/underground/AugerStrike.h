#pragma once

#include "battle/weapons/kinds/underground/GeyserStrike.h"

namespace GameFlow {

/// A projectile that makes other projectiles rise from below the ground where it has landed, one after
/// another until markDestroyDelay is over. The code multiplies markActionDelay and spawnChildWeaponDelay by
/// 0.4.
class AugerStrike : public GeyserStrike {
    FIELDS(AugerStrike, GeyserStrike, spawnChildWeaponDelay)

public:
    float spawnChildWeaponDelay = 0.1f;

    void AirStrikeActivity() override;

private:
    Task<> Strike();
};

}
