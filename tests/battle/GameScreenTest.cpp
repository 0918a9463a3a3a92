#include "app/ShowTemplate.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIScreenManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/GameWindow.h"
#include "ui/legacy/screens/battle/GameScreen.h"

namespace GameFlow {
namespace {

class GameScreenTest : public MatchTest {
protected:
    void SetUp() override {
        GUIScreenManager::Instance();
        Start(LevelType::OneVsOneLevel).isTimerEnable = false;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        Play(2);
        Advance(2);
        Tap({480, 270});  // "Player 1, your turn!"
        app::ShowTemplate(game, "GameScreen");
        Advance(2);
        UiManager::Instance().Get<GameWindow>().GetTouches().aimJoystickSensitivityReduction = 200;
        const Tank& tank = *GetMatch().GetCurrentTank();
        _before = Vec2{tank.GetWeaponDragRatio() * 200, 0}.GetRotated(tank.GetTargetBarrelAngle());
    }

    /// So that the aim is as long as this, in units of which the screen has 640.
    void Move(Vec2 aim) {
        _finger = Touch + (aim - _before) * Vec2{1, -1} * (540 / 640.0f);
        Send(SDL_FINGERMOTION, _finger);
    }

    void ExpectAim(float dragRatio, float angle) const {
        EXPECT_NEAR(GetMatch().GetCurrentTank()->GetWeaponDragRatio(), dragRatio, 0.01f);
        EXPECT_NEAR(std::remainder(GetMatch().GetCurrentTank()->GetTargetBarrelAngle() - angle, 360.0f), 0,
                    1);
    }

    static constexpr Vec2 Touch = {480, 300};
    Vec2 _finger;

private:
    Vec2 _before;
};

TEST_F(GameScreenTest, AFingerThatSlipsWhileItLetsGoDoesNotChangeTheAim) {
    Send(SDL_FINGERDOWN, Touch);
    Move({300, 300});
    Advance(2);
    ExpectAim(1, 45);
    Move({100, 0});
    Advance(18);
    ExpectAim(0.5f, 0);
    Move({0, 100});
    Advance(1);
    ExpectAim(0.5f, 90);
    Send(SDL_FINGERUP, _finger);
    Advance(2);
    ExpectAim(0.5f, 0);
    EXPECT_EQ(errors, Lines{});
}

}
}
