#include "ui/legacy/screens/gifts/GiftScreen.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/EffectManager.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/widgets/gifts/GiftCell.h"

namespace GameFlow {

COMPONENT(GiftScreen)

void GiftScreen::OnCreate() {
    const GiftManager& gifts = GiftManager::Instance();
    for (int i = 0; i < std::ssize(gifts.GetGiftSequence().Info); ++i)
        Instantiate(*giftCellTemplate, *rootLayout)
            .InitWithOptions(i, gifts.GetCurrentGiftNumber(), (i + 1) % columns == 0);
    if (auto* back = GetOwner().FindChild("Safe/Back"))
        back->Find<SimpleButton>()->onClick.Add(this, [this] { Leave(GameState::Menu); });
    coinsLabel->SetText(std::to_string(ProgressManager::Instance().Coins));
    gemsLabel->SetText(std::to_string(ProgressManager::Instance().Gems));
}

void GiftScreen::OnEnable() {
    ProgressManager::CoinsUpdate.Add(this, &GiftScreen::UpdateCounters);
    ProgressManager::GemsUpdate.Add(this, &GiftScreen::UpdateCounters);
    EventsDispatcher::Instance().GiftClaimed.Add(this, &GiftScreen::EventsDispatcher_GiftClaimed);
}

void GiftScreen::OnDisable() {
    ProgressManager::CoinsUpdate.Remove(this, &GiftScreen::UpdateCounters);
    ProgressManager::GemsUpdate.Remove(this, &GiftScreen::UpdateCounters);
    if (EventsDispatcher* events = EventsDispatcher::InstanceIfExist())
        events->GiftClaimed.Remove(this, &GiftScreen::EventsDispatcher_GiftClaimed);
}

void GiftScreen::UpdateCounters(bool) {
    SoundManager::Instance().PlayAudioWithKey("coinCounter");
    coinsLabel->SetText(std::to_string(ProgressManager::Instance().Coins));
    gemsLabel->SetText(std::to_string(ProgressManager::Instance().Gems));
}

void GiftScreen::EventsDispatcher_GiftClaimed(const GiftInfo& info) {
    coinsRoot->SetActive(info.GiftType != GiftType::Chest);
    if (info.GiftType != GiftType::Coins && info.GiftType != GiftType::Gems)
        return;
    After(0.3, [this] {
        if (!IsDestroyed())
            EffectManager::Instance().PlayEffectWith(EffectType::DailyChooseCoins, *coinsIconSprite, {},
                                                     1.5f);
    });
}

void GiftScreen::OpenAnimationEnd() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::DailyGiftOpen);
    GUIScreen::OpenAnimationEnd();
}

void GiftScreen::CloseAnimationEnd() {
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::DailyGiftClose);
    GUIScreen::CloseAnimationEnd();
}

}
