/*
 * Plays matches in simulated time and checks the cycle of turns, the wind, the starting places,
 * upgrades, fuel and ammunition. A test starts a match, advances it with Play or PlayUntil to the
 * state it needs, and then reads or changes the match and its tanks. PlayUntil returns false if
 * the wanted state isn't reached within its time limit, so it serves both as a step and as a
 * measurement. Settings that belong to the player, such as upgrades and the number of battles,
 * live in singletons and have to be set before Start.
 */
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CharacterManager.h"
#include "progress/ProgressManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

using States = std::vector<std::pair<LevelState, LevelState>>;

/// Records all changes of a match's state, as pairs of the new and the old state.
class StateLog {
public:
    // The event is static, so a log can listen before a match exists. It has to be created before
    // Start, or it would miss the first change, from None to Prepare. The destructor must
    // unsubscribe, because the event outlives the log and would call a destroyed object.
    StateLog() { Level::OnLevelStateChanged.Add(this, &StateLog::Note); }
    ~StateLog() { Level::OnLevelStateChanged.Remove(this, &StateLog::Note); }
    States states;

private:
    void Note(LevelState state, LevelState previous) { states.emplace_back(state, previous); }
};

TEST_F(MatchTest, AMatchGoesThroughItsStates) {
    StateLog log;
    Level& match = Start(LevelType::StoryLevel);
    // The wind of each turn lies between these borders. A range of 2000 makes it very unlikely
    // that two turns get the same wind, which the last check relies on.
    match.windLeftBorder = -1000;
    match.windRightBorder = 1000;
    const double start = Time::Now();
    ASSERT_TRUE(PlayUntil(LevelState::BonusTime));
    EXPECT_NEAR(Time::Now() - start, 2.1, 0.3);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // The next turn overwrites this value, so it is copied before the shot.
    const float wind = match.windVelocity;
    Fire(45, 0.3f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));

    using enum LevelState;
    // Each pair holds the new state first, so the second value of a pair repeats the first value
    // of the pair before it. BonusTime comes before the turn of either team, not just at the start
    // of the match.
    EXPECT_EQ(log.states, (States{{Prepare, None},
                                  {BonusTime, Prepare},
                                  {FirstTeamTargeting, BonusTime},
                                  {FirstTeamShoot, FirstTeamTargeting},
                                  {EffectDelay, FirstTeamShoot},
                                  {BonusTime, EffectDelay},
                                  {SecondTeamTargeting, BonusTime}}));
    EXPECT_EQ(match.GetRoundNumber(), 2);
    EXPECT_NE(match.windVelocity, wind);
}

// The introduction takes longer if cards with the teams' weapons fly in first.
TEST_F(MatchTest, TheCameraShowsBothTeamsBeforeTheMatch) {
    struct Opening {
        LevelType type;
        bool hasCards;
        double seconds;
    };
    // The tolerance of 0.4 keeps the cases apart: 5.1 seconds may become 5.5 at most, while 6.8
    // may become 6.4 at least.
    for (const Opening& opening : {Opening{LevelType::StoryLevel, false, 2.1},
                                   {LevelType::StoryLevel, true, 5.1},
                                   {LevelType::OneVsOneLevel, true, 6.8}}) {
        ProgressManager::Instance().GetInGameAbTestData().isEnableFlyWeaponCardsOnStartMatch =
            opening.hasCards;
        Start(opening.type);
        const double start = Time::Now();
        ASSERT_TRUE(PlayUntil(LevelState::BonusTime));
        EXPECT_NEAR(Time::Now() - start, opening.seconds, 0.4);
        EndMatch();
    }
}

