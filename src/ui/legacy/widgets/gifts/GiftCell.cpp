/*
 * Lays out one gift of the daily calendar and handles its claim. InitWithOptions can be called
 * again for the same cell, and sets sizes, offsets and pictures for both today's gift and the
 * others. ClaimButton_OnClick either redraws the cell or, for a chest, leaves the screen when the
 * chest is done. The GiftClaimed event of the dispatcher links the cells, so that they make way
 * for a chest together.
 */
#include "ui/legacy/widgets/gifts/GiftCell.h"

#include "battle/EffectManager.h"
#include "engine/ui/Rectangle.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/GameState.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/screens/GUIScreen.h"
#include "ui/menu/prompts/NotificationsPopup.h"

namespace GameFlow {

COMPONENT(GiftCell)

void GiftCell::OnEnable() {
    Listen(EventsDispatcher::Instance().GiftClaimed, &GiftCell::EventsDispatcher_GiftClaimed);
}

void GiftCell::InitWithOptions(int giftNumber, int currentDay, bool isLastColumn) {
    _giftIndex = giftNumber;
    _isLastColumn = isLastColumn;
    // Comes first, because the steps below read the gift and its state from the base class.
    ShowGift(GiftManager::Instance().GetGiftInfoByIndex(giftNumber), giftNumber, currentDay);
    InitializeHeader();
    InitializeCells();
    rewardText->SetText("X" + std::to_string(GetGiftInfo().RewardValue));
    backgroundSprite->SetDrawing(isLastColumn || IsToday() ? BACKGROUND_NOARROW_SPRITE_NAME
                                                           : BACKGROUND_ARROW_SPRITE_NAME);
    shineSprite->SetActive(IsToday());
    // Today's chest is shown by the animation, any other gift by its picture. Just one of the two
    // is active.
    const bool isChest = IsToday() && GetGiftInfo().GiftType == GiftType::Chest;
    chestAnimation->SetActive(isChest);
    rewardSprite->GetOwner().SetActive(!isChest);
    // The check of _effect keeps a repeated call from adding the effects again while they are
    // playing.
    if (IsAvailable() && !_effect)
        PlayIdleEffect();
}

void GiftCell::InitializeHeader() {
    // A gift that isn't available gets the claimed header whatever its own color, and no day
    // number.
    if (!IsAvailable()) {
        headerSprite->SetDrawing(VIOLET_HEADER_SPRITE_NAME);
        return headerText->SetText(HEADER_CLAIMED_TEXT);
    }
    headerSprite->SetDrawing(GetGiftInfo().HeaderType == GiftHeaderType::Blue ? BLUE_HEADER_SPRITE_NAME
                                                                              : ORANGE_HEADER_SPRITE_NAME);
    headerText->SetText(LocalizationManager::LocalizedStringOrSource(HEADER_EVERY_DAY_TEXT) + " " +
                        std::to_string(_giftIndex + 1));
}

// Sets the sizes of the cells. Today's chest is animated, so it needs no cell for a picture.
void GiftCell::InitializeCells() {
    const auto resize = [](GUILayoutCell& cell, float pixels) { cell.SetSizeValue(pixels * LayoutPixel); };
    const GiftInfo& gift = GetGiftInfo();
    const bool isChest = gift.GiftType == GiftType::Chest;
    const bool isOrange = gift.HeaderType == GiftHeaderType::Orange;
    rootCell->SetSize(IsToday() ? activeSize : defaultSize);
    // Today's header gets twice the share of an orange one, and other headers get none.
    headerFlex->SetSizeValue(IsToday() ? 2 : isOrange ? 1 : 0);
    resize(*spriteCell, !isChest ? CURRENCY_SPRITE_CELL_SIZE : IsToday() ? 0 : CHEST_SPRITE_CELL_SIZE);
    // The label loses its height only if the gift is orange and its text is hidden.
    resize(*rewardLabelCell, isOrange && !gift.IsVisibleRewardText ? 0 : REWARD_LABEL_HEIGHT);
    resize(*footerCell, IsToday() ? FOOTER_SIZE : 0);
    resize(*footerFlex, IsToday() ? FOOTER_FLEX_SIZE : 0);
    // The offset is set to 0 on other days instead of being left alone, so a cell that was today's
    // returns to its normal place when it is redrawn.
    const auto lift = [this](const Component& thing, float pixels) {
        thing.GetOwner().Get<Rectangle>().SetOffset({0, IsToday() ? pixels * LayoutPixel : 0});
    };
    lift(*headerSprite, -HEADER_OFFSET);
    lift(*rewardSprite, REWARD_SPRITE_OFFSET);
}

// Plays effects around the gift. They are made for a whole window, so they are scaled down to a cell.
void GiftCell::PlayIdleEffect() {
    const auto play = [this](EffectType type) {
        SceneObject* effect = EffectManager::Instance().PlayEffectWith(type, rewardSprite->GetOwner());
        if (effect)
            effect->transform.SetScale({0.3f, 0.3f, 1});
        return effect;
    };
    _effect = play(EffectType::DailyStars);
    // Today's chest is animated, so this extra effect is for chests of other days.
    if (!IsToday() && GetGiftInfo().GiftType == GiftType::Chest)
        play(EffectType::DailyChestEffect);
}

// After a chest, the main menu opens, because the chest hides this screen.
void GiftCell::ClaimButton_OnClick() {
    // A copy, because InitWithOptions below sets up the gift again before Give uses the info.
    const GiftInfo info = GetGiftInfo();
    if (_effect)
        _effect->Destroy();
    if (!IsChest(info)) {
        EffectManager::Instance().PlayEffectWith(EffectType::DailyChooseCoins, rewardSprite->GetOwner(), {},
                                                 3);
        // Redraws the cell as if the next day had come: gift 4 is drawn with day 5 as the current
        // one.
        InitWithOptions(_giftIndex, _giftIndex + 1, _isLastColumn);
    }
    // Keeps another tap from claiming the gift again while the popup or the chest is showing.
    claimButton->SetEnabled(false);
    if (!ProgressManager::Instance().IsNotificationsPurchased)
        UiManager::Instance().Get<NotificationsPopup>().Show("claim_gift");
    // The screen may be gone by the time the callback runs, so it is held as a Ref and checked.
    Give(info, EventsDispatcher::Instance().GiftClaimed,
         [screen = Ref(GetOwner().FindInParents<GUIScreen>())] {
             if (screen)
                 screen->Leave(GameState::Menu);
         });
    // The day is sent counting from 0, one less than the number in the header.
    AnalyticsManager::Instance().SendEvent("daily_gift_claimed", {{"day", _giftIndex}});
}

void GiftCell::EventsDispatcher_GiftClaimed(const GiftInfo& info) {
    // The info is that of the claimed gift, not of this cell. One claimed chest therefore hides
    // each cell that is listening.
    if (IsChest(info))
        HideCell();
}

// Hides the cell. In today's cell the chest stays visible.
void GiftCell::HideCell() {
    if (!IsToday())
        return GetOwner().SetActive(false);
    // The cell itself has to stay active, or chestAnimation would vanish with it. So the parts
    // around the chest are switched off one by one.
    for (SceneObject* part : {&headerSprite->GetOwner(), borderSprite.Get(), shineSprite.Get(),
                              &claimButton->GetOwner(), &backgroundSprite->GetOwner()})
        part->SetActive(false);
}

}
