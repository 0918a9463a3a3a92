#pragma once

#include "engine/core/Event.h"

namespace GameFlow {

class ITweener;

/// Functions that are called when a tween has finished. They get the tween.
///
///     tween.SetEndState(0, {this, &Praise::OnShown});
///     tween.SetEndState(0, [](ITweener&) { ... });
///
/// A method is skipped if its object was destroyed. A lambda isn't, so it may only use objects that live as
/// long as the tween.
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
