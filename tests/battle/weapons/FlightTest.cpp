/*
 * Moves a projectile by hand in small time steps and compares its path and its contacts with
 * calculated values. Each step first moves the shell with UpdatePosition, then hands the way from
 * the old to the new position to CustomUpdate, which reports contacts to TestShell. Some tests
 * skip the movement and pass made-up ways to CustomUpdate. The last part fires a real shot in a
 * match to see how the wind moves its landing place.
 */
#include "battle/tanks/Tank.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/ICustomMovementPhysics.h"
#include "battle/weapons/flight/MovementsPhysicsPereodic.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "tests/battle/MatchTest.h"
#include "tests/battle/terrain/GroundTest.h"

namespace GameFlow {

/// A projectile that counts its collisions.
class TestShell : public Component, public ICustomMovementPhysics {
    FIELDS(TestShell, Component)

public:
    // Keeps only the latest collision, while the two methods below count entries and exits
    // separately.
    void HandleCollision(const CollisionInfo& collision) override { last = collision; }
    void StartCollision(const CollisionInfo&) override { ++starts; }
    void EndCollision(const CollisionInfo&) override { ++ends; }
    std::vector<Ref<Tank>>& GetTanksForCheckingCollide() override { return tanks; }
    Vec3 GetPreviousPosition() const override { return previous; }
    int GetDivideNumber() const override { return 0; }

    // Stays empty here, so the projectile is offered no tank to collide with.
    std::vector<Ref<Tank>> tanks;
    // The shell doesn't track this itself. A test has to set it before the step that may collide.
    Vec3 previous;
    int starts = 0;
    int ends = 0;
    CollisionInfo last;
};
COMPONENT(TestShell)

namespace {

class FlightTest : public GroundTest {
protected:
    /// Lets the projectile fly until its first collision. Returns the seconds of the flight.
    float Fly(float stepTime = 0.02f, float longest = 10) {
        // Start must have reset the counters, or the loop ends at once and returns 0. The step
        // that collides is counted in full, so the result can exceed the true time by up to one
        // step.
        float seconds = 0;
        for (; seconds < longest && shell.starts + shell.ends == 0; seconds += stepTime) {
            shell.previous = shell.GetTransform().GetWorldPosition();
            flight.UpdatePosition(stepTime);
            const Vec2 current = shell.GetTransform().GetWorldPosition().GetFlat();
            flight.CustomUpdate(shell.previous.GetFlat(), current);
        }
        return seconds;
    }

    void Start(Vec2 position, float angle, float ratio, float wind = 0) {
        shell.starts = shell.ends = 0;
        shell.GetTransform().SetWorldPosition(Vec3::From(position));
        flight.SetStartMoveParametrs(angle, wind, 0, ratio);
    }

