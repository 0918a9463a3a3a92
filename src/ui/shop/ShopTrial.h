#pragma once

#include "foundation/GameFlow.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

/// Opens the shop as it is in the game, with offers and counters: ./play --show ShopTrial.Cards
class ShopTrial : public Component {
    FIELDS(ShopTrial, Component, tab)

public:
    ShopTabType tab = ShopTabType::Chest;

    void OnStart() override;
};

}
