#pragma once

#include "engine/core/Enum.h"

#include <map>
#include <string>
#include <vector>

namespace GameFlow {

/// Whether the player is offered a reward, and whether it costs a video.
NAMED_ENUM(RewardedVideoShowingAdsState, int, None = 0, Rewarded = 1, FreeReward = 2)

/// What an advertising placement offers at one level of the player.
struct RewardedVideoPlacementSettings {
    RewardedVideoShowingAdsState showAdsState = RewardedVideoShowingAdsState::Rewarded;
    float reward = 0;
};

/// What a placement offers from level to level: first each entry of RewardedMain, then RewardedLoop again and
/// again.
struct AbTestRvSettings {
    using enum RewardedVideoShowingAdsState;

    std::vector<RewardedVideoShowingAdsState> RewardedMain = {None, FreeReward, None, Rewarded};
    std::vector<RewardedVideoShowingAdsState> RewardedLoop = {Rewarded, None};
    float RewardValue = 50;
};

/// The name of an advertising placement, and what it offers.
struct RvPlacementAbTestData {
    std::string PlacementName;
    AbTestRvSettings RvSettings;
};

/// Lets placements offer videos with a reward only at some levels, as remote settings say. Not used: there
/// are no such settings yet.
class AdsRewardedVideoPlacementsController {
public:
    using Settings = std::map<std::string, AbTestRvSettings>;  ///< What each placement offers.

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
