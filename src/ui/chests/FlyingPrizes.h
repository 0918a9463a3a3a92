#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Sends coins, gems or cards from here to where they belong, one after the other, in an arc.
class FlyingPrizes : public Component {
    FIELDS(FlyingPrizes, Component, prize, goal, count, seconds, pause, arc)

public:
    Template<SceneObject> prize;
    Ref<SceneObject> goal;
    int count = 8;
    float seconds = 0.5;  ///< Of each flight.
    float pause = 0.06;   ///< Until the next one.
    Vec2 arc;             ///< Halfway they are so far from the straight way.

    void Fly();

    /// Calls back when it has arrived.
    SceneObject& FlyOne(const std::function<void()>& callback = {});
};

}
