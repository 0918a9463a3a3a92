#include "battle/achievements/Achievements.h"

#include "engine/device/Store.h"

#include <gtest/gtest.h>

namespace GameFlow {

TEST(AchievementsTest, ReadsATableAndNeverLosesProgress) {
    engine::Store store;
    Achievements achievements;
    achievements.InitializeAchievements("type,name,steps,id\n3,Battles,50,battles\n5,Chests,x,chests\n");
    ASSERT_EQ(achievements.GetAchievements().size(), 1u);
    const AchievementBase& battles = achievements.GetAchievements().at(AchivementType::BattleMaster);
    achievements.ChangeProgress(AchivementType::BattleMaster, 5);
    achievements.ChangeProgress(AchivementType::BattleMaster, 3);
    achievements.AddProgress(AchivementType::ChestMaster, 1);
    EXPECT_EQ(battles.GetProgress(), 5);
    EXPECT_EQ(battles.GetProgressInPercent(), 10);
    EXPECT_EQ(store.GetFloat("battles_Progress"), 5);
}

}
