#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that calls an airship, and disappears at the latest with the airship's first bomb.
class Airship : public Mark {
    FIELDS(Airship, Mark)

public:
    void OnEnable() override;

private:
    void AirshipEmpty_OnDeathOccured() { SetNeedDestroy(); }
};

}
