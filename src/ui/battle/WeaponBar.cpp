#include "ui/battle/WeaponBar.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/EventsDispatcher.h"
#include "gameflow/LevelManager.h"
#include "gameflow/VibrationManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "services/AnalyticsManager.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/framework/AdvancedAnimatedUiWidget.h"
#include "ui/framework/buttons/SimpleButton.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponBar)

Tank* WeaponBar::GetTank() {
    const Level* level = LevelManager::Instance().GetLevel();
    return level ? level->GetCurrentTank() : nullptr;
}

void WeaponBar::OnEnable() {
    weaponSelectButton->onClick.Add(this, &WeaponBar::OpenOrClose);
    weaponsBarBackButton->onClick.Add(this, &WeaponBar::Close);
    EventsDispatcher::Instance().OnWeaponSlotClick.Add(this, &WeaponBar::Choose);
    Tank::OnWeaponChanged.Add(this, &WeaponBar::Tank_OnWeaponChanged);
}

void WeaponBar::OnDisable() {
    weaponSelectButton->onClick.Remove(this, &WeaponBar::OpenOrClose);
    weaponsBarBackButton->onClick.Remove(this, &WeaponBar::Close);
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->OnWeaponSlotClick.Remove(this, &WeaponBar::Choose);
    Tank::OnWeaponChanged.Remove(this, &WeaponBar::Tank_OnWeaponChanged);
}

void WeaponBar::OnStart() {
    weaponsBar->SetActiveWidget(false);
}

void WeaponBar::UpdateButton() {
    const Tank* tank = GetTank();
    if (!tank || !tank->LastSelectedWeaponInfo)
        return;
    const WeaponType type = tank->LastSelectedWeaponInfo->type;
    const auto entry = std::ranges::find(tank->availableWeapons, type, &WeaponBarInfo::type);
    const int shots = entry == tank->availableWeapons.end() ? 0 : entry->availableShootsCount;
    weaponSelectTile->SetDrawing(WeaponSlot::GetTile(type));
    if (const GUIWeapon* record = ContentManager::Instance().GetWeaponByType(type)) {
        weaponIcon->SetDrawing(record->GetWeaponIconName());
        weaponNameLabel->SetText(record->GetWeaponNameLocalization());
    }
    shootsCount->SetActive(shots > 1);
    shootsCountLabel->SetText(std::to_string(shots));
    weaponSelectNotification->SetActive(!tank->newWeaponTypes.empty());
}

void WeaponBar::OpenOrClose() {
    const Tank* tank = GetTank();
    if (!tank || !tank->IsTargetingTank())
        return;
    SetNeedShowWeaponsBar(!_isOpen);
    VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
}

void WeaponBar::SetNeedShowWeaponsBar(bool isOpen) {
    if (std::exchange(_isOpen, isOpen) == isOpen)
        return;
    if (isOpen)
        FillSlots();
    isOpen ? weaponsBar->Show() : weaponsBar->Hide();
    CustomAdvertisingManager::Instance().ShowInterstitial(isOpen ? "Weapon_Switch_Open"
                                                                 : "Weapon_Switch_Close");
}

void WeaponBar::FillSlots() {
    const Tank& tank = *GetTank();
    slots->Show(tank.availableWeapons, [&](SceneObject& slot, const WeaponBarInfo& weapon) {
        slot.Find<WeaponSlot>()->Init(weapon, tank);
    });
}

void WeaponBar::Choose(WeaponType type) {
    Tank* tank = GetTank();
    if (!tank)
        return;
    ChangeWeaponOn(*tank, type);
    if (std::erase(tank->newWeaponTypes, type) > 0)
        tank->playedWeapons.push_back(type);
    Close();
    UpdateButton();
}

void WeaponBar::ChangeWeaponOn(Tank& tank, WeaponType type, int weaponLevel) {
    if (!tank.LastSelectedWeaponInfo || tank.LastSelectedWeaponInfo->type != type)
        AnalyticsManager::Instance().SendEvent(
            "weapon_change", {{"weapon_type", std::string(NameOf(type))},
                              {"weapon_level", ProgressManager::Instance().GetWeaponLevel(type)}});
    const WeaponGeneral* weapon = CharacterManager::Instance().WeaponByType(type);
    if (!weapon)
        return;
    tank.ChangeWeapon(weapon, weaponLevel);
    tank.AngleOnChange(tank.GetWeaponDragRatio(), tank.GetTargetBarrelAngle());
}

}
