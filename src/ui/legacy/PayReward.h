#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(EventMissionRewardType)

/// Gives the player coins or gems, and lets them fly from a picture. Returns the effect, which destroys
/// itself. The last three arguments are for analytics, see ProgressManager.
SceneObject* PayReward(EventMissionRewardType type, int amount, SceneObject& picture,
                       const std::string& activityType, const std::string& screenName,
                       const std::string& purchaseId = {});

}
