/*
 * Shows one weapon in a slot and reports clicks on it. Init looks up the weapon's record, keeps it
 * and fills the widgets from it; the click handler later takes the type from the same record. A
 * slot without a record is switched off, so a click needs an Init that found its weapon.
 */
#include "ui/battle/WeaponSlot.h"

#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "engine/container/SignalBus.h"
#include "engine/core/Log.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/Signals.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/VibrationManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(WeaponSlot)

void WeaponSlot::OnEnable() {
    Listen(weaponSlotButton->OnClick, &WeaponSlot::WeaponSlotButton_OnClick);
}

void WeaponSlot::OnStart() {
    SetActiveTutorial(false);
}

void WeaponSlot::SetActiveTutorial(bool active) {
    tutorialAnimation->SetActive(active);
    const float scale = active ? 1.12f : 1;
    GetTransform().SetScale({scale, scale, 1});
}

void WeaponSlot::WeaponSlotButton_OnClick(Button&) {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    SoundManager::Instance().PlayAudioWithKey("BUTTON_CLICK");
    EventsDispatcher::Instance().CallWeaponSlotClickEvent(_cachedWeaponInfo->type);
    if (_signalBus && LevelManager::Instance().currentLevelType == LevelType::LevelTutorial)
        _signalBus->Fire(WeaponChangedSignal{});
}

std::string WeaponSlot::GetLook(WeaponType type) {
    const GUIWeapon* record = ContentManager::Instance().GetWeaponByType(type);
    const WeaponPriority priority = record ? record->priority : WeaponPriority::None;
    // Other priorities, and weapons without a record, get blue.
    return priority == WeaponPriority::Epic ? "yellow" : priority == WeaponPriority::Rare ? "purple" : "blue";
}

void WeaponSlot::Init(WeaponType type, int availableShootsCount, int levelWeapon) {
    _cachedWeaponInfo = ContentManager::Instance().GetWeaponByType(type);
    GetOwner().SetActive(_cachedWeaponInfo);
    if (!_cachedWeaponInfo) {
        // None is a valid way to empty a slot and stays silent. Other types without a record are
        // logged.
        if (type != WeaponType::None)
            Log::Error("WeaponSlot init failed");
        return;
    }
    weaponSlotButton->SetLook(GetLook(type));
    weaponIconSprite->SetDrawing(ContentManager::Instance().GetWeaponSpriteByType(type));
    weaponNameLabel->SetText(_cachedWeaponInfo->GetWeaponNameLocalization());
    for (std::size_t i = 0; i < weaponLevelSprites.size(); ++i)
        weaponLevelSprites[i]->color = int(i) < levelWeapon ? colorEnable : colorDisable;
    // A single shot is not counted on the slot; the number appears from 2 on.
    shootsCountBackground->SetActive(availableShootsCount > 1);
    shootsCountLabel->SetText("X " + std::to_string(availableShootsCount));
    const Tank* tank = LevelManager::Instance().GetShownTank();
    // Without a shown tank no weapon is marked as new.
    newWeaponNotification->SetActive(tank && std::ranges::count(tank->newWeaponTypes, type) > 0);
}

}
