#include "devtools/panel/TouchSequence.h"

namespace GameFlow {

bool TouchSequence::TryIncreaseSequenceTouchCount(Corner corner) {
    if (_touchCount >= _sequence.size() || _sequence[_touchCount] != corner) {
        _touchCount = 0;
        return false;
    }
    if (++_touchCount < _sequence.size())
        return false;
    _touchCount = 0;
    return true;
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
