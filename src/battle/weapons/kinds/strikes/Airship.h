#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that calls an airship to the place where it lands. The projectile disappears at the latest
/// when the airship's first bomb has exploded.
class Airship : public Mark {
    FIELDS(Airship, Mark)

public:
    void OnEnable() override;

private:
    void AirshipEmpty_OnDeathOccured() { SetNeedDestroy(); }
};

}
