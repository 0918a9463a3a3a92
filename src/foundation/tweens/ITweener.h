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

    // Play to this state after a delay in seconds, and then call back. The callback replaces earlier ones.
    virtual void SetBeginState(float delay = 0, const TweenCallback& callback = {}) = 0;
    virtual void SetEndState(float delay = 0, const TweenCallback& callback = {}) = 0;

    virtual void SetBeginStateImmediately() = 0;
    virtual void SetEndStateImmediately() = 0;
};

/// The functions of a tween that its callbacks can use.
class ITweener : public ITweenerMini {
public:
    virtual void AddOnFinishedDelegate(const TweenCallback& callback) = 0;
    virtual void RemoveOnFinishedDelegate(const TweenCallback& callback) = 0;
    virtual void SetOnFinishedDelegate(const TweenCallback& callback) = 0;

    virtual std::string TargetName() const = 0;  ///< The object that the tween changes.
    virtual bool IsRun() const = 0;
};

}
