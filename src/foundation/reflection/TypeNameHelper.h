#pragma once

#include "engine/core/TypeName.h"

#include <string>
#include <string_view>

namespace Modules::Trellis {

/// Names of types as developers read them: "Modules.Trellis.Map<string,int>".
class TypeNameHelper {
public:
    template<typename T>
    static std::string GetTypeDisplayName(bool fullName = true) {
        return GetTypeDisplayName(engine::FullNameOf<T>(), fullName);
    }

    /// The same for a C++ name. Without fullName the namespaces are left out.
    static std::string GetTypeDisplayName(std::string_view cppName, bool fullName = true);
};

}
