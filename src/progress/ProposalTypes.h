#pragma once

#include "engine/core/Enum.h"

namespace GameFlow {

/// What the menu can offer to the player.
NAMED_ENUM(ProposalType, int, None = 0, DailyGift = 1, TimerChest = 2, ChestOfCoins = 4, DailyChest = 6,
           VideoChest = 7, AvailableChests = 8, ChestShop = 9, Cards = 10, DailyGiftHalloween = 12)

/// Windows that may interrupt the player between two matches.
NAMED_ENUM(ProposalPopupType, int, None = 0, Rate = 1, Notifications = 4, InstagramFirst = 6,
           InstagramSecond = 7, Invite = 8, OfferWall = 9, DailyMission = 10)

/// Says whether the chest that the menu offers to the player is opening (Open) or not (None).
NAMED_ENUM(ProposalState, int, None = 0, Open = 1)

}
