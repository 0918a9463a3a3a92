#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

/// Opens or closes the lens of its camera, which stands so far away that 60 degrees show a whole screen.
class TweenFOV : public Tweener {
    FIELDS(TweenFOV, Tweener, beginFOV, endFOV)

public:
    // Degrees from the lower to the upper edge.
    float beginFOV = 60;
    float endFOV = 60;

    Event<> OnFovUpdate;  ///< Before each step.

    void OnFrame() override;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
