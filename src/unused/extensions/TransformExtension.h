#pragma once

#include "engine/core/Transform.h"

#include <string>

namespace engine {
class SceneObject;
}

namespace GameFlow {

class TransformExtension {
    using Transform = engine::Transform;

public:
    static void SetLocalPositionX(Transform& transform, float x);
    static void SetLocalPositionY(Transform& transform, float y);
    static void SetLocalPositionZ(Transform& transform, float z);
    static void SetGlobalPositionX(Transform& transform, float x);
    static void SetGlobalPositionY(Transform& transform, float y);
    static void SetGlobalPositionZ(Transform& transform, float z);

    /// The names of the object and its parents, such as "/Level/Tank". Empty for null.
    static std::string FullTransformName(const engine::SceneObject* object);
};

}
