#pragma once

#include "foundation/tweens/Tweener.h"

namespace GameFlow {

class GUILayoutCell;

/// Lets a cell of a layout grow and shrink; its neighbours make room.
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
