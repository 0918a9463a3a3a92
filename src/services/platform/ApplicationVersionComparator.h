#pragma once

#include "engine/core/Task.h"

#include <string>

namespace GameFlow {

/// Checks whether the app store has a newer version of the game.
class ApplicationVersionComparator {
public:
    static constexpr auto InstalledPackage = "example.tanksfortea.game";

    static void Initialize();
    static std::string GetCurrentAppVersion();

    /// The version in the app store, or the installed one until the store's page has answered once.
    static engine::Task<std::string> GetOnlineAppVersion();
    static engine::Task<bool> IsCurrentGameVersionLatest();

private:
    inline static std::string _currentAppVersion;
    inline static std::string _onlineAppVersion;
    inline static std::string _packageName;
};

}
