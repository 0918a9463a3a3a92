#pragma once

#include "legacy/toolkit/sizes/RetinaMultiplier.h"

namespace GameFlow {

/// Whether the size of an object is doubled or halved, and when: only if Retina is on (the interface has
/// drawings of twice the usual size), or only if Retina is off.
NAMED_ENUM(ObjectScaleType, int, None = 0, RetinaUpScale = 1, RetinaDownScale = 2, NonRetinaUpScale = 3,
           NonRetinaDownScale = 4)

/// Adapts an object to the size of the interface's drawings. When the object is created, converts its
/// position or scale from layout pixels to screen pixels, and doubles or halves the result if scaleType says
/// so.
class RetinaMultiplierExtended : public RetinaMultiplier {
    FIELDS(RetinaMultiplierExtended, RetinaMultiplier, scaleType)

public:
    ObjectScaleType scaleType = ObjectScaleType::None;

    float GetRetinaMultiplier() const;

protected:
    float GetFactor() const override;
};

}
