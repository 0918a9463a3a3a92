/*
 * Fills the popup from two sources: the map of current missions in AchivementsManager, and one
 * list item for each tank and achievement type. A claim empties the slot of its cell, and a short
 * task later fills that slot again from the same map. Events from the list items and from
 * ProgressManager refresh _hasCompleteAchievements, which decides the tab that opens first and the
 * mark on the bookmark of the achievements. Work that needs the size of the list goes through
 * AfterLayout.
 */
#include "ui/legacy/popups/missions/DailyMissionPlusPopup.h"

#include "battle/achievements/AchivementsManager.h"
#include "foundation/LocalizationManager.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/ScreenDimensions.h"
#include "legacy/toolkit/SpriteScrollView.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/missions/DailyMissionBase.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/TankAchievementType.h"
#include "services/analytics/AnalyticsManager.h"
#include "ui/legacy/widgets/missions/AchievementScrollItem.h"
#include "ui/legacy/widgets/missions/DailyMap.h"
#include "ui/legacy/widgets/missions/DailyMissionPlusCell.h"

#include <algorithm>

namespace GameFlow {

COMPONENT(DailyMissionPlusPopup)

namespace {

constexpr int DaySeconds = 24 * 60 * 60;

// Returns the seconds until new missions come: at RenewalHour, at least a day after the previous ones.
double CountSecondsToNewMissions() {
    const DateTime now = ProposalManager::DateTimeNowWithOffSet();
    DateTime next = now.GetDate().AddHours(AchivementsManager::RenewalHour);
    // Suppose RenewalHour were 10. At 12:00 today's renewal has passed, so the next one is
    // tomorrow at 10:00.
    if (next < now)
        next = next.AddDays(1);
    // With the same hour, missions generated today at 11:00 would be only 23 hours old tomorrow at
    // 10:00. The renewal then moves one more day, and at 12:00 the result is 46 hours.
    if (next - AchivementsManager::Instance().LastMissionGenerateDateTime < DaySeconds)
        next = next.AddDays(1);
    return std::max(next - now, 0.0);
}

}

void DailyMissionPlusPopup::OnCreate() {
    GUIPopup::OnCreate();
    // Makes one empty slot for each place. The index is the mission number, and the other methods
    // index this vector without a check, so its size must match cellObjects.
    _dailyMissionCells.resize(cellObjects.size());
    dailyMissionBookmark->onClick.Add(this, &DailyMissionPlusPopup::ShowMissions);
    achievementsBookmark->onClick.Add(this, &DailyMissionPlusPopup::ShowAchievements);
    achievementsScrollView->OnValueChanged.Add(this,
                                               &DailyMissionPlusPopup::OnAchievementsContentPositionChange);
}

void DailyMissionPlusPopup::OnEnable() {
    Listen(DailyMissionPlusCell::OnClaim, &DailyMissionPlusPopup::Cell_OnClaim);
    Listen(AchievementScrollItem::OnClaimChest, [this] { Hide(); });
    Listen(AchievementScrollItem::OnStateChange, &DailyMissionPlusPopup::AchievementScrollItem_OnStateChange);
    Listen(ProgressManager::OnTankUpgraded, &DailyMissionPlusPopup::ProgressManager_OnTankUpgraded);
    Listen(ProgressManager::OnAchievementProgress, &DailyMissionPlusPopup::UpdateCompleteAchievements);

    // The missions tab is the default. The achievements must be initialized before the check
    // below, because that sets _hasCompleteAchievements.
    ShowMissions();
    InitializeAchievements();
    if (_hasCompleteAchievements) {
        ShowAchievements();
        // The scroll offset can only take effect once the list has its length, so it waits for the
        // layout.
        Run(AfterLayout(&DailyMissionPlusPopup::ScrollToCompleteAchievement));
    }
    UpdateNotifiers();
}

void DailyMissionPlusPopup::OnFrame() {
    GUIPopup::OnFrame();
    const int seconds = int(CountSecondsToNewMissions());
    char time[32];
    // The hours are not wrapped at 24, because the wait can exceed a day: 90061 seconds give
    // 25:01:01.
    std::snprintf(time, sizeof time, "%02d:%02d:%02d", seconds / 3600, seconds / 60 % 60, seconds % 60);
    nextMissionsLabel->SetText(LocalizationManager::LocalizedStringOrSource("ui.dailymission.newmissions") +
                               time);
}

void DailyMissionPlusPopup::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    GUIPopup::Show(std::move(onFinished), immediately, delay, callInvokes);
    InitializeDailyMissionPlusCells();
    AchivementsManager::Instance().SetDailyMissionPopupShouldView(false);
    AnalyticsManager::Instance().SendEvent("daily_mission_popup_show");
}

