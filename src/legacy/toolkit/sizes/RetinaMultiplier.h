#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Doubles the place or the size of its object when it is created, if Retina is on.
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
