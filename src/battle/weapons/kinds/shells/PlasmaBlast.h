#pragma once

#include "battle/weapons/kinds/shells/BigShot.h"

namespace GameFlow {

/// A lamp full of lava: a BigShot with more in it.
class PlasmaBlast : public BigShot {
    FIELDS(PlasmaBlast, BigShot)
};

}
