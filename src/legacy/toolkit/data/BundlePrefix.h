#pragma once

#include "services/platform/ApplicationVersionComparator.h"

namespace GameFlow {

/// Derives identifiers from the package name of the game. For "example.tanksfortea.game", those of
/// leaderboards begin with "example.tanksfortea.game.gc.lb.".
class BundlePrefix {
public:
    static constexpr const char* DOT_SUFFIX = ".";
    static constexpr const char* LEADERBOARD_SUFFIX = "gc.lb.";
    static constexpr const char* ACHIEVEMENT_SUFFIX = "gc.ach.";

    /// The package name under which the game is installed. May be empty.
    inline static std::string applicationIdentifier = ApplicationVersionComparator::InstalledPackage;

    static const std::string& BundleID() { return applicationIdentifier; }
    /// The part of the package name before the second dot. Empty if there aren't two dots.
    static std::string BundleCompanyID();
    static std::string BundleAppID();  ///< The part of the package name behind the second dot.
    static std::string PrefixBundleID() { return BundleID() + DOT_SUFFIX; }
    static std::string PrefixLeaderboardID() { return PrefixBundleID() + LEADERBOARD_SUFFIX; }
    static std::string PrefixAchievementID() { return PrefixBundleID() + ACHIEVEMENT_SUFFIX; }

private:
    static std::size_t FindSecondDot();
};

}
