#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Which objects are twice or half as large. Drawings for very fine screens were packed twice as large once;
/// ours have one size, so only the last two do something.
NAMED_ENUM(ObjectScaleType, int, None = 0, RetinaUpScale = 1, RetinaDownScale = 2, NonRetinaUpScale = 3,
           NonRetinaDownScale = 4)

/// Brings its object from pixels of the screen to layout pixels when it is created, and doubles or halves it.
class RetinaMultiplierExtended : public Component {
    FIELDS(RetinaMultiplierExtended, Component, scaleType, isNeedScaleLocalPosition, isNeedScaleLocalScale)

public:
    ObjectScaleType scaleType = ObjectScaleType::None;
    bool isNeedScaleLocalPosition = false;
    bool isNeedScaleLocalScale = false;

    float GetRetinaMultiplier() const;

    void OnCreate() override;
};

}
