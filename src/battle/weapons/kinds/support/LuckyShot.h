#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// A weapon that becomes a different one, chosen at random, as soon as it is loaded.
class LuckyShot : public WeaponGeneral {
    FIELDS(LuckyShot, WeaponGeneral, possibleWeapons)

public:
    std::vector<WeaponType> possibleWeapons;

    std::string GetWeaponName() const override { return _weaponName; }
    void OnCreate() override;
    void AfterInstantiateAction() override;

private:
    WeaponType _currentWeaponType{};
    std::string _weaponName;
};

}
