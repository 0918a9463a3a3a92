/*
 * Turns the loaded weapons of the team on turn into flying projectiles, moves them each step and
 * takes them out once they are done. For bots, AIShoot aims first; SetActiveWeapons then moves the
 * front weapon of each living tank into the shared list, which UpdateWeapon advances. Removal has
 * two stages: a projectile is first marked, and RemoveDone later destroys and erases it. New
 * projectiles wait in the queue until the loop over the list has ended.
 */
#include "battle/match/MatchShot.h"

#include "battle/tanks/Tank.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/terrain/TerrainBase.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/extensions/ArrayExtension.h"
#include "foundation/kinds/LevelType.h"
#include "gameflow/LevelManager.h"

#include <algorithm>
#include <ranges>

namespace GameFlow {

namespace {

// Distance that projectiles may fly beyond leftWeaponBorder and rightWeaponBorder.
constexpr float SideMargin = 300;

// The borders themselves count as outside. Only the sides have a margin: with leftWeaponBorder at
// -500, a projectile is outside from x = -800 on.
bool IsOutside(const Vec3& position, const TerrainBase& ground) {
    return position.x <= ground.leftWeaponBorder - SideMargin ||
           position.x >= ground.rightWeaponBorder + SideMargin || position.y <= ground.downBorder ||
           position.y >= ground.upBorder;
}

}

void MatchShot::SetActiveWeapons(float windVelocity) {
    for (const Ref<Tank>& tank : *_teams.GetCurrentTeam())
        if (tank && tank->IsAlive() && !tank->weapons.empty())
            FireFrom(*tank, windVelocity);
    // Runs only after all tanks have fired, and covers the whole list, including projectiles that
    // were already in it.
    for (const Ref<WeaponGeneral>& weapon : weapons)
        weapon->PrepareBeforeShoot();
}

void MatchShot::FireFrom(Tank& tank, float windVelocity) {
    // Copies the Ref, since the erase below would invalidate a reference to the front element. The
    // caller must make sure that the tank has a weapon.
    const Ref<WeaponGeneral> weapon = tank.weapons.front();
    tank.lastWeaponType = weapon->weaponType;
    // For bots, AIShoot has already set the angle and the speed of the projectile.
    const bool hasAimed = tank.IsAI() && _teams.levelType != LevelType::Multiplayer;
    if (!hasAimed)
        weapon->SetStartMoveParametrs(tank.WeaponAngle, windVelocity, 0, tank.GetWeaponDragRatio());
    tank.SetBarrelAngle(tank.WeaponAngle);
    if (!weapon->musntPlayShotTankAnimation)
        tank.Fire();
    tank.weapons.erase(tank.weapons.begin());
    weapons.push_back(weapon);
}

void MatchShot::AIShoot(Tank& tank, float speed, float angle, float windVelocity) const {
    tank.SetTargetBarrelAngle(angle);
    tank.WeaponAngle = angle;
    tank.SetBarrelAngle(angle);
    if (tank.weapons.empty())
        return;
    WeaponGeneral& weapon = *tank.weapons.front();
    // Stores the speed as a share of the weapon's top speed: 30 of 40 gives 0.75. In multiplayer,
    // FireFrom launches the projectile with this ratio.
    tank.SetWeaponDragRatio(speed / (weapon.GetMaxVelocity() * WeaponGeneral::SCALE));
    tank.GetOverlays().HideWaitAnimation();
    tank.CreateShootingInfo(weapon.GetWeaponName(), false, true);
    // Outside multiplayer the exact speed is passed here, with a ratio of 0, and FireFrom leaves
    // these values alone.
    if (_teams.levelType != LevelType::Multiplayer)
        weapon.SetStartMoveParametrs(angle, windVelocity, speed, 0);
}

void MatchShot::RemoveUsedWeapon(Tank& tank) {
    std::vector<WeaponBarInfo>& bar = tank.availableWeapons;
    // Without a selection, the first weapon of the bar counts as the one that was fired.
    if (!tank.LastSelectedWeaponInfo && !bar.empty()) {
        AccountInfoWeapon& first = tank.LastSelectedWeaponInfo.emplace();
        first.type = bar.front().type;
        first.level = LevelManager::Instance().GetLevelWeaponByType(first.type);
    }
    if (!tank.LastSelectedWeaponInfo)
        return;
    // A reference, so the assignment at the end changes the tank's selection itself.
    WeaponType& selected = tank.LastSelectedWeaponInfo->type;
    const auto used = std::ranges::find_if(
        bar, [&](const WeaponBarInfo& weapon) { return weapon.type == selected && weapon.isRare; });
    // Weapons that are not rare end here and lose no shots.
    if (used == bar.end())
        return;
    // A count of 2 drops to 1 and the weapon stays; a count of 1 drops to 0 and the weapon goes.
    if (--used->availableShootsCount > 0)
        return;
    std::erase(tank.weaponTypes, selected);
    bar.erase(used);
    // If the bar is now empty, the selection keeps the used-up type.
    if (!bar.empty())
        selected = ArrayExtension::RandomObject(bar).type;
}

// Moves all projectiles, from the last to the first, since a projectile may remove others from the list.
void MatchShot::UpdateWeapon(float deltaTime) {
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    for (std::size_t i = weapons.size(); i-- > 0;) {
        if (i >= weapons.size() || !weapons[i])
            continue;
        WeaponGeneral& weapon = *weapons[i];
        weapon.UpdateWeapon(deltaTime);
        if (IsOutside(weapon.GetTransform().GetWorldPosition(), ground))
            Remove(weapon);
    }
    // Must follow the loop, because it erases and appends entries.
    RebuildWeapons();
}

void MatchShot::RebuildWeapons() {
    RemoveDone();
    AddQueued();
}

void MatchShot::RemoveDone() {
    std::erase_if(
        weapons,
        [](const Ref<WeaponGeneral>& weapon) {
            // The predicate also destroys the object that owns a finished projectile, before the
            // entry is erased. Empty entries are just erased.
            if (weapon && weapon->IsNeedDestroy())
                weapon->GetOwner().Destroy();
            return !weapon || weapon->IsNeedDestroy();
        });
}

// Adds the projectiles that were created in this physics step. They fly from the following physics step on.
void MatchShot::AddQueued() {
    // Appends in reverse because UpdateWeapon runs from the back: X with A, B, C queued becomes X,
    // C, B, A, so A moves first.
    weapons.insert(weapons.end(), weaponsAddQueue.rbegin(), weaponsAddQueue.rend());
    weaponsAddQueue.clear();
}

bool MatchShot::IsWeaponCanceled() const {
    if (!weapons.empty())
        return false;
    for (const Ref<Tank>& tank : _teams.tanks)
        if (tank && tank->IsAlive())
            tank->SetReadyForShot(false);
    return true;
}

void MatchShot::Clear() {
    // Brings in the queued projectiles first, so that they are removed too and none starts to fly
    // later.
    AddQueued();
    for (const Ref<WeaponGeneral>& weapon : weapons)
        if (weapon)
            Remove(*weapon);
    RemoveDone();
}

// Removes a projectile. Skips the overrides of SetNeedDestroy, which may delay the projectile's end.
void MatchShot::Remove(WeaponGeneral& weapon) {
    weapon.WeaponGeneral::SetNeedDestroy(true);
}

void MatchShot::OnDownTap() const {
    const Tank* player = _teams.GetPlayerTank();
    const Tank* current = _teams.GetCurrentTank();
    // Taps count only while the player's driver is on turn, except in hot seat.
    if (!player || !current || (player->DriverID != current->DriverID && !_teams.IsHotSeat()))
        return;
    // Loops over a copy, so that a projectile may change the list when it is activated.
    for (const Ref<WeaponGeneral>& weapon : std::vector(weapons))
        if (weapon && weapon->tankOwner.Get() == player && weapon->HaveTapActivation())
            weapon->TapActivity();
}

}
