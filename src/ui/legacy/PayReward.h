#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

DECLARE_ENUM(EventMissionRewardType)

/// Gives the player coins or gems, and lets them fly from a picture: the effect, which takes itself away. The
/// last words are for reports, as in ProgressManager.
SceneObject* PayReward(EventMissionRewardType type, int amount, SceneObject& picture,
                       const std::string& activityType, const std::string& screenName,
                       const std::string& purchaseId = {});

}
