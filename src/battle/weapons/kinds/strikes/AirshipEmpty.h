#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// What an airship drops.
class AirshipEmpty : public WeaponGeneralCollision {
    FIELDS(AirshipEmpty, WeaponGeneralCollision)

public:
    inline static Event<> OnDeathOccured;  ///< The first one of a row has burst.

    void BeforeDestroyActions() override;
};

}
