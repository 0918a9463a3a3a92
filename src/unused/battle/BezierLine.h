#pragma once

#include "battle/terrain/BezierPlatform.h"

namespace GameFlow {

/// Nothing but a strip along a line.
class BezierLine : public BezierPlatform {
    FIELDS(BezierLine, BezierPlatform)

protected:
    void AddAllItems() override {}
};

}
