#pragma once

#include "legacy/toolkit/sizes/RetinaMultiplier.h"

namespace GameFlow {

/// Whether an object is twice or half as large, and whether that is so with Retina or without.
NAMED_ENUM(ObjectScaleType, int, None = 0, RetinaUpScale = 1, RetinaDownScale = 2, NonRetinaUpScale = 3,
           NonRetinaDownScale = 4)

/// Brings its object from pixels of the screen to layout pixels when it is created, and doubles or halves it.
class RetinaMultiplierExtended : public RetinaMultiplier {
    FIELDS(RetinaMultiplierExtended, RetinaMultiplier, scaleType)

public:
    ObjectScaleType scaleType = ObjectScaleType::None;

    float GetRetinaMultiplier() const;

protected:
    float GetFactor() const override;
};

}
