#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A projectile that calls a cloud to the place where it lands.
class CloudsWrath : public Mark {
    FIELDS(CloudsWrath, Mark)

protected:
    void RotateChild(WeaponGeneral& child) override;
};

}
