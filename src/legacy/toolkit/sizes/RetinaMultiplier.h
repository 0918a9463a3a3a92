#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Doubles the position or scale of a new object if Retina::isOn is set, for drawings of double size.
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
