/*
 * Leads the player to the tank with the cheapest upgrade until one upgrade has been made.
 * Completed earlier tutorials and notifications of the garage start EnableTutorial, which chooses
 * the tank and marks its button. OnSelectedTankChanged then moves the mark as the player looks
 * through the tanks.
 */
#include "ui/menu/hangar/UpgradeTank.h"

#include "foundation/kinds/TankType.h"
#include "progress/GarageChangesHandler.h"
#include "progress/ProgressManager.h"
#include "ui/menu/hangar/HangarPopup.h"
#include "ui/menu/tanks/ScrollViewTanksController.h"

namespace GameFlow {

COMPONENT(UpgradeTank)

bool UpgradeTank::IsStepCompleted() const {
    return ProgressManager::Instance().IsPassedTutorialFirstUpgradeTank;
}

void UpgradeTank::Show() {
    if (IsStepCompleted())
        return;
    const auto enable = [this] { Run(EnableTutorial()); };
    for (const auto& step : stepsForCheckCompleted)
        step->TutorialStateChanged.Add(this, enable);
    GarageChangesHandler& garage = GarageChangesHandler::Instance();
    garage.NotificationsUpdated.Add(this, enable);
    _hangarPopup->TanksScrollView().OnChangeTank.Add(this, &UpgradeTank::OnSelectedTankChanged);
    ProgressManager::OnTankUpgraded.Add(this, &UpgradeTank::OnTankUpgraded);
    // Called after the listeners were added, so that a notification it raises reaches them.
    garage.OnUpdateStatesNotification();
}

void UpgradeTank::Hide() {
    for (const auto& step : stepsForCheckCompleted)
        step->TutorialStateChanged.RemoveAll(this);
    GarageChangesHandler::Instance().NotificationsUpdated.RemoveAll(this);
    _hangarPopup->TanksScrollView().OnChangeTank.RemoveAll(this);
    ProgressManager::OnTankUpgraded.RemoveAll(this);
}

Task<> UpgradeTank::EnableTutorial() {
    const auto cheapest = GarageChangesHandler::Instance().CheckLowCostTankUpgrade();
    if (!CanShow() || !cheapest)
        co_return;
    co_await Seconds(delay);
    // Coins may have been spent during the delay. If the upgrade costs 300 and 200 are left, no
    // button is marked.
    if (ProgressManager::Instance().Coins < cheapest->cost)
        co_return;
    _lowerCostTankType = cheapest->tank;
    // The tutorial may also have been completed during the delay, and then the mark is switched
    // off instead of on.
    _hangarPopup->HighlightTankButton(_lowerCostTankType, !IsStepCompleted());
}

void UpgradeTank::OnSelectedTankChanged(TankType type) {
    if (!CanShow())
        return;
    if (_lowerCostTankType != TankType::None)
        _hangarPopup->HighlightTankButton(_lowerCostTankType, type != _lowerCostTankType);
    // Once the right tank is selected, the effect in the window takes over from the mark on the
    // button.
    _hangarPopup->SetActiveTutorialVfx(type == _lowerCostTankType);
}

// An upgrade of any tank completes the tutorial, not just of the marked one.
void UpgradeTank::OnTankUpgraded(int) {
    ProgressManager::Instance().IsPassedTutorialFirstUpgradeTank = true;
    Complete();
}

}
