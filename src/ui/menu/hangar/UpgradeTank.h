#pragma once

#include "engine/core/Enum.h"
#include "ui/menu/hangar/NotSequencedTutorial.h"

namespace GameFlow {

DECLARE_ENUM(TankType)

/// A tutorial of the hangar: marks the tank with the cheapest upgrade that the player can pay.
class UpgradeTank : public NotSequencedTutorial {
    FIELDS(UpgradeTank, NotSequencedTutorial, delay)

public:
    float delay = 0.5f;  ///< Seconds before the mark appears.

    void Show() override;
    void Hide() override;
    bool IsStepCompleted() const override;

private:
    Task<> EnableTutorial();
    void OnSelectedTankChanged(TankType type);
    void OnTankUpgraded(int level);

    TankType _lowerCostTankType{};
};

}
