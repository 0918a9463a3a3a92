#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// On buttons that take coins or gems. They wait for a second after a window with a PriceGuard has closed.
///
///     +Buy: {base: TextButton, SimpleButton: , NotByAccident: , /Label: BUY}
class NotByAccident : public Component {
    FIELDS(NotByAccident, Component)
};

}
