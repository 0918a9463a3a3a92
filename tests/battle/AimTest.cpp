/*
 * Checks that the shot, the dots, the arc and the number all show the angle of the barrel, and
 * that a drag moves the aim by exactly the way of the finger. SetUp plays until the side under
 * test is targeting, so each test runs once for either team. The tests then reshape the ground or
 * move the tank, wait until it rests, and compare the displays with the barrel.
 */
#include "battle/overlays/AimCircle.h"
#include "battle/overlays/TargetInfo.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIScreenManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/BattleTouches.h"
#include "ui/battle/GameWindow.h"

#include <functional>

namespace GameFlow {
namespace {

/// Aims a tank by dragging a finger: on slopes, in a crater, after a drive and after a flight.
class AimTest : public MatchTest, public testing::WithParamInterface<LevelState> {
protected:
    void SetUp() override {
        GUIScreenManager::Instance();
        // The tests spend many seconds within one turn, so the match runs without its timer.
        Start(LevelType::OneVsOneLevel).isTimerEnable = false;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        if (GetParam() == LevelState::SecondTeamTargeting) {
            // The second team gets its turn only after the first has fired, here with little
            // power.
            Fire(80, 0.1f);
            ASSERT_TRUE(PlayUntil(GetParam()));
        }
        Play(2);
        Advance(2);
    }

    // The drags that are tried: where the finger touches the screen, and how far it moves, in pixels.
    static constexpr std::pair<Vec2, Vec2> Drags[] = {
        {{480, 200}, {0, 0}}, {{100, 120}, {0, -1}}, {{900, 250}, {0, -50}}, {{480, 400}, {-30, 50}}};

    // Looked up at each call, because the current tank depends on whose turn it is.
    Tank& GetTank() const { return *GetMatch().GetCurrentTank(); }

    void Dig() {
        // Levels the ground first, so the crater doesn't depend on the slope that an earlier place
        // has left. The tank then has four seconds to settle in it.
        Flatten(0, -1500, 1500);
        TerrainManager::Instance().DecreaseTerrain(GetTank().GetTransform().GetWorldPosition(), 4,
                                                   DecalType::None, 1,
                                                   BezierPlatformType::SmallExplodeCrater);
        Play(4);
    }

    void Drive() {
        GetTank().SetMovingState(MovingState::MoveLeft);
        Play(0.7);
        // The tank keeps driving until its state is reset; the two seconds after that let it come
        // to rest.
        GetTank().SetMovingState(MovingState::None);
        Play(2);
    }

    void Throw() {
        // Lifts the tank by 600 units and marks it as flying, so that it falls and lands as it
        // would after an explosion.
        GetTank().GetTransform().SetWorldPosition(GetTank().GetTransform().GetWorldPosition() +
                                                  Vec3{0, 600, 0});
        GetTank().SetFlyAfterExplode(true);
        Play(4);
    }

    Vec2 GetAim() const {
        // Takes the drag ratio as length and the barrel's angle as direction. In this form the way
        // of a finger can simply be added to the aim.
        return Vec2{GetTank().GetWeaponDragRatio(), 0}.GetRotated(GetTank().GetTargetBarrelAngle());
    }

    /// Returns the angle in degrees at which the dots of the trajectory leave the barrel.
    float GetAngleOfDots() const {
        // Two dots are enough for a direction.
        std::vector<Vec3> dots(2);
        GetTank().GetTrajectoryDrawer().UpdatePhantomDots(dots);
        const Vec2 step = (dots[1] - dots[0]).GetFlat();
        const float time = 0.03f;
        // Gravity has already pulled the second dot down a little. Without adding this back, the
        // line through the dots would point below the barrel.
        const float fallen = WeaponGeneral::GRAVITY_ACCELERATION * WeaponGeneral::SCALE * time * 0.075f;
        return Vec2{step.x, step.y + fallen}.GetAngle();
    }

