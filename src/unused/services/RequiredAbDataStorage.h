#pragma once

#include "engine/core/TypeName.h"
#include "foundation/AssetSingleton.h"
#include "foundation/extensions/ArrayExtension.h"

#include <concepts>
#include <map>
#include <optional>
#include <string>
#include <typeindex>
#include <vector>

namespace GameFlow {

/// The classes that are marked with RequiredAbData, by name.
inline std::map<std::string_view, std::type_index>& GetRequiredAbDataTypes() {
    static std::map<std::string_view, std::type_index> types;
    return types;
}

/// Marks a class of remote settings that the game can't do without:
///
///     struct TeaPrices : RequiredAbData<TeaPrices> {
template<typename T>
struct RequiredAbData {
    RequiredAbData() { static_cast<void>(isKnown); }

private:
    inline static const bool isKnown =
        GetRequiredAbDataTypes().emplace(engine::FullNameOf<T>(), typeid(T)).second;
};

/// Names of marked classes, so that a build can be checked for them. The game has no
/// settings/RequiredAbDataStorage.yaml yet.
struct RequiredAbDataStorage : AssetSingleton<RequiredAbDataStorage> {
    FIELDS(RequiredAbDataStorage, void, requiredAbDataClasses)

    std::vector<std::string> requiredAbDataClasses;

    template<typename T>
    requires std::derived_from<T, RequiredAbData<T>>
    void AddTestData() {
        ArrayExtension::AddExclusive(requiredAbDataClasses, std::string(engine::FullNameOf<T>()));
    }
    template<typename T>
    requires std::derived_from<T, RequiredAbData<T>>
    void RemoveTestData() { std::erase(requiredAbDataClasses, engine::FullNameOf<T>()); }

    /// The C++ class for each name in requiredAbDataClasses, in the same order. Empty for an unknown name.
    std::vector<std::optional<std::type_index>> GetAllTestDataTypes() const {
        std::vector<std::optional<std::type_index>> types;
        for (const std::string& name : requiredAbDataClasses) {
            const auto known = GetRequiredAbDataTypes().find(name);
            types.push_back(known == GetRequiredAbDataTypes().end() ? std::nullopt
                                                                    : std::optional(known->second));
        }
        return types;
    }
};

}
