#pragma once

#include "engine/core/Ref.h"

namespace GameFlow {

class ObjectExtension {
public:
    /// Whether the reference or pointer is null, or its object was destroyed.
    template<typename T>
    static bool IsNull(const engine::Ref<T>& object) {
        return !object;
    }
    template<typename T>
    static bool IsNull(const T* object) {
        if constexpr (std::derived_from<T, engine::Object>)
            return !object || object->IsDestroyed();
        else
            return !object;
    }
};

}
