#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A mark that calls a cloud.
class CloudsWrath : public Mark {
    FIELDS(CloudsWrath, Mark)

protected:
    void RotateChild(WeaponGeneral& child) override;
};

}
