#pragma once

#include "foundation/GameFlow.h"

#include <functional>

namespace GameFlow {

/// Lets coins, gems or cards fly from this object to another one, one after the other, in an arc.
class FlyingPrizes : public Component {
    FIELDS(FlyingPrizes, Component, prize, goal, count, seconds, pause, arc)

public:
    Template<SceneObject> prize;
    Ref<SceneObject> goal;
    int count = 8;
    float seconds = 0.5;  ///< Seconds that each prize flies.
    float pause = 0.06;   ///< Seconds between the starts of two prizes.
    Vec2 arc;             ///< How far the middle of the arc is from the straight line.

    void Fly();

    /// Lets a single prize fly, and calls back when it has arrived.
    SceneObject& FlyOne(const std::function<void()>& callback = {});
};

}