void DailyMissionPlusPopup::SetState(DailyMissionPopupState state) {
    // Stores the new state and compares the old one with it, so choosing the open tab again
    // changes nothing. The initial None differs from both tabs, which lets the first call set up
    // the objects.
    if (std::exchange(_state, state) == state)
        return;
    const bool isMissions = state == DailyMissionPopupState::DailyMissions;
    for (const auto& item : dailyMissionItems)
        item->SetActive(isMissions);
    for (const auto& item : achievementsItems)
        item->SetActive(!isMissions);
    headerLabel->SetText(isMissions ? "ui.dailymission.battlemissions" : "ui.dailymission.achievements");
}

void DailyMissionPlusPopup::ShowAchievements() {
    SetState(DailyMissionPopupState::Achievements);
    // The size of the knob depends on the height of the list, which is known only after the
    // layout.
    Run(AfterLayout(&DailyMissionPlusPopup::OnAchievementsContentPositionChange));
}

void DailyMissionPlusPopup::InitializeDailyMissionPlusCells() {
    for (int number = 0; number < std::ssize(cellObjects); ++number)
        InstantiateDailyMissionPlusCell(number);
}

// Returns null when the number has no mission. A cell that is already in the slot then stays as it
// is.
DailyMissionPlusCell* DailyMissionPlusPopup::InstantiateDailyMissionPlusCell(int number) {
    const auto& missions = AchivementsManager::Instance().currentMission;
    const auto mission = missions.find(number);
    if (mission == missions.end() || !mission->second)
        return nullptr;
    // This is a reference to the slot, so a new cell is stored by the assignment below. An
    // existing cell is reused and only gets its mission set again.
    Ref<DailyMissionPlusCell>& cell = _dailyMissionCells[number];
    if (!cell)
        cell = Instantiate(*dailyMissionCellTemplate, *cellObjects[number]);
    cell->SetCell(*mission->second, number);
    return cell.Get();
}

// Compares the mission of each cell before and after the refresh, so that only cells with a
// different mission play their appearance.
void DailyMissionPlusPopup::UpdateDailyMissionPlusCells() {
    for (int number = 0; number < std::ssize(cellObjects); ++number) {
        const Ref<DailyMissionPlusCell> old = _dailyMissionCells[number];
        // Must be read before the refresh, which may give the same cell another mission. After a
        // claim the slot is null, so the next mission counts as new.
        const DailyMissionBase* const before = old ? old->GetDailyMissionBase() : nullptr;
        DailyMissionPlusCell* const cell = InstantiateDailyMissionPlusCell(number);
        if (cell && cell->GetDailyMissionBase() != before)
            cell->ShowAppear();
    }
    map->SetMissionsClaimCount(AchivementsManager::Instance().DailyMissionsClaimCount, false);
}

// Handles the claim of a mission. Its cell destroys itself, so the place is free for the next mission.
void DailyMissionPlusPopup::Cell_OnClaim(int number) {
    // The slot must be empty before ReplaceCell runs. Otherwise InstantiateDailyMissionPlusCell
    // would reuse the claimed cell instead of creating one.
    _dailyMissionCells[number] = nullptr;
    AchivementsManager::Instance().SetClaimedMission(true, number);
    AnalyticsManager::Instance().SendEvent("daily_mission_claimed");
    // Comes after SetClaimedMission, so that the mark is worked out with this claim included.
    UpdateNotifiers();
    Run(ReplaceCell());
}

