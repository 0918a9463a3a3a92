#pragma once

#include "foundation/windows/animations/PropertyTween.h"

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Returns a tween that rotates an object again and again: each time by some degrees, also more than 360, in
/// "duration" seconds.
PropertyTween MakeTurning(engine::SceneObject& object, float degrees, float duration,
                          LoopType loopType = LoopType::Restart);

}
