#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Carries others until it breaks. It digs, but hurts nobody.
class ProbeBase : public WeaponGeneral {
    FIELDS(ProbeBase, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
