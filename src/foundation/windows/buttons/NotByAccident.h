#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// On buttons that cost something or start a battle: they take no press in the first second after a window has
/// closed that players tap away, like that of a prize. Whoever taps there still means that window.
///
///     +Buy: {base: TextButton, SimpleButton: , NotByAccident: , /Label: BUY}
class NotByAccident : public Component {
    FIELDS(NotByAccident, Component)
};

}
