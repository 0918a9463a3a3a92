#pragma once

namespace GameFlow {

/// An object with an animation that can be started.
class IAnimated {
public:
    virtual ~IAnimated() = default;
    virtual void PlayAnimationAsync() = 0;
};

}
