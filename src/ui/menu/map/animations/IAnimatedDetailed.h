#pragma once

namespace Template::Scripts::Core::Infrastructure::Animations::Base {

/// Can jump to where it starts or finishes.
class IAnimatedDetailed {
public:
    virtual ~IAnimatedDetailed() = default;
    virtual void PlayStartAnimationImmediately() = 0;
    virtual void PlayFinishAnimationImmediately() = 0;
};

}
