#pragma once

#include "engine/core/Enum.h"
#include "ui/menu/hangar/NotSequencedTutorial.h"

namespace GameFlow {

DECLARE_ENUM(TankType)
DECLARE_ENUM(WeaponType)

/// A tutorial of the hangar: marks a weapon whose upgrade the player can pay, and its tank.
class UpgradeWeapon : public NotSequencedTutorial {
    FIELDS(UpgradeWeapon, NotSequencedTutorial, delay)

public:
    float delay = 0.5f;  ///< Seconds before the mark appears, or changes with the selected tank.

    void Show() override;
    void Hide() override;
    bool IsStepCompleted() const override;

private:
    Task<> EnableTutorial();
    Task<> OnSelectedTankChanged(TankType type);
    void OnWeaponUpgraded(int level);

    TankType _lowerCostTankType{};
    WeaponType _lowerCostWeaponType{};
};

}
