/*
 * Looks up tank and weapon templates by a name built from the enum value and a suffix, then takes
 * the wanted component from the template's object. The two ByType methods log an error and fall
 * back to a fixed type, while the static ones just report a miss to the caller.
 */
#include "progress/CharacterManager.h"

#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Log.h"
#include "engine/Game.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"

namespace GameFlow {

COMPONENT(CharacterManager)

namespace {

// Type BigShot with kind "Weapon" looks up "BigShotWeapon". The result is null if either the
// template or its component T is missing.
template<typename T, typename Type>
const T* Find(Type type, const char* kind) {
    const SceneObject* found = Game::Get().templates.Find(std::string(NameOf(type)) + kind).GetObject();
    return found ? found->Find<T>() : nullptr;
}

}

const Tank* CharacterManager::TankByType(TankType type) const {
    if (const Tank* tank = Find<Tank>(type, "Tank"))
        return tank;
    Log::Error(type == TankType::None ? "Tank characterType cannot be: None"
                                      : "Missing tank with characterType: " + std::string(NameOf(type)));
    // Still null if the Abrams template is missing too.
    return Find<Tank>(TankType::Abrams, "Tank");
}

const WeaponGeneral* CharacterManager::WeaponByType(WeaponType type) const {
    if (const WeaponGeneral* weapon = Find<WeaponGeneral>(type, "Weapon"))
        return weapon;
    Log::Error("Missing weapon with weaponType: " + std::string(NameOf(type)));
    return Find<WeaponGeneral>(WeaponType::BigShot, "Weapon");
}

Template<WeaponGeneral> CharacterManager::GetWeaponTemplate(WeaponType type) {
    Template<WeaponGeneral> weapon;
    static_cast<AnyTemplate&>(weapon) = Game::Get().templates.Find(std::string(NameOf(type)) + "Weapon");
    return weapon;
}

bool CharacterManager::HasWeapon(WeaponType type) {
    return Find<WeaponGeneral>(type, "Weapon");
}

}
