#include "devtools/panel/TouchSequence.h"

namespace GameFlow {

void TouchSequence::TryIncreaseSequenceTouchCount(Corner corner) {
    if (IsSequenceComplete() || _sequence[_touchCount] != corner)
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