// Lets the rest of this frame and the whole next one pass before the slots are filled again.
Task<> DailyMissionPlusPopup::ReplaceCell() {
    co_await EndOfFrame();
    co_await NextFrame();
    co_await EndOfFrame();
    UpdateDailyMissionPlusCells();
}

void DailyMissionPlusPopup::InitializeAchievements() {
    // The items are created once, and later calls only refresh them. Their order is by tank and
    // then by type, so ten tanks give thirty items. ScrollToCompleteAchievement relies on this
    // order matching the one on the screen.
    if (_achievementItems.empty())
        for (const auto& tank : ContentManager::Instance().allTanks)
            for (const auto type :
                 {TankAchievementType::Win, TankAchievementType::Upgrade, TankAchievementType::Destroy}) {
                auto& item = Instantiate(*achievementItemTemplate, *achievementsScrollContentRoot);
                item.Init(*tank, type);
                _achievementItems.push_back(item);
            }
    UpdateCompleteAchievements();
}

void DailyMissionPlusPopup::UpdateCompleteAchievements() {
    // The values must be refreshed first, because the flag below is computed from them.
    for (const auto& item : _achievementItems)
        item->UpdateValue();
    _hasCompleteAchievements =
        std::ranges::any_of(_achievementItems, [](const auto& item) { return item->IsComplete(); });
}

void DailyMissionPlusPopup::AchievementScrollItem_OnStateChange() {
    UpdateCompleteAchievements();
    UpdateNotifiers();
}

// Calls the action when the list of achievements is laid out. Before that, the list has no length.
Task<> DailyMissionPlusPopup::AfterLayout(void (DailyMissionPlusPopup::*action)()) {
    co_await EndOfFrame();
    co_await NextFrame();
    (this->*action)();
}

void DailyMissionPlusPopup::ScrollToCompleteAchievement() {
    const auto complete =
        std::ranges::find_if(_achievementItems, [](const auto& item) { return item->IsComplete(); });
    // Each item before the found one takes up its height and one interval. The item with index 5
    // is therefore at 5 * (106 + 18) = 620 layout pixels.
    if (complete != _achievementItems.end())
        achievementsScrollView->SetScroll(float(complete - _achievementItems.begin()) * LayoutPixel *
                                          (SCROLL_CELL_HEIGHT + SCROLL_VIEW_CELLS_INTERVAL));
}

// Divides the scroll bar into a space above, the knob and a space below, as shares that add up to
// 1.
void DailyMissionPlusPopup::OnAchievementsContentPositionChange() {
    const float contentHeight = achievementsScrollContentRoot->Get<Rectangle>().GetSize().y;
    const float visibleArea = achievementsScrollView->GetOwner().Get<Rectangle>().GetSize().y;
    // Without a height there is nothing to divide by, so the bar keeps its sizes.
    if (contentHeight <= 0)
        return;
    // For a visible height of 500 and a content of 2000, the share is 0.25 + 0.077 = 0.327. The
    // two spaces split the other 0.673 by the scroll position.
    const float share = visibleArea / contentHeight + SCROLLER_MIN_HEIGHT;
    const float position = achievementsScrollView->GetNormalizedPosition();
    const float top = (1 - share) * position;
    const float bottom = (1 - share) * (1 - position);
    achievementsScrollerTopSpace->SetSizeValue(std::max(top, 0.0f));
    achievementsScrollerBottomSpace->SetSizeValue(std::max(bottom, 0.0f));
    // A negative space is taken off the knob. At position -0.1 in the same example, top is -0.067
    // and bottom is 0.740, so the knob shrinks to 0.260. If the whole list fits, both spaces are
    // at most zero for positions from 0 to 1, and the knob fills the bar.
    achievementsScroller->SetSizeValue(share + std::min(top, 0.0f) + std::min(bottom, 0.0f));
}

// Reads the stored flag without computing it, so UpdateCompleteAchievements has to run first when
// an achievement changes.
void DailyMissionPlusPopup::UpdateNotifiers() {
    dailyMissionNotify->SetActive(AchivementsManager::Instance().ShouldMissionNotification());
    achievementsNotify->SetActive(_hasCompleteAchievements);
}

}
