/*
 * Checks how fetched texts become typed settings. SetRemoteValues matches them by name: a setting
 * that is not named keeps its value, and an unknown name causes no error.
 */
#include "tests/EngineTest.h"

#include "services/remote_config/InGameAbTestData.h"

namespace GameFlow {

class InGameAbTestDataTest : public engine::EngineTest {};

TEST_F(InGameAbTestDataTest, TakesWhatWasFetchedAndKeepsTheRest) {
    InGameAbTestData data;
    data.SetRemoteValues({{"battleCountUnlockFriendMode", "3"},
                          {"needShowPlayInterstitials", "False"},
                          {"stateStoryModeChapters", R"({"0":1})"},
                          {"tournamentFirstPriceReset", "ten"},
                          {"unheardOf", "1"}});
    EXPECT_EQ(data.BattleCountUnlockFriendMode, 3);
    EXPECT_FALSE(data.isNeedShowPlayInterstitials);
    EXPECT_EQ(data.stateStoryModeChapters, R"({"0":1})");
    EXPECT_EQ(data.tournamentFirstPriceReset, 10);
    EXPECT_EQ(data.BattleCountUnlockOnlineMode, 10);
    EXPECT_EQ(errors, engine::Lines{});

    // The text 1 does not count as a flag: it adds an error and leaves the setting on.
    data.SetRemoteValues({{"needShowPauseCloseInterstitials", "1"}});
    EXPECT_TRUE(data.isNeedShowPauseCloseInterstitials);
    EXPECT_EQ(errors.size(), 1u);
}

}
