/*
 * Compares touches one by one with a list of corners, and raises SequenceCompleted when the last
 * one matches.
 */
#include "devtools/panel/TouchSequence.h"

#include "engine/core/Log.h"

#include <algorithm>

namespace GameFlow {

TouchSequence::TouchSequence(std::vector<SequenceStep> sequence) : _sequence(std::move(sequence)) {
    const auto isTooMuch = [](const SequenceStep& step) {
        return step.clickCount > int(engine::ValuesOf<Corner>().size());
    };
    if (std::ranges::any_of(_sequence, isTooMuch))
        engine::Log::Error("You have invalid config, debug panel will not work");
}

void TouchSequence::TryIncreaseSequenceTouchCount(Corner corner) {
    // The wrong touch itself doesn't count as a first step: for TopLeft, BottomRight, the touches
    // TopLeft, TopLeft, BottomRight complete nothing.
    if (IsSequenceComplete() || _sequence[_touchCount].corner != corner)
        return Reset();
    ++_touchCount;
    if (!IsSequenceComplete())
        return;
    Reset();
    SequenceCompleted();
}

}