    // Must be declared before flight, whose initializer adds the movement to this shell's owner.
    TestShell& shell = game.GetRoot().AddChild("Shell").Add<TestShell>();
    MovementsPhysics& flight = shell.GetOwner().Add<MovementsPhysics>();
};

// Predicts from the start and on the way, before and after the wind begins, and also a flight in waves.
TEST_F(FlightTest, PredictsItsPosition) {
    MovementsPhysics& weaving = shell.GetOwner().Add<MovementsPhysicsPereodic>();
    for (MovementsPhysics* movement : {&flight, &weaving})
        for (const float begin : {0.0f, 0.3f, 1.5f}) {
            // Each round starts over from the same place, and only the movement under test is
            // advanced, though both belong to the same shell.
            shell.GetTransform().SetWorldPosition({0, 3000, 0});
            movement->SetStartMoveParametrs(60, 300, 0, 0.8f);
            const auto fly = [&](float until) {
                // Half a step of tolerance keeps rounding errors in FlyTime from adding a step.
                // With begin = 0 the loop doesn't run at all, so the prediction is made from the
                // start.
                while (movement->FlyTime < until - 0.005f) {
                    const Vec2 before = shell.GetTransform().GetWorldPosition().GetFlat();
                    movement->UpdatePosition(0.01f);
                    // A way of no length crosses no surface, so the flight goes on without a
                    // contact.
                    movement->CustomUpdate(before, before);
                }
            };
            fly(begin);
            // The argument counts from the start of the flight, not from now: after 1.5 seconds,
            // the prediction covers only the remaining half second.
            const Vec3 expected = movement->PositionAfterStart(2);
            fly(2);
            // The waves of the real flight begin one physics step later than the predicted waves.
            const float tolerance = movement == &weaving ? 30 : 8;
            EXPECT_LT((shell.GetTransform().GetWorldPosition() - expected).GetLength(), tolerance) << begin;
        }
}

TEST_F(FlightTest, AWavingFlightToTheLeftBeginsDownwards) {
    for (const float angle : {0.0f, 180.0f}) {
        auto& weaving = shell.GetOwner().Add<MovementsPhysicsPereodic>();
        weaving.weaponFlyType = WeaponFlyType::Direct;
        shell.GetTransform().SetWorldPosition({0, 3000, 0});
        weaving.SetStartMoveParametrs(angle, 0, 0, 0.5f);
        // A quarter of a period after the waves begin, the shell is at its first extreme, 200
        // units above or below the starting height of 3000. The direct flight type keeps gravity
        // out of this height.
        for (float time = 0; time < weaving.pereodicEnableDelay + weaving.period / 4; time += 0.01f)
            weaving.UpdatePosition(0.01f);
        EXPECT_NEAR(shell.GetTransform().GetWorldPosition().y, angle == 0 ? 3200 : 2800, 5) << angle;
    }
}

TEST_F(FlightTest, LandsWhereTheFormulaSays) {
    for (const float step : {0.01f, 0.02f, 0.033f}) {
        Start({2000, 2100}, 45, 0.5);
        // Full power is about 9400 units per second, so half power at 45 degrees gives 4700 *
        // 0.707 = 3323 sideways. Over some 1.47 seconds that makes the 4889 units expected below.
        // The time may be off by one step because Fly counts whole steps.
        EXPECT_NEAR(Fly(step), 1.48, step * 1.01);
        EXPECT_NEAR(shell.last.IntersectionPoint.x, 2000 + 4889, 15);
        // Contacts are reported 10 units above the plain, which lies at 2000.
        EXPECT_EQ(shell.last.IntersectionPoint.y, 2010);
        EXPECT_EQ(shell.last.Type, CollideObjectType::Terrain);
    }
}

TEST_F(FlightTest, WindBlowsEvenlyAfterASecond) {
    Start({8000, 2100}, 90, 0.5, 100);
    // 60 steps make 1.2 seconds, of which the wind blows for the last 0.2. The shot goes straight
    // up, so all sideways movement comes from the wind. The made-up way high in the air rules out
    // a contact.
    for (int i = 0; i < 60; ++i) {
        flight.UpdatePosition(0.02f);
        flight.CustomUpdate({0, 5000}, {1, 5000});
    }
    EXPECT_NEAR(shell.GetTransform().GetWorldPosition().x, 8000 + 0.2 * 100, 3);
}

TEST_F(FlightTest, GravityDoesNotBendStraightShots) {
    flight.weaponFlyType = WeaponFlyType::Direct;
    Start({2000, 2500}, 0, 1);
    Fly(0.02f, 1);
    EXPECT_EQ(shell.GetTransform().GetWorldPosition().y, 2500);
    // One step at full power is 9400 * 0.02 = 188 units, so the tolerance allows for about one
    // step more or less.
    EXPECT_NEAR(shell.GetTransform().GetWorldPosition().x, 2000 + 9400, 200);
}

TEST_F(FlightTest, ReportsWhereItEntersAndLeavesTheGround) {
    // Point i lies at x = (i - 1) * 40, so point 201 is at 8000.
    GetPoints()[201].y = 2600;  // A peak as thin as a needle, at x = 8000.
    GetGround().UpdateCollider();
    flight.weaponFlyType = WeaponFlyType::Direct;
    Start({7900, 2300}, 0, 0.05);
    // At 0.05 of full power a step is about 9.4 units, so 30 steps lead from 7900 to about 8180,
    // well past the peak. The flag must be set exactly while an entry has no matching exit.
    for (int i = 0; i < 30; ++i) {
        const Vec3 before = shell.GetTransform().GetWorldPosition();
        flight.UpdatePosition(0.02f);
        flight.CustomUpdate(before.GetFlat(), shell.GetTransform().GetWorldPosition().GetFlat());
        EXPECT_EQ(flight.IsInCollisionWithTerrain(), shell.starts > shell.ends);
    }
    EXPECT_EQ(shell.starts, 1);
    EXPECT_EQ(shell.ends, 1);
}

// Surface points are 40 units apart, so some of the projectiles fall exactly onto one.
TEST_F(FlightTest, NothingFallsThroughTheGround) {
    for (int i = 1; i <= GetGround().GetSurfaceCount(); ++i)
        GetPoints()[std::size_t(i)].y = Random::Range(1000.0f, 3000.0f);
    // Every fourth x is a multiple of 40 and so hits a surface point exactly. With no power and no
    // wind, the shell drops straight down.
    for (float x = 1000; x < 19000; x += 10) {
        Start({x, 4000}, -90, 0);
        Fly();
        ASSERT_EQ(shell.starts + shell.ends, 1) << x;
        // The tolerance covers the 10 units between the surface and a reported contact, and a
        // little rounding.
        EXPECT_NEAR(shell.last.IntersectionPoint.y, GetHeight(x), 11) << x;
    }
}

// The ground has a peak at x = 8000, and a slope at x = 9000.
TEST_F(FlightTest, ATouchedSurfacePointCountsOnlyIfTheProjectilePassesIt) {
    GetPoints()[201].y = 2400;
    // Points 225 and 226 lie at x = 8960 and 9000, so the ground climbs by 200 units per point up
    // to a plateau at 2600.
    GetPoints()[225].y = 2200;
    GetPoints()[226].y = 2400;
    for (int i = 227; i < 240; ++i)
        GetPoints()[std::size_t(i)].y = 2600;
    struct Case {
        const char* way;
        std::vector<Vec2> steps;
        int starts;
    };
    // Ending exactly on the surface counts as no collision yet. It becomes one only when the next
    // step goes below, and turning back up leaves the count at 0.
    for (const Case& shot : {Case{"onto the peak", {{8000, 2500}, {8000, 2300}}, 1},
                             Case{"over the peak", {{7900, 2400}, {8100, 2400}}, 0},
                             Case{"through the slope", {{8900, 2400}, {9100, 2400}}, 1},
                             Case{"ends on the ground", {{5000, 2100}, {5000, 2000}}, 0},
                             Case{"ends on it and goes on", {{5000, 2100}, {5000, 2000}, {5000, 1900}}, 1},
                             Case{"ends on the peak", {{8000, 2500}, {8000, 2400}, {8000, 2300}}, 1},
                             Case{"ends on it and turns", {{5000, 2100}, {5000, 2000}, {5000, 2100}}, 0}}) {
        shell.starts = shell.ends = 0;
        for (std::size_t i = 1; i < shot.steps.size(); ++i)
            flight.CustomUpdate(shot.steps[i - 1], shot.steps[i]);
        EXPECT_EQ(shell.starts, shot.starts) << shot.way;
        EXPECT_EQ(shell.ends, 0) << shot.way;
        // The movement remembers between cases that it is in the ground, so a case that ends there
        // would spoil the next one. The exit counted here is reset at the start of the next case.
        if (flight.IsInCollisionWithTerrain())  // Lifts the projectile off the ground again.
            flight.CustomUpdate(shot.steps.back(), {shot.steps.back().x, 5000});
    }
}

// The grid lets both devices of an online match agree on the positions.
TEST_F(FlightTest, ContactsLieOnAGrid) {
    struct Case {
        Vec2 previous, from, to, expected;
    };
    // Both ways go straight down at x = 1234.7. Only the shell's earlier position differs, and it
    // alone changes the rounded x from 1234 to 1240.
    for (const Case& hit : {Case{{1234.2f, 2100}, {1234.7f, 2100}, {1234.7f, 1900}, {1234, 2010}},
                            Case{{1220.5f, 2100}, {1234.7f, 2100}, {1234.7f, 1900}, {1240, 2010}}}) {
        shell.previous = Vec3::From(hit.previous);
        shell.GetTransform().SetWorldPosition(shell.previous);
        flight.CustomUpdate(hit.from, hit.to);
        EXPECT_EQ(shell.last.IntersectionPoint.GetFlat(), hit.expected);
    }
}

class FlightInMatchTest : public MatchTest {
protected:
    // Plays a whole match for each call and ends it, so that it can be called again. The handler
    // listens only during the shot and keeps the last explosion. Without an explosion, the old
    // landing place would be returned, and the drift would be 0.
    float FindLanding(float wind) {
        UseWideGround();
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        Flatten(0, -4000, 8000);
        GetMatch().windVelocity = wind;
        Level::OnExplode.Add(this, &FlightInMatchTest::Level_OnExplode);
        Fire(45, 0.5);
        PlayUntil(LevelState::SecondTeamTargeting);
        Level::OnExplode.Remove(this, &FlightInMatchTest::Level_OnExplode);
        EndMatch();
        return _landing;
    }

private:
    void Level_OnExplode(const DamageInfo& explosion) { _landing = explosion.position.x; }

    float _landing = 0;
};

// The wind begins to blow only near the end of the flight, so even a storm hardly moves a shell.
TEST_F(FlightInMatchTest, AStormHardlyMovesAShell) {
    const float calm = FindLanding(0);
    const float drift = FindLanding(1000) - calm;
    EXPECT_NEAR(calm, -4000 + 4889, 400);
    // The lower limit proves that the wind has an effect at all.
    EXPECT_GT(drift, 20);
    EXPECT_LT(drift, 130);
}

}
}
