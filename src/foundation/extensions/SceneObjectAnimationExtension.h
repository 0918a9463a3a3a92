#pragma once

namespace engine {
class SceneObject;
}

namespace GameFlow {

/// Functions that play and stop the particle effects and skeletons of an object and of its active children.
class SceneObjectAnimationExtension {
public:
    /// A skeleton that isn't playing starts the animation that is set in its template.
    static void PlayFX(const engine::SceneObject& object);
    static void ResetFX(const engine::SceneObject& object);  ///< Restarts everything.
    static void SpeedFX(const engine::SceneObject& object, float speed);

    /// Shows the first frame of each skeleton's animation, and stops there.
    static void ResetAnimationToStart(const engine::SceneObject& object);

    /// With cleanup, the particles vanish at once. Otherwise the current ones live on until their time is
    /// over. Skeletons freeze until they are played or enabled again.
    static void StopFX(const engine::SceneObject& object, bool cleanup);
};

}
