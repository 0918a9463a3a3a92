#pragma once

#include "engine/core/AnyRef.h"
#include "engine/core/Enum.h"

#include <functional>

namespace GameFlow {

/// How an animation without an end begins anew.
NAMED_ENUM(LoopType, int, Restart = 0, Yoyo = 1, Incremental = 2)

/// The change of one property, ready to be played by itself or as a part of a sequence.
struct PropertyTween {
    engine::AnyRef target;  ///< Nothing happens when it is gone.
    float duration = 0;     ///< Seconds.
    std::function<void(float share)> apply;
    float delay = 0;       ///< Seconds.
    bool repeats = false;  ///< Again and again, without an end.
    LoopType loopType = LoopType::Restart;
};

}
