/*
 * Chooses the next daily gift, tells how long it takes until it is due, and pays it when claimed.
 * ProgressManager keeps the number and the date; this class brings the number into the range of
 * the present sequence whenever it reads or writes it. A claim from either of two events goes to
 * GiftCell_OnGiftClaimed, which moves the number on, stores the time, updates the notifications
 * and then pays. Currencies lead back to the menu, while a chest leaves the window open.
 */
#include "progress/gifts/GiftManager.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "gameflow/GameManager.h"
#include "progress/events/EventBase.h"
#include "progress/events/EventsManager.h"
#include "progress/NotificationManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "services/analytics/AnalyticsManager.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(GiftManager)

namespace {

constexpr double SecondsBetweenGifts = GiftManager::DAYS_BETWEEN_GIFT * 86400.0;

/// Whether the player should be asked now to allow notifications about gifts.
bool IsMomentForQuestion(int giftNumber) {
    return giftNumber == 2 || giftNumber == 4;
}

}

void GiftManager::OnCreate() {
    SingletonComponent::OnCreate();
    Saved<DateTime> lastGift = ProgressManager::Instance().LastGiftDate();
    // Without an earlier gift, the date is set so that only MINUT_FIRST_GIFT minutes remain. If
    // that were 10 and the gap 86400 seconds, the date would lie 85800 seconds back, with 600
    // left.
    if (lastGift.Get() == DateTime())
        lastGift =
            ProposalManager::DateTimeNowWithOffSet().AddSeconds(MINUT_FIRST_GIFT * 60 - SecondsBetweenGifts);
}

void GiftManager::OnEnable() {
    Listen(EventsDispatcher::Instance().GiftClaimed, &GiftManager::GiftCell_OnGiftClaimed);
    Listen(OnEventGiftClaimed, &GiftManager::GiftCell_OnGiftClaimed);
}

const SequenceFields& GiftManager::GetGiftSequence() const {
    const EventsManager& events = EventsManager::Instance();
    if (!events.IsDefaultEvent() && events.GetCurrentGameEvent().hasOwnDailyGift) {
        const auto found = std::ranges::find(giftSequence, events.GetCurrentGameEvent().type,
                                             &SequenceFields::GameEventType);
        if (found != giftSequence.end())
            return *found;
    }
    // An event whose own sequence isn't in the list also ends here, so giftSequence must not be
    // empty.
    return giftSequence.front();
}

GiftInfo GiftManager::GetGiftInfoByIndex(int index) const {
    // This is a copy, so the change to coins below doesn't touch the sequence, and RewardValue
    // stays as it was. An index outside the sequence makes at() throw.
    GiftInfo info = GetGiftSequence().Info.at(index);
    if (info.GiftType != GiftType::Coins && RouletteManager::Instance().IsNoWeaponsForUpgrade()) {
        info.GiftType = GiftType::Coins;
        info.SpriteName = RouletteManager::Instance().iconCoinsPinch;
        info.IsVisibleRewardText = true;
    }
    return info;
}

int GiftManager::GetCurrentGiftNumber() const {
    return GetNumberInSequence(ProgressManager::Instance().NextGiftNumber());
}

void GiftManager::SetCurrentGiftNumber(int number) {
    ProgressManager::Instance().NextGiftNumber() = GetNumberInSequence(number);
}

// The number can be too large, also because an update has shortened the sequence.
int GiftManager::GetNumberInSequence(int number) const {
    const SequenceFields& sequence = GetGiftSequence();
    // With five gifts and a GIFT_COUNT of at least five, number 5 becomes 0 in an ordinary
    // sequence. In an event's sequence it becomes GIFT_COUNT, beyond the last gift, and stays
    // there.
    if (number >= std::min(GIFT_COUNT, int(sequence.Info.size())))
        return sequence.GameEventType == GameEventType::None ? 0 : GIFT_COUNT;
    return std::max(number, 0);
}

double GiftManager::GetGiftTimeNeed() const {
    return ProposalManager::GetTimeNeed(SecondsBetweenGifts, ProgressManager::Instance().LastGiftDate());
}

void GiftManager::GiftCell_OnGiftClaimed(const GiftInfo& currentInfo) {
    ProgressManager& progress = ProgressManager::Instance();
    SetCurrentGiftNumber(GetCurrentGiftNumber() + 1);
    progress.IsFirstGiftReceived = true;
    progress.LastGiftDate() = ProposalManager::DateTimeNowWithOffSet();
    // The number has already moved on and counts from 0, so 2 and 4 mean that the second or the
    // fourth gift was just claimed.
    if (IsMomentForQuestion(GetCurrentGiftNumber()))
        ProposalManager::Instance().IsNotificationPopupNeedShow = true;
    NotificationManager::Instance().UpdateNotifications();
    Pay(currentInfo);
}

// If the player has no weapon left to upgrade, every gift is paid in coins.
void GiftManager::Pay(const GiftInfo& info) {
    ProgressManager& progress = ProgressManager::Instance();
    const auto activity = AnalyticsKeys::ParametersKeys::ActivityType::DAILY_REWARD;
    const std::string screen = AnalyticsManager::GetScreenName();
    // The weapons are checked here too, because the info comes from the sender of the event and
    // may still name the original gift.
    if (info.GiftType == GiftType::Coins || RouletteManager::Instance().IsNoWeaponsForUpgrade())
        progress.AddCoins(info.RewardValue, activity, screen, activity);
    else if (info.GiftType == GiftType::Gems)
        progress.AddGems(info.RewardValue, activity, screen, activity);
    else if (info.GiftType == GiftType::Halloween)
        EventsManager::Instance().GetCurrentGameEvent().AddCurency(info.RewardValue, activity, activity);
    else {
        SoundManager::Instance().PlayAudioWithKey("dailyGiftChest");
        return;  // Doesn't go to the menu, because the window with the gifts still has to open the chest.
    }
    PlayEndSoundAndGoToMenu();
}

void GiftManager::PlayEndSoundAndGoToMenu() {
    SoundManager::Instance().PlayAudioWithKey("dailyGiftCoins");
    VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    Run(After(1, [] {
        // The player may have left the window during the delay; then the new state must stay.
        if (GameManager::Instance().GetCurrentGameState() == GameState::Gift)
            GameManager::Instance().SetCurrentGameState(GameState::Menu);
    }));
}

}
