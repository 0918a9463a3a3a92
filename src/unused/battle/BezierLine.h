#pragma once

#include "battle/terrain/BezierPlatform.h"

namespace GameFlow {

/// A platform that consists only of a strip along a line.
class BezierLine : public BezierPlatform {
    FIELDS(BezierLine, BezierPlatform)

protected:
    void AddAllItems() override {}
};

}
