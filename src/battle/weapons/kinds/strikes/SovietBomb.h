#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A Mark that always makes all its bounces. Other marks don't bounce if they fall straight down.
class SovietBomb : public Mark {
    FIELDS(SovietBomb, Mark)

public:
    void BounceActivity() override;
};

}
