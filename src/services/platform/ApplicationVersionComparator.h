#pragma once

#include "engine/core/Task.h"

#include <string>

namespace GameFlow {

/// Knows whether the shop has a newer version of the game. Without a network, this one is the latest.
class ApplicationVersionComparator {
public:
    static constexpr auto InstalledPackage = "example.tanksfortea.game";

    /// Remembers which game this is, and which version of it.
    static void Initialize();
    static std::string GetCurrentAppVersion();

    /// As the page of the game in the shop says. It is asked until it has answered once.
    static engine::Task<std::string> GetOnlineAppVersion();
    static engine::Task<bool> IsCurrentGameVersionLatest();

private:
    inline static std::string _currentAppVersion;
    inline static std::string _onlineAppVersion;
    inline static std::string _packageName;
};

}
