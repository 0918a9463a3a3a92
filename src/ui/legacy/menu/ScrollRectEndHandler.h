#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Calls a function when a touch of the scroll view around it begins, and another when the touch ends.
class ScrollRectEndHandler : public Component, public Touchable {
    FIELDS(ScrollRectEndHandler, Component)

public:
    void Initialize(std::function<void()> startHandler, std::function<void()> endHandler);

    void OnPress(const Touch&) override;
    void OnRelease(const Touch&) override;
    void OnCancel() override { OnRelease({}); }

private:
    std::function<void()> _startHandler;
    std::function<void()> _endHandler;
};

}
