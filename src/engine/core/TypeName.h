#pragma once

#include <string_view>

namespace engine {

/// Contains nothing else: __PRETTY_FUNCTION__ omits the function's own namespace from type names.
namespace naming {
template<typename T>
constexpr std::string_view Describe() {
    return __PRETTY_FUNCTION__;
}
}

/// The C++ name of a type with its namespaces. The type may be incomplete.
template<typename T>
consteval std::string_view FullNameOf() {
    std::string_view text = naming::Describe<T>();
    text.remove_prefix(text.find("T = ") + 4);
    return text.substr(0, text.find_first_of(";]"));
}

/// Returns the last part of a C++ name: "SceneObject" for "engine::SceneObject".
constexpr std::string_view ShortName(std::string_view fullName) {
    return fullName.substr(fullName.rfind(':') + 1);
}

}
