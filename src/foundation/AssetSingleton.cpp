#include "foundation/AssetSingleton.h"

#include "engine/core/Settings.h"
#include "foundation/CustomDebug.h"

namespace GameFlow {

void ReadAsset(void* asset, const engine::Type& type) {
    const std::string name(type.GetName());
    if (engine::Settings::Exists() && engine::Settings::Get().Contains(name))
        engine::Settings::Get().Read(asset, type, name);
    else
        CustomDebug::LogWarning("No instance of " + name + " found, using default values");
}

}
