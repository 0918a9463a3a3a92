/*
 * Plays the opening of a chest: a single reward is rolled for on the belt, while several are laid
 * side by side and claimed together. RouletteManager holds the rewards and knows the current one,
 * and its GetReward hands that one out and moves on. Show chooses the path, and the claim
 * functions then work through the rewards, giving currency at once and leaving cards to
 * GetWeaponPopup. That popup calls ClaimMultipleRewards when it closes with rewards left, and
 * EndOpening finishes the chain.
 */
#include "ui/chests/RoulettePopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/ui/Canvas.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/LocalizationManager.h"
#include "foundation/Scheduler.h"
#include "foundation/windows/buttons/ButtonWithText.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "progress/ChestInfo.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "ui/chests/BackgroundWidget.h"
#include "ui/chests/FlyingPrizes.h"
#include "ui/chests/GetWeaponPopup.h"
#include "ui/chests/RouletteSlot.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(RoulettePopup)

namespace {

constexpr float SecondsBetweenClaims = 0.15f;

constexpr Color CalmRays = {0x84, 0x68, 0xF0};
constexpr Color CardRays = {0x4F, 0xA8, 0xFF};
constexpr Color CoinRays = {0xFF, 0x9A, 0x50};

const char* GetChestSound(ChestsType type) {
    switch (type) {
        case ChestsType::Simple:
            return "GOLD_CHEST";
        case ChestsType::Gold:
            return "EPIC_CHEST";
        case ChestsType::Crystal:
            return "LEGENDARY_CHEST";
        default:
            return "BLUE_CHEST";
    }
}

BackgroundWidget& GetBackground() {
    return UiManager::Instance().Get<BackgroundWidget>();
}

bool IsCards(const RouletteReward& reward) {
    return reward.weapon || reward.tank;
}

void ShowCards() {
    // Must be set before Show: GetWeaponPopup reads it there to take its reward from the roulette
    // instead of the shop's claimed cards, and again on closing to go on with the next reward.
    ProgressManager::Instance().IsWeaponOpenPopupShowedFromRoulette = true;
    UiManager::Instance().Get<GetWeaponPopup>().Show();
}

// Forgets the callback, so that it is called only once.
void CallBackOpener() {
    if (const auto callback = std::exchange(RouletteManager::Instance().CallBackAfterScrollEnd, {}))
        callback();
}

}

// The slots are created once, and filled anew for each chest.
void RoulettePopup::OnCreate() {
    Popup::OnCreate();
    for (int i = 0; i < RouletteManager::Instance().totalSlots; ++i)
        _cachedSlots.emplace_back(&Instantiate(*scrollCellPrefab, *scrollContent));
    animation->OnSlotPassed.Add(this, &RoulettePopup::OnValueChanged);
    claimSingleButton->onClick.Add(this, &RoulettePopup::ClaimButton_OnClick);
    claimMultipleButton->onClick.Add(this, &RoulettePopup::ClaimButton_OnClick);
    skipMultipleButton->onClick.Add(this, &RoulettePopup::SkipMultipleButton_OnClick);
    scrollClaimButton->onClick.Add(this, &RoulettePopup::ScrollClaimButton_OnClick);
}

void RoulettePopup::OnDestroy() {
    // The delayed calls of this class use the popup and must not outlive it. The scheduler itself
    // may no longer exist at this point.
    if (Scheduler* scheduler = Scheduler::InstanceIfExist())
        scheduler->UnscheduleAllMethodForTarget(this);
    Popup::OnDestroy();
}

void RoulettePopup::Show(const std::string& showReason) {
    const RouletteManager& roulette = RouletteManager::Instance();
    if (roulette.CurrentRewards.empty())
        throw std::logic_error(
            "This popup needs an opened chest. To look at it, use ./play --show ChestTrial.Coins");
    CleanUpScroll();
    SetChest(roulette.GetCurrentChest().type, roulette.IsChestShown);
    Popup::Show(showReason);
    // CurrentRewards fills the belt, while CurrentForGetRewards holds what the player gets. Fewer
    // than two of these are rolled for. Several are laid out if the first is still current, and
    // otherwise the claiming simply goes on where it was.
    if (roulette.CurrentForGetRewards.size() < 2) {
        InitializeSlots(roulette.CurrentRewards);
        Run(Roll());
    } else if (roulette.CurrentRewardIndex <= 0) {
        contentFadeAnimation->PlayAnimationAsync();
        ShowMultiplyReward();
    } else {
        ClaimMultipleRewards();
    }
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ChestOpen);
}

