#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Changes the area in which the particle effects below its object raise dust. The dust stays as dense as
/// before.
class DustEffectResizer : public Component {
    FIELDS(DustEffectResizer, Component, width, height)

public:
    float width = 100;
    float height = 200;

    void Resize() const;
};

}
