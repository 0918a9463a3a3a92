#pragma once

namespace GameFlow {

/// Can be set in motion.
class IAnimated {
public:
    virtual ~IAnimated() = default;
    virtual void PlayAnimationAsync() = 0;
};

}
