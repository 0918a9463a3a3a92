#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// Calls an airship, and shows it the place until its first bomb has burst.
class Airship : public Mark {
    FIELDS(Airship, Mark)

public:
    void OnEnable() override;

private:
    void AirshipEmpty_OnDeathOccured() { SetNeedDestroy(); }
};

}