// Puts the popup back to its state before an opening. It has to run before SetChest and Roll,
// since it stops tasks, hides the effects and panels of the last opening, and rewinds the fade
// that is played again later.
void RoulettePopup::CleanUpScroll() {
    StopTasks();
    for (const Ref<SceneObject>& shown :
         {flashVfx, blueShineVfx, yellowShineVfx, singleChestPanel, multipleChestPanel, scrollPanelObject})
        shown->SetActive(false);
    frame->SetActive(true);
    contentFadeAnimation->SetBeginStateImmediately();
    GetBackground().SetRaysColor(CalmRays);
}

void RoulettePopup::SetChest(ChestsType chestType, bool showChest) {
    _currentChestType = chestType;
    _showChestAnimation = showChest;
    const ChestInfo* chest = showChest ? ContentManager::Instance().GetChestByType(chestType) : nullptr;
    chestAnimation->GetOwner().SetActive(chest);
    if (!chest)
        return;
    chestAnimation->SetSkeleton(chest->GetSkeletonDataAsset());
    // The two animations follow each other without further help. OpenLid doesn't wait for their
    // end, but uses the delays stored for the chest type.
    chestAnimation->GetSkeleton().Play(CHEST_ANIMATION_APPEAR_NAME);
    chestAnimation->GetSkeleton().Queue(CHEST_ANIMATION_OPEN_NAME);
}

void RoulettePopup::InitializeSlots(const std::vector<RouletteReward>& rewards) {
    // A list may be shorter than the belt. The slots left over are hidden, so that they don't show
    // prizes of the previous chest.
    for (std::size_t i = 0; i < _cachedSlots.size(); ++i) {
        _cachedSlots[i]->GetOwner().SetActive(i < rewards.size());
        if (i < rewards.size())
            _cachedSlots[i]->InitSlot(rewards[i]);
    }
}

Task<> RoulettePopup::Roll() {
    if (_showChestAnimation)
        co_await OpenLid();
    else
        co_await Seconds(giftRouletteAnimationDelay);
    contentFadeAnimation->PlayAnimationAsync();
    gopher->GetSkeleton().Play("run", {.loop = true});
    // Slot i holds CurrentRewards[i], so the belt stops at the right prize only if
    // winnerSlotNumber is the index of the reward that is given out.
    animation->RollTo(RouletteManager::Instance().winnerSlotNumber);
    // PlayAnimationAsync doesn't wait, so the length of the roll is waited for here, and the belt
    // then stands still for one more second.
    co_await Seconds(animation->lenght + 1);
    Reveal();
    // Lets the winner's scale animation, started in Reveal, play to its end before anything is
    // claimed.
    co_await Seconds(_cachedSlots.at(RouletteManager::Instance().winnerSlotNumber)->scaleAnimation->lenght);
    co_await Seconds(delayBeforeEndAnimation);
    EndAction();
}

Task<> RoulettePopup::OpenLid() {
    SoundManager::Instance().PlayAudioWithKey(GetChestSound(_currentChestType));
    const auto data = std::ranges::find(chestAnimationsData, _currentChestType, &ChestAnimationData::Type);
    // A chest type without an entry gets the default delays of ChestAnimationData.
    const ChestAnimationData delays = data == chestAnimationsData.end() ? ChestAnimationData() : *data;
    co_await Seconds(delays.DelayBeforeFlash);
    flashVfx->SetActive(true);
    co_await Seconds(delays.DelayBeforeRouletteAnimation);
}

void RoulettePopup::OnValueChanged() {
    SoundManager::Instance().PlayAudioWithKey("rouletteSpin");
    VibrationManager::Instance().PlayVibration(Haptic::LightImpact);
    Tween(*arrow).Rotation(14, 0.03s).Rotation(0, 0.12s);
}

