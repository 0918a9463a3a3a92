#pragma once

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Effects and skeletons of an object and of all that is switched on below it.
class SceneObjectAnimationExtension {
public:
    /// A skeleton that was stopped begins the animation that its template names.
    static void PlayFX(const engine::SceneObject& object);
    static void ResetFX(const engine::SceneObject& object);  ///< All from the start.
    static void SpeedFX(const engine::SceneObject& object, float speed);

    /// Shows the first moment of each animation, and stops there.
    static void ResetAnimationToStart(const engine::SceneObject& object);

    /// Lets all effects of an object and below it end; with cleanup what still flies is gone at once.
    /// Skeletons stay as they are until they are played or switched on again.
    static void StopFX(const engine::SceneObject& object, bool cleanup);
};

}
