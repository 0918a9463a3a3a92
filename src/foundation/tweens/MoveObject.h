#pragma once

#include "engine/core/Vec3.h"

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Sets the position of an object relative to its parent. For an object with a Rectangle, also changes the
/// offset, so that the layout keeps the new position.
void MoveObject(engine::SceneObject& object, const engine::Vec3& position);

}
