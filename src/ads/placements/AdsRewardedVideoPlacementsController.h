#pragma once

#include "engine/core/Enum.h"

#include <map>
#include <string>
#include <vector>

namespace GameFlow {

/// What the player is offered: nothing, a reward for watching a video, or a reward without a video.
NAMED_ENUM(RewardedVideoShowingAdsState, int, None = 0, Rewarded = 1, FreeReward = 2)

/// What a placement offers at one level, which here is the number of the player's battles.
struct RewardedVideoPlacementSettings {
    RewardedVideoShowingAdsState showAdsState = RewardedVideoShowingAdsState::Rewarded;
    float reward = 0;
};

/// What a placement offers at each level: first the entries of RewardedMain, then RewardedLoop repeatedly.
struct AbTestRvSettings {
    using enum RewardedVideoShowingAdsState;

    std::vector<RewardedVideoShowingAdsState> RewardedMain = {None, FreeReward, None, Rewarded};
    std::vector<RewardedVideoShowingAdsState> RewardedLoop = {Rewarded, None};
    float RewardValue = 50;
};

struct RvPlacementAbTestData {
    std::string PlacementName;
    AbTestRvSettings RvSettings;
};

/// Says what the placements offer. Has no entries in this game, as there are no remote settings for it yet.
class AdsRewardedVideoPlacementsController {
public:
    using Settings = std::map<std::string, AbTestRvSettings>;  ///< By the names of the placements.

    explicit AdsRewardedVideoPlacementsController(Settings remoteRewardsSettings = {})
        : _remoteRewardsSettings(std::move(remoteRewardsSettings)) {}

    static AbTestRvSettings DefaultRewardSettings() { return {}; }

    bool IsValidPlacement(const std::string& placement) const {
        return _remoteRewardsSettings.contains(placement);
    }

    /// Returns what a placement offers at a level. Throws for unknown placements, and for levels below 1.
    RewardedVideoPlacementSettings GetPlacementSettings(const std::string& placement, int level) const;

private:
    RewardedVideoPlacementSettings GetPlacementSettingsResult(const std::string& placement, int level) const;

    Settings _remoteRewardsSettings;
};

}
