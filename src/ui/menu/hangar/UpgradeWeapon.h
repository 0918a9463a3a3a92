#pragma once

#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "ui/menu/hangar/NotSequencedTutorial.h"

namespace GameFlow {

/// Points at the weapon whose next level costs the least, and at its tank.
class UpgradeWeapon : public NotSequencedTutorial {
    FIELDS(UpgradeWeapon, NotSequencedTutorial, delay)

public:
    float delay = 0.5f;

    void Show() override;
    void Hide() override;
    bool IsStepCompleted() const override;

private:
    Task<> EnableTutorial();
    Task<> OnSelectedTankChanged(TankType type);
    void OnWeaponUpgraded(int level);

    TankType _lowerCostTankType = TankType::None;
    WeaponType _lowerCostWeaponType = WeaponType::None;
};

}
