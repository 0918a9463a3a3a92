#pragma once

#include "battle/achievements/Achievements.h"
#include "battle/achievements/BattleMoments.h"
#include "foundation/GameFlow.h"
#include "foundation/Saved.h"
#include "foundation/SingletonComponent.h"
#include "progress/missions/DailyMissionType.h"

#include <map>

namespace GameFlow {

class DailyMissionBase;

/// The daily missions: chooses three random ones every night at two o'clock, and counts the player's
/// progress. A player who has claimed the rewards of all three gets a chest.
///
/// Remote settings can switch on the "plus" mode. In this mode a new mission replaces a claimed one at once.
class AchivementsManager : public SingletonComponent<AchivementsManager> {
    FIELDS(AchivementsManager, SingletonComponent<AchivementsManager>, missionBases, missionPlusBases,
           togetherMissionCount, achievAsset, battleMoments)

public:
    static constexpr int RenewalHour = 2;  ///< Hour of the day at which new missions come.

    /// Raised when there are new daily missions, or when the player has seen them.
    inline static Event<> OnMissionNotificationUpdated;

    std::vector<Template<DailyMissionBase>> missionBases;
    /// The missions that can be chosen in the plus mode. In this mode, a new mission at once replaces each
    /// mission whose reward the player has claimed.
    std::vector<Template<DailyMissionBase>> missionPlusBases;
    /// Number of missions at a time in the plus mode, in which new missions replace claimed ones at once.
    int togetherMissionCount = 3;

    /// The current missions, by the number of their cell.
    std::map<int, Ref<DailyMissionBase>> currentMission;

    /// Returns the missions that can be chosen. If the game can't be played online, the mission to win online
    /// matches is missing.
    std::vector<Template<DailyMissionBase>> GetMissionBases() const;

    /// Creates new missions if it is time for them, or at once if isForced is true.
    void CheckMissionGenerator(bool isForced);

    /// Sets the player's progress in missions of this type, or adds to the progress if isAppend is true.
    void UpdateMission(DailyMissionType type, float newValue, bool isAppend);

    /// Does nothing. Only in builds with which advertisements are filmed would a call complete the missions.
    void UaBuildCompleteMissions() {}

    bool IsAllMissionComplete() const;
    bool IsClaimedMission(int cell) const;
    void SetClaimedMission(bool isClaimed, int cell);
    Saved<bool> IsClaimedChest{"daily_mission_chest_claim"};
    /// Number of missions whose rewards the player has claimed in the plus mode, in which a new mission
    /// replaces a claimed one at once. DailyMap sets the number back after its last point.
    Saved<int> DailyMissionsClaimCount{"daily_mission_claim_count"};

    /// Whether the player can claim a reward. If so, the button for missions in the menu has a badge.
    bool ShouldMissionNotification() const;

    /// Whether there are new missions that the player hasn't seen.
    bool IsDailyMissionPopupShouldView() const { return _shouldView; }
    void SetDailyMissionPopupShouldView(bool shouldView);

    Achievements achievements;
    std::string achievAsset;  ///< The long-term achievements as a CSV table; see Achievements.
    BattleMoments battleMoments;

    /// Two o'clock, the hour at which new missions come, on the day when the current missions were created.
    Saved<DateTime> LastMissionGenerateDateTime{"daily_mission_generate"};

    /// Returns the seconds until one day has passed since the given time, or 0 if the day has already passed.
    double GetResetTournamentTimeNeed(const DateTime& last) const;

    void OnEnable() override;
    void OnAfterFrame() override;
    void OnDisable() override;

private:
    static bool IsPlus();
    bool IsRenewalDue() const;
    void CheckMissionPlusGenerator(bool isForced);
    DailyMissionBase* GetMission(int cell) const;
    DailyMissionBase* LoadCurrentMissions(int cell);
    void GenerateMissions(int cell);
    Template<DailyMissionBase> ChooseMission(int cell) const;
    DailyMissionBase& SetMission(int cell, const Template<DailyMissionBase>& original);

    void Level_OnApplyHit(const AchivementInfo& hit);

    Saved<bool> _shouldView{"daily_mission_should_view"};
};

}
