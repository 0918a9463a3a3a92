/*
 * Adds marks for purchases and upgrades, and selection by swipe, to the common list of tanks.
 * GarageChangesHandler reports changes by tank type, and UpdateNotification then asks it for the
 * current state of that tank. Clicks, swipes and refreshes all end in OnSelectTank, which moves
 * the hangar's own selection mark.
 */
#include "ui/menu/tanks/HangarScrollViewTanksController.h"

#include "foundation/kinds/TankType.h"
#include "progress/ContentManager.h"
#include "progress/GarageChangesHandler.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "ui/menu/hangar/HangarButtonTank.h"
#include "ui/menu/tanks/HangarButtonTankController.h"

#include <vector>

namespace GameFlow {

COMPONENT(HangarScrollViewTanksController)

void HangarScrollViewTanksController::OnStart() {
    // Creates the buttons and their lock state, both of which UpdateNotification needs.
    ScrollViewTanksController::OnStart();
    for (const auto& [type, button] : TankButtons())
        UpdateNotification(type);
}

void HangarScrollViewTanksController::OnEnable() {
    Listen(hangarButtonTank->OnDragButton, &HangarScrollViewTanksController::TouchButtonTank);
    GarageChangesHandler& garage = GarageChangesHandler::Instance();
    const auto update = [this](TankType type, bool) { UpdateNotification(type); };
    Listen(garage.UpdateStatesNotificationBuyTank, update);
    Listen(garage.UpdateStatesNotificationUpgradeTank, update);
}

void HangarScrollViewTanksController::UpdateNotification(TankType type) const {
    const GarageChangesHandler& garage = GarageChangesHandler::Instance();
    // Tanks without a button, such as unique ones, are skipped.
    if (auto* button = FindButton<HangarButtonTankController>(type))
        button->SetStateNotificationObject(garage.CheckNotificationBuyTank(type) ||
                                           garage.CheckNotificationUpgradeTank(type));
}

// New players first see Koalitsia, which they can buy soon.
void HangarScrollViewTanksController::SelectDefaultTank() {
    if (ProgressManager::Instance().IsFirstOpenHangar())
        Select(TankType::Koalitsia);
    else
        ScrollViewTanksController::SelectDefaultTank();
}

void HangarScrollViewTanksController::OnSelectTank(BaseButtonTankController& baseButton, TankType tankType) {
    // A copy, not a reference: the base method replaces the current button, and the comparison
    // below needs the old one.
    const Ref<BaseButtonTankController> before = GetCurrentButtonTank();
    if (before)
        dynamic_cast<HangarButtonTankController&>(*before).SetStateSelectObject(false);
    ScrollViewTanksController::OnSelectTank(baseButton, tankType);
    auto& button = dynamic_cast<HangarButtonTankController&>(baseButton);
    button.SetStateSelectObject(IsOpenTank(tankType));
    // Selecting the same button again, as UpdateViewTanks does, plays no animation.
    if (before != baseButton)
        Tween(*button.selectObject).Scale(1.8f, 0.12s).Scale(1, 0.3s).Ease(engine::OutBack);
}

void HangarScrollViewTanksController::UpdateViewTanks() {
    ScrollViewTanksController::UpdateViewTanks();
    // A purchase removes the lock, so the mark may have to change from sale to upgrade.
    UpdateNotification(GetCurrentSelectTankType());
    // The refresh above cleared the selection background, and this brings it back.
    Select(GetCurrentSelectTankType());
}

void HangarScrollViewTanksController::TouchButtonTank(bool isSwipe, bool moveRight) {
    if (!isSwipe)
        return;
    Select(FindNextTank(moveRight));
    ScrollToCurrentTank();
}

// Finds the player's next or previous tank in the order of allTanks. After the last one comes the first one.
// None if the player has no other tank.
TankType HangarScrollViewTanksController::FindNextTank(bool moveRight) const {
    const TankType current = GetCurrentSelectTankType();
    std::vector<TankType> opened;
    int index = 0;  // Number of the player's tanks that come before the current one.
    for (bool isPassed = false; const auto& tank : ContentManager::Instance().allTanks) {
        isPassed = isPassed || tank->type == current;
        if (tank->IsOpenTank()) {
            opened.push_back(tank->type);
            index += !isPassed;
        }
    }
    if (opened.empty())
        return TankType::None;
    const int count = int(opened.size());
    // A locked tank can be current too. It is not in the list, and index is then the place where
    // it would stand, which equals count if no tank of the player follows.
    const bool isOpen = index < count && opened[index] == current;
    // With A, C and D owned and a locked B between A and C, B has index 1: right gives 1, which is
    // C, and left gives 0, which is A. From C, also index 1, right has to step over C itself and
    // gives 2, which is D.
    const int next = moveRight ? index + isOpen : index - 1;
    // Adding count keeps the remainder from being negative. With three tanks, left from the first
    // is -1, and (-1 + 3) % 3 = 2, the last one.
    const TankType found = opened[(next + count) % count];
    return found == current ? TankType::None : found;
}

}
