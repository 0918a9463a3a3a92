#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class StuffUtility {
public:
    /// Destroys the direct children and all below them.
    static void DestroyAllChildren(const SceneObject& parent) {
        for (const auto& child : parent.GetChildren())
            child->Destroy();
    }

    /// Where the end of a vector lies that starts at an anchor and is turned counter-clockwise.
    static Vec3 Rotate(const Vec3& anchor, const Vec3& vector, float degrees) {
        return anchor + Vec3::From(vector.GetFlat().GetRotated(degrees));
    }

    /// Destroys each object with a T that is switched on, from this one down.
    template<typename T>
    static void DestroyAllChildren(const SceneObject& parent) {
        for (T* component : parent.FindAllInChildren<T>())
            component->GetOwner().Destroy();
    }

    /// The components T of the direct children.
    template<typename T>
    static std::vector<T*> GetFirstLevelChildren(const SceneObject& parent, bool includeInactive) {
        std::vector<T*> components =
            parent.FindAllInChildren<T>(includeInactive ? Inactive::Include : Inactive::Skip);
        std::erase_if(components, [&](T* component) { return component->GetOwner().GetParent() != &parent; });
        return components;
    }
};

}
