#pragma once

#include "foundation/assets/Resources.h"
#include "foundation/GameFlow.h"

namespace engine {
class Rectangle;
}

namespace GameFlow {

class EngineClassesExtension {
public:
    /// The first T of a scene: one that is switched on, or else any.
    template<typename T>
    static T* GetRootComponent(Scene& scene) {
        T* component = scene.GetRoot().FindInChildren<T>();
        return component ? component : scene.GetRoot().FindInChildren<T>(Inactive::Include);
    }

    /// A copy of the template with that path. Throws if there is none, or if it has no T.
    template<typename T>
    static T& Instantiate(std::string_view resourcePath, SceneObject& parent) {
        const SceneObject* original = Resources::Load(resourcePath);
        T* component = original ? original->Find<T>() : nullptr;
        if (!component)
            throw std::logic_error("There is no such thing as " + std::string(resourcePath));
        return engine::Instantiate(*component, parent);
    }

    /// Lets a part of the interface cover all of its parent.
    static void FillParent(engine::Rectangle& rectangle);

    /// An object or component that may be gone already.
    template<typename T>
    static void SafeDestroy(const Ref<T>& object) {
        if (object)
            object->Destroy();
    }

    // To the middle of its parent, or of the world: not turned, and at its natural size.
    static void LocalReset(Transform& transform, float z = 0);
    static void GlobalReset(Transform& transform, float z = 0);
    static void SetGlobalScale(Transform& transform, const Vec3& scale) { transform.SetWorldScale(scale); }
};

}
