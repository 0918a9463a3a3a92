#pragma once

#include "engine/core/Settings.h"
#include "foundation/GameRun.h"

namespace GameFlow {

/// Whether there is a file content/settings/NAME.yaml.
bool HasAsset(std::string_view name);

/// Reads that file into a record with FIELDS, where NAME is that of its class. Warns if there is no such
/// file: the record keeps its defaults.
void ReadAsset(void* asset, const engine::Type& type);

/// Settings that designers write, read when somebody asks for them first:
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

    /// Whether Instance has something to give already, or a file to read.
    static bool DoesInstanceExist() { return _run == GetGameRun() || HasAsset(FileName()); }
    static std::string_view FileName() { return engine::Type::Of<T>().GetName(); }

protected:
    AssetSingleton() { static_cast<void>(_file); }

private:
    inline static int _run = -1;  // In which run of the game it was read.
    inline static const engine::SettingsFile<T> _file;
};

}
