#pragma once

#include "engine/core/Enum.h"

#include <map>
#include <string>
#include <vector>

namespace GameFlow {

/// Whether a reward costs a film.
NAMED_ENUM(RewardedVideoShowingAdsState, int, None = 0, Rewarded = 1, FreeReward = 2)

/// What the player finds at one moment of the game.
struct RewardedVideoPlacementSettings {
    RewardedVideoShowingAdsState showAdsState = RewardedVideoShowingAdsState::Rewarded;
    float reward = 0;
};

/// How a moment changes from level to level: first once through these, then round and round.
struct AbTestRvSettings {
    using enum RewardedVideoShowingAdsState;

    std::vector<RewardedVideoShowingAdsState> RewardedMain = {None, FreeReward, None, Rewarded};
    std::vector<RewardedVideoShowingAdsState> RewardedLoop = {Rewarded, None};
    float RewardValue = 50;
};

/// The same with the moment of the game to which it belongs.
struct RvPlacementAbTestData {
    std::string PlacementName;
    AbTestRvSettings RvSettings;
};

/// Lets films with a reward come at some levels only, where somebody has tuned that from afar. Nobody does
/// yet.
class AdsRewardedVideoPlacementsController {
public:
    using Settings = std::map<std::string, AbTestRvSettings>;  ///< By the moment of the game.

    explicit AdsRewardedVideoPlacementsController(Settings remoteRewardsSettings = {})
        : _remoteRewardsSettings(std::move(remoteRewardsSettings)) {}

    static AbTestRvSettings DefaultRewardSettings() { return {}; }

    bool IsValidPlacement(const std::string& placement) const {
        return _remoteRewardsSettings.contains(placement);
    }

    /// Throws for unknown moments and for levels below 1.
    RewardedVideoPlacementSettings GetPlacementSettings(const std::string& placement, int level) const;

private:
    RewardedVideoPlacementSettings GetPlacementSettingsResult(const std::string& placement, int level) const;

    Settings _remoteRewardsSettings;
};

}
