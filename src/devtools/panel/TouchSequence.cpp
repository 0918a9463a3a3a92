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
    if (IsSequenceComplete() || _sequence[_touchCount].corner != corner)
        return Reset();
    ++_touchCount;
    if (!IsSequenceComplete())
        return;
    Reset();
    SequenceCompleted();
}

std::optional<Corner> TouchSequence::FindCorner(float x, float y) {
    constexpr float Size = 0.15f;
    const bool isTop = y < Size;
    if (!isTop && y < 1 - Size)
        return {};
    if (x < Size)
        return isTop ? Corner::TopLeft : Corner::BottomLeft;
    if (x >= 1 - Size)
        return isTop ? Corner::TopRight : Corner::BottomRight;
    if (x >= 0.5f - Size / 2 && x < 0.5f + Size / 2)
        return isTop ? Corner::TopMiddle : Corner::BottomMiddle;
    return {};
}

}
