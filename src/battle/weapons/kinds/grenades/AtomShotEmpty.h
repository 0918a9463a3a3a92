#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A moon of an AtomShot. It hurts the tanks that it touches.
class AtomShotEmpty : public WeaponGeneral {
    FIELDS(AtomShotEmpty, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
