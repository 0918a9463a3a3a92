#pragma once

#include "battle/weapons/base/WeaponGeneral.h"
#include <vector>

namespace GameFlow {

/// Jumps through the hill as if it were the sea, and bursts whenever it dives in.
class InverseBouncer : public WeaponGeneral {
    FIELDS(InverseBouncer, WeaponGeneral, bounceCount)

public:
    std::vector<int> bounceCount = {2, 2, 2, 3, 3, 3};  ///< How often it comes out again at each level.

    void UpdateWeapon(float deltaTime) override;
    void CollisionActivity(const CollisionInfo& collision) override;

private:
    void Dive();

    int _dives = 0;
    bool _wasInGround = false;
    float _diveSeconds = 0;
};

}
