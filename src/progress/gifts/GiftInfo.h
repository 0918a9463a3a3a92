#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/render/DrawingName.h"
#include "progress/events/GameEventType.h"

#include <vector>

namespace GameFlow {

NAMED_ENUM(GiftType, int, Coins = 0, Chest = 1, Gems = 2, Halloween = 3)
NAMED_ENUM(GiftHeaderType, int, Blue = 0, Orange = 1)

/// The gift for one day.
struct GiftInfo {
    FIELDS(GiftInfo, void, GiftType, RewardValue, SpriteName, HeaderType, IsVisibleRewardText)

    GameFlow::GiftType GiftType = GameFlow::GiftType::Coins;
    /// The amount of the currency. If no weapon is left to upgrade, every gift is this many coins instead.
    int RewardValue = 0;
    engine::DrawingName SpriteName;
    GiftHeaderType HeaderType = GiftHeaderType::Blue;
    bool IsVisibleRewardText = true;
};

// Possible numbers of rows and columns in a window with gifts.
NAMED_ENUM(RowsOrColumns3, int, One = 1, Two = 2, Three = 3)
NAMED_ENUM(RowsOrColumns5, int, One = 1, Two = 2, Three = 3, Four = 4, Five = 5)

/// The daily gifts for some days in a row. After the last gift they start again, except during an event.
struct SequenceFields {
    FIELDS(SequenceFields, void, GameEventType, Info, RowsNum, ColumnsNum)

    /// The event during which the player gets these gifts, or None.
    GameFlow::GameEventType GameEventType = GameFlow::GameEventType::None;
    std::vector<GiftInfo> Info;
    RowsOrColumns3 RowsNum = RowsOrColumns3::Three;
    RowsOrColumns5 ColumnsNum = RowsOrColumns5::Five;
};

}
