#pragma once

#include "foundation/GameFlow.h"

namespace engine {
class CanvasGroup;
}

namespace GameFlow {

/// On buttons that take coins or gems. They wait for a second after a window with a PriceGuard has closed,
/// and are pale meanwhile.
///
///     +Buy: {base: TextButton, SimpleButton: , NotByAccident: , /Label: BUY}
class NotByAccident : public Component {
    FIELDS(NotByAccident, Component)

public:
    void OnCreate() override;
    void OnAfterFrame() override;

private:
    Ref<engine::CanvasGroup> _group;
};

}
