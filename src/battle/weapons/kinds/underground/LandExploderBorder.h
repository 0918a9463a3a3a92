#pragma once

#include "battle/weapons/kinds/underground/ZapperBorder.h"

namespace GameFlow {

/// A slider of a LandExploder. It moves to each tooth that explodes, and disappears with the last one.
class LandExploderBorder : public ZapperBorder {
    FIELDS(LandExploderBorder, ZapperBorder)

public:
    void Slide(const Vec3& place);
};

}
