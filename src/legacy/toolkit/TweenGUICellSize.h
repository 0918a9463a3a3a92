/*
 * Declares a tween for the size of a layout cell; target must be set before the tween updates.
 */
#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class GUILayoutCell;

class TweenGUICellSize : public Tweener {
    FIELDS(TweenGUICellSize, Tweener, beginSize, endSize, target)

public:
    float beginSize = 0;
    float endSize = 0;
    Ref<GUILayoutCell> target;

protected:
    void TweenUpdateRuntime(float factor, bool isFinished) override;
};

}
