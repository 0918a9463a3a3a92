/*
 * Fills a grid with one cell for each gift of the current sequence and keeps the coin and gem
 * counters up to date. The cells are built once in OnCreate; later changes arrive as events that
 * OnEnable subscribes to. Leaving the Gift state closes the screen, so the back button only has to
 * change the state.
 */
#include "ui/legacy/screens/gifts/GiftScreen.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "battle/EffectManager.h"
#include "engine/ui/Grid.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/GameEvents.h"
#include "foundation/IphoneSizesUtulity.h"
#include "foundation/kinds/EffectType.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "progress/gifts/GiftManager.h"
#include "progress/ProgressManager.h"
#include "ui/legacy/ShowAmount.h"
#include "ui/legacy/widgets/gifts/GiftCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GiftScreen)

void GiftScreen::OnCreate() {
    const GiftManager& gifts = GiftManager::Instance();
    const SequenceFields& sequence = gifts.GetGiftSequence();
    rootLayout->columns = int(sequence.ColumnsNum);
    // The grid can cut the list short: with 10 gifts, 3 columns and 3 rows, only 9 cells are made.
    // Zero columns give a count of 0, so the remainder in the loop is not reached.
    const int count = std::min(int(sequence.Info.size()), int(sequence.RowsNum) * rootLayout->columns);
    for (int i = 0; i < count; ++i)
        Instantiate(*giftCellTemplate, rootLayout->GetOwner())
            .InitWithOptions(i, gifts.GetCurrentGiftNumber(), (i + 1) % rootLayout->columns == 0);
    // One device gets a fixed size for the content; elsewhere the size set in the scene stays.
    if (IphoneSizesUtulity::IsIPhone12Mini)
        rootContentCell->SetSizeValue(IPHONE_12_MINI_CONTENT_SIZE * LayoutPixel);
}

void GiftScreen::OnEnable() {
    Listen(GameEvents::OnGameStateChanged, [this](GameState previous, GameState) {
        if (previous == GameState::Gift)
            Close();
    });
    Listen(ProgressManager::CoinsUpdate, &GiftScreen::UpdateCounters);
    Listen(ProgressManager::GemsUpdate, &GiftScreen::UpdateCounters);
    Listen(EventsDispatcher::Instance().GiftClaimed, &GiftScreen::EventsDispatcher_GiftClaimed);
}

void GiftScreen::ShowMoney() {
    const ProgressManager& progress = ProgressManager::Instance();
    ShowAmount(progress.Coins, *coinsLabel, *coinsCell, *coinsLayouter, *rootCoinsCell);
    ShowAmount(progress.Gems, *gemsLabel, *gemsCell, *gemsLayouter, *rootGemsCell);
}

void GiftScreen::UpdateCounters(bool) {
    // The sound belongs to changes only, which is why OnStart calls ShowMoney directly.
    SoundManager::Instance().PlayAudioWithKey("coinCounter");
    ShowMoney();
}

void GiftScreen::EventsDispatcher_GiftClaimed(const GiftInfo& info) {
    coinsRoot->SetActive(info.GiftType != GiftType::Chest);
    if (info.GiftType != GiftType::Coins && info.GiftType != GiftType::Gems)
        return;
    // The effect comes 0.3 seconds after the claim. The screen may be destroyed by then, hence the
    // check before its sprite is used.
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
