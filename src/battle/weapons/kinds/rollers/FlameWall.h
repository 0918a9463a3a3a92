#pragma once

#include "battle/weapons/kinds/rollers/BuzzSaw.h"

namespace GameFlow {

/// Drives through everybody and falls to pieces at the end of its way.
class FlameWall : public BuzzSaw {
    FIELDS(FlameWall, BuzzSaw)

protected:
    void EndRoll() override;
};

}
