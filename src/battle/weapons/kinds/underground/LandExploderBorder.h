#pragma once

#include "battle/weapons/kinds/underground/ZapperBorder.h"

namespace GameFlow {

/// The slider at one end of a zip: runs to each tooth that bursts, and is gone with the last one.
class LandExploderBorder : public ZapperBorder {
    FIELDS(LandExploderBorder, ZapperBorder)

public:
    void Slide(const Vec3& place);
};

}
