#pragma once

#include "engine/core/AnyRef.h"
#include "engine/core/Enum.h"

#include <functional>

namespace GameFlow {

/// What a repeating animation does at the end of a round: jump back to the start, move back, or go on from
/// the state that it has reached.
NAMED_ENUM(LoopType, int, Restart = 0, Yoyo = 1, Incremental = 2)

/// A change of one property. It is played by itself or as a part of a sequence.
struct PropertyTween {
    engine::AnyRef target;  ///< The tween ends if the target is destroyed.
    float duration = 0;     ///< Seconds.
    std::function<void(float share)> apply;
    float delay = 0;       ///< Seconds.
    bool repeats = false;  ///< If true, the tween repeats until it is stopped.
    LoopType loopType = LoopType::Restart;
};

}
