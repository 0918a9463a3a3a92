#pragma once

#include "engine/core/Settings.h"
#include "foundation/GameRun.h"

namespace GameFlow {

/// Reads content/settings/NAME.yaml into a record with FIELDS, where NAME is that of its class. Warns if
/// there is no such file: the record keeps its defaults.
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
        static int run = -1;
        if (run != GetGameRun()) {
            run = GetGameRun();
            cachedInstance = T();
            ReadAsset(&cachedInstance, engine::Type::Of<T>());
        }
        return cachedInstance;
    }

protected:
    AssetSingleton() { static_cast<void>(_file); }

private:
    inline static const engine::SettingsFile<T> _file;
};

}
