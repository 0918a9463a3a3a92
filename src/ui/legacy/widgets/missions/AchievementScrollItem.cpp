/*
 * Shows one achievement of a tank with its stars, progress and next reward, and pays that reward
 * on a click. Init must come first, because it sets the tank, the achievement's entry and the
 * level that the other methods read. _level counts the claimed goals and is also the index of the
 * next goal, reward and star. CheckComplete derives _showValue and _isComplete from it, and
 * UpdateView draws them. After a claim, the redraw and the return of input wait for the fade or
 * for the end of the chest animation.
 */
#include "ui/legacy/widgets/missions/AchievementScrollItem.h"

#include "foundation/CustomDebug.h"
#include "foundation/extensions/StringExtension.h"
#include "foundation/LocalizationManager.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "progress/ContentManager.h"
#include "progress/EventMissionRewardType.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/RouletteManager.h"
#include "progress/TankAchievementType.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/PayReward.h"
#include "ui/legacy/widgets/ChestAnimation.h"

#include <algorithm>
#include <numeric>

namespace GameFlow {

COMPONENT(AchievementScrollItem)

namespace {

const char* GetDescriptionKey(TankAchievementType type) {
    switch (type) {
        case TankAchievementType::Win:
            return "ui.dailymission.achievement.win";
        case TankAchievementType::Upgrade:
            return "ui.dailymission.achievement.upgrade";
        case TankAchievementType::Destroy:
            return "ui.dailymission.achievement.destroy";
        case TankAchievementType::None:
            break;
    }
    return "";
}

}

void AchievementScrollItem::OnCreate() {
    claimButton->onClick.Add(this, &AchievementScrollItem::ClaimButton_OnClick);
    cheatButton->onClick.Add(this, &AchievementScrollItem::CheatButton_OnClick);
    cheatButton->SetEnabled(CustomDebug::IsEnabled());
}

void AchievementScrollItem::Init(const GUITank& tank, TankAchievementType type) {
    // Only the address is kept, so the tank must outlive this item.
    _guiTank = &tank;
    const auto info = std::ranges::find(achievementTypeInfo, type, &AchievementTypeInfo::achievementType);
    if (info == achievementTypeInfo.end())
        throw std::invalid_argument("There is no achievement of type " + std::string(NameOf(type)));
    _info = &*info;
    tankBackSprite->SetDrawing(_info->tankBackSpriteName);
    tankSprite->SetDrawing(tank.GetTankSmallIconSpriteName());
    arrowSprite->GetOwner().SetActive(type == TankAchievementType::Upgrade);
    _level = ProgressManager::Instance().GetTankAchievementLevel(type, tank.type);
    // Set directly, because SetCurrentValue does nothing if the value stays the same, which can
    // happen when the item gets another tank.
    _currentValue = ReadValue();
    CheckComplete();
    // Shows the content at once, as it looks after PlayFadeIn.
    for (const auto& tween : faders)
        tween->SetEndStateImmediately();
    UpdateStars();
    UpdateView();
}

// Wins and destroyed tanks are running totals, but an upgrade reads the tank's current level.
// CheckComplete therefore treats the two kinds differently.
int AchievementScrollItem::ReadValue() const {
    const ProgressManager& progress = ProgressManager::Instance();
    switch (_info->achievementType) {
        case TankAchievementType::Win:
            return progress.GetTankWins(_guiTank->type);
        case TankAchievementType::Upgrade:
            return progress.GetTankLevel(_guiTank->type);
        case TankAchievementType::Destroy:
            return progress.GetTankDestroys(_guiTank->type);
        case TankAchievementType::None:
            break;
    }
    return 0;
}

void AchievementScrollItem::SetCurrentValue(int value) {
    if (std::exchange(_currentValue, value) == value)
        return;
    CheckComplete();
    UpdateView();
}

void AchievementScrollItem::CheckComplete() {
    // Each goal of wins or destroyed tanks starts where the last one ended. With goals of 10 and
    // 20, one claimed goal and 25 wins, the item shows 25 - 10 = 15 of 20. The minimum keeps the
    // sum inside the list if _level is larger than it. Upgrades show the tank's level as it is.
    const auto claimed = _info->goals.begin() + std::min<std::ptrdiff_t>(_level, std::ssize(_info->goals));
    const bool isUpgrade = _info->achievementType == TankAchievementType::Upgrade;
    _showValue =
        isUpgrade ? _currentValue : _currentValue - std::accumulate(_info->goals.begin(), claimed, 0);
    // IsFinished is tested first and so guards the index into goals. An upgrade ignores the goal's
    // value: it is complete when the tank's level exceeds the number of claimed goals, such as
    // level 2 with one claimed.
    const bool isComplete =
        !IsFinished() && (isUpgrade ? _level < _currentValue : _showValue >= _info->goals[_level]);
    // Listeners hear only of a change between complete and incomplete, not of each new value.
    if (std::exchange(_isComplete, isComplete) != isComplete)
        OnStateChange();
}

void AchievementScrollItem::UpdateStars() const {
    // Puts the stars of claimed goals in their final state and the others in their first, without
    // animation. A star earned later is animated by ClaimButton_OnClick.
    for (int i = 0; i < std::ssize(stars); ++i)
        for (Tweener* tween : stars[i]->FindAllInChildren<Tweener>())
            i < _level ? tween->SetEndStateImmediately() : tween->SetBeginStateImmediately();
}

void AchievementScrollItem::UpdateView() {
    // When all goals are claimed, _level is past the end. The last goal then stays in use for the
    // text and as the divisor of the progress bar.
    const int goal = _info->goals[std::min(_level, int(_info->goals.size()) - 1)];
    descriptionLabel->SetText(LocalizationManager::LocalizedFormat(
        GetDescriptionKey(_info->achievementType),
        {std::to_string(goal), StringExtension::ToTitleCase(_guiTank->GetTankNameLocalization())}));
    completeSprite->SetActive(IsFinished());
    rewardLabel->SetActive(!IsFinished());
    claimButton->GetOwner().SetActive(_isComplete);
    // Exactly one of these is visible: completeSprite when finished, the claim button when
    // complete, otherwise claimDummy for upgrades or the progress bar for the rest.
    const bool isOpen = !IsFinished() && !_isComplete;
    const bool isUpgrade = _info->achievementType == TankAchievementType::Upgrade;
    progressBar->GetOwner().GetParent()->SetActive(isOpen && !isUpgrade);
    claimDummy->SetActive(isOpen && isUpgrade);
    progressBar->SetFillAmount(float(_showValue) / float(goal));
    progressLabel->SetText(std::to_string(_showValue) + " / " + std::to_string(goal));
    // A finished achievement has no next reward, and UpdateReward would read past the end of the
    // list.
    if (!IsFinished())
        UpdateReward();
}

void AchievementScrollItem::UpdateReward() {
    const TankAchievementReward& reward = _info->rewards[_level];
    const bool isChest = reward.type == TankAchievementRewardType::Chest;
    coinsSprite->GetOwner().SetActive(!isChest);
    coinsValue->GetOwner().SetActive(!isChest);
    coinsSprite->SetDrawing(reward.type == TankAchievementRewardType::Gems ? GEM_SPRITE_NAME
                                                                           : COIN_SPRITE_NAME);
    coinsValue->SetText(std::to_string(reward.value));
    const ChestInfo* chest = isChest ? ContentManager::Instance().GetChestByType(reward.chest) : nullptr;
    if (chest)
        chestSprite->SetDrawing(chest->GetIconName());
    const bool isHopping = chest && _isComplete;
    // The animated chest replaces the still picture once the reward can be claimed. Later updates
    // keep the same instance, until ChestAnimation_OnChestEnd destroys it.
    if (isHopping && !_chestAnimation) {
        _chestAnimation = Instantiate(*chestTemplate, *chestCell);
        _chestAnimation->SetChestType(reward.chest);
        _chestAnimation->freeChestAnimation->SetSkeleton(chest->GetSkeletonDataAsset());
        _chestAnimation->PlayChestIdleAnimation();
    }
    chestCell->SetActive(chest);
    chestSprite->GetOwner().SetActive(!isHopping);
}

void AchievementScrollItem::ClaimButton_OnClick() {
    GUIManager::InputDisable(*claimButton);
    // Copied before _level goes up, since the same index then means the next reward. The star
    // below also needs the old level.
    const TankAchievementReward reward = _info->rewards[_level];
    for (Tweener* tween : stars[_level]->FindAllInChildren<Tweener>())
        tween->Restart();
    // The new level is stored before the payout starts.
    ProgressManager::Instance().SetTankAchievementLevel(_info->achievementType, _guiTank->type, ++_level);
    if (reward.type == TankAchievementRewardType::Chest)
        OpenChest();
    else
        Pay(reward);
    CheckComplete();
    // Raised again because the level has changed even if _isComplete has not, as when the next
    // goal is already reached too.
    OnStateChange();
}

void AchievementScrollItem::CheatButton_OnClick() const {
    ProgressManager& progress = ProgressManager::Instance();
    const TankType tank = _guiTank->type;
    if (_info->achievementType == TankAchievementType::Win) {
        // Raises the count by half in whole numbers, so 10 becomes 15 before the increment. The
        // increment is needed for 0 and 1, which the multiplication leaves unchanged.
        progress.SetTankWins(tank, progress.GetTankWins(tank) * 3 / 2);
        progress.IncTankWins(tank);
    } else if (_info->achievementType == TankAchievementType::Destroy) {
        progress.SetTankDestroys(tank, progress.GetTankDestroys(tank) * 3 / 2);
        progress.IncTankDestroys(tank);
    }
}

void AchievementScrollItem::Pay(const TankAchievementReward& reward) {
    PayReward(reward.type == TankAchievementRewardType::Gems ? EventMissionRewardType::Gems
                                                             : EventMissionRewardType::Coins,
              reward.value, coinsSprite->GetOwner(), "tank_achievement", AnalyticsManager::GetScreenName(),
              "achievement_reward");
    PlayFadeOut();
    // The view changes to the next goal while the content is faded out, so the player does not see
    // the texts jump.
    After(0.5, [this] {
        // The item can be destroyed during the half second, and then its children must not be
        // touched.
        if (IsDestroyed())
            return;
        UpdateView();
        PlayFadeIn();
        GUIManager::InputEnable(*claimButton);
    });
}

void AchievementScrollItem::PlayFadeOut() const {
    for (const auto& tween : faders) {
        // The jump to the end makes the fade start from the fully visible state, even if an
        // earlier fade was still running.
        tween->SetEndStateImmediately();
        tween->SetBeginState();
    }
}

void AchievementScrollItem::PlayFadeIn() const {
    for (const auto& tween : faders)
        tween->Restart();
}

// The player owns the chest from now on, even if the game ends before the chest is opened.
void AchievementScrollItem::OpenChest() {
    // Uses the animation that UpdateReward created when the goal became complete.
    RouletteManager::AddToStock(_chestAnimation->rouletteType);
    OnClaimChest();
    ChestAnimation::OnChestEnd.Add(this, &AchievementScrollItem::ChestAnimation_OnChestEnd);
    _chestAnimation->PlayChestAnimation();
}

void AchievementScrollItem::ChestAnimation_OnChestEnd(ChestsType) {
    // The event is shared by all chest animations, so the item listens only while its own chest is
    // opening.
    ChestAnimation::OnChestEnd.Remove(this, &AchievementScrollItem::ChestAnimation_OnChestEnd);
    if (_chestAnimation)
        _chestAnimation->GetOwner().Destroy();
    // Must be cleared before UpdateView, so that UpdateReward can create a new animation if the
    // next reward is also a chest.
    _chestAnimation = nullptr;
    UpdateView();
    GUIManager::InputEnable(*claimButton);
}

}
