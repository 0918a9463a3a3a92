#pragma once

#include "engine/core/Enum.h"
#include "engine/core/Type.h"
#include "engine/render/DrawingName.h"
#include "online/AccountRecords.h"

namespace GameFlow {

NAMED_ENUM(GarageBoxType, int, None = 0, Basic = 1, Silver = 2, Gold = 3, MVP = 4, FourHours = 5)
NAMED_ENUM(GarageBoxState, int, None = 0, Waiting = 1, Timer = 2, Open = 3)

/// A kind of box for the garage. The last two fields come from the server, the others from a template.
struct GarageBoxInfo {
    FIELDS(GarageBoxInfo, void, type, id, kind, boxSpriteName, diamondsCount, rewardCoins, rewardDiamonds)

    GarageBoxType type = GarageBoxType::None;
    int id = 0;  ///< The id by which the server knows this kind of box.
    std::string kind;
    engine::DrawingName boxSpriteName;
    int diamondsCount = 0;  ///< Price in gems for opening the box without waiting.
    // Never read.
    int rewardCoins = 0;
    int rewardDiamonds = 0;

    ChestInfoMessage infoMessage;
    ChestUserInfo chestUserInfo;
};

/// A place in the garage for a box with weapon cards, and the box that stands there.
struct Box {
    GarageBoxState state = GarageBoxState::None;
    GarageBoxInfo info;
};

}
