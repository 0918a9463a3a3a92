#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A projectile that carries others, for example saucers. If it hits something, it digs a crater and
/// disappears, but hurts nobody.
class ProbeBase : public WeaponGeneral {
    FIELDS(ProbeBase, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
