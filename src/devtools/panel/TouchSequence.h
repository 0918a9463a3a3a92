#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"
#include "foundation/AssetSingleton.h"

#include <vector>

namespace GameFlow {

/// The unseen places at the edge of the screen.
NAMED_ENUM(Corner, int, TopLeft = 0, TopRight = 1, TopMiddle = 2, BottomLeft = 3, BottomRight = 4,
           BottomMiddle = 5)

struct SequenceStep {
    FIELDS(SequenceStep, void, corner, clickCount)

    Corner corner{};
    int clickCount = 1;  ///< One is always enough.
};

/// settings/TouchSequenceConfig.yaml: the touches that show the square of the developer panel.
struct TouchSequenceConfig : AssetSingleton<TouchSequenceConfig> {
    FIELDS(TouchSequenceConfig, void, sequence)

    std::vector<SequenceStep> sequence;
};

/// Waits until somebody touches the right places in the right order.
class TouchSequence {
public:
    engine::Event<> SequenceCompleted;

    explicit TouchSequence(std::vector<SequenceStep> sequence);

    /// After a wrong one all begins anew.
    void TryIncreaseSequenceTouchCount(Corner corner);
    void Reset() { _touchCount = 0; }

private:
    bool IsSequenceComplete() const { return _touchCount == _sequence.size(); }

    std::vector<SequenceStep> _sequence;
    std::size_t _touchCount = 0;
};

}
