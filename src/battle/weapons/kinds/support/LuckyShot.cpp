#include "battle/weapons/kinds/support/LuckyShot.h"

#include "battle/Level.h"
#include "battle/MatchRandom.h"
#include "battle/terrain/MovementsPhysics.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"

namespace GameFlow {

COMPONENT(LuckyShot)

// Outside of a match, for pictures, there is no luck.
void LuckyShot::OnCreate() {
    WeaponGeneral::OnCreate();
    if (possibleWeapons.empty() || !LevelManager::Instance().GetLevel())
        return;
    _drawn = possibleWeapons[std::size_t(GetLevel().GetRandom().Next(int(possibleWeapons.size())))];
    _weaponName = CharacterManager::Instance().WeaponByType(_drawn)->GetWeaponName();
}

void LuckyShot::AfterInstantiateAction() {
    WeaponGeneral::AfterInstantiateAction();
    weaponType = _drawn;
}

// It flies from where it has come out, as if it had been fired itself.
void LuckyShot::StartMovingAction() {
    WeaponGeneral::StartMovingAction();
    const MovementsPhysics& flight = *GetMovementsPhysics();
    WeaponGeneral& weapon = Emit(*CharacterManager::Instance().WeaponByType(_drawn), GetPosition(), 1);
    weapon.ParentWeapon = nullptr;
    weapon.SetStartMoveParametrs(GetStartVelocityAngle(), flight.WindVelocity, 0, flight.VelocityRatio);
    SetNeedDestroy();
}

}
