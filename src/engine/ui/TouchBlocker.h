#pragma once

#include "engine/core/Component.h"
#include "engine/ui/Touchable.h"

namespace engine {

/// Keeps touches away from everything behind its scene object.
class TouchBlocker : public Component, public Touchable {
    FIELDS(TouchBlocker, Component)
};

}
