#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// The tombstone of a tank.
class Grave : public Component {
    FIELDS(Grave, Component)
};

}
