#include "ui/battle/WeaponSlot.h"

#include "battle/tanks/Tank.h"
#include "engine/core/Log.h"
#include "foundation/EventsDispatcher.h"
#include "gameflow/VibrationManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/WeaponBarInfo.h"
#include "ui/framework/buttons/SimpleButton.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponSlot)

void WeaponSlot::OnEnable() {
    GetOwner().Find<SimpleButton>()->onClick.Add(this, &WeaponSlot::Click);
}

void WeaponSlot::OnDisable() {
    GetOwner().Find<SimpleButton>()->onClick.Remove(this, &WeaponSlot::Click);
}

void WeaponSlot::Click() {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    EventsDispatcher::Instance().CallWeaponSlotClickEvent(_weaponType);
}

std::string WeaponSlot::GetTile(WeaponType type) {
    const GUIWeapon* record = ContentManager::Instance().GetWeaponByType(type);
    const WeaponPriority priority = record ? record->priority : WeaponPriority::None;
    return priority == WeaponPriority::Epic   ? "button-yellow-normal"
           : priority == WeaponPriority::Rare ? "button-purple-normal"
                                              : "button-blue-normal";
}

void WeaponSlot::Init(const WeaponBarInfo& weapon, const Tank& tank) {
    const GUIWeapon* record = ContentManager::Instance().GetWeaponByType(weapon.type);
    GetOwner().SetActive(record);
    if (!record)
        return Log::Error("WeaponSlot init failed");
    _weaponType = weapon.type;
    tile->SetDrawing(GetTile(_weaponType));
    icon->SetDrawing(record->GetWeaponIconName());
    nameLabel->SetText(record->GetWeaponNameLocalization());
    shootsCount->SetActive(weapon.availableShootsCount > 1);
    shootsCountLabel->SetText(std::to_string(weapon.availableShootsCount));
    newWeaponNotification->SetActive(std::ranges::count(tank.newWeaponTypes, weapon.type) > 0);
    for (std::size_t i = 0; i < levels.size(); ++i)
        levels[i]->SetDrawing(int(i) < weapon.level - 1 ? "pip" : "pip-empty");
}

}
