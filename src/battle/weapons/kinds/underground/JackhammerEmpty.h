#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

/// Whom it lands on, it shakes hard. What else it does, its rules say.
class JackhammerEmpty : public WeaponGeneral {
    FIELDS(JackhammerEmpty, WeaponGeneral)

public:
    void CollisionActivity(const CollisionInfo& collision) override;
};

}
