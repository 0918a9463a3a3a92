#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/render/DrawingName.h"

namespace GameFlow {

DECLARE_ENUM(EffectType)
DECLARE_ENUM(EventMissionRewardType)

/// A reward that the player gets before the target of an event is reached.
struct EventMissionsRewardInfo {
    FIELDS(EventMissionsRewardInfo, void, rewardType, rewardValue, barFillForComplete, spriteName,
           isShowOnlySprite, spriteScale, claimEffectType, delayAfterClaim)

    EventMissionRewardType rewardType{};
    int rewardValue = 0;
    float barFillForComplete = 1;  ///< Share of the target (0 to 1) that this reward needs.
    engine::DrawingName spriteName = {};
    bool isShowOnlySprite = false;
    float spriteScale = 1;
    EffectType claimEffectType{};
    float delayAfterClaim = 0;  ///< Seconds from paying this reward until the next one, for the animation.
};

}
