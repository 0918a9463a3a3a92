#pragma once

#include "foundation/tweens/TweenCallback.h"

#include <string>

namespace GameFlow {

/// Has a begin and an end state, and can get from one to the other.
class ITweenerMini {
public:
    virtual ~ITweenerMini() = default;

    virtual bool IsBeginStateSet() const = 0;
    virtual bool IsEndStateSet() const = 0;

    /// Goes there after some seconds, and then calls back. The callback replaces all earlier ones.
    virtual void SetBeginState(float delay = 0, const TweenCallback& callback = {}) = 0;
    virtual void SetEndState(float delay = 0, const TweenCallback& callback = {}) = 0;

    /// Jumps there.
    virtual void SetBeginStateImmediately() = 0;
    virtual void SetEndStateImmediately() = 0;
};

/// The tween as those see it whom it calls when it is done.
class ITweener : public ITweenerMini {
public:
    virtual void AddOnFinishedDelegate(const TweenCallback& callback) = 0;
    virtual void RemoveOnFinishedDelegate(const TweenCallback& callback) = 0;
    virtual void SetOnFinishedDelegate(const TweenCallback& callback) = 0;

    /// The name of the object that it moves.
    virtual std::string TargetName() const = 0;
    virtual bool IsRun() const = 0;
};

}
