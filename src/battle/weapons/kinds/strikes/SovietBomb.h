#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A mark that always makes all its bounces. Other marks stop if they fall straight down.
class SovietBomb : public Mark {
    FIELDS(SovietBomb, Mark)

public:
    void BounceActivity() override;
};

}
