/*
 * Gives offers a common badge and passes their presses and reloads to EventsDispatcher. The badge
 * is worked out on enabling, and again when a free chest is opened or tank cards change.
 */
#include "ui/legacy/menu/proposals/ProposalBase.h"

#include "foundation/EventsDispatcher.h"
#include "foundation/windows/UiManager.h"
#include "progress/CardsManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "ui/shop/ShopWindow.h"

namespace GameFlow {

COMPONENT(ProposalBase)

void ProposalBase::OnEnable() {
    // A derived class that overrides OnEnable has to call this one, or its badge is never updated.
    UpdateViewNotification();
    Listen(ProgressManager::OnOpenFreeChest, &ProposalBase::UpdateViewNotification);
    Listen(ProgressManager::OnTankCardsCountChanged, [this](TankType) { UpdateViewNotification(); });
}

void ProposalBase::UpdateViewNotification() {
    // One reason is enough: a timer at 0 shows the badge even without a video chest or new cards.
    if (badge)
        badge->SetActive(ProgressManager::Instance().VideoChestAvailabilityByAds != 0 ||
                         ProposalManager::Instance().GetTimerChestTimeNeed() == 0 ||
                         CardsManager::Instance().IsCardsNotificationNeeded());
}

void ProposalBase::OpenProposal() {
    EventsDispatcher::Instance().CallProposalOpenEvent();
}

void ProposalBase::OpenShop() {
    UiManager::Instance().Get<ShopWindow>().ShowChestWindow();
}

void ProposalBase::ReloadProposal() {
    EventsDispatcher::Instance().CallProposalReloadEvent(isAvailableForClick);
}

}
