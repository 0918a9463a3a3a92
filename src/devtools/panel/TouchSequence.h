#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Event.h"
#include "foundation/AssetSingleton.h"

#include <vector>

namespace GameFlow {

/// The invisible buttons at the edge of the screen. Touching them in a secret order shows the square that
/// opens the developer panel.
NAMED_ENUM(Corner, int, TopLeft = 0, TopRight = 1, TopMiddle = 2, BottomLeft = 3, BottomRight = 4,
           BottomMiddle = 5)

struct SequenceStep {
    FIELDS(SequenceStep, void, corner, clickCount)

    Corner corner{};
    int clickCount = 1;  ///< Has no effect, but more than 6 is logged as an error.
};

/// The secret order, read from settings/TouchSequenceConfig.yaml.
struct TouchSequenceConfig : AssetSingleton<TouchSequenceConfig> {
    FIELDS(TouchSequenceConfig, void, sequence)

    std::vector<SequenceStep> sequence;
};

/// Waits until somebody touches the invisible buttons in the secret order.
class TouchSequence {
public:
    engine::Event<> SequenceCompleted;

    explicit TouchSequence(std::vector<SequenceStep> sequence);

    /// Counts a touch. A wrong button starts the sequence again.
    void TryIncreaseSequenceTouchCount(Corner corner);
    void Reset() { _touchCount = 0; }

private:
    bool IsSequenceComplete() const { return _touchCount == _sequence.size(); }

    std::vector<SequenceStep> _sequence;
    std::size_t _touchCount = 0;
};

}
