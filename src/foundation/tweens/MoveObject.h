#pragma once

#include "engine/core/Vec3.h"

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Puts an object somewhere, relative to its parent. The layout of the interface does not take it back.
void MoveObject(engine::SceneObject& object, const engine::Vec3& position);

}
