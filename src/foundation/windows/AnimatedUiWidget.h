#pragma once

#include "foundation/windows/animations/AnimationBase.h"
#include "foundation/windows/UiWidget.h"

namespace GameFlow {

/// A part of a window that is animated when it is shown.
class AnimatedUiWidget : public UiWidget {
    FIELDS(AnimatedUiWidget, UiWidget, animation)

public:
    Ref<AnimationBase> animation;

    void Show() override;
};

}
