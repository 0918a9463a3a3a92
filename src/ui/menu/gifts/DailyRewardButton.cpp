/*
 * Shows one of the daily gifts and lets the player claim it. InitWithOptions derives the gift's
 * state from its index and the current day, and then sets up the header, reward and frame to
 * match. A click raises GiftClaimed, which also reaches the buttons themselves, so that they can
 * make room for an opening chest. _isPressable guards the claim, and _isActive tells today's
 * button from the others.
 */
#include "ui/menu/gifts/DailyRewardButton.h"

#include "engine/render/ParticleEffect.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Rectangle.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/UiManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/menu/prompts/NotificationsPopup.h"

namespace GameFlow {

COMPONENT(DailyRewardButton)

void DailyRewardButton::OnCreate() {
    ButtonWithText::OnCreate();
    onClick.Add(this, &DailyRewardButton::ClaimButton_OnClick);
    EventsDispatcher::Instance().GiftClaimed.Add(this, &DailyRewardButton::GiftCell_GiftClaimed);
}

void DailyRewardButton::InitWithOptions(int giftNumber, int currentDay, bool isLastColumn) {
    _giftIndex = giftNumber;
    _currentInfo = GiftManager::Instance().GetGiftInfoByIndex(giftNumber);
    // On day 3, gift 2 is no longer available and looks claimed, gift 3 is active, and gift 4 is
    // available but can't be pressed yet.
    _isActive = giftNumber == currentDay;
    _isPressable = _isActive && GiftManager::Instance().IsGiftAvailable();
    _isAvailable = giftNumber >= currentDay;
    _isLastColumn = isLastColumn;

    ShowHeader();
    arrow->SetActive(!_isLastColumn && !_isActive);
    ShowGift();
    frame->SetActive(_isActive);
    claimButtonImage->SetActive(_isPressable);
    const float scale = _isActive ? activeRewardScale : 1;
    root->transform.SetScale({scale, scale, 1});
    // The icon gives up some height only while the claim button is shown.
    rewardIconRoot->SetSize(rewardSize - Vec2{0, _isPressable ? activeRewardBottomIndent : 0});
    // This method runs again after a claim, so the check prevents a second canvas.
    if (_isActive && !root->Find<Canvas>())
        root->Add<Canvas>();  // A canvas of its own draws today's gift above its neighbours.
    fade->alpha = _isAvailable ? 1 : fadeAlpha;
    claimedObject->SetActive(!_isAvailable);
}

void DailyRewardButton::ShowHeader() {
    if (!_isAvailable) {
        headerBackground->SetDrawing(padHeaderViolet);
        return SetText(LocalizationManager::LocalizedStringOrSource("ui.daily.gift.header.label.claimed"));
    }
    headerBackground->SetDrawing(_currentInfo.HeaderType == GiftHeaderType::Blue ? padHeaderBlue
                                                                                 : padHeaderOrange);
    // The index starts at 0, so the first gift is shown as number 1.
    SetText(LocalizationManager::LocalizedStringOrSource("ui.daily.gift.header.label.available") + " " +
            std::to_string(_giftIndex + 1));
}

void DailyRewardButton::ShowGift() {
    const GiftType type = _currentInfo.GiftType;
    coinsState->SetActive(type == GiftType::Coins);
    gemsState->SetActive(type == GiftType::Gems);
    chestState->SetActive(type == GiftType::Chest);
    animatedChest->SetActive(_isActive);
    chestImage->SetActive(!_isActive);
    for (const Ref<Sprite>& sprite : rewardSprite)
        sprite->SetDrawing(_currentInfo.SpriteName);
    rewardText->GetOwner().SetActive(type == GiftType::Coins || type == GiftType::Gems);
    rewardText->SetText(_currentInfo.IsVisibleRewardText
                            ? "X" + LocalizationManager::FormatAmount(_currentInfo.RewardValue)
                            : " ");
}

void DailyRewardButton::ShowGopher() {
    rewardIconRoot->GetOwner().SetActive(false);
    claimedObject->SetActive(false);
    gopher->SetActive(true);
}

// Takes today's gift. If nothing is left to upgrade, the listeners of GiftClaimed pay coins in place of a
// chest. So a chest opens only after GiftClaimed: its prize may be the last upgrade.
void DailyRewardButton::ClaimButton_OnClick() {
    // Cleared at once, so a second click does nothing, and neither does a click on a gift of
    // another day.
    if (!std::exchange(_isPressable, false))
        return;
    // A copy, because InitWithOptions below assigns _currentInfo again before the listeners get
    // the gift.
    const GiftInfo info = _currentInfo;
    const bool isChest = info.GiftType == GiftType::Chest;
    // Settled before GiftClaimed, so nothing that a listener changes can affect the choice.
    const bool canOpenChest = isChest && !RouletteManager::Instance().IsNoWeaponsForUpgrade();
    if (!isChest) {
        (info.GiftType == GiftType::Coins ? getCoinsVfx : getGemsVfx)->GetOwner().SetActive(true);
        // With the next day as the current one, this gift turns into a claimed one: for index 3
        // and day 4 it is neither active nor available. A chest skips this and stays active, which
        // GiftCell_GiftClaimed relies on.
        InitWithOptions(_giftIndex, _giftIndex + 1, _isLastColumn);
        if (!ProgressManager::Instance().IsNotificationsPurchased)
            UiManager::Instance().Get<NotificationsPopup>().Show(AnalyticsKeys::PopupShowReasonClaimGift);
    }
    EventsDispatcher::Instance().CallGiftClaimed(info);
    if (canOpenChest)
        RouletteManager::Instance().OpenNewChest(RouletteChestType::Free, true);
    // Sends the index, which is one less than the number in the header.
    AnalyticsManager::Instance().SendEvent(AnalyticsKeys::DAILY_GIFT_CLAIMED,
                                           {{AnalyticsKeys::ParametersKeys::DAY, _giftIndex}});
}

// If today's gift is a chest, hides all other gifts while the chest opens.
void DailyRewardButton::GiftCell_GiftClaimed(const GiftInfo& info) {
    if (info.GiftType != GiftType::Chest)
        return;
    // Today's button is still active here, as a claimed chest isn't set up again. It loses only
    // its header, frame and background, so the chest itself stays in view.
    if (!_isActive)
        return GetOwner().SetActive(false);
    headerBackground->GetOwner().SetActive(false);
    frame->SetActive(false);
    backgroundSprite->GetOwner().SetActive(false);
}

}
