/*
 * Runs the cycle of the free chest: the clock brings one, the player opens it, and the clock
 * starts again. OnAfterFrame watches the time and adds the chest, and both the button and a
 * watched video end in Open. The progress of the cycle is kept in ProgressManager:
 * IsFreeChestAdded tells that the current countdown has already paid out, and
 * VideoChestAvailabilityByAds that a video may still bring one more chest. Refresh brings the
 * widgets in line with a given count.
 */
#include "ui/legacy/widgets/chests/FreeChestScrollItem.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "ui/legacy/widgets/ChestAnimation.h"
#include "ui/menu/prompts/NotificationsPopup.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(FreeChestScrollItem)

namespace {

const ChestInfo& GetFreeChest() {
    return *ContentManager::Instance().GetChestByType(ChestsType::Free);
}

/// Whether the player can get a chest for a video: once after each free chest that the timer has brought.
bool HasVideoChest() {
    return ProgressManager::Instance().VideoChestAvailabilityByAds == 1;
}

}

void FreeChestScrollItem::OnCreate() {
    ChestShopScrollItem::OnCreate();
    getNowButton->onClick.Add(this, &FreeChestScrollItem::GetNowButton_OnClick);
}

void FreeChestScrollItem::OnEnable() {
    Listen(ChestAnimation::OnChestEnd, &FreeChestScrollItem::ChestAnimation_OnChestEnd);
}

void FreeChestScrollItem::OnStart() {
    // The base method isn't called: the headline is the chest's own name instead of headerText.
    // The skeleton is set before Refresh, which may already play an animation on the chest.
    headerTextMesh->SetText(GetFreeChest().GetName());
    chestAnimation->freeChestAnimation->SetSkeleton(GetFreeChest().GetSkeletonDataAsset());
    Refresh(GetFreeChest().GetCountAvailable());
}

void FreeChestScrollItem::OnAfterFrame() {
    const ProposalManager& proposals = ProposalManager::Instance();
    const double seconds = proposals.GetTimerChestTimeNeed();
    // The time stays at or below zero until the timer is reloaded. Without the flag, a chest would
    // be added in every frame until then.
    if (seconds <= 0 && !ProgressManager::Instance().IsFreeChestAdded)
        AddTimerChest();
    getNowTextMesh->SetText(proposals.GetProposalTimeString(seconds));
}

void FreeChestScrollItem::AddTimerChest() {
    GetFreeChest().AddChests(1, "free_chest_for_timer", "shop");
    ProgressManager::Instance().VideoChestAvailabilityByAds = 1;
    ProgressManager::Instance().IsFreeChestAdded = true;
    Refresh(GetFreeChest().GetCountAvailable());
}

void FreeChestScrollItem::Refresh(int count) {
    // Uses the count it is given instead of the stock, because Open shows the number that will be
    // left.
    openTextMesh->SetText("x" + std::to_string(count));
    ShowOpenButton(count > 0);
    getNowLayouter->SetActive(count == 0);
    // The effect also stays on with no chest in stock, as long as a video can bring one.
    SwitchIdleEffect(count > 0 || HasVideoChest() ? chestIdleEffect : EffectType::None, *chestAnimation);
    if (count > 0)
        chestAnimation->PlayChestAppearAnimation();
}

void FreeChestScrollItem::GetButton_OnClick() {
    VibrationManager::Instance().PlayVibration(Haptic::Selection);
    if (GetFreeChest().GetCountAvailable() > 0)
        Open(false);
}

void FreeChestScrollItem::Open(bool isAdWatched) {
    // A stock of 3 leaves 2. After a video the stock may be 0, and the result is then kept at 0
    // instead of -1.
    const int rest = std::max(GetFreeChest().GetCountAvailable() - 1, 0);
    chestAnimation->SetChestType(ChestsType::Silver);
    chestAnimation->PlayChestAnimation(isAdWatched);
    Refresh(rest);
    // The countdown restarts only when no chest is left. After a tap it must also have run out, so
    // that a running countdown isn't set back, while a video restarts it in either case.
    if (rest == 0 && (isAdWatched || ProposalManager::Instance().GetTimerChestTimeNeed() <= 0))
        ReloadTimer();
}

void FreeChestScrollItem::ReloadTimer() {
    ProgressManager& progress = ProgressManager::Instance();
    progress.LastTimerChestDate = ProposalManager::DateTimeNowWithOffSet();
    progress.LastTimerChestNumber += 1;
    // Lets OnAfterFrame add a chest again when the new countdown ends.
    progress.IsFreeChestAdded = false;
}

void FreeChestScrollItem::GetNowButton_OnClick() {
    if (!HasVideoChest())
        return;
    // The item may be destroyed while the video plays, so the callback holds a Ref and checks it.
    // If the video isn't watched, the offer stays open.
    CustomAdvertisingManager::Instance().ShowVideo(
        CustomAdPlacementType::FreeChest, [self = Ref(*this)](AdActionResultType result) {
            if (!self || result != AdActionResultType::Watched)
                return;
            RouletteManager::AddToStock(RouletteChestType::Ad);
            // Cleared before Open, whose Refresh would otherwise keep the idle effect for an offer
            // that has been used.
            ProgressManager::Instance().VideoChestAvailabilityByAds = 0;
            self->Open(true);
        });
}

// Called after the prize. Asks whether the device may show notifications.
void FreeChestScrollItem::ChestAnimation_OnChestEnd(ChestsType type) {
    // Replaces the count that Open worked out in advance with the real stock.
    Refresh(GetFreeChest().GetCountAvailable());
    // The event is shared by all chest animations, so the type is compared with Silver, which Open
    // has set.
    if (type != ChestsType::Silver || ProgressManager::Instance().IsNotificationsPurchased)
        return;
    After(0.5, [this] {
        if (!IsDestroyed())
            UiManager::Instance().Get<NotificationsPopup>().Show("open_ads_chest");
    });
}

}
