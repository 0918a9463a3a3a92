/*
 * Keeps the state of a gift cell in two flags and draws what depends on them in one place,
 * Refresh. ShowGift sets the flags from the day numbers, SetTaken clears them, and both then
 * refresh. A click goes to the handler of the derived class, which can hand out the gift through
 * Give.
 */
#include "ui/legacy/widgets/gifts/GiftCellBase.h"

#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/gifts/GiftManager.h"
#include "progress/RouletteManager.h"

namespace GameFlow {

COMPONENT(GiftCellBase)

void GiftCellBase::OnCreate() {
    claimButton->onClick.Add(
        this, [this] { ClaimButton_OnClick(); });
}

void GiftCellBase::ShowGift(const GiftInfo& info, int giftNumber, int currentDay) {
    _cellGiftInfo = info;
    // On day 3, gift 2 is over, gift 3 is today's and gift 4 can still be claimed.
    _isAvailable = giftNumber >= currentDay;
    _isToday = giftNumber == currentDay;
    rewardSprite->SetDrawing(info.SpriteName);
    rewardText->GetOwner().SetActive(info.IsVisibleRewardText);
    rewardText->SetText("x" + std::to_string(info.RewardValue));
    Refresh();
}

void GiftCellBase::SetTaken() {
    _isAvailable = _isToday = false;
    Refresh();
}

bool GiftCellBase::IsChest(const GiftInfo& info) {
    return info.GiftType == GiftType::Chest && !RouletteManager::Instance().IsNoWeaponsForUpgrade();
}

// Calls IsChest first: the prize may be the last possible upgrade, on which IsChest depends.
void GiftCellBase::Give(const GiftInfo& info, const Event<const GiftInfo&>& claimed,
                        const std::function<void()>& afterChest) {
    const bool isChest = IsChest(info);
    claimed(info);
    if (isChest)
        RouletteManager::Instance().OpenNewChest(RouletteChestType::Free, true, afterChest);
}

void GiftCellBase::Refresh() {
    disableSprite->SetActive(!_isAvailable);
    borderSprite->SetActive(_isToday);
    // Today's cell keeps its border but has no button while GiftManager reports no available gift.
    claimButton->GetOwner().SetActive(_isToday && GiftManager::Instance().IsGiftAvailable());
    rewardSprite->isGrey = !_isAvailable;
}

}
