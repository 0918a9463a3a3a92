/*
 * Checks the camera in situations that make it hard to keep tanks in the picture, such as wide
 * distances, slopes, craters, zoom, flying weapons and thrown or destroyed tanks. Most tests place
 * the tanks with Flatten, start a turn or an attack, let the camera come to rest and expect an
 * empty list from TankSight::FindObstacles, which otherwise names what is in the way. Further
 * checks make sure that a shot or throw really went as far as the test needs.
 */
#include "battle/camera/CameraController.h"
#include "battle/tanks/TankThrow.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "devtools/TankSight.h"
#include "engine/physics/RigidBody.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"

#include "battle/terrain/TerrainManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {
namespace {

class TankSightTest : public MatchTest {
protected:
    void Dig(const Tank& tank, float radius) {
        TerrainManager::Instance().DecreaseTerrain(tank.GetTransform().GetWorldPosition(), radius,
                                                   DecalType::None, 1,
                                                   BezierPlatformType::SmallExplodeCrater);
    }

    void BeginTurn() {
        // Goes through the opponent's turn, so that the second call is a real change of state even
        // if the player's turn is already running.
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    }
};

// Visible means above the buttons, below the health bars, and not cut off by the edge of the screen.
TEST_F(TankSightTest, BothTanksAreVisibleWhileSomebodyAims) {
    struct Case {
        float leftX, rightX, slope = 0, crater = 0;
    };
    GUIScreenManager::Instance();
    // Without the timer, a turn doesn't run out while the test tries many positions in a row.
    Start(LevelType::OneVsOneLevel).isTimerEnable = false;
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    GetMatch().SetRoundNumber(2);
    // The left tank need not be on the left: in {1000, 400} it stands 600 to the right of the
    // other. Values near 3040 test the ends of the ground, and a slope puts one tank far above the
    // other.
    for (const Case& places : {Case{-1400, 1400},
                               {-2400, 2400},
                               {1000, 400},
                               {-3040, 3040},
                               {3040, 2400},
                               {-2000, 2000, 0.2f},
                               {2000, -2000, -0.2f},
                               {-1400, 1400, 0, 5},
                               {0, 3000, 0, 5}}) {
        Flatten(places.slope, places.leftX, places.rightX);
        // The hole is dug after the ground has been flattened, and under the right tank only,
        // which then sits lower than the rest of the ground.
        if (places.crater > 0)
            Dig(GetRight(), places.crater);
        for (const Vec2 screen : {Vec2{720, 540}, {960, 540}, {1260, 540}}) {
            game.screen.size = screen;
            // A new turn is begun for each screen, so that the camera chooses its place and scale
            // for that size.
            BeginTurn();
            Play(2);
            Advance(2);
            for (const Ref<Tank>& tank : GetMatch().tanks)
                EXPECT_EQ(TankSight::FindObstacles(*tank), std::vector<std::string>())
                    << "from " << places.leftX << " to " << places.rightX << ", screen " << screen.x;
        }
    }
}

// With two fingers, players can zoom in while the opponent aims. Their own turn then begins at that scale.
TEST_F(TankSightTest, TheOwnTankIsVisibleAfterThePlayerHasZoomedIn) {
    GUIScreenManager::Instance();
    Start(LevelType::OneVsOneLevel).isTimerEnable = false;
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    GetMatch().SetRoundNumber(2);
    for (const float slope : {-0.2f, 0.0f, 0.2f})
        for (const float x : {-2920.0f, -1400.0f, 2920.0f}) {
            Flatten(slope, x, 1400);
            for (const float scale : {12.0f, 10.0f, 8.0f, 4.5f}) {
                // Set before the turn begins, as the turn has to start from the scale that the
                // player left behind. Smaller values are nearer.
                CameraController::Instance().SetPlayerScales(scale, scale);
                BeginTurn();
                Play(2);
                Advance(2);
                EXPECT_EQ(TankSight::FindObstacles(GetLeft()), std::vector<std::string>())
                    << "slope " << slope << ", place " << x << ", scale " << scale;
            }
        }
}

// The camera moves with a projectile to the right, and then on to the tank whose turn begins. On the way it
// neither turns back nor stops abruptly, except when the projectile explodes.
TEST_F(TankSightTest, TheCameraMovesSmoothlyDuringAShot) {
    const CameraController& camera = CameraController::Instance();
    for (const float scale : {14.28f, 10.0f, 6.0f}) {
        Start(LevelType::OneVsOneLevel).isTimerEnable = false;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        GetMatch().SetRoundNumber(2);
        GetMatch().windVelocity = 0;
        Flatten(0, -2500, 2500);
        CameraController::Instance().SetPlayerScales(scale, scale);
        BeginTurn();
        Play(2);
        Fire(45, 0.5f);
        bool flies = false;
        float speed = 0;
        float height = 0;
        // 300 steps of 0.02 cover 6 seconds, enough for the flight, the explosion and the way to
        // the next tank.
        for (int i = 0; i < 300; ++i) {
            const Vec2 before = camera.GetPosition();
            game.loop.Advance(0.02);
            const Vec2 step = camera.GetPosition() - before;
            EXPECT_GE(step.x, 0) << "scale " << scale << ", step " << i;
            const auto& weapons = GetMatch().GetWeapons();
            // Stores whether a projectile exists now and returns whether one existed before. The
            // result is true only in the step in which the last one disappears.
            const bool explodes = std::exchange(flies, !weapons.empty()) && weapons.empty();
            // A step may shrink to 60 percent of the one before, less 15. After a step of 100, the
            // next must be longer than 45. Below 25 the limit is negative, so a slow camera may
            // stop.
            EXPECT_TRUE(explodes || step.GetLength() > speed * 0.6f - 15)
                << "scale " << scale << ", step " << i;
            // The first half protects front() from an empty list once the projectile is gone.
            EXPECT_TRUE(!flies || camera.IsVisibleObject(weapons.front()->GetPosition())) << scale;
            speed = step.GetLength();
            height = std::max(height, camera.GetPosition().y);
        }
        EXPECT_GT(height, 2300) << "the camera has followed the projectile";
        // By now the next turn must have begun, so the camera was also watched on its way to the
        // next tank.
        EXPECT_TRUE(GetMatch().IsTargeting());
        EndMatch();
    }
}

// Clouds, mosquitoes and disco balls fly off after their attack. The camera must not follow them.
TEST_F(TankSightTest, ATankThatWasHitStaysInThePicture) {
    GUIScreenManager::Instance();
    for (const WeaponType weapon :
         {WeaponType::BigShot, WeaponType::CloudsWrath, WeaponType::AssaultDrones, WeaponType::DiscoBall}) {
        Start(LevelType::OneVsOneLevel).isTimerEnable = false;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        Flatten(-0.2f, -1400, 1400);
        GetMatch().windVelocity = 0;
        // Comes before the aim is calculated, because the power depends on the maximum velocity of
        // the new weapon.
        GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon), 1);
        const Vec3 way = GetRight().GetCenterPoint() - GetLeft().GetWeaponSpawnPoint();
        // The speed of a 45 degree shot that meets the target. Gravity is divided by SCALE to
        // match the unit of GetMaxVelocity. On this slope the target is about 2800 away and 560
        // lower, so the divisor is about 3360.
        const float speed =
            way.x * std::sqrt(WeaponGeneral::GRAVITY_ACCELERATION / WeaponGeneral::SCALE / (way.x - way.y));
        Fire(45, speed / GetLeft().weapons.front()->GetMaxVelocity());
        // The health is noted after firing, and the first loss marks the hit. From then on the
        // tank must stay visible.
        const int health = GetRight().GetHealthPoints();
        ASSERT_TRUE(PlayUntil([&] { return GetRight().GetHealthPoints() < health; })) << NameOf(weapon);
        // Checks the view again and again until the attack is over, as a weapon that flies off
        // could draw the camera away at any time in between.
        for (; GetMatch().IsShooting(); Play(0.1)) {
            Advance(1);
            EXPECT_EQ(TankSight::FindObstacles(GetRight()), std::vector<std::string>()) << NameOf(weapon);
        }
        EndMatch();
    }
}

