#pragma once

#include "engine/core/Task.h"

#include <string>

namespace GameFlow {

/// Checks whether the app store has a newer version of the game. Without a network the installed version
/// counts as the latest.
class ApplicationVersionComparator {
public:
    static constexpr auto InstalledPackage = "example.tanksfortea.game";

    /// Sets the package name and the installed version.
    static void Initialize();
    static std::string GetCurrentAppVersion();

    /// Returns the version on the game's page in the app store. Asks until the page has answered once; until
    /// then returns the installed version.
    static engine::Task<std::string> GetOnlineAppVersion();
    static engine::Task<bool> IsCurrentGameVersionLatest();

private:
    inline static std::string _currentAppVersion;
    inline static std::string _onlineAppVersion;
    inline static std::string _packageName;
};

}
