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

/// Draws three missions every night at two o'clock, and notes what the player does for them. Who has claimed
/// all three gets a chest.
///
/// Another way of playing it can be switched on from afar: there, a claimed mission makes room for a new one
/// at once.
class AchivementsManager : public SingletonComponent<AchivementsManager> {
    FIELDS(AchivementsManager, SingletonComponent<AchivementsManager>, missionBases, missionPlusBases,
           togetherMissionCount, achievAsset, battleMoments)

public:
    static constexpr int RenewalHour = 2;  ///< From then on there are new missions.

    /// There is something new to see, or the player has seen it.
    inline static Event<> OnMissionNotificationUpdated;

    std::vector<Template<DailyMissionBase>> missionBases;
    std::vector<Template<DailyMissionBase>> missionPlusBases;  ///< For the other way,
    int togetherMissionCount = 3;                              ///< which has so many at a time.

    std::map<int, Ref<DailyMissionBase>> currentMission;  ///< By cell.

    /// Those that can be drawn: nobody has to win online who has never found an opponent there.
    std::vector<Template<DailyMissionBase>> GetMissionBases() const;

    /// Brings new missions when it is time, or at once.
    void CheckMissionGenerator(bool isForced);

    /// Sets what the player has reached, or adds to it.
    void UpdateMission(DailyMissionType type, float newValue, bool isAppend);

    /// Builds that are made for advertising complete the missions here; this one leaves them to the player.
    void UaBuildCompleteMissions() {}

    bool IsAllMissionComplete() const;
    bool IsClaimedMission(int cell) const;
    void SetClaimedMission(bool isClaimed, int cell);
    Saved<bool> IsClaimedChest{"daily_mission_chest_claim"};
    Saved<int> DailyMissionsClaimCount{"daily_mission_claim_count"};  ///< Only the other way counts.

    /// Something can be claimed: the button in the menu has a badge.
    bool ShouldMissionNotification() const;

    /// There are missions that the player has not seen.
    bool IsDailyMissionPopupShouldView() const { return _shouldView; }
    void SetDailyMissionPopupShouldView(bool shouldView);

    Achievements achievements;
    std::string achievAsset;  ///< Their table; see Achievements.
    BattleMoments battleMoments;

    Saved<DateTime> LastMissionGenerateDateTime{"daily_mission_generate"};  ///< That day at two o'clock.

    /// Seconds until a day after a moment, or 0.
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
