#pragma once

namespace engine {
class SceneObject;
}

namespace GameFlow {

class SceneObjectAnimationExtension {
public:
    /// Lets all effects of an object and below it end; with cleanup what still flies is gone at once.
    static void StopFX(const engine::SceneObject& object, bool cleanup);
};

}
