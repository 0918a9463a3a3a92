#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// A moon of the AtomShot. It hurts whom it touches on its way round.
class AtomShotEmpty : public WeaponGeneral {
    FIELDS(AtomShotEmpty, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
