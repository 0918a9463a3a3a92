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
/// If isNewMissionsAchievementsAllowed in InGameAbTestData is true, the "plus" mode is on: a new mission
/// replaces a claimed one at once.
class AchivementsManager : public SingletonComponent<AchivementsManager> {
    FIELDS(AchivementsManager, SingletonComponent<AchivementsManager>, missionBases, missionPlusBases,
           togetherMissionCount, achievAsset, battleMoments)

public:
    static constexpr int RenewalHour = 2;  ///< Hour of the day at which new missions come.

    /// Raised when there are new daily missions, or when the player has seen them.
    inline static Event<> OnMissionNotificationUpdated;

    // The missions that can be chosen, normally and in the plus mode.
    std::vector<Template<DailyMissionBase>> missionBases;
    std::vector<Template<DailyMissionBase>> missionPlusBases;
    int togetherMissionCount = 3;  ///< Number of missions at a time in the plus mode.

    /// The current missions, by the number of their cell.
    std::map<int, Ref<DailyMissionBase>> currentMission;

    /// Returns the missions that can be chosen in the current mode.
    std::vector<Template<DailyMissionBase>> GetMissionBases() const;

    /// Creates new missions if it is time, or at once if isForced is true.
    void CheckMissionGenerator(bool isForced);

    /// Sets the player's progress in the mission of this type, or adds to it if isAppend is true. Ignored
    /// until the menu offers missions.
    void UpdateMission(DailyMissionType type, float newValue, bool isAppend);

    /// Does nothing. In builds for filming advertisements it would complete the missions.
    void UaBuildCompleteMissions() {}

    bool IsAllMissionComplete() const;
    bool IsClaimedMission(int cell) const;
    void SetClaimedMission(bool isClaimed, int cell);
    Saved<bool> IsClaimedChest{"daily_mission_chest_claim"};
    /// Number of missions claimed in the plus mode. DailyMap sets it back after its last point.
    Saved<int> DailyMissionsClaimCount{"daily_mission_claim_count"};

    /// Whether the player can claim a reward. The button for missions then has a badge.
    bool ShouldMissionNotification() const;

    /// Whether there are new missions that the player hasn't seen.
    bool IsDailyMissionPopupShouldView() const { return _shouldView; }
    void SetDailyMissionPopupShouldView(bool shouldView);

    Achievements achievements;
    std::string achievAsset;  ///< The long-term achievements as a CSV table; see Achievements.
    BattleMoments battleMoments;

    /// The day on which the current missions were created, at RenewalHour.
    Saved<DateTime> LastMissionGenerateDateTime{"daily_mission_generate"};

    /// Despite its name, for daily missions. Returns the seconds until one day has passed since the given
    /// time, or 0 if the day has already passed.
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
