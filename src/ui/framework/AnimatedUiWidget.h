#pragma once

#include "ui/framework/animations/AnimationBase.h"
#include "ui/framework/UiWidget.h"

namespace GameFlow {

/// A part of a screen that moves when it comes.
class AnimatedUiWidget : public UiWidget {
    FIELDS(AnimatedUiWidget, UiWidget, animation)

public:
    Ref<AnimationBase> animation;

    void Show() override;
};

}
