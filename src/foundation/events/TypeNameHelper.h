#pragma once

#include "engine/core/TypeName.h"

#include <string>
#include <string_view>
#include <typeindex>

namespace Modules::Trellis {

/// Functions that return names of types in a readable form: "Modules.Trellis.Map<string, int>".
class TypeNameHelper {
public:
    template<typename T>
    static std::string GetTypeDisplayName(bool fullName = true) {
        if constexpr (std::is_array_v<T>)
            return GetTypeDisplayName(std::type_index(typeid(T)), fullName);
        else
            return GetTypeDisplayName(engine::FullNameOf<T>(), fullName);
    }

    /// Returns the name of an object's actual class, or an empty text for null.
    template<typename T>
    requires std::is_polymorphic_v<T>
    static std::string GetTypeDisplayName(const T* item, bool fullName = true) {
        return item ? GetTypeDisplayName(std::type_index(typeid(*item)), fullName) : "";
    }
    static std::string GetTypeDisplayName(std::type_index type, bool fullName = true);

    /// Makes a type's C++ name readable. Without fullName the namespaces are left out.
    static std::string GetTypeDisplayName(std::string_view cppName, bool fullName = true);
};

}
