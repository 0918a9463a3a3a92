#pragma once

#include "legacy/toolkit/sizes/RetinaMultiplier.h"

namespace GameFlow {

/// Whether the size of an object is doubled or halved, either only with Retina (twice as many layout pixels)
/// or only without.
NAMED_ENUM(ObjectScaleType, int, None = 0, RetinaUpScale = 1, RetinaDownScale = 2, NonRetinaUpScale = 3,
           NonRetinaDownScale = 4)

/// Converts the position or scale of its object from screen pixels to layout pixels when the object is
/// created, and doubles or halves it.
class RetinaMultiplierExtended : public RetinaMultiplier {
    FIELDS(RetinaMultiplierExtended, RetinaMultiplier, scaleType)

public:
    ObjectScaleType scaleType = ObjectScaleType::None;

    float GetRetinaMultiplier() const;

protected:
    float GetFactor() const override;
};

}
