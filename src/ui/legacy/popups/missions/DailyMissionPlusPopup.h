#pragma once

#include "ui/legacy/popups/GUIPopup.h"

#include <vector>

namespace GameFlow {

class AchievementScrollItem;
class DailyMap;
class DailyMissionPlusCell;
class GUILayoutCell;
class SpriteScrollView;

NAMED_ENUM(DailyMissionPopupState, int, None = 0, DailyMissions = 1, Achievements = 2)

/// Shows the daily missions on one tab, and the achievements with each tank on the other.
class DailyMissionPlusPopup : public GUIPopup {
    FIELDS(DailyMissionPlusPopup, GUIPopup, headerLabel, dailyMissionBookmark, dailyMissionNotify,
           dailyMissionItems, dailyMissionCellTemplate, cellObjects, nextMissionsLabel, map,
           achievementsBookmark, achievementsNotify, achievementsItems, achievementItemTemplate,
           achievementsScrollView, achievementsScrollContentRoot, achievementsScrollerTopSpace,
           achievementsScroller, achievementsScrollerBottomSpace)

public:
    static constexpr float SCROLL_CELL_HEIGHT = 106;
    static constexpr float SCROLL_VIEW_CELLS_INTERVAL = 18;
    /// Shortest length of the knob, as a share of the scroll bar.
    static constexpr float SCROLLER_MIN_HEIGHT = 0.07712766f;

    Ref<Text> headerLabel;

    Ref<SimpleButton> dailyMissionBookmark;
    Ref<SceneObject> dailyMissionNotify;
    /// Objects that are visible only on the tab with the missions.
    std::vector<Ref<SceneObject>> dailyMissionItems;
    Template<DailyMissionPlusCell> dailyMissionCellTemplate;
    std::vector<Ref<SceneObject>> cellObjects;
    Ref<Text> nextMissionsLabel;
    Ref<DailyMap> map;

    Ref<SimpleButton> achievementsBookmark;
    Ref<SceneObject> achievementsNotify;
    std::vector<Ref<SceneObject>> achievementsItems;
    Template<AchievementScrollItem> achievementItemTemplate;
    Ref<SpriteScrollView> achievementsScrollView;
    Ref<SceneObject> achievementsScrollContentRoot;
    Ref<GUILayoutCell> achievementsScrollerTopSpace;
    Ref<GUILayoutCell> achievementsScroller;
    Ref<GUILayoutCell> achievementsScrollerBottomSpace;

    DailyMissionPopupState GetState() const { return _state; }
    void SetState(DailyMissionPopupState state);

    // Create the cells of the missions. Each cell shows the mission with the same number, if there is one.
    void InitializeDailyMissionPlusCells();
    DailyMissionPlusCell* InstantiateDailyMissionPlusCell(int number);

    /// Updates the map and the cells of the missions, and lets new missions fly in.
    void UpdateDailyMissionPlusCells();

    bool HasCompleteAchievements() const { return _hasCompleteAchievements; }

    using GUIPopup::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;

    void OnCreate() override;
    void OnEnable() override;
    void OnFrame() override;

private:
    void ShowMissions() { SetState(DailyMissionPopupState::DailyMissions); }
    void ShowAchievements();

    Task<> ReplaceCell();
    void Cell_OnClaim(int number);

    void InitializeAchievements();
    void UpdateCompleteAchievements();
    void AchievementScrollItem_OnStateChange();
    void ProgressManager_OnTankUpgraded(int) { UpdateCompleteAchievements(); }
    Task<> AfterLayout(void (DailyMissionPlusPopup::*action)());
    void ScrollToCompleteAchievement();
    void OnAchievementsContentPositionChange();
    void UpdateNotifiers();

    DailyMissionPopupState _state = DailyMissionPopupState::None;
    // The cells of the missions. Null where a mission was claimed.
    std::vector<Ref<DailyMissionPlusCell>> _dailyMissionCells;
    std::vector<Ref<AchievementScrollItem>> _achievementItems;
    bool _hasCompleteAchievements = false;
};

}
