#pragma once

#include "engine/core/TypeName.h"
#include "foundation/AssetSingleton.h"
#include "foundation/extensions/ArrayExtension.h"

#include <concepts>
#include <string>
#include <vector>

namespace GameFlow {

/// Marks a class of settings that are tuned from afar and that the game cannot do without.
struct RequiredAbData {};

/// The names of these classes, by which a build is checked: settings/RequiredAbDataStorage.yaml.
struct RequiredAbDataStorage : AssetSingleton<RequiredAbDataStorage> {
    FIELDS(RequiredAbDataStorage, void, requiredAbDataClasses)

    std::vector<std::string> requiredAbDataClasses;

    template<std::derived_from<RequiredAbData> T>
    void AddTestData() {
        ArrayExtension::AddExclusive(requiredAbDataClasses, std::string(engine::FullNameOf<T>()));
    }
    template<std::derived_from<RequiredAbData> T>
    void RemoveTestData() {
        std::erase(requiredAbDataClasses, engine::FullNameOf<T>());
    }
    const std::vector<std::string>& GetAllTestDataTypes() const { return requiredAbDataClasses; }
};

}
