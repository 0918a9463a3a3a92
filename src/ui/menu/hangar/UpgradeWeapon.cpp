/*
 * Leads the player to a weapon upgrade by highlighting either the weapon's upgrade button or the
 * button of its tank. Show subscribes to the other tutorials, the list of tanks and the upgrade
 * event, and Hide removes those subscriptions. EnableTutorial stores the target, which
 * OnSelectedTankChanged reads to move the highlight. A weapon upgrade marks the tutorial as
 * passed.
 */
#include "ui/menu/hangar/UpgradeWeapon.h"

#include "foundation/kinds/TankType.h"
#include "progress/GarageChangesHandler.h"
#include "progress/ProgressManager.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

COMPONENT(UpgradeWeapon)

bool UpgradeWeapon::IsStepCompleted() const {
    return ProgressManager::Instance().IsPassedTutorialUpgradeWeapon;
}

void UpgradeWeapon::Show() {
    if (IsStepCompleted())
        return;
    for (const auto& step : stepsForCheckCompleted)
        step->TutorialStateChanged.Add(
            this, [this] { Run(EnableTutorial()); });
    _hangarPopup->TanksScrollView().OnChangeTank.Add(
        this, [this](TankType type) { Run(OnSelectedTankChanged(type)); });
    ProgressManager::OnWeaponUpgraded.Add(this, &UpgradeWeapon::OnWeaponUpgraded);
    // Comes last, so that anything it sets off finds the handlers above in place.
    GarageChangesHandler::Instance().OnUpdateStatesNotification();
}

void UpgradeWeapon::Hide() {
    for (const auto& step : stepsForCheckCompleted)
        step->TutorialStateChanged.RemoveAll(this);
    _hangarPopup->TanksScrollView().OnChangeTank.RemoveAll(this);
    ProgressManager::OnWeaponUpgraded.RemoveAll(this);
}

Task<> UpgradeWeapon::EnableTutorial() {
    const auto cheapest = GarageChangesHandler::Instance().CheckLowCostWeaponUpgrade();
    if (!CanShow() || !cheapest)
        co_return;
    co_await Seconds(delay);
    // Coins can be spent during the delay, so the balance is compared after it. If the upgrade
    // costs 500 and 450 coins are left, no target is stored and nothing is marked.
    if (ProgressManager::Instance().Coins < cheapest->cost)
        co_return;
    _lowerCostTankType = cheapest->tank;
    _lowerCostWeaponType = cheapest->weapon;
    _hangarPopup->HighlightWeaponUpgradeButton(_lowerCostWeaponType);
}

Task<> UpgradeWeapon::OnSelectedTankChanged(TankType type) {
    if (!CanShow())
        co_return;
    co_await Seconds(delay);
    // With the target's tank selected, its weapon is in view, so the highlight moves from the
    // tank's button to the weapon's.
    if (_lowerCostTankType == type) {
        _hangarPopup->DisableTankButtonHighlighting();
        _hangarPopup->HighlightWeaponUpgradeButton(_lowerCostWeaponType);
        co_return;
    }
    // Removes the mark from the row, which now shows a weapon of another tank.
    _hangarPopup->DisableWeaponUpgradeHighlighting();
    if (_lowerCostTankType != TankType::None)
        _hangarPopup->HighlightTankButton(_lowerCostTankType, true);
    else
        _hangarPopup->DisableTankButtonHighlighting();
}

void UpgradeWeapon::OnWeaponUpgraded(int) {
    ProgressManager::Instance().IsPassedTutorialUpgradeWeapon = true;
    Complete();
}

}
