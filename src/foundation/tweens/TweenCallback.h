#pragma once

#include "engine/core/Event.h"

namespace GameFlow {

class ITweener;

/// What is to happen when a tween is done: any number of actions, which get the tween.
///
///     tween.SetEndState(0, {this, &Praise::OnShown});
///     tween.SetEndState(0, [](ITweener&) { ... });
///
/// The first form is skipped once "this" is destroyed; a function should use only what lives as long as the
/// tween.
class TweenCallback : public engine::Event<ITweener&> {
public:
    TweenCallback() = default;

    template<std::invocable<ITweener&> Action>
    TweenCallback(Action action) {
        Add(static_cast<TweenCallback*>(nullptr), std::move(action));
    }

    template<typename Target, typename Action>
    TweenCallback(Target* target, Action action) {
        Add(target, std::move(action));
    }

    TweenCallback& operator+=(const TweenCallback& other);
    TweenCallback& operator-=(const TweenCallback& other);
};

}
