#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lies on the ground and goes off when a tank comes near, or another blast reaches it.
class Mine : public Component {
    FIELDS(Mine, Component, radius)

public:
    float radius = 700;
    bool IsExploded = false;

    virtual void ExplodeMine();

    void OnCreate() override;
};

}
