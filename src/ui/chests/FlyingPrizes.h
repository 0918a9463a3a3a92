#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Sends coins, gems or cards from this object to another one, one after the other, in an arc.
class FlyingPrizes : public Component {
    FIELDS(FlyingPrizes, Component, prize, goal, count, seconds, pause, arc)

public:
    Template<SceneObject> prize;
    Ref<SceneObject> goal;
    int count = 8;
    float seconds = 0.5;  ///< Seconds of each flight.
    float pause = 0.06;   ///< Seconds between two starts.
    Vec2 arc;             ///< How far the middle of the arc is from the straight line.

    void Fly();

    /// Sends a single prize, and calls back when it has arrived.
    SceneObject& FlyOne(const std::function<void()>& callback = {});
};

}