TEST_F(MatchTest, TeamsLineUpOnTheirOwnHalvesOfTheGround) {
    Start(LevelType::PlayerAndTwoAIVsThreeAI);
    Play(0.2);
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    for (const Team* team : {&GetMatch().firstTeamTanks, &GetMatch().secondTeamTanks}) {
        ASSERT_EQ(team->size(), 3u);
        float outer = ground.rightBorder;
        for (const Ref<Tank>& tank : *team) {
            // Mirrors the left team, so that both teams are measured as a distance from the middle
            // at x = 0. The tanks are listed from the outside inwards, and each has to stand more
            // than 600 units further in than the one before. With a border of 3000, the distances
            // 2300, 1600 and 900 would pass.
            const float out = tank->GetTransform().GetPosition().x * (tank->IsRightTank ? 1.0f : -1.0f);
            EXPECT_LT(out, outer - 600);
            EXPECT_GT(out, 300);
            outer = out;
        }
    }
}

// A tank may land up to 80 units beside its planned position.
TEST_F(MatchTest, TheTanksStartCloserTogetherForNewPlayers) {
    // With no battles, the spawn borders are scaled by the factor of the ground, and with six they
    // count in full. The interval then moves both tanks towards the middle. For instance, a left
    // border of -2000, a factor of 0.5 and an interval of 300 give -700.
    for (const auto& [battles, share] : {std::pair(0, true), std::pair(6, false)}) {
        ProgressManager::Instance().SetBattleCount(battles);
        Start(LevelType::StoryLevel);
        Play(0.2);
        const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        const float factor = share ? ground.tankOffestByBorders : 1;
        const float interval = GetMatch().tankXInterval;
        EXPECT_NEAR(GetLeft().GetTransform().GetPosition().x, ground.leftTankSpawnBorder * factor + interval,
                    80);
        EXPECT_NEAR(GetRight().GetTransform().GetPosition().x,
                    ground.rightTankSpawnBorder * factor - interval, 80);
        // The right tank aims at the mirror image of the left one's angle: 180 - 45 = 135.
        EXPECT_EQ(GetLeft().WeaponAngle, 45);
        EXPECT_EQ(GetRight().WeaponAngle, 135);
        EXPECT_EQ(GetLeft().GetWeaponDragRatio(), 0.5f);
        EndMatch();
    }
}

TEST_F(MatchTest, UpgradesCountForBothTanksOnOneDevice) {
    ProgressManager& progress = ProgressManager::Instance();
    int health = 0;
    // The first pass only has to beat a health of 0 and leaves the health without upgrades behind,
    // which the second pass must exceed. The expected weapon levels are 1 and 4. Both tanks have
    // the same type, so one entry of the progress applies to both.
    for (const int upgrades : {0, 3}) {
        progress.SetTankInfo(TankType::Abrams, upgrades, 0);
        progress.SetWeaponInfo(WeaponType::BigShot, upgrades + 1, 0);
        Start(LevelType::OneVsOneLevel, TankType::Abrams, TankType::Abrams);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        for (const Ref<Tank>& tank : GetMatch().tanks) {
            EXPECT_GT(tank->GetHealthPoints(), health);
            tank->ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::BigShot));
            EXPECT_EQ(tank->weapons.front()->GetWeaponLevel(), upgrades + 1);
        }
        health = GetLeft().GetHealthPoints();
        EndMatch();
    }
}

TEST_F(MatchTest, EachTurnHasAnotherWindFromEitherSide) {
    Level& match = Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    std::vector<float> winds;
    for (int turn = 0; turn < 20; ++turn) {
        // Setting the state directly begins a turn without a shot. The match already is in the
        // first team's turn, so even numbers go to the second team and each step is a real change.
        match.SetCurrentLevelState(turn % 2 == 0 ? LevelState::SecondTeamTargeting
                                                 : LevelState::FirstTeamTargeting);
        winds.push_back(match.windVelocity);
    }
    const auto [left, right] = std::ranges::minmax(winds);
    EXPECT_LT(left, -200);
    EXPECT_GE(left, match.windLeftBorder);
    EXPECT_GT(right, 200);
    EXPECT_LE(right, match.windRightBorder);
}

