/*
 * Checks how AchivementsManager draws three missions a day, counts the player's deeds and keeps
 * the result over a restart. Restart creates the manager from its template, so a test has to call
 * it or DrawAll before Get, GetMission or Count. Deeds arrive through UpdateMission directly or
 * through the game code that leads to it. Describe turns the missions into text, so that the state
 * at two moments can be compared as a whole. The last two tests load single missions from saved
 * text, without the manager.
 */
#include "battle/achievements/AchivementsManager.h"
#include "battle/BonusManager.h"
#include "battle/Level.h"
#include "battle/tanks/Tank.h"
#include "battle/tanks/TankEngine.h"
#include "battle/weapons/base/DamageInfo.h"
#include "devtools/DebugMatch.h"
#include "engine/device/Journal.h"
#include "foundation/DateTime.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/GameManager.h"
#include "progress/missions/DailyMissionBaseFloat.h"
#include "progress/missions/DailyMissionBaseTankType.h"
#include "progress/ProgressManager.h"
#include "tests/GameTest.h"

#include <set>

namespace GameFlow {

class DailyMissionsTest : public GameTest {
protected:
    // Deeds don't count before the third battle, so the tests start with three.
    DailyMissionsTest() { progress.SetBattleCount(3); }

    static void SetTime(int day, int hour, int minute = 0) {
        DateTime::SetNow(DateTime(2030, 5, day, hour, minute, 0, DateTime::Kind::Local));
    }

    /// Starts AchivementsManager again, as after a crash of the game.
    void Restart() {
        // The Ref is still empty on the first call, when there is no manager to destroy.
        if (_missions)
            _missions->GetOwner().Destroy();
        Advance(1);
        _missions =
            Instantiate(game.templates.Get("AchivementsManager"), game.GetRoot()).Find<AchivementsManager>();
        Advance(1);
    }
    AchivementsManager& Get() { return *_missions; }

    // The cell is 0, 1 or 2 after a usual draw, but the number of the mission's type after
    // DrawAll.
    DailyMissionBase& GetMission(int cell) { return *Get().currentMission.at(cell); }

    /// Gives the player one mission of each type at the same time.
    void DrawAll() {
        SetTime(1, 12);
        Restart();
        Get().currentMission.clear();
        // The type serves as the cell here, which Count relies on.
        for (const Template<DailyMissionBase>& original : Get().missionPlusBases)
            Get().currentMission[int(original->type)] = Instantiate(*original, game.GetRoot());
        Get().SetDailyMissionPopupShouldView(false);  // The popup has no room for so many missions.
    }
    float Count(DailyMissionType type) { return GetMission(int(type)).GetCurrentValue(); }

    /// Describes everything that the player sees of today's missions.
    std::string Describe() {
        std::string text;
        // One line for each mission: description, current value, reward, an exclamation mark once
        // it is complete, and 1 or 0 for claimed. A line that ends in ",1" is therefore a claimed
        // mission.
        for (const auto& [cell, mission] : Get().currentMission)
            text += mission->GetDescription() + std::to_string(mission->GetCurrentValue()) + "," +
                    std::to_string(mission->GetRewardValue()) + (mission->IsMissionComplete() ? "!," : ",") +
                    std::to_string(Get().IsClaimedMission(cell)) + "\n";
        return text;
    }

