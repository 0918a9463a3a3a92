#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// What a tank has lost in a whole round, rising over it.
class GUIDamageInfoOverTank : public Component {
    FIELDS(GUIDamageInfoOverTank, Component, pointsLabel)

public:
    inline static Event<> OnDamagedOverTankShowed;

    Ref<Text> pointsLabel;

    void ShowDamage(float damage);
};

}
