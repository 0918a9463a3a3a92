#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// On buttons that cost something or start a battle: after a window has closed that players tap away, like
/// that of a prize, they take no press for a second, or for up to five while somebody taps on: he still
/// means that window.
///
///     +Buy: {base: TextButton, SimpleButton: , NotByAccident: , /Label: BUY}
class NotByAccident : public Component {
    FIELDS(NotByAccident, Component)
};

}
