#pragma once

#include "engine/core/Settings.h"
#include "foundation/GameRun.h"

namespace GameFlow {

/// Whether content/settings contains a file with this name.
bool HasAsset(std::string_view name);

/// Reads the file with the name of the type into the record. If there is none, only logs a warning.
void ReadAsset(void* asset, const engine::Type& type);

/// Settings that are read from content/settings/NAME.yaml at their first use. NAME is the name of the class:
///
///     struct UrlContainer : AssetSingleton<UrlContainer> {
///         FIELDS(UrlContainer, void, androidMarketLink)
///
///     UrlContainer::Instance().androidMarketLink
template<typename T>
class AssetSingleton {
public:
    static const T& Instance() {
        static T cachedInstance;
        if (_run != GetGameRun()) {
            _run = GetGameRun();
            cachedInstance = T();
            ReadAsset(&cachedInstance, engine::Type::Of<T>());
        }
        return cachedInstance;
    }

    /// Whether the settings have been read already, or there is a file to read them from.
    static bool DoesInstanceExist() { return _run == GetGameRun() || HasAsset(FileName()); }
    static std::string_view FileName() { return engine::Type::Of<T>().GetName(); }

protected:
    AssetSingleton() { static_cast<void>(_file); }

private:
    inline static int _run = -1;  // The run of the game (see GetGameRun) that has read the settings.
    inline static const engine::SettingsFile<T> _file;
};

}
