#pragma once

#include "foundation/GameFlow.h"
#include "progress/RouletteChestType.h"
#include "progress/RouletteReward.h"

namespace GameFlow {

/// Opens a chest, to look at it and at the windows after it: ./play --show ChestTrial.Coins
class ChestTrial : public Component {
    FIELDS(ChestTrial, Component, chest, count, prize)

public:
    RouletteChestType chest = RouletteChestType::Gold;
    int count = 1;  ///< Number of chests that the player has. Several chests can be opened together.
    RouletteRewardType prize = RouletteRewardType::Weapon5;

    void OnStart() override;
};

}
