/*
 * Adds up the damage of a round per shooter and shows it as a list when HandleRoundDamageInfo is
 * called. Until then hits only gather in a private list, which showing empties for the next round.
 * The rows disappear again as soon as a team's targeting state ends.
 */
#include "ui/battle/SharingDamageInfo.h"

#include "battle/AchivementInfo.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "ui/battle/TankInfo.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(SharingDamageInfo)

void SharingDamageInfo::OnEnable() {
    rows->GetOwner().SetActive(false);
    Level::OnApplyHit.Add(this, &SharingDamageInfo::Level_OnApplyHit);
    Level::OnLevelStateChanged.Add(this, &SharingDamageInfo::Level_OnLevelStateChanged);
}

void SharingDamageInfo::OnDisable() {
    Level::OnApplyHit.Remove(this, &SharingDamageInfo::Level_OnApplyHit);
    Level::OnLevelStateChanged.Remove(this, &SharingDamageInfo::Level_OnLevelStateChanged);
}

// A falling stone belongs to nobody, but it ends what was shown before.
void SharingDamageInfo::Level_OnApplyHit(const AchivementInfo& hit) {
    _wasHit = true;
    const Ref<Tank>& owner = hit.damageInfo.ownerTank;
    if (!owner)
        return;
    // One row for each tank: hits of 20 and 15 by the same owner read 35. The weapon shown is that
    // of the tank's first hit in the round.
    auto record = std::ranges::find(_playersRoundInfoDamage, owner, &PlayersDamageInfo::tank);
    if (record == _playersRoundInfoDamage.end())
        record = _playersRoundInfoDamage.insert(
            record, {.tank = owner, .name = TankInfo::GetName(*owner), .weapon = hit.damageInfo.weaponType});
    record->damages += hit.damageHealthPoints;
}

void SharingDamageInfo::HandleRoundDamageInfo() {
    // Without a hit the earlier rows stay as they are. A hit that has no owner still gets past
    // this, and the list is then shown empty.
    if (!std::exchange(_wasHit, false))
        return;
    rows->GetOwner().SetActive(true);
    rows->Show(std::exchange(_playersRoundInfoDamage, {}),
               [](SceneObject& row, const PlayersDamageInfo& record) {
                   row.FindChild("Name")->Find<Text>()->SetText(record.name);
                   row.FindChild("Damage")->Find<Text>()->SetText(std::to_string(record.damages));
                   const GUIWeapon* weapon = ContentManager::Instance().GetWeaponByType(record.weapon);
                   // A weapon without a record hides its icon, since rows may carry one from
                   // before.
                   row.FindChild("Weapon")->SetActive(weapon);
                   if (weapon)
                       row.FindChild("Weapon")->Find<Sprite>()->SetDrawing(weapon->GetWeaponIconName());
               });
}

void SharingDamageInfo::Level_OnLevelStateChanged(LevelState, LevelState previous) {
    if (previous == LevelState::FirstTeamTargeting || previous == LevelState::SecondTeamTargeting)
        rows->GetOwner().SetActive(false);
}

}
