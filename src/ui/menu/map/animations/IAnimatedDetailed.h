#pragma once

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

/// An animation that can jump to its start or end state.
class IAnimatedDetailed {
public:
    virtual ~IAnimatedDetailed() = default;
    virtual void PlayStartAnimationImmediately() = 0;
    virtual void PlayFinishAnimationImmediately() = 0;
};

}
