#pragma once

#include "foundation/windows/animations/PropertyTween.h"

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Returns a tween that rotates an object by some degrees, also more than 360, again and again.
PropertyTween MakeTurning(engine::SceneObject& object, float degrees, float duration,
                          LoopType loopType = LoopType::Restart);

}
