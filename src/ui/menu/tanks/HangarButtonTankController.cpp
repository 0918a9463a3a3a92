/*
 * Picks the sale mark or the upgrade mark by whether the lock background is active, so ShowTank
 * has to run first.
 */
#include "ui/menu/tanks/HangarButtonTankController.h"

namespace GameFlow {

COMPONENT(HangarButtonTankController)

void HangarButtonTankController::SetStateNotificationObject(bool isShown) {
    const bool isForSale = lockBackground->IsActiveSelf();
    notificationObject->SetActive(isShown && isForSale);
    upgradeObject->SetActive(isShown && !isForSale);
}

}