// The physics engine moves a thrown tank or, in online matches, TankEngine.
TEST_F(TankSightTest, AThrownTankStaysInThePicture) {
    GUIScreenManager::Instance();
    Start(LevelType::OneVsOneLevel).isTimerEnable = false;
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    for (const bool isThrownByEngine : {false, true}) {
        Flatten(0, -2500, 2500);
        for (const Ref<Tank>& tank : GetMatch().tanks) {
            const float mass = tank->GetOwner().Find<RigidBody>()->GetMass();
            tank->GetThrow().IsThrownByEngine = isThrownByEngine;
            tank->SetFlyAfterExplode(true);
            // Multiplying by the mass gives both tanks the same velocity, whatever they weigh.
            // They are pushed apart, each towards its own end of the ground.
            tank->GetThrow().Push(Vec2{tank->IsRightTank ? 2000.0f : -2000.0f, 2000} * mass);
        }
        Play(5);
        Advance(2);
        for (const Ref<Tank>& tank : GetMatch().tanks) {
            // Both started at 2500 from the middle, so this proves that they were thrown more than
            // 200 outwards.
            EXPECT_GT(std::abs(tank->GetCenterPoint().x), 2700);
            EXPECT_EQ(TankSight::FindObstacles(*tank), std::vector<std::string>()) << isThrownByEngine;
        }
    }
}

// The camera comes near to a destroyed tank.
TEST_F(TankSightTest, AWreckAtTheEndOfTheGroundIsNotCutOff) {
    GUIScreenManager::Instance();
    Start(LevelType::OneVsOneLevel).isTimerEnable = false;
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Flatten(0, -2000, 3040);
    DamageInfo hit;
    // Far more than the health of a tank, so that a single hit destroys it.
    hit.hitDamage = 10000;
    GetMatch().ApplyHit(GetRight(), hit);
    Play(3);
    Advance(2);
    EXPECT_EQ(TankSight::FindObstacles(GetRight()), std::vector<std::string>());
}

// Checks all enemies of a wave, in holes below a hill, where the fire button could cover them.
TEST_F(TankSightTest, TheControlsCoverNoEnemyOfATournament) {
    GUIScreenManager::Instance();
    LevelManager& session = LevelManager::Instance();
    // The tournament has to be chosen before Start, which sets up the match from it.
    session.CurrentChoosedTournament = session.tournamentInfo.back();
    Start(LevelType::LevelTournament).isTimerEnable = false;
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // A negative slope puts the enemies on the right below the player: at -0.16 the ground at 2500
    // is 400 lower than in the middle.
    for (const float slope : {-0.16f, -0.08f, 0.0f}) {
        Flatten(slope, -2500, 2500);
        Dig(GetRight(), 5);
        // Gives tanks and camera time to settle after the ground has changed under them.
        Play(4);
        Advance(2);
        for (const Ref<Tank>& tank : GetMatch().tanks)
            EXPECT_EQ(TankSight::FindObstacles(*tank), std::vector<std::string>()) << slope;
    }
}

}
}
