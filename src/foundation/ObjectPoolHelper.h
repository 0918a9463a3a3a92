#pragma once

namespace engine {
class SceneObject;
}

namespace GameFlow {

class ObjectPoolHelper {
public:
    /// Gives an object from PoolManager back. An object that is from no pool is destroyed.
    static void ReturnToPool(engine::SceneObject& object);
};

}
