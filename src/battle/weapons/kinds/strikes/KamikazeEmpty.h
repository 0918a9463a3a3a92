#pragma once

#include "battle/weapons/base/WeaponGeneralCollision.h"

namespace GameFlow {

/// One of a group that dives at the mark. The first one fires on the way.
class KamikazeEmpty : public WeaponGeneralCollision {
    FIELDS(KamikazeEmpty, WeaponGeneralCollision)

public:
    KamikazeEmpty() { actionType = WeaponActionType::BurstFire; }

    void BurstFireActivity() override;
};

}