void RoulettePopup::Reveal() {
    const RouletteManager& roulette = RouletteManager::Instance();
    const RouletteReward& reward = *roulette.GetCurrentReward();
    PlayRouletteFeedback(reward.type);
    const Ref<RouletteSlot>& winner = _cachedSlots.at(roulette.winnerSlotNumber);
    // Set before the loop, which hides the slots that lack this mark.
    winner->IsWinnerSlot = true;
    for (const Ref<RouletteSlot>& slot : _cachedSlots)
        if (!slot->IsWinnerSlot)
            slot->HideSlot();
    winner->scaleAnimation->PlayAnimationAsync();
    frame->SetActive(false);
    (reward.IsCoins() ? yellowShineVfx : blueShineVfx)->SetActive(true);
    GetBackground().SetRaysColor(reward.IsCoins() ? CoinRays : CardRays);
    // Only currency flies from here. Cards are shown flying by GetWeaponPopup after the claim.
    if (!IsCards(reward))
        (reward.IsGems() ? gems : coins)->Fly();
    // RouletteAnimation sets its runner's speed from the belt and keeps the last value once the
    // belt stands still, so the normal speed is restored for the next animation.
    gopher->speed = 1;
    gopher->GetSkeleton().Play("carried");
}

void RoulettePopup::PlayRouletteFeedback(RouletteRewardType type) {
    using enum RouletteRewardType;
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    // Gems vibrate but get no sound here. Types that are neither gems nor coins end at the last
    // sound below.
    if (type == Gems1 || type == Gems2)
        return;
    SoundManager::Instance().PlayAudioWithKey(type == Coins1                     ? "rouletteWinFewCoins"
                                              : type == Coins2                   ? "rouletteWinMediumCoins"
                                              : type == Coins3 || type == Coins4 ? "rouletteWinManyCoins"
                                                                                 : "rouletteWinWeapon");
}

void RoulettePopup::EndAction() {
    const int others = CountOtherChests();
    // With no further chests to offer, the reward is claimed at once, without waiting for a
    // button.
    if (others == 0)
        return ClaimButton_OnClick();
    skipMultipleButton->SetText(
        std::to_string(others) + " " +
        LocalizationManager::LocalizedStringOrSource("ui.popup.roulette.button.claim.multiple"));
    chestIcon->SetDrawing(RouletteManager::Instance().GetCurrentChest().GetIconName());
    multipleChestPanel->SetActive(true);
}

// How many more chests of this type the player can open at once. Free chests are opened one by one.
int RoulettePopup::CountOtherChests() const {
    const ChestInfo chest = RouletteManager::Instance().GetCurrentChest();
    const int count = chest.GetCountAvailable() - 1;
    if (count < 1 || chest.type == ChestsType::Free)
        return 0;
    return std::min(std::max(count, minOpeningChestsCount), maxOpeningChestsCount);
}

void RoulettePopup::ClaimButton_OnClick() {
    multipleChestPanel->SetActive(false);
    singleChestPanel->SetActive(false);
    if (!IsCards(*RouletteManager::Instance().GetCurrentReward()))
        return ForceGetCurrencyReward();
    // The reward isn't taken here, because GetWeaponPopup calls GetReward when it is shown. A
    // second call would pass over a reward.
    const auto show = [this] {
        ShowCards();
        Hide("get");
    };
    Scheduler::Instance().CallMethodWithDelay(this, show, 0);
}

// ClaimNextReward leads back to ClaimButton_OnClick, so several currency rewards in a row are
// handed out one after the other, until cards come up or nothing is left.
void RoulettePopup::ForceGetCurrencyReward() {
    RouletteManager::Instance().GetReward();
    Hide("get");
    ClaimNextReward();
}

Task<> RoulettePopup::CoroutineOpenReward() {
    RouletteManager::Instance().GetReward();
    co_await RealSeconds(timeCloseDelay + getRewardCreateCoinsEffectDelay);
    const auto goOn = [this] {
        GUIManager::SwitchAnimation({});
        ClaimNextReward();
    };
    Scheduler::Instance().CallMethodWithDelay(this, goOn, SecondsBetweenClaims);
    Hide("get");
}

