#pragma once

#include "legacy/toolkit/sizes/RetinaMultiplier.h"

namespace GameFlow {

/// Whether the size of an object is doubled or halved, and whether Retina must be on or off for this.
NAMED_ENUM(ObjectScaleType, int, None = 0, RetinaUpScale = 1, RetinaDownScale = 2, NonRetinaUpScale = 3,
           NonRetinaDownScale = 4)

/// Converts a new object from layout pixels to screen pixels, and doubles or halves it by scaleType.
class RetinaMultiplierExtended : public RetinaMultiplier {
    FIELDS(RetinaMultiplierExtended, RetinaMultiplier, scaleType)

public:
    ObjectScaleType scaleType = ObjectScaleType::None;

    float GetRetinaMultiplier() const;

protected:
    float GetFactor() const override;
};

}
