#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

class StuffUtility {
public:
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
