#pragma once

#include "foundation/GameFlow.h"

#include <optional>
#include <vector>

namespace engine {
struct Brush;
}

namespace GameFlow {

/// Functions for an object together with its parents or children. They accept null, and then find nothing.
class SceneObjectExtension {
public:
    /// Returns the first component of type T on the object or its children, even if it is disabled.
    template<typename T>
    static T* FindComponentInChildren(const SceneObject* object) {
        return object ? object->FindInChildren<T>(Inactive::Include) : nullptr;
    }
    /// Only searches the object and its active children. Returns false if there is no such component.
    template<typename T>
    static bool TryGetComponentInChildren(const SceneObject* object, T*& component) {
        component = object ? object->FindInChildren<T>() : nullptr;
        return component;
    }
    /// Adds the first component of type T of the object, and of each of its descendants, to the list.
    template<typename T>
    static void FindComponentsInChildren(const SceneObject* object, std::vector<T*>& components) {
        if (!object)
            return;
        if (T* component = object->Find<T>())
            components.push_back(component);
        for (const auto& child : object->GetChildren())
            FindComponentsInChildren(child.get(), components);
    }

    /// Returns the first component of type T on the object or its parents.
    template<typename T>
    static T* FindComponentInParent(const SceneObject* object) {
        return object ? object->FindInParents<T>() : nullptr;
    }
    /// Skips the object itself, and inactive parents.
    template<typename T>
    static T* GetComponentOnlyInParent(const SceneObject* object) {
        while (object && (object = object->GetParent()))
            if (T* component = object->IsActiveInHierarchy() ? object->Find<T>() : nullptr)
                return component;
        return nullptr;
    }

    /// Always returns an empty list: searching the whole scene isn't supported.
    static std::vector<SceneObject*> GetAllObjectsInScene() { return {}; }

    // Change all descendants too, including inactive ones.
    static void SetLayerRecursively(SceneObject* object, Layer layer);
    static void SetSortingLayerRecursively(SceneObject* object, Layer layer, std::optional<int> order = {});

    /// Called only by a test. Draws the object and its active children a second time in the same frame, at
    /// another position. The rotation, in degrees, and the scale apply only to this second picture.
    static void Render(const SceneObject& object, const engine::Brush& brush, Vec2 position,
                       float rotation = 0, Vec2 scale = {1, 1});

    /// If set, Render draws everything in pale colours (true) or in its own ones, whatever Drawable::isGrey
    /// says.
    inline static std::optional<bool> replaceShader;

    /// Returns the component. If it is null, first takes it from the object, or adds it there.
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
