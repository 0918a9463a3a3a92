#pragma once

#include "foundation/kinds/TankType.h"
#include "ui/menu/hangar/NotSequencedTutorial.h"

namespace GameFlow {

/// A tutorial of the hangar: shows the player the second tank as soon as there are enough coins for it.
class BuyTank : public NotSequencedTutorial {
    FIELDS(BuyTank, NotSequencedTutorial, tankTypeForBuy)

public:
    TankType tankTypeForBuy = TankType::Koalitsia;

    void Show() override;
    void Hide() override;
    bool IsStepCompleted() const override;

private:
    void OnSelectedTankChanged(TankType type);
    void OnTankPurchased(TankType type);
};

}
