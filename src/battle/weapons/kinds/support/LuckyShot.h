#pragma once

#include "battle/weapons/base/WeaponGeneral.h"

namespace GameFlow {

DECLARE_ENUM(WeaponType)

/// Becomes another weapon as soon as it is loaded, and nobody knows which before.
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
