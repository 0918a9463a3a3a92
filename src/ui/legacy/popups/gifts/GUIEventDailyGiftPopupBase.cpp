/*
 * Shows the daily gifts as cells and reacts some time after one is claimed. The cells live from
 * OnEnable to OnDisable, so each opening builds them afresh from GiftManager. A claim reaches the
 * popup through the static event of DailyGiftCellBase. Interstitial ads are requested after
 * opening and before closing.
 */
#include "ui/legacy/popups/gifts/GUIEventDailyGiftPopupBase.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/widgets/gifts/DailyGiftCellBase.h"
#include "ui/menu/prompts/NotificationsPopup.h"

namespace GameFlow {

COMPONENT(GUIEventDailyGiftPopupBase)
COMPONENT(GUIHelloweenDailyGiftPopup)

void GUIEventDailyGiftPopupBase::Show() {
    GUIPopup::Show();
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::DailyGiftOpen);
}

void GUIEventDailyGiftPopupBase::Hide() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::DailyGiftClose);
    GUIPopup::Hide();
}

void GUIEventDailyGiftPopupBase::OnEnable() {
    Listen(DailyGiftCellBase::OnGiftClaimed, [this](const GiftInfo&) { CloseAfterClaim(); });
    InitializeGiftSequence();
}

void GUIEventDailyGiftPopupBase::OnDisable() {
    GUIPopup::OnDisable();
    ClearGiftCells();
}

void GUIEventDailyGiftPopupBase::InitializeGiftSequence() {
    const GiftManager& gifts = GiftManager::Instance();
    int number = 0;
    // Cells are numbered from 0 in the order of the sequence, and each also gets the number of the
    // current gift.
    for (const GiftInfo& gift : gifts.GetGiftSequence().Info)
        Instantiate(*cellTemplate, *giftsRootLayout)
            .InitializeCell(gift, number++, gifts.GetCurrentGiftNumber());
}

void GUIEventDailyGiftPopupBase::ClearGiftCells() {
    // Destroys every child of the layout, so nothing but gift cells should be placed under it.
    for (const auto& cell : giftsRootLayout->GetChildren())
        cell->Destroy();
}

// If the player hasn't allowed notifications yet, asks for them instead of closing the popup.
void GUIEventDailyGiftPopupBase::CloseAfterClaim() {
    GUIManager::InputDisable(*this);
    After(beforeClosePopupDelay, [this] {
        if (IsDestroyed())
            return;
        // Input comes back before the choice below, because the popup stays open when it asks for
        // notifications.
        GUIManager::InputEnable(*this);
        if (ProgressManager::Instance().IsNotificationsPurchased)
            Hide();
        else
            UiManager::Instance().Get<NotificationsPopup>().Show("claim_gift");
    });
}

}
