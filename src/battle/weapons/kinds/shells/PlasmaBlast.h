#pragma once

#include "battle/weapons/kinds/shells/BigShot.h"

namespace GameFlow {

/// A lava lamp that explodes like a BigShot.
class PlasmaBlast : public BigShot {
    FIELDS(PlasmaBlast, BigShot)
};

}
