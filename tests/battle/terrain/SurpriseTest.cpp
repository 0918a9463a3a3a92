/*
 * Checks the small shows in the background of some grounds and what sets them off: explosions, the
 * end of the match or a shot. The tests start a match on the ground that has the show, cause the
 * event and ask at chosen moments whether the show is playing.
 */
#include "battle/terrain/Background.h"
#include "battle/terrain/Echo.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {
namespace {

class SurpriseTest : public MatchTest {
protected:
    Surprise& StartOn(BackgroundType ground) {
        // Must come before Start, so that the match begins on this ground.
        TerrainManager::Instance().SetCurrentBackgroundType(ground);
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        return *TerrainManager::Instance()
                    .currentTerrain->GetBackground()
                    .GetOwner()
                    .FindInChildren<Surprise>();
    }
};

TEST_F(SurpriseTest, EveryThirdExplosionStartsTheNextAnimation) {
    const Surprise& freighter = StartOn(BackgroundType::Port);
    std::set<std::string> seen;
    for (int explosion = 1; explosion <= 9; ++explosion) {
        EXPECT_FALSE(freighter.show->GetOwner().IsActiveSelf());
        Level::OnExplode(DamageInfo());
        Play(0.1);
        EXPECT_EQ(freighter.IsPlaying(), explosion % 3 == 0) << "explosion " << explosion;
        if (freighter.IsPlaying())
            seen.insert(freighter.show->GetSkeleton().GetTrack(0).GetAnimation()->name);
        // Long enough for the animation to end and its object to be hidden, as the next pass
        // expects.
        Play(8);
    }
    EXPECT_EQ(seen.size(), 3u);
}

TEST_F(SurpriseTest, TargetFallsWhenTheMatchIsDecided) {
    const Surprise& target = StartOn(BackgroundType::CanyonTest);
    EXPECT_TRUE(target.stillLife->IsActiveSelf());
    GetMatch().ForceTankDeath(GetRight());
    PlayUntil([&] { return target.IsPlaying(); }, 2);
    Play(4.5);
    // The still picture gives way to the animated one, which stays visible.
    EXPECT_FALSE(target.stillLife->IsActiveSelf());
    EXPECT_TRUE(target.show->GetOwner().IsActiveSelf());
}

TEST_F(SurpriseTest, EchoFollowsEachShotButComesOnceBeforeIt) {
    const Surprise& echo = StartOn(BackgroundType::Canyon);
    std::string heard;
    for (int turn = 1; turn <= 4; ++turn) {
        // Listens twice per turn: before the shot and right after it. In the third turn the echo
        // comes early, and the shot itself gets none.
        Play(2);
        heard += echo.IsPlaying() ? "echo " : "";
        Play(4);
        Fire(80, 0.3f);
        Play(0.1);
        heard += echo.IsPlaying() ? "shot echo, " : "shot, ";
        PlayUntil(turn % 2 == 1 ? LevelState::SecondTeamTargeting : LevelState::FirstTeamTargeting);
    }
    EXPECT_EQ(heard, "shot echo, shot echo, echo shot, shot echo, ");
}

}
}
