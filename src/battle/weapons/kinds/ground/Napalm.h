#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Bursts and leaves something behind: fire, slime, flour. It digs nothing.
class Napalm : public WeaponGeneral {
    FIELDS(Napalm, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
