#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Changes the size of the area in which dust appears, for all particle effects that are child objects of
/// this one. The dust stays as dense as before.
class DustEffectResizer : public Component {
    FIELDS(DustEffectResizer, Component, width, height)

public:
    float width = 100;
    float height = 200;

    void Resize() const;
};

}
