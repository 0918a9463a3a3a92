#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Wakes up where it lands. Swarms gather from both sides and nibble at whoever is near.
class Bats : public WeaponGeneral {
    FIELDS(Bats, WeaponGeneral, numberOfBats, hitDelta, batsSpawnOffset, batsFlyToObjectDuration,
           batsFlyAwayDelay, batsHitRadius)

public:
    std::vector<int> numberOfBats = {4};   ///< Swarms at each level,
    std::vector<float> hitDelta = {0.3f};  ///< and seconds between their bites.
    Vec2 batsSpawnOffset = {500, 900};     ///< How far apart and how high they begin.
    float batsFlyToObjectDuration = 0.7f;
    float batsFlyAwayDelay = 0.9f;  ///< For so long they bite.
    float batsHitRadius = 600;

    void CollisionActivity(const CollisionInfo& collision) override;

private:
    Task<> Swarm();
    void CallSwarm(float place);
};

}
