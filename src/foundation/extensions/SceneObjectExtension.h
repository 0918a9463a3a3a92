#pragma once

#include "foundation/GameFlow.h"

#include <vector>

namespace engine {
struct Brush;
}

namespace GameFlow {

/// Searches and changes that concern an object together with what is above or below it. Null is an object
/// without anything.
class SceneObjectExtension {
public:
    /// The first T of the object, or of what is below it, also if it is switched off.
    template<typename T>
    static T* FindComponentInChildren(const SceneObject* object) {
        return object ? object->FindInChildren<T>(Inactive::Include) : nullptr;
    }
    /// Only looks at what is switched on. False if there is none.
    template<typename T>
    static bool TryGetComponentInChildren(const SceneObject* object, T*& component) {
        component = object ? object->FindInChildren<T>() : nullptr;
        return component;
    }
    /// Adds the first T of each object from here down to the list.
    template<typename T>
    static void FindComponentsInChildren(const SceneObject* object, std::vector<T*>& components) {
        if (!object)
            return;
        if (T* component = object->Find<T>())
            components.push_back(component);
        for (const auto& child : object->GetChildren())
            FindComponentsInChildren(child.get(), components);
    }

    /// The first T of the object or of what is above it.
    template<typename T>
    static T* FindComponentInParent(const SceneObject* object) {
        return object ? object->FindInParents<T>() : nullptr;
    }
    /// The first T above the object, on something that is switched on.
    template<typename T>
    static T* GetComponentOnlyInParent(const SceneObject* object) {
        while (object && (object = object->GetParent()))
            if (T* component = object->IsActiveInHierarchy() ? object->Find<T>() : nullptr)
                return component;
        return nullptr;
    }

    /// Only an editor searches whole scenes. In the running game there is nothing in the list.
    static std::vector<SceneObject*> GetAllObjectsInScene() { return {}; }

    // The object and all below it, also what is switched off.
    static void SetLayerRecursively(SceneObject* object, Layer layer);
    static void SetSortingLayerRecursively(SceneObject* object, Layer layer, std::optional<int> order = {});

    /// Draws the object with all that is switched on below it once more somewhere else, like a mirror.
    static void Render(const SceneObject& object, const engine::Brush& brush, Vec2 position,
                       float rotation = 0, Vec2 scale = {1, 1});

    /// The component that the reference remembers, or that of the object; it gets one if it has none.
    template<typename T>
    static T& GetRequiredComponent(SceneObject& object, Ref<T>& component) {
        if (!component) {
            T* found = object.Find<T>();
            component = found ? *found : object.Add<T>();
        }
        return *component;
    }
};

}
