/*
 * Offers the daily bonus, shows its amounts and pays them on a click. TryShow checks the
 * conditions, Show works out the amounts and keeps them in the popup's fields, and
 * ClaimButton_OnClick pays from these fields, reports the claim to DailyBonusManager and hides the
 * popup. The day count is read only in Show, so a change while the popup is open doesn't alter the
 * payment.
 */
#include "ui/menu/gifts/DailyBonusPopup.h"

#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "foundation/windows/UiManager.h"
#include "progress/ChestInfo.h"
#include "progress/gifts/DailyBonusManager.h"
#include "progress/ProgressManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "tutorial/TutorialPopup.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DailyBonusPopup)

bool DailyBonusPopup::TryShow() {
    UiManager& windows = UiManager::Instance();
    if (ProgressManager::Instance().GetBattleCount() <= 1 ||
        DailyBonusManager::Instance().GetRewardDaysCount() < 1 || windows.IsWidgetCreated<TutorialPopup>())
        return false;
    windows.Get<DailyBonusPopup>().Show(AnalyticsKeys::PopupShowReasonOpenMainMenu);
    return true;
}

void DailyBonusPopup::OnCreate() {
    Popup::OnCreate();
    claimButton->onClick.Add(this, &DailyBonusPopup::ClaimButton_OnClick);
}

void DailyBonusPopup::Show(const std::string& showReason) {
    Popup::Show(showReason);
    const DailyBonusManager& bonus = DailyBonusManager::Instance();
    // Counts at least one day, even if Show is called without TryShow. At 100 coins a day, 3 days
    // give 300 coins, and 0 days still give 100.
    const int days = std::max(1, bonus.GetRewardDaysCount());
    _coinsReward = bonus.CoinsForDay * days;
    _gemsReward = bonus.GemsForDay * days;
    _chestsReward = bonus.ChestsForDay * days;
    _typeOfRewardChest = bonus.TypeOfRewardChest;
    coinsTextMesh->SetText("+" + LocalizationManager::FormatAmount(_coinsReward));
    gemsTextMesh->SetText("+" + LocalizationManager::FormatAmount(_gemsReward));
    chestsTextMesh->SetText("+" + std::to_string(_chestsReward) + " " +
                            LocalizationManager::LocalizedStringOrSource(
                                _chestsReward == 1 ? "ui.popup.bonus.chest" : "ui.popup.bonus.chests"));
}

// Pays the bonus: exactly the amounts that were shown, and only once.
void DailyBonusPopup::ClaimButton_OnClick() {
    ProgressManager& progress = ProgressManager::Instance();
    // Each field is set to 0 as it is read, so another click before the popup is gone adds 0.
    progress.AddCoins(std::exchange(_coinsReward, 0), "daily_bonus", "daily_bonus", "daily_bonus_reward");
    progress.AddGems(std::exchange(_gemsReward, 0), "daily_bonus", "daily_bonus", "daily_bonus_reward");
    progress.AddChestsCountByType(_typeOfRewardChest, std::exchange(_chestsReward, 0), "daily_bonus",
                                  AnalyticsKeys::ItemFlowCategory::Chest, "daily_bonus");
    DailyBonusManager::Instance().ClaimReward();
    Hide(AnalyticsKeys::PopupResultHideClickGet);
}

}
