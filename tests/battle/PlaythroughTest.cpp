/*
 * Plays the first level through its user interface: waits for the menu, taps the story button,
 * then fires a shot per turn until the result appears. The helpers look up windows and tanks at
 * the moment of the call, so the test first waits for a state in which these exist.
 */
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Instantiate.h"
#include "engine/physics/Physics.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ProgressManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/GameWindow.h"
#include "ui/framework/buttons/NormalButton.h"
#include "ui/framework/UiManager.h"
#include "ui/menu/MainMenuWindow.h"

namespace GameFlow {

/// A player who aims well goes from the start of the game to the end of a match, with fingers only.
class PlaythroughTest : public MatchTest {
protected:
    static bool IsState(GameState state) { return GameManager::Instance().GetCurrentGameState() == state; }

    void TapPlay() {
        Tap(GetMiddle(UiManager::Instance().Get<MainMenuWindow>().buttonStoryBattle->GetOwner()));
    }

    /// At 45 degrees, so that a shot without wind meets the opponent.
    void AimAndFire() {
        Tank& tank = GetLeft();
        const Vec2 way = (GetRight().GetCenterPoint() - tank.GetWeaponSpawnPoint()).GetFlat();
        // Solves y = x - g * x * x / (v * v), the path of a 45 degree shot, for v. A target 2000
        // away at equal height needs the root of 2000 * g. The lower bound of 1 keeps the divisor
        // positive if the target is as high as it is far away.
        const float speed = way.x * std::sqrt(engine::Physics::Gravity / std::max(way.x - way.y, 1.0f));
        tank.AngleOnChange(speed / (tank.weapons.front()->GetMaxVelocity() * WeaponGeneral::SCALE), 45);
        Advance(2);
        Tap(GetMiddle(*UiManager::Instance().Get<GameWindow>().GetOwner().FindChild("Safe/Weapons/Fire")));
    }
};

TEST_F(PlaythroughTest, WinsTheFirstLevel) {
    Instantiate(game.templates.Get("Main"), game.GetRoot());
    ASSERT_TRUE(PlayUntil([] { return IsState(GameState::Menu); }));
    Advance(60);
    TapPlay();
    ASSERT_TRUE(PlayUntil([] { return LevelManager::Instance().GetLevel(); }, 20));
    // Twenty turns are the limit, so a match that nobody wins fails the test instead of running
    // on.
    for (int turn = 0; turn < 20 && !IsState(GameState::Result); ++turn) {
        ASSERT_TRUE(PlayUntil([&] {
            return IsState(GameState::Result) ||
                   GetMatch().GetCurrentLevelState() == LevelState::FirstTeamTargeting;
        }));
        Play(2);
        // The match can also end during the wait above, and then there is no turn left to fire in.
        if (!IsState(GameState::Result))
            AimAndFire();
    }
    EXPECT_TRUE(IsState(GameState::Result));
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::Win);
}

}