TEST_F(MatchTest, TheTurnEndsWhenTheTimeIsOver) {
    Level& match = Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    // Together with the next line, this measures the length of a turn: more than 29 seconds, but
    // no more than 31.
    EXPECT_FALSE(PlayUntil(LevelState::SecondTeamTargeting, 29));
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 2));
    // A turn that ends without a shot doesn't raise the round number. After a shot, it would be 2
    // by now.
    EXPECT_EQ(match.GetRoundNumber(), 1);
    EXPECT_TRUE(match.IsTimerActive());
    EXPECT_FALSE(GetLeft().IsReadyForShot());
    EXPECT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 31));

    // Leaves about ten seconds of the turn. If the next team had to go on with this rest, its turn
    // would end long before the 29 seconds below.
    Play(20);
    Fire(45, 0.3f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    EXPECT_FALSE(PlayUntil(LevelState::FirstTeamTargeting, 29)) << "an early shot takes no time from others";
}

// The shot ends at once, without the two seconds for which this weapon's explosion would be shown.
TEST_F(MatchTest, AShotEndsWhenItLeavesTheGround) {
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::Nuke));
    Fire(45, 0.5f);
    Play(0.1);
    const float border = TerrainManager::Instance().currentTerrain->rightWeaponBorder;
    // Puts the projectile beyond the border and high up, so that it leaves the ground without
    // hitting anything first.
    GetMatch().GetWeapons().front()->SetPosition({border + 1000, 3000, 0});
    Play(0.1);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::EffectDelay);
}

// The fuel comes back in small steps, but all at once if the player drives.
TEST_F(MatchTest, TheFuelIsRefilledWhenTheTurnBegins) {
    Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    TankEngine& engine = GetLeft().GetEngine();
    const float full = engine.GetMaxGasTankVolume();
    for (const bool isDriving : {false, true}) {
        // The volume is lowered before the shots, and the check after both of them shows that the
        // opponent's turn adds next to nothing. Each pass ends in the first team's turn, where the
        // next one can fire again.
        engine.SetGasTankVolume(0.4f * full);
        Fire(45, 0.3f);
        PlayUntil(LevelState::SecondTeamTargeting);
        Fire(135, 0.3f);
        PlayUntil(LevelState::FirstTeamTargeting);
        EXPECT_LT(engine.gasTankVolume, 0.5f * full);
        GetLeft().SetMovingState(isDriving ? MovingState::MoveRight : MovingState::None);
        Play(isDriving ? 0.7 : 3.6);  // The fuel comes back in thirty steps, one in each frame of the test.
        // In small steps, the tank would be little more than half full after 0.7 seconds, so
        // reaching 75 percent shows that the fuel came back at once.
        EXPECT_GT(engine.gasTankVolume, (isDriving ? 0.75f : 0.99f) * full);
    }
}

TEST_F(MatchTest, ThePlayerCanNeitherAimNorFireAfterTheShot) {
    Level& match = Start(LevelType::OneVsOneLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    GetLeft().availableWeapons = {WeaponBarInfo(WeaponType::BigShot, 1)};
    GetLeft().availableWeapons.front().availableShootsCount = 3;
    Fire(45, 0.3f);
    // This aim and shot come while the first projectile is under way, and both must be ignored. A
    // second shot would leave 1 of the 3 shots, and the new aim would change the angle.
    match.OnDragWeapon(0.9f, 100);
    match.Fire();
    EXPECT_EQ(GetLeft().WeaponAngle, 45);
    EXPECT_EQ(GetLeft().availableWeapons.front().availableShootsCount, 2);
}

// The last shot removes a weapon from the weapon bar. When the bar is empty, a crate refills it.
TEST_F(MatchTest, WeaponsHaveALimitedNumberOfShots) {
    // The order matters: the pass with a single shot comes last and leaves the bar empty, which
    // the check after the loop needs. With two shots the weapon stays, and the size is 1.
    for (const int shots : {2, 1}) {
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        GetLeft().availableWeapons = {WeaponBarInfo(WeaponType::BigShot, 1)};
        GetLeft().availableWeapons.front().availableShootsCount = shots;
        Fire(45, 0.3f);
        EXPECT_EQ(int(GetLeft().availableWeapons.size()), shots - 1);
    }
    EXPECT_TRUE(PlayUntil([&] { return !GetLeft().availableWeapons.empty(); }));
}

}
