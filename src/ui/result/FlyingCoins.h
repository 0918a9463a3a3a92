#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Sends some coins from here to a counter, one after the other, in an arc.
class FlyingCoins : public Component {
    FIELDS(FlyingCoins, Component, coin, purse, count, seconds, pause, arc)

public:
    Template<SceneObject> coin;
    Ref<SceneObject> purse;  ///< Where they go.
    int count = 8;
    float seconds = 0.5;  ///< Of each flight.
    float pause = 0.06;   ///< Until the next one.
    Vec2 arc;             ///< Halfway they are so far from the straight way.

    void Fly();

private:
    void FlyOne();
};

}
