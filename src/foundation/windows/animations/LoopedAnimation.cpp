/*
 * Drops any earlier run when the object becomes active, then starts anew if playOnAwake is set.
 */
#include "foundation/windows/animations/LoopedAnimation.h"

namespace GameFlow::GUI::Canvas::Animations {

COMPONENT(LoopedAnimation)

void LoopedAnimation::OnEnable() {
    Stop();
    if (playOnAwake)
        PlayAnimationAsync();
}

}
