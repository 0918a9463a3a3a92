/*
 * Fills a settings record from the entry named after its type. Without one, the record stays as
 * the caller made it.
 */
#include "foundation/AssetSingleton.h"

#include "engine/core/Settings.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

using engine::Settings;

bool HasAsset(std::string_view name) {
    // Exists() comes first, so Get() isn't reached without Settings.
    return Settings::Exists() && Settings::Get().Contains(name);
}

void ReadAsset(void* asset, const engine::Type& type) {
    const std::string name(type.GetName());
    if (HasAsset(name))
        Settings::Get().Read(asset, type, name);
    else
        CustomDebug::LogWarning("No instance of " + name + " found, using default values");
}

}
