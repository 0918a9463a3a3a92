#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets all dust particles below its object fill an area around it, as densely as before.
class DustEffectResizer : public Component {
    FIELDS(DustEffectResizer, Component, width, height)

public:
    float width = 100;
    float height = 200;

    void Resize() const;
};

}
