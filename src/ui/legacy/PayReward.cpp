/*
 * Credits coins or gems through ProgressManager, then plays the matching effect from the picture
 * and returns its object. Another reward type throws before anything is credited.
 */
#include "ui/legacy/PayReward.h"

#include "battle/EffectManager.h"
#include "foundation/kinds/EffectType.h"
#include "progress/EventMissionRewardType.h"
#include "progress/ProgressManager.h"

namespace GameFlow {

SceneObject* PayReward(EventMissionRewardType type, int amount, SceneObject& picture,
                       const std::string& activityType, const std::string& screenName,
                       const std::string& purchaseId) {
    constexpr float EffectSeconds = 2;
    const bool isGems = type == EventMissionRewardType::Gems;
    if (!isGems && type != EventMissionRewardType::Coins)
        throw std::invalid_argument("PayReward can only give coins or gems, not " +
                                    std::string(NameOf(type)));
    // Both methods take the same arguments, so a member pointer picks one and a single call serves
    // both currencies.
    const auto add = isGems ? &ProgressManager::AddGems : &ProgressManager::AddCoins;
    (ProgressManager::Instance().*add)(amount, activityType, screenName, purchaseId, 0);
    return EffectManager::Instance().PlayEffectWith(
        isGems ? EffectType::BuyGems : EffectType::DailyChooseCoins, picture, {}, EffectSeconds);
}

}
