#pragma once

#include "foundation/windows/animations/PropertyTween.h"

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Turns an object by some degrees, also more than once around, again and again.
PropertyTween MakeTurning(engine::SceneObject& object, float degrees, float duration,
                          LoopType loopType = LoopType::Restart);

}
