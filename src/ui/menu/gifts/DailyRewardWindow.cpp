/*
 * Builds a grid of cells from the gift sequence in GiftManager and carries the window from its
 * opening to its closing. OnCreate fills the grid and listens for GiftClaimed, Show plays the
 * entrance, and a claimed gift leads to Hide after a pause. _giftCellsArray is in the order of the
 * gift numbers, on which PopIn and the choice of the gopher's cell rely.
 */
#include "ui/menu/gifts/DailyRewardWindow.h"

#include "ads/CustomAdvertisingManager.h"
#include "ads/placements/CustomAdPlacementType.h"
#include "engine/animation/Tween.h"
#include "engine/core/Random.h"
#include "engine/render/ParticleEffect.h"
#include "engine/ui/Grid.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/GameState.h"
#include "gameflow/GameManager.h"
#include "progress/gifts/GiftManager.h"
#include "services/analytics/AnalyticsKeys.h"
#include "ui/menu/gifts/DailyRewardButton.h"

namespace GameFlow {

COMPONENT(DailyRewardWindow)

void DailyRewardWindow::OnCreate() {
    Popup::OnCreate();
    CreateAllGifts();
    EventsDispatcher::Instance().GiftClaimed.Add(this, &DailyRewardWindow::GiftCell_GiftClaimed);
}

void DailyRewardWindow::CreateAllGifts() {
    // The exchange empties _giftCellsArray before new cells are appended, so that an index in it
    // stays equal to the number of the gift.
    for (const Ref<DailyRewardButton>& old : std::exchange(_giftCellsArray, {})) {
        old->GetOwner().SetActive(false);
        old->GetOwner().Destroy();
    }
    const SequenceFields& sequence = GiftManager::Instance().GetGiftSequence();
    // Set before the loop, since CreateGift finds the last column from it: with 5 columns, numbers
    // 4, 9 and 14 are last in their rows. ColumnsNum must not be 0.
    buttonsGrid->columns = int(sequence.ColumnsNum);
    for (int number = 0; number < std::ssize(sequence.Info); ++number)
        CreateGift(number);
    const int today = GiftManager::Instance().GetCurrentGiftNumber();
    if (today > 0 && today <= std::ssize(_giftCellsArray))
        _giftCellsArray[Random::Range(0, today)]->ShowGopher();
}

void DailyRewardWindow::PlayGiftEffect(const Ref<ParticleEffect>& particles) {
    Run(After(
        0.3,
        [particles] {
            if (particles)
                particles->Play();
        }));
}

void DailyRewardWindow::CreateGift(int number) {
    DailyRewardButton& gift = Instantiate(*giftPrefab, buttonsGrid->GetOwner());
    gift.InitWithOptions(number, GiftManager::Instance().GetCurrentGiftNumber(),
                         (number + 1) % buttonsGrid->columns == 0);
    _giftCellsArray.emplace_back(gift);
}

void DailyRewardWindow::Show(const std::string& showReason) {
    _isLeaving = false;
    Popup::Show(showReason);
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::DailyGiftOpen);
    PopIn();
}

// Lets the gifts appear one after the other. Today's gift comes last.
void DailyRewardWindow::PopIn() {
    const int today = GiftManager::Instance().GetCurrentGiftNumber();
    int place = 0;
    for (int number = 0; number < int(_giftCellsArray.size()); ++number) {
        SceneObject& cell = _giftCellsArray[number]->GetOwner();
        // With 15 gifts and today at 3, number 4 gets turn 3 and number 14 turn 13, while today's
        // gets 15. At 0.03 seconds a turn they start after 0.19, 0.49 and 0.55 seconds.
        const int turn = number == today ? int(_giftCellsArray.size()) : place++;
        cell.transform.SetScale({0, 0, 1});
        Tween(cell).Wait(Duration(0.1f + delayBetweenCells * float(turn))).Scale(1, 0.25s).Ease(OutBack);
    }
}

// Later calls do nothing: SetCurrentGameState closes all windows of the old state, and so calls Hide again.
void DailyRewardWindow::Hide(const std::string& result) {
    if (std::exchange(_isLeaving, true))
        return;
    CustomAdvertisingManager::Instance().ShowInterstitial(CustomAdPlacementType::DailyGiftClose);
    Popup::Hide(result);
    // In any other state the window just closes and the state stays as it is.
    if (GameManager::Instance().GetCurrentGameState() == GameState::Gift)
        GameManager::Instance().SetCurrentGameState(GameState::Menu);
    EventsDispatcher::Instance().CallProposalReloadEvent(true);
}

// If the window was closed during the pause and not shown again, the delayed Hide finds _isLeaving
// set and returns.
void DailyRewardWindow::GiftCell_GiftClaimed(const GiftInfo&) {
    Run(After(
        delayBeforeHide, [this] { Hide(AnalyticsKeys::PopupResultHideClickGet); }));
}

}
