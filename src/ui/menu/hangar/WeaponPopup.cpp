#include "ui/menu/hangar/WeaponPopup.h"

#include "battle/weapons/base/WeaponLevelGain.h"
#include "foundation/LocalizationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/chests/UpgradeCard.h"

namespace GameFlow {

COMPONENT(WeaponPopup)

void WeaponPopup::Show(const WeaponInfo& weapon, TankType tank) {
    const ContentManager& content = ContentManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    const GUIWeapon& about = *content.GetWeaponByType(weapon.weaponType);
    Popup::Show(AnalyticsKeys::PopupShowReasonOpenHangar);
    SetHeaderText(about.GetWeaponNameLocalization());
    card->Show(about, 0);
    description->SetText(about.GetWeaponDescriptionLocalization());
    const std::string more = DescribeGain(weapon.weaponType, progress.GetWeaponLevel(weapon.weaponType) + 1);
    nextStar->SetActive(!more.empty());
    gain->SetText(LocalizationManager::LocalizedFormat("ui.hangar.gain.next", {more}));
    offer->SetActive(progress.GetTankLevel(tank) < weapon.minTankLevel);
    medal->SetDrawing(content.GetRankIconByLevel(weapon.minTankLevel));
}

std::string WeaponPopup::DescribeGain(WeaponType weapon, int level) {
    const WeaponLevelGain gain = WeaponLevelGain::Find(weapon, level);
    return gain.pieces
               ? LocalizationManager::LocalizedFormat("ui.hangar.gain.pieces", {std::to_string(gain.pieces)})
           : gain.percent
               ? LocalizationManager::LocalizedFormat("ui.hangar.gain.damage", {std::to_string(gain.percent)})
               : "";
}

}
