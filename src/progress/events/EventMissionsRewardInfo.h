#pragma once

#include "engine/core/Type.h"
#include "engine/render/DrawingName.h"
#include "foundation/kinds/EffectType.h"
#include "progress/EventMissionRewardType.h"

namespace GameFlow {

/// A reward on the way of an event.
struct EventMissionsRewardInfo {
    FIELDS(EventMissionsRewardInfo, void, rewardType, rewardValue, barFillForComplete, spriteName,
           isShowOnlySprite, spriteScale, claimEffectType, delayAfterClaim)

    EventMissionRewardType rewardType = EventMissionRewardType::None;
    int rewardValue = 0;
    float barFillForComplete = 1;  ///< How far the player must be, from 0 to 1.
    engine::DrawingName spriteName = {};
    bool isShowOnlySprite = false;
    float spriteScale = 1;
    EffectType claimEffectType = EffectType::None;
    float delayAfterClaim = 0;  ///< Seconds until the next one is paid.
};

}
