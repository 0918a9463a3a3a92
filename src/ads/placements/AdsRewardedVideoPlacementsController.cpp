/*
 * Picks what a placement offers at a level from two lists, the first used once and the second
 * repeated without end. The public method checks the name, so that at() in the private one finds
 * it.
 */
#include "ads/placements/AdsRewardedVideoPlacementsController.h"

#include <stdexcept>

namespace GameFlow {

RewardedVideoPlacementSettings AdsRewardedVideoPlacementsController::GetPlacementSettings(
    const std::string& placement, int level) const {
    if (!IsValidPlacement(placement))
        throw std::invalid_argument("Placement " + placement + " is not valid");
    return GetPlacementSettingsResult(placement, level);
}

RewardedVideoPlacementSettings AdsRewardedVideoPlacementsController::GetPlacementSettingsResult(
    const std::string& placement, int level) const {
    if (level <= 0)
        throw std::invalid_argument("Not valid level for " + placement);
    const auto& [first, loop, reward] = _remoteRewardsSettings.at(placement);
    const std::size_t index = std::size_t(level - 1);
    if (index < first.size())
        return {first[index], reward};
    // Without this return, the modulo below would divide by zero.
    if (loop.empty())
        return {RewardedVideoShowingAdsState::None, reward};
    // With the default lists of 4 and 2 entries, level 7 has index 6, and (6 - 4) % 2 = 0 gives
    // Rewarded; level 8 gives None.
    return {loop[(index - first.size()) % loop.size()], reward};
}

}
