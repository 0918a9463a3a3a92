#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A carrier of projectiles such as saucers. If it hits something, it ends with a crater and hurts nobody.
class ProbeBase : public WeaponGeneral {
    FIELDS(ProbeBase, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
