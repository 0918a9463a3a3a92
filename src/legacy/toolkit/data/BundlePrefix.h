#pragma once

#include "services/platform/ApplicationVersionComparator.h"

namespace GameFlow {

/// Names that platforms derive from that of the game, like "example.tanksfortea.game".
class BundlePrefix {
public:
    static constexpr const char* DOT_SUFFIX = ".";
    static constexpr const char* LEADERBOARD_SUFFIX = "gc.lb.";
    static constexpr const char* ACHIEVEMENT_SUFFIX = "gc.ach.";

    /// Where the game is installed under another name, or under none.
    inline static std::string applicationIdentifier = ApplicationVersionComparator::InstalledPackage;

    static const std::string& BundleID() { return applicationIdentifier; }
    static std::string BundleCompanyID();  ///< Up to the second dot; empty if there are not two.
    static std::string BundleAppID();      ///< What is behind it.
    static std::string PrefixBundleID() { return BundleID() + DOT_SUFFIX; }
    static std::string PrefixLeaderboardID() { return PrefixBundleID() + LEADERBOARD_SUFFIX; }
    static std::string PrefixAchievementID() { return PrefixBundleID() + ACHIEVEMENT_SUFFIX; }

private:
    static std::size_t FindSecondDot();
};

}
