#include "app/player/Newcomer.h"
#include "engine/core/Random.h"
#include "foundation/DateTime.h"
#include "tests/GameRunTest.h"

namespace GameFlow {
namespace {

/// A player who only touches what is on the screen. tools/days lets many of them play for longer.
class FirstDayTest : public GameRunTest {
protected:
    void PlayFrom(int hour, int matches) {
        DateTime::SetNow(DateTime(2030, 5, 1, hour, 0, 0, DateTime::Kind::Local));
        Run run(folder);
        Random::Seed(hour);  // Which missions there are is a matter of luck.
        run.Start();
        Newcomer(run.game, diary, unsigned(hour), {}).PlayMatches(matches);
    }

    Diary diary;
};

TEST_F(FirstDayTest, LeadsThroughTheLessonToChestsMissionsAndGifts) {
    PlayFrom(9, 3);
    PlayFrom(20, 2);
    EXPECT_EQ(diary.matches, 5);
    EXPECT_GE(diary.won, 3);
    EXPECT_GE(diary.chests, 2);
    EXPECT_EQ(diary.gifts, 1) << "it is ready after six hours";
    EXPECT_GE(diary.missions, 1);
    EXPECT_GE(diary.coinsEarned, 500);
    EXPECT_EQ(errors, Lines{});
}

}
}
