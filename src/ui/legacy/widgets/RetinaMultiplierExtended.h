#pragma once

#include "legacy/toolkit/sizes/RetinaMultiplier.h"

namespace GameFlow {

/// Whether the size of an object is doubled or halved, and whether Retina must be on or off for this.
NAMED_ENUM(ObjectScaleType, int, None = 0, RetinaUpScale = 1, RetinaDownScale = 2, NonRetinaUpScale = 3,
           NonRetinaDownScale = 4)

/// When its object is created, converts the position or scale from layout pixels to screen pixels, and
/// doubles or halves the result if scaleType says so.
class RetinaMultiplierExtended : public RetinaMultiplier {
    FIELDS(RetinaMultiplierExtended, RetinaMultiplier, scaleType)

public:
    ObjectScaleType scaleType = ObjectScaleType::None;

    float GetRetinaMultiplier() const;

protected:
    float GetFactor() const override;
};

}
