/*
 * Checks how achievements are read from a table, how their progress is kept and how they are
 * reported to the platform. Progress and the reached state are kept by id in the store, so a store
 * has to exist before an achievement is used.
 */
#include "battle/achievements/Achievements.h"

#include "engine/device/Store.h"
#include "services/platform/IGameServices.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(AchievementsTest, ReadsATableAndNeverLosesProgress) {
    engine::Store store;
    Achievements achievements;
    // The second row has x where the number of steps belongs, so it is left out and one
    // achievement remains.
    achievements.InitializeAchievements("type,name,steps,id\n3,Battles,50,battles\n5,Chests,x,chests\n");
    ASSERT_EQ(achievements.GetAchievements().size(), 1u);
    const AchievementBase& battles = achievements.GetAchievements().at(AchivementType::BattleMaster);
    achievements.ChangeProgress(AchivementType::BattleMaster, 5);
    achievements.ChangeProgress(AchivementType::BattleMaster, 3);
    achievements.AddProgress(AchivementType::ChestMaster, 1);
    // The later, lower value 3 doesn't replace 5, and 5 of 50 steps are 10 percent.
    EXPECT_EQ(battles.GetProgress(), 5);
    EXPECT_EQ(battles.GetProgressInPercent(), 10);
    EXPECT_EQ(store.GetFloat("battles_Progress"), 5);
}

TEST(AchievementsTest, ReportsAnAchievementUntilThePlatformAcceptsIt) {
    struct Platform : IGameServices {
        void Authenticate(std::function<void(bool)>) override {}
        void ReportProgress(const std::string&, double, std::function<void(bool)> onAnswer) override {
            onAnswer(++reports == 2);
        }
        std::string GetLocalUserId() const override { return {}; }
        std::string GetLocalUserName() const override { return {}; }
        std::vector<std::string> GetFriendIds() const override { return {}; }
        int reports = 0;
    } platform;
    engine::Store store;
    AchievementBase battles(AchivementType::BattleMaster, "battles", 50);
    // The platform refuses the first report and accepts the second, so the third call must not
    // report again.
    for (const int reports : {1, 2, 2}) {
        battles.ForceShow(platform);
        EXPECT_EQ(platform.reports, reports);
    }
    EXPECT_TRUE(battles.IsShown());
    // The temporary object shares only its id with battles, so IsReached can't depend on the
    // object alone.
    AchievementBase("battles", false);
    EXPECT_FALSE(battles.IsReached());
    AchievementBase("battles", true);
    EXPECT_TRUE(battles.IsReached());
}

}
