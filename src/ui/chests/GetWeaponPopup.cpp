/*
 * Takes the current reward, shows its cards beside the tank they belong to, and counts them in one
 * at a time. Show fixes the reward in _reward first, since the cards, the tank side and the
 * running sequence read it from there. The sequence ends in ClosePopup, as does the skip button.
 * Hide then looks at the roulette to decide whether the next reward follows or the opening ends.
 */
#include "ui/chests/GetWeaponPopup.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/ui/CanvasGroup.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"
#include "progress/CardsManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/VibrationManager.h"
#include "ui/chests/BackgroundWidget.h"
#include "ui/chests/RoulettePopup.h"
#include "ui/chests/TankNewWeaponCell.h"
#include "ui/chests/TankWeaponCell.h"

#include <utility>

namespace GameFlow {

COMPONENT(GetWeaponPopup)

void GetWeaponPopup::OnCreate() {
    UiGeneralWidget::OnCreate();
    skipButton->onClick.Add(this, &GetWeaponPopup::SkipButton_OnClick);
}

void GetWeaponPopup::Show() {
    // Tasks of an earlier showing index _weaponCards and read _reward, both of which are replaced
    // below.
    StopTasks();
    _reward = TakeReward();
    if (!_reward.tank)
        throw std::logic_error(
            "This popup needs new cards. To look at it, use ./play --show ChestTrial.Tank");
    UiGeneralWidget::Show();
    canvasGroupTank->alpha = 0;
    tankAnimation->GetOwner().SetActive(false);
    upgradeTankObject->SetActive(!_reward.weapon);
    MakeCards();
    description->SetText(_reward.weapon ? _reward.weapon->GetWeaponDescriptionLocalization()
                                        : _reward.tank->GetTankDescriptionLocalization());
    ShowTank(_reward.tank->type);
    Run(PlaySequence());
}

// Cards from the shop already belong to the player. Cards from a chest are given to the player here.
GetWeaponPopup::Cards GetWeaponPopup::TakeReward() {
    if (!ProgressManager::Instance().IsWeaponOpenPopupShowedFromRoulette) {
        const UpgradeCardInfo& info = CardsManager::Instance().ClaimedUpgradeCardInfo;
        return Find(info.tankType, info.weaponType, CardsManager::Instance().GetCardsCount(info.upgradeType));
    }
    // The reward is copied first because GetReward moves the roulette on. GetReward in turn has to
    // come before Find, which subtracts the new cards from a total that must already contain them.
    RouletteManager& roulette = RouletteManager::Instance();
    const RouletteReward reward = *roulette.GetCurrentReward();
    roulette.GetReward();
    return Find(reward.tank ? reward.tank->type : TankType::None,
                reward.weapon ? reward.weapon->type : WeaponType::None, reward.cardsCount);
}

// The stored totals include the new cards, so count is taken off again: 12 owned with 5 new gives
// 7 before, where the bars start. For a weapon the tank argument is ignored, and the tank is found
// through the weapon.
GetWeaponPopup::Cards GetWeaponPopup::Find(TankType tank, WeaponType weapon, int count) {
    const ContentManager& content = ContentManager::Instance();
    const ProgressManager& progress = ProgressManager::Instance();
    if (weapon == WeaponType::None)
        return {content.GetTankByType(tank), nullptr, count, progress.GetTankCardsCount(tank) - count};
    return {content.GetTankByType(content.GetTankTypeByWeaponType(weapon)), content.GetWeaponByType(weapon),
            count, progress.GetWeaponCardsCount(weapon) - count};
}

void GetWeaponPopup::MakeCards() {
    // The member is emptied while its old cards are destroyed, so that index 0 is again the first
    // card of this reward, as SendCards expects.
    for (const Ref<TankNewWeaponCell>& old : std::exchange(_weaponCards, {}))
        old->GetOwner().Destroy();
    newWeaponCell->Initialize(*_reward.tank, _reward.weapon, _reward.count);
    const std::string icon = _reward.weapon
                                 ? ContentManager::Instance().GetWeaponSpriteByType(_reward.weapon->type)
                                 : _reward.tank->GetTankSpriteName();
    for (int i = 0; i < _reward.count; ++i) {
        _weaponCards.emplace_back(Instantiate(*flyingCard, *tankNewWeaponRoot));
        _weaponCards.back()->InitializeCard(icon);
    }
}

void GetWeaponPopup::ShowTank(TankType type) {
    tankName->SetText(_reward.tank->GetTankNameLocalization());
    _needCountCard = _reward.tank->GetUpgradeInfoByLevel(ProgressManager::Instance().GetTankLevel(type) + 1)
                         .EnoughCardCount;
    SetTankUpgradeInfo(_reward.before);
    const std::vector<WeaponType> weapons = ContentManager::Instance().WeaponTypesForTankType(type);
    for (std::size_t i = 0; i < weaponCells.size(); ++i) {
        // Surplus cells are hidden, and PlaySequence later skips them by this same active state.
        weaponCells[i]->GetOwner().SetActive(i < weapons.size());
        if (i >= weapons.size())
            continue;
        const GUIWeapon& weapon = *ContentManager::Instance().GetWeaponByType(weapons[i]);
        // Compared by address, which relies on GetWeaponByType returning the same object here as
        // in Find. Only the matching cell starts from the earlier count, and SendCards uses it as
        // the goal of the cards.
        const bool isReward = &weapon == _reward.weapon;
        weaponCells[i]->Initialize(weapon, isReward, isReward ? _reward.before : 0);
        if (isReward)
            _rewardWeaponCell = weaponCells[i];
    }
}

// A tank at its highest level has a full bar and no number.
void GetWeaponPopup::SetTankUpgradeInfo(int current) {
    // With 0 cards needed this test is true for a count of 0 as well, so the arrow also asks for a
    // need above 0. With 10 needed, 7 cards leave the arrow off and 10 turn it on.
    const bool isFull = current >= _needCountCard;
    upgradeTankBar->SetDrawing(GetCardsBar(isFull));
    upgradeTankBar->SetShare(GetCardsShare(current, _needCountCard));
    filledArrow->SetActive(isFull && _needCountCard > 0);
    tankProgressLabel->SetText(FormatCards(current, _needCountCard));
}

// StopTasks, called by the skip button, Hide and a new Show, ends this at the wait it has reached,
// and the remaining steps are dropped.
Task<> GetWeaponPopup::PlaySequence() {
    showAnimation->PlayAnimationAsync();
    co_await Seconds(0.3);
    newWeaponCell->MoveCell();
    co_await Seconds(0.6);
    PlayTankAnimation();
    co_await Seconds(0.2);
    // The group has been invisible since Show. It appears 1.1 seconds into the sequence, 0.2
    // seconds after the tank was started.
    canvasGroupTank->alpha = 1;
    co_await Seconds(0.5);
    for (const Ref<TankWeaponCell>& cell : weaponCells) {
        if (!cell->GetOwner().IsActiveSelf())
            continue;
        co_await Seconds(0.1);
        cell->ShowCell();
    }
    co_await Seconds(0.2);
    co_await SendCards();
    co_await Seconds(0.6);
    ClosePopup();
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
}

// The magician's tank (Halloween) doesn't drive in.
void GetWeaponPopup::PlayTankAnimation() {
    if (_reward.tank->type == TankType::Halloween)
        return;
    tankAnimation->GetOwner().SetActive(true);
    tankAnimation->SetSkeleton(_reward.tank->drawing);
    tankAnimation->GetSkeleton().Play("tank_in");
    tankAnimation->GetSkeleton().Queue("idle", {.loop = true});
}

Task<> GetWeaponPopup::SendCards() {
    SceneObject& goal = _reward.weapon ? _rewardWeaponCell->GetOwner() : tankAnimation->GetOwner();
    // For a tank the result is known beforehand: 7 cards before and 5 new ones cover a need of 10.
    // For a weapon this starts as false, and the last UpdateProgressBar call in the loop settles
    // it.
    bool isFull = !_reward.weapon && _needCountCard > 0 && _reward.before + _reward.count >= _needCountCard;
    // Counts from 1, so that number equals the reward's count for the final card, which OnGetCard
    // checks. The vector counts from 0.
    for (int number = 1; number <= _reward.count; ++number) {
        co_await Seconds(0.1);
        _weaponCards[std::size_t(number - 1)]->MoveCard(goal);
        newWeaponCell->UpdateCounter();
        if (_reward.weapon)
            isFull = _rewardWeaponCell->UpdateProgressBar(1);
        // Not awaited: the effects of an arrival come 0.3 seconds later, while the next card
        // leaves after 0.1 seconds, so several arrivals can be pending at once.
        Run(OnGetCard(number));
    }
    newWeaponCell->HideCounter();
    if (!isFull)
        co_return;
    // For a weapon the wait equals the 0.3 seconds in OnGetCard, so the full bar is shown as the
    // last card arrives.
    co_await Seconds(_reward.weapon ? 0.3 : 0.1);
    if (_reward.weapon)
        _rewardWeaponCell->ShowGreenBar();
    else
        SoundManager::Instance().PlayAudioWithKey("ROULETTE_CARD_READY_TO_UP");
}

// The tank nods when a card arrives, and laughs at the final one.
Task<> GetWeaponPopup::OnGetCard(int number) {
    co_await Seconds(0.3);
    if (_reward.weapon)
        OnGetCardsWeapon();
    else
        OnGetCardsTank(number);
    SoundManager::Instance().PlayAudioWithKey("FLY_CARD_IN_ROULETTE");
    tankAnimation->GetSkeleton().Play(number < _reward.count ? "stop" : "choose");
    tankAnimation->GetSkeleton().Queue("idle", {.loop = true});
}

// SendCards has already advanced the weapon's bar when the card left, so only the effect remains.
// A tank's bar moves on arrival instead.
void GetWeaponPopup::OnGetCardsWeapon() {
    _rewardWeaponCell->PlayIdleEffect();
}

// Takes the number of cards that have arrived so far, not an increment: with 7 before, the third
// card shows 10.
void GetWeaponPopup::OnGetCardsTank(int count) {
    VibrationManager::Instance().PlayVibration(Haptic::HeavyImpact);
    SetTankUpgradeInfo(_reward.before + count);
}

void GetWeaponPopup::SkipButton_OnClick() {
    // Ends the sequence first, so that its own ClosePopup can't follow the one below.
    StopTasks();
    ClosePopup();
}

// BackgroundWidget stays open if there are more prizes.
void GetWeaponPopup::ClosePopup() {
    // Holds a Ref instead of a bare pointer, since the popup may be gone by the time the animation
    // runs this.
    GUIManager::SwitchAnimation([popup = Ref<GetWeaponPopup>(this)] {
        if (!popup)
            return;
        // Must be read before Hide: that can call ClaimMultipleRewards, which takes currency
        // rewards at once, so that HasMoreRewards might already be false afterwards.
        const bool goesOn = ProgressManager::Instance().IsWeaponOpenPopupShowedFromRoulette &&
                            RouletteManager::Instance().HasMoreRewards();
        popup->Hide();
        if (!goesOn)
            UiManager::Instance().Get<BackgroundWidget>().Hide();
    });
}

void GetWeaponPopup::Hide() {
    StopTasks();
    if (ProgressManager::Instance().IsWeaponOpenPopupShowedFromRoulette) {
        RouletteManager& roulette = RouletteManager::Instance();
        if (roulette.HasMoreRewards()) {
            // Gives out the currency rewards that come next, and shows this popup again if more
            // cards follow.
            UiManager::Instance().Get<RoulettePopup>().ClaimMultipleRewards();
        } else {
            // Emptied before the call, so that the callback runs once, and a new one that it may
            // set isn't erased.
            if (const auto callback = std::exchange(roulette.CallBackAfterScrollEnd, {}))
                callback();
            EventsDispatcher::Instance().CallWeaponMultipleChestsOpenedEvent();
        }
    }
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::CardsBuy);
    UiGeneralWidget::Hide();
}

}
