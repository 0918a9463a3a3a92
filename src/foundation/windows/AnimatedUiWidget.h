#pragma once

#include "foundation/windows/animations/AnimationBase.h"
#include "foundation/windows/UiWidget.h"

namespace GameFlow {

/// A part of a screen that moves when it comes.
class AnimatedUiWidget : public UiWidget {
    FIELDS(AnimatedUiWidget, UiWidget, animation)

public:
    Ref<AnimationBase> animation;

    void Show() override;
};

}
