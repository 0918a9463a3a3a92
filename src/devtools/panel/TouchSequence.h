#pragma once

#include "engine/core/Enum.h"

#include <optional>
#include <vector>

namespace GameFlow {

/// The unseen places at the edge of the screen.
NAMED_ENUM(Corner, int, TopLeft = 0, TopRight = 1, TopMiddle = 2, BottomLeft = 3, BottomRight = 4,
           BottomMiddle = 5)

/// Waits until somebody touches the right places in the right order.
class TouchSequence {
public:
    explicit TouchSequence(std::vector<Corner> sequence) : _sequence(std::move(sequence)) {}

    /// True for the touch that completes it. After a wrong one all begins anew.
    bool TryIncreaseSequenceTouchCount(Corner corner);

    /// The place of a point, whose coordinates are shares of the screen.
    static std::optional<Corner> FindCorner(float x, float y);

private:
    std::vector<Corner> _sequence;
    std::size_t _touchCount = 0;
};

}
