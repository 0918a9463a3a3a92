#pragma once

#include "foundation/GameFlow.h"
#include "progress/RouletteChestType.h"
#include "progress/RouletteReward.h"

namespace GameFlow {

/// Lets one look at a chest and what comes after it: ./play --show ChestTrial.Coins
class ChestTrial : public Component {
    FIELDS(ChestTrial, Component, chest, count, prize)

public:
    RouletteChestType chest = RouletteChestType::Gold;
    int count = 1;  ///< Whoever has several can open them at once.
    RouletteRewardType prize = RouletteRewardType::Weapon5;

    void OnStart() override;
};

}
