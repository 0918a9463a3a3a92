#pragma once

#include "battle/weapons/kinds/strikes/Mark.h"

namespace GameFlow {

/// A sponge: it uses up all its bounces, however steeply it falls.
class SovietBomb : public Mark {
    FIELDS(SovietBomb, Mark)

public:
    void BounceActivity() override;
};

}
