#pragma once

#include "engine/core/AnyRef.h"
#include "engine/core/Enum.h"

#include <functional>

namespace GameFlow {

/// How an animation repeats: from the start, back and forth, or onwards from the state that it has reached.
NAMED_ENUM(LoopType, int, Restart = 0, Yoyo = 1, Incremental = 2)

/// A change of one property of an object. It is played by itself or as a part of a sequence.
struct PropertyTween {
    engine::AnyRef target;  ///< The object that changes. If it is destroyed, the tween ends.
    float duration = 0;     ///< Seconds from the start to the end of the change.
    /// Changes the property: a share of 0 is the start, 1 the end. An easing may lead below 0 or above 1.
    std::function<void(float share)> apply;
    float delay = 0;       ///< Seconds before the change starts.
    bool repeats = false;  ///< If true, the tween repeats until it is stopped.
    LoopType loopType = LoopType::Restart;
};

}
