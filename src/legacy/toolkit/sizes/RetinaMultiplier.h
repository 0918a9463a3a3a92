#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Doubles the position or the scale of its object when the object is created, if Retina is on.
class RetinaMultiplier : public Component {
    FIELDS(RetinaMultiplier, Component, isNeedScaleLocalPosition, isNeedScaleLocalScale)

public:
    bool isNeedScaleLocalPosition = false;
    bool isNeedScaleLocalScale = false;

    void OnCreate() override;

protected:
    virtual float GetFactor() const;
};

}
