/*
 * Finds the templates of tanks and weapons by a linear search through the lists of the component.
 */
#include "battle/tanks/SkinManager.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"

#include <stdexcept>

namespace GameFlow {

COMPONENT(SkinManager)

const Tank& SkinManager::TankByType(TankType type) const {
    // The first entry of a type wins, so later duplicates have no effect. Its template must be
    // set.
    for (const TankSkinData& skin : tankSkinData)
        if (skin.tankType == type)
            return *skin.tankSkinTemplate;
    throw std::out_of_range("Missing tank with type: " + std::string(NameOf(type)));
}

const WeaponGeneral& SkinManager::WeaponByType(WeaponType type) const {
    for (const Template<WeaponGeneral>& weapon : weaponsTemplates)
        if (weapon->weaponType == type)
            return *weapon;
    throw std::out_of_range("Missing weapon with type: " + std::string(NameOf(type)));
}

}
