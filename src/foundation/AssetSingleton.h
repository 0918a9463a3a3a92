#pragma once

#include "engine/core/Settings.h"
#include "foundation/GameRun.h"

namespace GameFlow {

/// Whether there is a file with this name in content/settings.
bool HasAsset(std::string_view name);

/// Reads content/settings/NAME.yaml into a record, where NAME is the class of the record. If there is no such
/// file, logs a warning and changes nothing.
void ReadAsset(void* asset, const engine::Type& type);

/// Settings of the game: a record that is read from content/settings/NAME.yaml at its first use, where NAME
/// is the name of the class.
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
    // The run of the game (see GetGameRun) in which the settings were read. A new run reads them again.
    inline static int _run = -1;
    inline static const engine::SettingsFile<T> _file;
};

}
