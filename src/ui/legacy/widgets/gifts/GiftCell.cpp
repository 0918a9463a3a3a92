#include "ui/legacy/widgets/gifts/GiftCell.h"

#include "battle/EffectManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/GameState.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/Popup.h"
#include "foundation/windows/UiManager.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

COMPONENT(GiftCell)

void GiftCell::OnEnable() {
    EventsDispatcher::Instance().GiftClaimed.Add(this, &GiftCell::EventsDispatcher_GiftClaimed);
}

void GiftCell::OnDisable() {
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->GiftClaimed.Remove(this, &GiftCell::EventsDispatcher_GiftClaimed);
}

void GiftCell::InitWithOptions(int giftNumber, int currentDay, bool isLastColumn) {
    _giftIndex = giftNumber;
    _isLastColumn = isLastColumn;
    ShowGift(GiftManager::Instance().GetGiftInfoByIndex(giftNumber), giftNumber, currentDay);
    if (IsAvailable()) {
        headerSprite->SetDrawing(GetGiftInfo().HeaderType == GiftHeaderType::Blue
                                     ? BLUE_HEADER_SPRITE_NAME
                                     : ORANGE_HEADER_SPRITE_NAME);
        headerText->SetText(
            LocalizationManager::LocalizedStringOrSource("ui.daily.gift.header.label.available") + " " +
            std::to_string(giftNumber + 1));
    } else {
        headerSprite->SetDrawing(VIOLET_HEADER_SPRITE_NAME);
        headerText->SetText("ui.daily.gift.header.label.claimed");
    }
    rewardText->SetText("X" + std::to_string(GetGiftInfo().RewardValue));
    backgroundSprite->SetDrawing(isLastColumn || IsToday() ? BACKGROUND_NOARROW_SPRITE_NAME
                                                           : BACKGROUND_ARROW_SPRITE_NAME);
    shineSprite->SetActive(IsToday());
    const bool isChest = IsToday() && GetGiftInfo().GiftType == GiftType::Chest;
    chestAnimation->SetActive(isChest);
    rewardSprite->GetOwner().SetActive(!isChest);
    const float scale = IsToday() ? activeScale : 1;
    GetTransform().SetScale({scale, scale, 1});
    if (IsAvailable() && !_effect)
        PlayIdleEffect();
}

// What fills a window elsewhere stays within its day here.
void GiftCell::PlayIdleEffect() {
    const auto play = [this](EffectType type) {
        SceneObject* effect = EffectManager::Instance().PlayEffectWith(type, rewardSprite->GetOwner());
        if (effect)
            effect->transform.SetScale({0.3f, 0.3f, 1});
        return effect;
    };
    _effect = play(EffectType::DailyStars);
    if (!IsToday() && GetGiftInfo().GiftType == GiftType::Chest)
        play(EffectType::DailyChestEffect);
}

// Behind a chest the screen is empty, so its prize leads to the menu.
void GiftCell::ClaimButton_OnClick() {
    const GiftInfo info = GetGiftInfo();
    if (_effect)
        _effect->Destroy();
    if (!IsChest(info)) {
        EffectManager::Instance().PlayEffectWith(EffectType::DailyChooseCoins, rewardSprite->GetOwner(), {},
                                                 3);
        InitWithOptions(_giftIndex, _giftIndex + 1, _isLastColumn);
    }
    claimButton->SetEnabled(false);
    if (!ProgressManager::Instance().IsNotificationsPurchased)
        dynamic_cast<Popup&>(UiManager::Instance().Get("NotificationsPopup")).Show("claim_gift");
    Give(info, EventsDispatcher::Instance().GiftClaimed,
         [screen = Ref(GetOwner().FindInParents<GUIScreen>())] {
             if (screen)
                 screen->Leave(GameState::Menu);
         });
    AnalyticsManager::Instance().SendEvent("daily_gift_claimed", {{"day", _giftIndex}});
}

void GiftCell::EventsDispatcher_GiftClaimed(const GiftInfo& info) {
    if (IsChest(info))
        HideCell();
}

// Only today's chest stays.
void GiftCell::HideCell() {
    if (!IsToday())
        return GetOwner().SetActive(false);
    for (SceneObject* part : {&headerSprite->GetOwner(), borderSprite.Get(), shineSprite.Get(),
                              &claimButton->GetOwner(), &backgroundSprite->GetOwner()})
        part->SetActive(false);
}

}
