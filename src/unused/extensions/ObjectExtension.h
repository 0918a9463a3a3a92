#pragma once

#include "engine/core/Ref.h"

namespace GameFlow {

/// The same question for references and pointers.
class ObjectExtension {
public:
    /// Whether there is nothing, or nothing any more.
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
