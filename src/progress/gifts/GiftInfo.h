#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/render/DrawingName.h"
#include "progress/events/GameEventType.h"

#include <vector>

namespace GameFlow {

NAMED_ENUM(GiftType, int, Coins = 0, Chest = 1, Gems = 2, Halloween = 3)
NAMED_ENUM(GiftHeaderType, int, Blue = 0, Orange = 1)

/// What the player gets on one day.
struct GiftInfo {
    FIELDS(GiftInfo, void, GiftType, RewardValue, SpriteName, HeaderType, IsVisibleRewardText)

    GameFlow::GiftType GiftType = GameFlow::GiftType::Coins;
    int RewardValue = 0;  ///< Of a chest: the coins instead when there is nothing left to upgrade.
    engine::DrawingName SpriteName;
    GiftHeaderType HeaderType = GiftHeaderType::Blue;
    bool IsVisibleRewardText = true;
};

// How wide and high a window of gifts can be.
NAMED_ENUM(RowsOrColumns3, int, One = 1, Two = 2, Three = 3)
NAMED_ENUM(RowsOrColumns5, int, One = 1, Two = 2, Three = 3, Four = 4, Five = 5)

/// The gifts of some days, one after the other and then from the beginning.
struct SequenceFields {
    FIELDS(SequenceFields, void, GameEventType, Info, RowsNum, ColumnsNum)

    GameFlow::GameEventType GameEventType = GameFlow::GameEventType::None;  ///< While that event runs.
    std::vector<GiftInfo> Info;
    RowsOrColumns3 RowsNum = RowsOrColumns3::Three;
    RowsOrColumns5 ColumnsNum = RowsOrColumns5::Five;
};

}
