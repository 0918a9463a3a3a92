/*
 * Connects the weapon button and the bar of slots with the tank that LevelManager gives as the
 * shown one. Clicks and slot events come in through the listeners, pass to SetNeedShowWeaponsBar
 * or ChangeWeaponOn, and work on that tank. In the other direction, BeginTurn and
 * Tank_OnWeaponChanged read the tank and refresh the button through ShowLoadedWeapon. Lists of
 * weapons reach the slots through InitializeWeaponSlots, where _keepsStartList decides whether the
 * caller's list or the start list is used.
 */
#include "ui/battle/WeaponBar.h"

#include "ads/CustomAdvertisingManager.h"
#include "battle/BonusBox.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/animation/Tween.h"
#include "engine/container/SignalBus.h"
#include "engine/ui/ScrollView.h"
#include "foundation/CustomDebug.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/Signals.h"
#include "foundation/windows/AdvancedAnimatedUiWidget.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUIWeapon.h"
#include "progress/ProgressManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/WeaponSlot.h"
#include "ui/battle/WeaponSlotPool.h"
#include "ui/tutorial/firstmatch/LevelTutorial.h"

#include <algorithm>

namespace GameFlow {

using Parameters = AnalyticsKeys::ParametersKeys;

COMPONENT(WeaponBar)

namespace {

// Null without a level and in a level of another kind, so callers use the result as their test for
// a tutorial.
LevelTutorial* GetTutorial() {
    Level* level = LevelManager::Instance().GetLevel();
    return level ? level->As<LevelTutorial>() : nullptr;
}

}

void WeaponBar::OnEnable() {
    Listen(weaponSelectButton->onClick, &WeaponBar::WeaponSelectButton_OnClick);
    Listen(weaponsBarBackButton->onClick, &WeaponBar::WeaponsBarBackButton_OnClick);
    Listen(EventsDispatcher::Instance().OnWeaponSlotClick, &WeaponBar::EventsDispatcher_OnWeaponSlotClick);
    Listen(Tank::OnWeaponChanged, &WeaponBar::Tank_OnWeaponChanged);
    Listen(BonusBox::OnBonusReceived, &WeaponBar::BonusBox_OnBonusReceived);
    // The mark stays hidden until BeginTurn or a bonus copies the flag of the shown tank to it.
    weaponSelectNotification->SetActive(false);
}

void WeaponBar::OnStart() {
    weaponsBar->SetActiveWidget(false);
    // OfferOnly may already have run. Without this test the opened weapons would replace its list.
    if (!_keepsStartList)
        ShowStartList(ProgressManager::Instance().GetOpenedWeapons());
}

void WeaponBar::OfferOnly(const std::vector<WeaponType>& types) {
    // From here on InitializeWeaponSlots ignores the list it is given, so later turns cannot bring
    // back the weapons of the tanks.
    _keepsStartList = true;
    ShowStartList(types);
}

void WeaponBar::ShowStartList(const std::vector<WeaponType>& types) {
    _startAvailableWeapon.clear();
    for (const WeaponType type : types)
        if (type != WeaponType::None)
            _startAvailableWeapon.emplace_back(type, 0);
    InitializeWeaponSlots(_startAvailableWeapon);
}

void WeaponBar::BeginTurn() {
    const Tank* tank = LevelManager::Instance().GetShownTank();
    if (!tank)
        return;
    weaponSelectNotification->SetActive(tank->ShouldViewWeaponNotification);
    InitializeWeaponSlots(tank->availableWeapons);
    ShowLoadedWeapon(*tank);
}

void WeaponBar::Tank_OnWeaponChanged(Tank& tank) {
    // The signal can concern a tank that is not shown; the button must not take over its weapon.
    if (&tank == LevelManager::Instance().GetShownTank())
        ShowLoadedWeapon(tank);
}

void WeaponBar::ShowLoadedWeapon(const Tank& tank) {
    // The first entry counts as the loaded weapon. If there is none, the button keeps its last
    // look.
    if (tank.weapons.empty() || !tank.weapons.front())
        return;
    const WeaponType type = tank.weapons.front()->weaponType;
    // The exchange stores the new type and returns the old one, so the icon pops up only when the
    // type differs, not at each refresh.
    if (std::exchange(_shownWeapon, type) != type)
        AnimateIcon();
    const auto entry = std::ranges::find(tank.availableWeapons, type, &WeaponBarInfo::type);
    // A weapon that is not in the list counts as 0 shots. The background appears from 2 shots on:
    // 3 shows it, 1 and 0 hide it.
    const int shots = entry == tank.availableWeapons.end() ? 0 : entry->availableShootsCount;
    weaponSelectTile->SetLook(WeaponSlot::GetLook(type));
    SetWeaponIcon(ContentManager::Instance().GetWeaponSpriteByType(type));
    if (const GUIWeapon* record = ContentManager::Instance().GetWeaponByType(type))
        weaponNameLabel->SetText(record->GetWeaponNameLocalization());
    shootsCountBackground->SetActive(shots > 1);
    shootsCountLabel->SetText(std::to_string(shots));
}

void WeaponBar::AnimateIcon() const {
    SceneObject& icon = weaponIcon->GetOwner();
    // The icon must start at zero for the tween to grow it. OutBack overshoots the full size a
    // little before it settles.
    icon.transform.SetScale({0, 0, 1});
    Tween(icon).Scale(1, 0.35s).Ease(engine::OutBack);
}

void WeaponBar::BonusBox_OnBonusReceived(const std::string& driverId, const std::vector<WeaponBarInfo>&,
                                         BonusType type) {
    Tank* tank = LevelManager::Instance().GetShownTank();
    if (!tank)
        return;
    // The flag is kept on the tank rather than here, so it lasts over turns until
    // SetNeedShowWeaponsBar opens the bar for that tank.
    if (type == BonusType::Weapon && driverId == tank->DriverID)
        tank->ShouldViewWeaponNotification = true;
    weaponSelectNotification->SetActive(tank->ShouldViewWeaponNotification);
}

void WeaponBar::WeaponSelectButton_OnClick() {
    if (_signalBus && ProgressManager::Instance().GetBattleCount() == 0)
        _signalBus->Fire(ClickChangeWeaponSignal{});
    const Tank* tank = LevelManager::Instance().GetShownTank();
    // The null test has to come first, as the other two conditions use the tank.
    if (!tank || !BattleTouches::CheckOnPossobilityTankController(*tank) || !tank->IsTargetingTank())
        return;
    SetNeedShowWeaponsBar(true);
    VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    if (LevelTutorial* tutorial = GetTutorial())
        tutorial->WeaponSelectOpen();
}

void WeaponBar::SetNeedShowWeaponsBar(bool isOpen) {
    // A repeated request for the same state ends here, so the bar is not animated again and no
    // second advertisement is asked for.
    if (std::exchange(_isNeedShowWeaponsBar, isOpen) == isOpen)
        return;
    if (Tank* tank = isOpen ? LevelManager::Instance().GetShownTank() : nullptr) {
        weaponsBar->Show();
        InitializeWeaponSlots(tank->availableWeapons);
        // The list scrolls back to its start only for another tank than last time. The same tank
        // finds the bar where it was left.
        if (std::exchange(_lastTank, tank) != tank)
            slotPool->GetOwner().GetInParents<engine::ScrollView>().SetScroll(0);
        tank->ShouldViewWeaponNotification = false;
        weaponSelectNotification->SetActive(false);
        weaponNameLabel->GetOwner().SetActive(false);  // Long names would stick out beside the bar.
    } else {
        weaponsBar->Hide();
        weaponNameLabel->GetOwner().SetActive(true);
    }
    CustomAdvertisingManager::Instance().ShowInterstitial(isOpen ? openPlacement : closePlacement);
}

void WeaponBar::InitializeWeaponSlots(const std::vector<WeaponBarInfo>& inWeaponTypes) {
    const std::vector<WeaponBarInfo>& weapons = _keepsStartList ? _startAvailableWeapon : inWeaponTypes;
    // Runs over the longer of the two lists. With 3 weapons and 5 slots, slots 3 and 4 are hidden.
    // With 5 weapons and 3 slots, a slot is added at i = 3 and another at i = 4, as the size is
    // read anew in each round.
    for (std::size_t i = 0; i < std::max(weapons.size(), WeaponSlots.size()); ++i) {
        if (i == WeaponSlots.size())
            WeaponSlots.emplace_back(slotPool->Get());
        WeaponSlots[i]->GetOwner().SetActive(i < weapons.size());
    }
    // Comes after the loop that switches slots on, because Init switches a slot off again if its
    // weapon is unknown. Level 1 lights no mark, level 3 lights two.
    for (std::size_t i = 0; i < weapons.size(); ++i)
        WeaponSlots[i]->Init(weapons[i].type, weapons[i].availableShootsCount, weapons[i].level - 1);
}

void WeaponBar::EventsDispatcher_OnWeaponSlotClick(WeaponType type) {
    if (_signalBus && !ProgressManager::Instance().IsPassedFistMatchTutorial)
        _signalBus->Fire(WeaponChangedSignal{type});
    Tank* tank = LevelManager::Instance().GetShownTank();
    if (!tank)
        return;
    ChangeWeaponOn(*tank, type);
    // The erase returns how many entries it removed, so a new weapon moves to playedWeapons at its
    // first choice and is not added again later.
    if (std::erase(tank->newWeaponTypes, type) > 0)
        tank->playedWeapons.push_back(type);
    // In a tutorial level the bar stays open after a choice.
    if (!GetTutorial())
        SetNeedShowWeaponsBar(false);
}

void WeaponBar::WeaponsBarBackButton_OnClick() {
    constexpr TutorialState Choosing = TutorialState::_09_SecondTutorialChooseWeapon;
    if (LevelTutorial* tutorial = GetTutorial(); tutorial && tutorial->GetCurrentTutorialState() == Choosing)
        tutorial->SetCurrentTutorialState(Choosing);
    SetNeedShowWeaponsBar(false);
    // The slots remain in WeaponSlots; InitializeWeaponSlots switches them on again at the next
    // opening.
    slotPool->HideAll();
}

void WeaponBar::ChangeWeaponOn(Tank& tank, WeaponType weaponType, int weaponLevel) {
    // Choosing the last selected weapon again sends no event. The reported level comes from
    // ProgressManager, not from weaponLevel.
    if (!tank.LastSelectedWeaponInfo || tank.LastSelectedWeaponInfo->type != weaponType)
        AnalyticsManager::Instance().SendEvent(
            AnalyticsKeys::WEAPON_CHANGE,
            {{Parameters::WEAPON_TYPE, std::string(NameOf(weaponType))},
             {Parameters::WEAPON_LEVEL, ProgressManager::Instance().GetWeaponLevel(weaponType)}});
    const WeaponGeneral* weapon = CharacterManager::Instance().WeaponByType(weaponType);
    // Without a weapon the tank keeps the one it has.
    if (!weapon)
        return CustomDebug::LogWarning("WEAPON IS NULL");
    tank.ChangeWeapon(weapon, weaponLevel);
    // The ratio and the angle are read after the change, so the level gets the values that the
    // tank has with its new weapon.
    LevelManager::Instance().GetLevel()->OnDragWeapon(tank.GetWeaponDragRatio(), tank.GetTargetBarrelAngle());
}

}