    void ExpectAgreement(const char* where) const {
        TankOverlays& overlays = GetTank().GetOverlays();
        const float angle = GetTank().barrel->transform.GetWorldRotation();
        const auto expect = [&](float shown, const char* what) {
            // The remainder lies between -180 and 180, so 359 and 1 degrees are 2 apart and not
            // 358.
            EXPECT_NEAR(std::remainder(shown - angle, 360.0f), 0, 1) << what << " " << where;
        };
        expect(GetTank().WeaponAngle, "shot");
        expect(GetAngleOfDots(), "dots");
        // The picture of the arc is turned by 90 degrees against the barrel.
        expect(overlays.GetAimCircle().currentTrajectoryObject->transform.GetWorldRotation() + 90, "arc");
        expect(std::stof(overlays.GetTargetInfo()->angleLabel->GetText()), "number");
    }
};

TEST_P(AimTest, ADragStartsFromTheBarrelsAngleAndAllDisplaysAgree) {
    // The number of pixels that change the aim by 1. Multiplying before dividing matters, as 540 /
    // 640 alone would be 0 in whole numbers.
    const float unit =
        UiManager::Instance().Get<GameWindow>().GetTouches().aimJoystickSensitivityReduction * 540 / 640;
    // The places build on each other: the drive starts in the crater, and the flight where the
    // drive has ended.
    const std::vector<std::pair<const char*, std::function<void()>>> places = {
        {"on a plain", [&] { Flatten(0, -1500, 1500); }},
        {"uphill", [&] { Flatten(0.4f, -1500, 1500); }},
        {"downhill", [&] { Flatten(-0.4f, -1500, 1500); }},
        {"in a crater", [&] { Dig(); }},
        {"after a drive", [&] { Drive(); }},
        {"after a flight", [&] { Throw(); }},
    };
    for (const auto& [where, go] : places) {
        go();
        Advance(2);
        ExpectAgreement(where);
        for (const auto& [from, way] : Drags) {
            // Read before the finger touches the screen, so a jump at the first touch would show
            // up, even for the drag of length 0.
            const Vec2 before = GetAim();
            Send(SDL_FINGERDOWN, from);
            Send(SDL_FINGERMOTION, from + way);
            Advance(2);
            Send(SDL_FINGERUP, from + way);
            // Screen coordinates grow downwards but the aim grows upwards, so y changes its sign.
            // A drag by {-30, 50} lowers the aim by 50 / unit, which becomes 50 again here.
            const Vec2 moved = (GetAim() - before) * unit * Vec2{1, -1};
            EXPECT_NEAR((moved - way).GetLength(), 0, 0.1f) << where << " from " << from.x;
            ExpectAgreement(where);
        }
    }
}

TEST_P(AimTest, TheAimTurnsWithTheHull) {
    Flatten(0, -1500, 1500);
    Play(1);
    const float aim = GetTank().WeaponAngle;
    const Vec3 beside = GetTank().GetTransform().GetWorldPosition() + Vec3{250, 0, 0};
    // The crater lies 250 units to the right of the tank, so the ground gives way on one side and
    // the hull tilts.
    TerrainManager::Instance().DecreaseTerrain(beside, 3, DecalType::None, 1,
                                               BezierPlatformType::SmallExplodeCrater);
    Play(4);
    const float tilt = std::remainder(GetTank().GetRealTankZAngle(), 360.0f);
    // If the hull hardly tilted, the comparison below would prove nothing.
    ASSERT_GT(std::abs(tilt), 10);
    EXPECT_NEAR(std::remainder(GetTank().WeaponAngle - aim, 360.0f), tilt, 1);
}

TEST_P(AimTest, TheNumberShowsTheAngleOfABarrelThatPointsDown) {
    const Text& number = *GetTank().GetOverlays().GetTargetInfo()->angleLabel;
    // Just below the horizontal, to the right and to the left. The number is compared without a
    // remainder, so 185 must not appear as -175.
    for (const float angle : {-5.0f, 185.0f}) {
        Flatten(0, -1500, 1500);
        GetTank().AngleOnChange(0.5f, angle);
        Drive();
        EXPECT_NEAR(std::stof(number.GetText()), angle, 1);
    }
}

INSTANTIATE_TEST_SUITE_P(BothSides, AimTest,
                         testing::Values(LevelState::FirstTeamTargeting, LevelState::SecondTeamTargeting));

}
}
