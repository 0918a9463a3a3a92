#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// A bomb that an airship drops.
class AirshipEmpty : public WeaponGeneralCollision {
    FIELDS(AirshipEmpty, WeaponGeneralCollision)

public:
    inline static Event<> OnDeathOccured;  ///< Raised when the first bomb of an airship has exploded.

    void BeforeDestroyActions() override;
};

}