void RoulettePopup::ClaimNextReward() {
    // EndOpening sends the event below itself, so this path returns without sending it twice.
    if (!RouletteManager::Instance().HasMoreRewards())
        return EndOpening();
    ClaimButton_OnClick();
    EventsDispatcher::Instance().CallMultipleChestsOpenedEvent();
}

void RoulettePopup::SkipMultipleButton_OnClick() {
    RouletteManager& roulette = RouletteManager::Instance();
    // Has to come before ShowMultiplyReward, which reads the new rewards from the manager half a
    // second later.
    roulette.OpenChest(roulette.ChestType, CountOtherChests());
    multipleChestPanel->SetActive(false);
    // The flash may still be active from OpenLid. Turning it off and on starts it again, while
    // activating an active object would change nothing.
    flashVfx->SetActive(false);
    flashVfx->SetActive(true);
    Run(After(0.5, [this] {
        singleChestPanel->SetActive(true);
        ShowMultiplyReward();
    }));
}

// Uses the belt of the roll again, now filled with only the rewards that the player gets. The
// shine and the colour of the rays are reset because a single win may have been revealed just
// before.
void RoulettePopup::ShowMultiplyReward() {
    const std::vector<RouletteReward>& rewards = RouletteManager::Instance().CurrentForGetRewards;
    blueShineVfx->SetActive(false);
    yellowShineVfx->SetActive(false);
    GetBackground().SetRaysColor(CalmRays);
    InitializeSlots(rewards);
    animation->ShowSlots(int(rewards.size()));
    scrollPanelObject->SetActive(true);
}

void RoulettePopup::ScrollClaimButton_OnClick() {
    GUIManager::SwitchAnimation([popup = Ref<RoulettePopup>(this)] {
        if (!popup)
            return;
        popup->scrollPanelObject->SetActive(false);
        popup->singleChestPanel->SetActive(false);
        // The popup is the target of this call, so OnDestroy cancels it, and the Ref needs no
        // second check inside.
        Scheduler::Instance().CallMethodWithDelay(
            &*popup, [popup] { popup->ClaimMultipleRewards(); }, SecondsBetweenClaims);
    });
}

// Hands out currency up to the next cards. With coins, cards and gems left, the coins are given
// now and the cards are shown. When their popup closes, it calls this again, the gems are given,
// and the opening ends.
void RoulettePopup::ClaimMultipleRewards() {
    RouletteManager& roulette = RouletteManager::Instance();
    while (roulette.HasMoreRewards() && !IsCards(*roulette.GetCurrentReward()))
        roulette.GetReward();
    // After the loop, remaining rewards mean that the current one is cards, so ShowCards needs no
    // further test.
    const auto goOn = [this] {
        Hide("get");
        if (RouletteManager::Instance().HasMoreRewards())
            ShowCards();
        else
            EndOpening();
    };
    Scheduler::Instance().CallMethodWithDelay(this, goOn, SecondsBetweenClaims);
}

void RoulettePopup::EndOpening() {
    // The pointer is null if no background has been created, and then there is nothing to close.
    if (BackgroundWidget* background = UiManager::Instance().IsWidgetCreated<BackgroundWidget>())
        background->Hide();
    // Does nothing if Hide has already called the opener, since the callback is emptied when it is
    // used.
    CallBackOpener();
    EventsDispatcher::Instance().CallMultipleChestsOpenedEvent();
}

void RoulettePopup::Hide(const std::string& result) {
    // GetWeaponPopup can run ClaimMultipleRewards after this popup has closed, which leads here
    // again. Without this check the closing ad would be requested a second time.
    if (!canvas->IsEnabled())
        return;
    for (const Ref<RouletteSlot>& slot : _cachedSlots)
        slot->DeinitSlot();
    const RouletteManager& roulette = RouletteManager::Instance();
    const RouletteReward* reward = roulette.GetCurrentReward();
    // A single currency reward has no later popup that could report the end, so the opener is
    // called here. For cards this is left to GetWeaponPopup, which closes later, and for several
    // rewards to the end of the claiming.
    if (roulette.CurrentForGetRewards.size() <= 1 && reward && !IsCards(*reward) &&
        roulette.CallBackAfterScrollEnd) {
        CallBackOpener();
        GetBackground().Hide();
    }
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::ChestClose);
    Popup::Hide(result);
}

}
