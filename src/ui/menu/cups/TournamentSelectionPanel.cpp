/*
 * Shows one tournament as locked, waiting, or open, and lets the player end the waiting with gems
 * or a video. Initialize computes the moment at which the waiting ends, and OnFrame compares the
 * clock with it, updating the timer until then. When the moment comes, OnFrame raises
 * OnResetLevelTournament and switches the view once. Paying or watching only moves that moment
 * through ResetTournaments, and the next OnFrame does the rest. The popup listens to the panel's
 * events and does the work outside it.
 */
#include "ui/menu/cups/TournamentSelectionPanel.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/ui/CanvasGroup.h"
#include "engine/ui/Rectangle.h"
#include "foundation/extensions/TimeSpanExtension.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/NormalButtonView.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/TournamentCell.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/cups/EnemyTankPanel.h"
#include "ui/menu/currency/HardCurrencyShopPopup.h"
#include "ui/menu/messages/UniversalPopup.h"

namespace GameFlow {

COMPONENT(TournamentSelectionPanel)

void TournamentSelectionPanel::OnCreate() {
    // The number is read at the click, not here, because Initialize sets it later.
    buttonSelect->OnClickButton.Add(
        this, [this] { OnSelectLevelTournament(_currentLevelTournament); });
    buttonBuyTanks->OnClickButton.Add(this, [this] { OnOpenHangar(); });
    buttonUnlockTournamentGem->OnClickButton.Add(this, &TournamentSelectionPanel::ResetTournamentsGem);
    buttonUnlockTournamentAds->OnClickButton.Add(this, &TournamentSelectionPanel::ResetTournamentsAds);
}

void TournamentSelectionPanel::Initialize(int levelTournament, bool isPreviousCompleted) {
    _currentLevelTournament = levelTournament + 1;
    _tanksToUnlock = ProgressManager::Instance().TanksNeedToUnlockTournamentMode(_currentLevelTournament);
    // Starts the check in OnFrame again, even if the tournament was open the last time.
    _unlocked = false;
    _isPreviousCompleted = isPreviousCompleted;
    _targetTime = GetTargetTime();
    for (const auto& text : textLevelTournament)
        text->SetText(TournamentCell::GetTournamentName(_currentLevelTournament));
    textAmountTanksForUnlock->SetText(LocalizationManager::LocalizedFormat(
        "ui.screen.mainmenu.tournamentpanel.conditions", {"", "", std::to_string(_tanksToUnlock)}));
    EnemyTankPanel::ShowOpponents(guests, LevelManager::Instance().GetTournament(_currentLevelTournament));
    // Begins with the view of a waiting tournament. If there is nothing left to wait for, the next
    // OnFrame replaces it.
    UpdateViewPanel(false);
}

DateTime TournamentSelectionPanel::GetTargetTime() const {
    const ProgressManager& progress = ProgressManager::Instance();
    // Turns the remaining seconds into a fixed moment: 3600 seconds at 12:00 give 13:00. With 0 or
    // less, the next OnFrame finds the moment already reached.
    return ProposalManager::DateTimeNowWithOffSet().AddSeconds(
        ProposalManager::GetTimeNeed(progress.GetTimeFromLevelTournament(_currentLevelTournament),
                                     progress.GetLastDateTournament(_currentLevelTournament)));
}

// state tells whether the waiting is over. Exactly one of the five panels becomes active: too few
// tanks outweigh everything else, then state separates the two timer panels from the other two.
void TournamentSelectionPanel::UpdateViewPanel(bool state) {
    const ProgressManager& progress = ProgressManager::Instance();
    // Having exactly the required number is enough: with 5 needed, 4 tanks lock the tournament and
    // 5 open it.
    const bool isLocked = int(progress.GetOpenedTanks().size()) < _tanksToUnlock;
    const bool canReset = progress.IsEnableResetTournament();
    panelEnable->SetActive(!isLocked && state && _isPreviousCompleted);
    panelUnready->SetActive(!isLocked && state && !_isPreviousCompleted);
    panelDefaultTimer->SetActive(!isLocked && !state && !canReset);
    panelResetTimer->SetActive(!isLocked && !state && canReset);
    panelBlock->SetActive(isLocked);
    // Has to follow the lines above, because ShowCup reads the new state of panelEnable.
    ShowCup(isLocked, !isLocked && !state);

    const int price = progress.GetPriceResetLevelTournament(_currentLevelTournament);
    textPriceResetTimer->SetText(std::to_string(price));
    if (progress.Gems < price)
        buttonViewUnlockTournamentGem->SetStateDeactivate();
    else
        buttonViewUnlockTournamentGem->SetStateActivate();
}

// If the tournament can be played now, the cup is raised, and the opponents' tanks sit in it. After a victory
// the cup is upside down, as if it were drying.
void TournamentSelectionPanel::ShowCup(bool isLocked, bool isCoolingDown) const {
    constexpr float Raised = 16;
    // If the waiting is over but the earlier tournaments aren't won, all three states are false:
    // the card stays low, the cup stands upright, and none of the three lists is shown.
    const bool isReady = panelEnable->IsActiveSelf();
    frame->SetDrawing(isReady ? "panel-yellow" : "panel");
    card->SetOffset({0, isReady ? Raised : 0});
    cup->isGrey = isLocked;
    cup->GetTransform().SetFlip(false, isCoolingDown);
    const auto show = [](const std::vector<Ref<SceneObject>>& things, bool isShown) {
        for (const auto& thing : things)
            thing->SetActive(isShown);
    };
    show(whenReady, isReady);
    show(whenCoolingDown, isCoolingDown);
    show(whenLocked, isLocked);
}

void TournamentSelectionPanel::OnFrame() {
    if (_unlocked)
        return;
    const DateTime now = ProposalManager::DateTimeNowWithOffSet();
    if (now >= _targetTime) {
        // Ends the checks until the next Initialize, so the event is raised here once for each
        // waiting.
        _unlocked = true;
        OnResetLevelTournament();
        UpdateViewPanel(true);
    } else if (now - _lastUpdateTime > 1) {
        // The text isn't rebuilt in each frame, only when the difference from the last update
        // exceeds 1.
        UpdateTimer();
    }
}

void TournamentSelectionPanel::UpdateTimer() {
    _lastUpdateTime = ProposalManager::DateTimeNowWithOffSet();
    const std::string text = TimeSpanExtension::ToHHMMSS(_targetTime - _lastUpdateTime);
    for (const auto& timer : textTimer)
        timer->SetText(text);
}

void TournamentSelectionPanel::ResetTournamentsGem() {
    ProgressManager& progress = ProgressManager::Instance();
    // Price and gems are read again at the click, since the button's look dates from the last
    // UpdateViewPanel and either may have changed.
    const int price = progress.GetPriceResetLevelTournament(_currentLevelTournament);
    if (progress.Gems < price)
        return UiManager::Instance().Get<HardCurrencyShopPopup>().Show("popup");
    progress.AddGems(-price, "tournament_reset", "tournament_popup");
    ResetTournaments();
}

// If there is no video, ShowVideo itself opens a message.
void TournamentSelectionPanel::ResetTournamentsAds() {
    // The answer may come after the panel is gone, so the callback holds a Ref and checks it
    // before use.
    CustomAdvertisingManager::Instance().ShowVideo(
        CustomAdPlacementType::ResetTournament,
        [panel = Ref<TournamentSelectionPanel>(this)](AdActionResultType result) {
            if (!panel)
                return;
            if (result == AdActionResultType::Watched)
                return panel->ResetTournaments();
            // These two results are left out so that the player doesn't get a second message.
            if (result != AdActionResultType::NoInternet && result != AdActionResultType::Not_Available)
                UniversalPopup::TellWhyNoReward(result, AnalyticsKeys::PopupShowReasonAdsNoVideo);
        });
}

// The target is computed after the reset, so that it follows from the new progress. _unlocked and
// the view stay as they are; OnFrame changes them once the target is reached, and then raises the
// event again.
void TournamentSelectionPanel::ResetTournaments() {
    LevelManager::Instance().ResetTournaments(_currentLevelTournament);
    _targetTime = GetTargetTime();
    OnResetLevelTournament();
}

}
