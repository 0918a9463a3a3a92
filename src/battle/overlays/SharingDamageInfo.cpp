/*
 * Sums up the hits of a shot by the driver who fired, and shows the sums as rows of a list.
 * Reported hits go through Count into one record per driver, and HandleRoundDamageInfo decides at
 * the end of the shot whether the list appears. The flag _wasHit links the two: a hit sets it, and
 * the end of the shot resets it. Leaving a targeting state hides the list but keeps the records.
 */
#include "battle/overlays/SharingDamageInfo.h"

#include "battle/AchivementInfo.h"
#include "battle/Level.h"
#include "battle/match/RoundHalfToEven.h"
#include "battle/overlays/TankInfo.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/WeaponOnTerrainInfo.h"
#include "foundation/kinds/LevelState.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(SharingDamageInfo)

namespace {

// A weapon that the ContentManager doesn't find by its type falls back on the icon of the terrain
// weapon, if the hit has one.
std::string GetIconName(const AchivementInfo& hit) {
    if (const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(hit.damageInfo.weaponType))
        return weapon->GetWeaponIconName();
    return hit.terrainWeaponInfo ? hit.terrainWeaponInfo->iconSpriteName : "";
}

void ShowRecord(SceneObject& row, const PlayersDamageInfo& record) {
    const Tank* tank = LevelManager::Instance().GetLevel()->GetTankByID(record.driverID);
    // The record holds only an id, so a row whose tank is no longer found is hidden.
    row.SetActive(tank);
    if (!tank)
        return;
    const TankInfo* info = tank->GetOverlays().GetTankInfo();
    Text& name = row.FindChild("Name")->Get<Text>();
    name.SetText(info ? info->GetNickName() : "");
    if (info)
        name.color = info->frontHealthBar->color;
    row.FindChild("Weapon")->SetActive(!record.weaponIconName.empty());
    if (!record.weaponIconName.empty())
        row.FindChild("Weapon")->Get<Sprite>().SetDrawing(record.weaponIconName);
    row.FindChild("Damage")->Get<Text>().SetText(std::to_string(RoundHalfToEven(record.damages)));
}

}

void SharingDamageInfo::OnEnable() {
    playersDamageInfoCells->GetOwner().SetActive(false);
    Listen(Level::OnApplyHit, &SharingDamageInfo::Level_OnApplyHit);
    Listen(Level::OnLevelStateChanged, &SharingDamageInfo::Level_OnLevelStateChanged);
}

// Adds a hit to the table of damage. The first hit of a new shot starts a new table. But the hit that decides
// a match is reported after the end of its shot, and still belongs to the old table.
void SharingDamageInfo::Level_OnApplyHit(const AchivementInfo& hit) {
    const bool isDecided =
        LevelManager::Instance().GetLevel()->GetCurrentLevelState() == LevelState::PreFinish;
    if (!std::exchange(_wasHit, true) && !isDecided)
        _playersRoundInfoDamage.clear();
    if (hit.damageInfo.ownerTank)
        Count(hit);
    if (isDecided)
        Show();
}

void SharingDamageInfo::Count(const AchivementInfo& hit) {
    const std::string& driver = hit.damageInfo.ownerTank->DriverID;
    auto record = std::ranges::find(_playersRoundInfoDamage, driver, &PlayersDamageInfo::driverID);
    // Insertion can move the records in memory, so the iterator is replaced by the returned one.
    // Hits of 30 by A, 10 by B and 5 by A give the rows A 35 and B 10.
    if (record == _playersRoundInfoDamage.end())
        record =
            _playersRoundInfoDamage.insert(record, {.driverID = driver, .weaponIconName = GetIconName(hit)});
    record->damages += float(hit.damageHealthPoints);
    if (!hit.damagedTank)
        return;
    record->damageToTank[hit.damagedTank->DriverID] += float(hit.damageHealthPoints);
    if (hit.type == AchivementType::TankDeath)
        record->killedTanksId.push_back(hit.damagedTank->DriverID);
}

void SharingDamageInfo::HandleRoundDamageInfo() {
    // After a shot with hits the records stay, because the deciding hit may still be added to
    // them. After a shot without hits they go, or that hit would be added to older damage.
    if (std::exchange(_wasHit, false))
        Show();
    else
        _playersRoundInfoDamage.clear();
}

void SharingDamageInfo::Show() {
    playersDamageInfoCells->GetOwner().SetActive(true);
    playersDamageInfoCells->Show(_playersRoundInfoDamage, ShowRecord);
}

void SharingDamageInfo::Level_OnLevelStateChanged(LevelState, LevelState previous) {
    if (IsTargetingState(previous))
        playersDamageInfoCells->GetOwner().SetActive(false);
}

}
