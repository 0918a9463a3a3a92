#pragma once

#include "foundation/tweens/TweenCallback.h"

#include <string>

namespace GameFlow {

/// Base of animations that move between two states, the begin state and the end state.
class ITweenerMini {
public:
    virtual ~ITweenerMini() = default;

    virtual bool IsBeginStateSet() const = 0;
    virtual bool IsEndStateSet() const = 0;

    /// These functions wait for the delay in seconds, play the animation to its begin or end state, and then
    /// call the callback. The callback replaces earlier ones.
    virtual void SetBeginState(float delay = 0, const TweenCallback& callback = {}) = 0;
    virtual void SetEndState(float delay = 0, const TweenCallback& callback = {}) = 0;

    /// These functions put the animated object into the begin or end state of the animation at once.
    virtual void SetBeginStateImmediately() = 0;
    virtual void SetEndStateImmediately() = 0;
};

/// The functions of a tween that its callbacks can use.
class ITweener : public ITweenerMini {
public:
    virtual void AddOnFinishedDelegate(const TweenCallback& callback) = 0;
    virtual void RemoveOnFinishedDelegate(const TweenCallback& callback) = 0;
    virtual void SetOnFinishedDelegate(const TweenCallback& callback) = 0;

    /// The name of the object that the tween changes.
    virtual std::string TargetName() const = 0;
    virtual bool IsRun() const = 0;
};

}
