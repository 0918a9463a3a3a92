#pragma once

#include "engine/ui/Touchable.h"
#include "foundation/GameFlow.h"

namespace GameFlow {

/// Tells when a finger begins to move the scroll view of its object, and when it lets go. It stands below the
/// scroll view.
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
