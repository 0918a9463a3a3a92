#pragma once

#include "foundation/assets/Resources.h"
#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class EngineClassesExtension {
public:
    /// Returns the first active T of a scene, or else the first inactive one.
    template<typename T>
    static T* GetRootComponent(Scene& scene) {
        T* component = scene.GetRoot().FindInChildren<T>();
        return component ? component : scene.GetRoot().FindInChildren<T>(Inactive::Include);
    }

    /// Instantiates the template with this path. Throws if there is no such template, or if it has no T.
    template<typename T>
    static T& Instantiate(std::string_view resourcePath, SceneObject& parent) {
        const SceneObject* original = Resources::Load(resourcePath);
        T* component = original ? original->Find<T>() : nullptr;
        if (!component)
            throw std::logic_error("There is no such template, or it lacks the component: " +
                                   std::string(resourcePath));
        return engine::Instantiate(*component, parent);
    }

    static void FillParent(engine::Rectangle& rectangle);

    template<typename T>
    static void SafeDestroy(const Ref<T>& object) {
        if (object)
            object->Destroy();
    }

    // Reset the rotation and scale, and move the object to the middle of its parent, or of the world.
    static void LocalReset(Transform& transform, float z = 0);
    static void GlobalReset(Transform& transform, float z = 0);
    static void SetGlobalScale(Transform& transform, const Vec3& scale) { transform.SetWorldScale(scale); }
};

}