    ProgressManager& progress = ProgressManager::Instance();

private:
    Ref<AchivementsManager> _missions;
};

TEST_F(DailyMissionsTest, DrawsNewMissionsAtTwoInTheMorningAndKeepsThemAfterACrash) {
    SetTime(1, 1, 30);
    Restart();
    const std::string first = Describe();
    // A set drops duplicates, so three entries mean that no type was drawn twice.
    const std::set types = {GetMission(0).type, GetMission(1).type, GetMission(2).type};
    EXPECT_EQ(types.size(), 3u);
    // Fills the second mission up to its goal. With false as the last argument the progress
    // outlives the restart directly; the tests below that pass true and then restart end the match
    // or pause the device first.
    Get().UpdateMission(GetMission(1).type, GetMission(1).GetNecessaryValue(), false);
    Get().SetClaimedMission(true, 1);
    Get().IsClaimedChest = true;
    const std::string played = Describe();
    Restart();
    EXPECT_EQ(Describe(), played);

    // The missions were drawn at 1:30 on the first day, more than 24 hours ago, and still hold:
    // the change depends on the hour of the clock and not on their age.
    SetTime(2, 1, 59);
    Advance(61);
    EXPECT_EQ(Describe(), played) << "the day is not over";
    // From two o'clock on, a running game draws anew without a restart. The claims and the chest
    // start afresh with the missions, and the popup is due again.
    SetTime(2, 2);
    Advance(61);
    const std::string second = Describe();
    EXPECT_EQ(second.find(",1\n"), second.npos) << "nothing is claimed";
    EXPECT_EQ(Get().GetOwner().FindAllInChildren<DailyMissionBase>().size(), 3u) << "the old ones are gone";
    EXPECT_FALSE(Get().IsClaimedChest);
    EXPECT_TRUE(Get().IsDailyMissionPopupShouldView());
    // The new draw is saved as well, so a crash after it brings back the same missions.
    Restart();
    EXPECT_EQ(Describe(), second);

    // After two days away, new missions come at once and not at two o'clock.
    SetTime(4, 2);
    Restart();
    const std::string fourth = Describe();
    SetTime(6, 2, 1);
    Restart();
    EXPECT_NE(Describe(), fourth);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(DailyMissionsTest, CountsOnlyFromTheThirdBattleOnAndCompletesOnce) {
    SetTime(1, 12);
    Restart();
    DailyMissionBase& mission = GetMission(0);
    progress.SetBattleCount(2);
    // Even a million is dropped while fewer than three battles have been played.
    Get().UpdateMission(mission.type, 1e6, true);
    EXPECT_EQ(mission.GetCurrentValue(), 0);

    progress.SetBattleCount(3);
    const float most = mission.GetNecessaryValue();
    // Stops 0.5 short of the goal. The next deed adds 1 and ends 0.5 beyond it, so the value isn't
    // cut off at the goal.
    Get().UpdateMission(mission.type, most - 0.5f, true);
    EXPECT_FALSE(mission.IsMissionComplete());
    EXPECT_FALSE(Get().ShouldMissionNotification());
    Get().UpdateMission(mission.type, 1, true);
    EXPECT_TRUE(mission.IsMissionComplete());
    EXPECT_EQ(mission.GetCurrentValue(), most + 0.5f) << "more than enough counts too";
    // Removes what the completion itself reported, so that a slot_number found below can only come
    // from the deed after it.
    engine::Journal::Clear();
    Get().UpdateMission(mission.type, 1, true);
    for (const std::string& line : engine::Journal::GetLines())
        EXPECT_EQ(line.find("slot_number"), line.npos) << "reported again: " << line;
    // The notification is due from the completion until the claim.
    EXPECT_TRUE(Get().ShouldMissionNotification());
    Get().SetClaimedMission(true, 0);
    EXPECT_FALSE(Get().ShouldMissionNotification());
}

TEST_F(DailyMissionsTest, AMatchWithoutAResultCountsEvenIfTheGameCrashesAfterIt) {
    SetTime(1, 12);
    Restart();
    DebugMatch::Start(LevelType::LevelTournament, TankType::Abrams, TankType::T34);
    Get().UpdateMission(GetMission(0).type, 0.5f, true);
    // The progress has to be stored by the end of this call, because Restart then destroys the
    // manager.
    DebugMatch::End();
    const std::string played = Describe();
    Restart();
    EXPECT_EQ(Describe(), played);
}

TEST_F(DailyMissionsTest, KeepsWhatWasDoneInAMatchThatEndsInTheBackground) {
    SetTime(1, 12);
    Restart();
    Get().UpdateMission(GetMission(0).type, 0.5f, true);
    const std::string played = Describe();
    GameManager::Instance();  // Raises the event of the pause.
    // No match is ended here, so the pause is what has to store the progress before the restart.
    game.device.SetPaused(true);
    Restart();
    EXPECT_EQ(Describe(), played);
}

TEST_F(DailyMissionsTest, CountsOnlyWhatThePlayerDoesInAMatch) {
    using enum DailyMissionType;
    DrawAll();
    Level& match = DebugMatch::Start(LevelType::VsAILevel, TankType::Abrams, TankType::AbramsEnemy);
    const auto play = [this](const auto& isOver) {
        // Takes at most 600 steps of 0.1, 60 in all, so a state that never comes fails the test
        // instead of hanging it.
        for (int frame = 0; frame < 600 && !isOver(); ++frame)
            game.loop.Advance(0.1);
        EXPECT_TRUE(isOver());
    };
    // The tanks are used once the first team may aim. That team is the player's, the second is the
    // opponent's.
    play([&] { return match.GetCurrentLevelState() == LevelState::FirstTeamTargeting; });
    Tank& player = *match.firstTeamTanks.front();
    Tank& opponent = *match.secondTeamTanks.front();
    const auto dropCrate = [&](const Tank& tank) {
        const Vec3 place = tank.GetTransform().GetWorldPosition() + Vec3{0, 1000};
        const Ref<BonusBox> crate = BonusManager::Instance().CreateBonusBox(place);
        // The Ref turns false when the crate is gone, and the count is read only after that.
        play([&] { return !crate; });
    };
    // The opponent goes first: its crate must leave the count at 0, so the later 1 comes from the
    // player's crate alone.
    dropCrate(opponent);
    EXPECT_EQ(Count(PickUpBoxes), 0);
    dropCrate(player);
    EXPECT_EQ(Count(PickUpBoxes), 1);

    const auto hit = [&](Tank& tank, float damage) {
        DamageInfo info;
        info.hitDamage = damage;
        match.ApplyHit(tank, info);
    };
    hit(player, 5);
    EXPECT_EQ(Count(DamageTanks), 0);
    hit(opponent, 5);
    // 5 + 7 = 12; the 5 that hit the player's own tank is left out.
    hit(opponent, 7);
    EXPECT_EQ(Count(DamageTanks), 12);
    EXPECT_EQ(Count(KillTanks), 0);
    // The deadly hit comes after the check of the damage, because it could change that sum.
    hit(opponent, 1000);
    EXPECT_EQ(Count(KillTanks), 1);
    DebugMatch::End();
}

// Does each deed twice. One upgrade or one new tank completes its mission, so these two aren't added up.
TEST_F(DailyMissionsTest, EachMissionCountsItsOwnEvents) {
    using enum DailyMissionType;
    DrawAll();
    const auto finish = [this](LevelType type) { progress.BattleFinish(type, true); };
    progress.GetInGameAbTestData().isNewMissionsAchievementsAllowed = true;
    // The expected number is the rise over both deeds and not the mission's final value.
    struct Case {
        DailyMissionType type;
        float expected;
        std::function<void()> deed;
    };
    for (const Case& test : {Case{PlayBattles, 2, [&] { finish(LevelType::StoryLevel); }},
                             Case{WinTournaments, 0, [&] { finish(LevelType::StoryLevel); }},
                             Case{WinTournaments, 2, [&] { finish(LevelType::LevelTournament); }},
                             Case{EarnCoins, 240, [&] { progress.AddCoins(120, "test", "test"); }},
                             Case{DriveMiles, 14, [] { TankEngine::OnMoveSomeDistance(7); }},
                             Case{UpgradeSomething, 1,
                                  [&] {
                                      // Sets the weapon back to 1 before each deed, so that the
                                      // second upgrade can succeed like the first. The 9000 coins
                                      // pay for it.
                                      progress.SetWeaponInfo(WeaponType::BigShot, 1, 90);
                                      progress.AddCoins(9000, "test", "test");
                                      EXPECT_TRUE(progress.UpgradeWeapon(WeaponType::BigShot));
                                  }},
                             Case{BuyTanks, 1, [&] { progress.AddNewTank(TankType::T34); }}}) {
        // The cases share one set of missions and a deed can move several of them: the story
        // battles of the second case also count as battles played. So the value before the deeds
        // is subtracted.
        const float before = Count(test.type);
        test.deed();
        test.deed();
        EXPECT_EQ(Count(test.type) - before, test.expected) << NameOf(test.type);
    }
}

TEST_F(DailyMissionsTest, DrawsNoOnlineMissionBeforeTheTenthBattle) {
    Restart();
    // The draw works with missionBases here, so the plus list, which contains the online mission,
    // is put in its place.
    Get().missionBases = Get().missionPlusBases;
    for (const int battles : {9, 10}) {
        progress.SetBattleCount(battles);
        bool wasDrawn = false;
        // The draw is random. 60 draws of three missions make it very unlikely to miss the online
        // one after ten battles, while after nine not a single one may appear.
        for (int day = 0; day < 60; ++day) {
            // With true, new missions are drawn at once, so the clock doesn't have to move.
            Get().CheckMissionGenerator(true);
            for (int cell = 0; cell < 3; ++cell)
                wasDrawn |= GetMission(cell).type == DailyMissionType::WinMultiplayerGame;
        }
        EXPECT_EQ(wasDrawn, battles == 10);
    }
}

TEST_F(DailyMissionsTest, ThePlusModeNeverDrawsTheHighestReward) {
    Restart();
    progress.GetInGameAbTestData().isNewMissionsAchievementsAllowed = true;
    for (int day = 0; day < 20; ++day) {
        Get().CheckMissionGenerator(true);
        for (const auto& [cell, mission] : Get().currentMission)
            EXPECT_LT(mission->GetRewardValue(), mission->possibleReward.back());
    }
}

TEST_F(DailyMissionsTest, NoUpgradeMissionIsPossibleIfEverythingIsUpgraded) {
    using enum DailyMissionType;
    EXPECT_TRUE(DailyMissionTypeExtension::CanBeCompleted(UpgradeSomething));
    // Tanks and weapons both have to be at 6, as a single one left to upgrade would be enough for
    // the mission.
    for (const TankType type : progress.GetOpenedTanks())
        progress.SetTankInfo(type, 6, 0);
    for (const WeaponType type : progress.GetOpenedWeapons())
        progress.SetWeaponInfo(type, 6, 0);
    EXPECT_FALSE(DailyMissionTypeExtension::CanBeCompleted(UpgradeSomething));
    EXPECT_TRUE(DailyMissionTypeExtension::CanBeCompleted(BuyTanks));
}

TEST_F(DailyMissionsTest, DescriptionsShowTheNumberThroughTheDivider) {
    Store& store = game.device.store;
    struct Case {
        float divider;
        const char* saved;
        const char* description;
        float current;
    };
    // The saved text begins with the current value and the goal. The description shows the goal
    // divided and rounded, with halves going to the even number: 2500 / 1000 = 2.5 gives 2, and
    // 3500 / 1000 = 3.5 gives 4. A divider of 0 leaves the goal undivided. The third text has
    // decimal commas, and 600,5 loads as 600.5.
    for (const Case& test : {Case{1000, "600;2500;10;2", "a 2 b", 600}, Case{0, "7;2500;10;2", "a 2500 b", 7},
                             Case{1000, "600,5;3500,0;10;2", "a 4 b", 600.5f}}) {
        store.SetText("daily_mission_DriveMiles", test.saved);
        auto& mission = game.GetRoot().AddChild("Mission").Add<DailyMissionBaseFloat>();
        mission.type = DailyMissionType::DriveMiles;
        mission.firstKey = "a";
        mission.secondKey = "b";
        mission.divider = test.divider;
        // The text is stored under the name of the mission's type, so the type has to be set
        // before loading.
        EXPECT_TRUE(mission.LoadMission(0));
        EXPECT_EQ(mission.GetDescription(), test.description);
        EXPECT_EQ(mission.GetCurrentValue(), test.current);
    }
}

TEST_F(DailyMissionsTest, OnlyTheRightTankCounts) {
    // The text holds the current value 0, the goal 1 and, at its end, 7 for the tank that counts.
    game.device.store.SetText("daily_mission_KillTankType", "0;1;10;2;7");
    auto& mission = game.GetRoot().AddChild("Mission").Add<DailyMissionBaseTankType>();
    mission.type = DailyMissionType::KillTankType;
    ASSERT_TRUE(mission.LoadMission(0));
    // For this mission the value names a tank and isn't an amount: 6 is the wrong tank, while 7
    // raises the count by one and reaches the goal.
    mission.SetValue(6);
    EXPECT_FALSE(mission.IsMissionComplete());
    mission.SetValue(7);
    EXPECT_TRUE(mission.IsMissionComplete());
    // SetValue has already saved the progress: the first number went from 0 to 1 and the rest
    // stayed as it was.
    EXPECT_EQ(game.device.store.GetText("daily_mission_KillTankType"), "1;1;10;2;7");
}

}
