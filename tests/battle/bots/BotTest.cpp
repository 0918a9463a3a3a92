/*
 * Checks how bots choose weapons, drive, aim and miss. A test prepares the ground, the weapons and
 * the bot's settings, switches the match by hand to a targeting state to begin the bot's turn, and
 * plays until a state, a movement or an explosion shows what the bot did. BotTest removes chance
 * from a one-on-one match and records where explosions happen, while StoryBotTest takes a story
 * match, whose level setup dictates the shots. The weapon is chosen during the switch to the
 * targeting state, so the order of preparation and switch matters.
 */
#include "battle/bots/AI.h"
#include "battle/tanks/FreezeType.h"
#include "battle/WeaponOnTerrainType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"

#include "battle/BonusManager.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/TankEngine.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

/// A bot on a plain, 6000 units from its enemy. By default the bot doesn't drive and never misses.
class BotTest : public MatchTest {
protected:
    BotTest() {
        UseWideGround();
        // Without this line, the bots would miss on purpose, as in the first match of a session.
        ProgressManager::Instance().LastSession = DateTime::Now();
        Start(LevelType::OneVsOneLevel);
        // These entries spoil the aim of bots round by round. Tests that need a miss put in their
        // own.
        GetMatch().aiParameters.clear();
        GetMatch().windLeftBorder = GetMatch().windRightBorder = 0;
        PlayUntil(LevelState::FirstTeamTargeting);
        // A crate would lure the bots away from their places, as FetchesACrateNearby shows.
        BonusManager::Instance().bonusBoxes.clear();
        // The last two arguments are the places of the left and the right tank, so both stand 3000
        // units from the middle.
        Flatten(0, -3000, 3000);
        Level::OnExplode.Add(this,
                             [this](const DamageInfo& explosion) { blasts.push_back(explosion.position.x); });
    }
    // The handler writes to blasts through this object, so it has to be removed before the object
    // is gone.
    ~BotTest() override { Level::OnExplode.RemoveAll(this); }

    // Adds a bot that stays where it is, whether or not it has been damaged or has a direct
    // weapon. The settings for bonus boxes are left alone, so a crate can still make it drive. The
    // returned bot lets a test change its settings before the turn.
    AI& AddBot(Tank& tank, WeaponType weapon) {
        AI& bot = GetMatch().AddAi(tank);
        bot.currentAISettings.SetMovingSettingIfNotDamaged(0, 0, 0);
        bot.currentAISettings.SetMovingSettingIfWasDamaged(0, 0, 0);
        bot.currentAISettings.SetMovingSettingIfNoDirectWeapon(0, 0, 0);
        Arm(tank, weapon);
        return bot;
    }

    /// Gives the tank a weapon that can be fired once.
    static void Arm(Tank& tank, WeaponType weapon) {
        // The list is what the bot chooses from at the beginning of its turn, while ChangeWeapon
        // loads the weapon at once. Called before a turn, this leaves only one choice; called
        // after the switch, it replaces the bot's choice.
        tank.availableWeapons = {WeaponBarInfo(weapon, 1)};
        tank.ChangeWeapon(CharacterManager::Instance().WeaponByType(weapon));
    }

    /// Returns the seconds from the beginning of a bot's turn to the bot's shot.
    double PlayTurn(LevelState targeting, LevelState shoot) {
        GetMatch().SetCurrentLevelState(targeting);
        // Read after the switch, so that only the time played until the shot is measured.
        const double start = engine::Time::Now();
        EXPECT_TRUE(PlayUntil(shoot));
        return engine::Time::Now() - start;
    }

    /// Begins a bot's turn. Returns how far the bot drives in the first 0.2 seconds, negative to the left.
    float BeginDrive(const Tank& tank) {
        GetMatch().SetCurrentLevelState(tank.IsRightTank ? LevelState::SecondTeamTargeting
                                                         : LevelState::FirstTeamTargeting);
        // The bot may wait before it drives. Measuring begins only when it is in its moving state,
        // so that the waiting doesn't shorten the result.
        EXPECT_TRUE(PlayUntil([&] { return tank.GetAI()->GetState() == AIState::Moving; }, 5));
        const float x = tank.GetCenterPoint().x;
        Play(0.2);
        return tank.GetCenterPoint().x - x;
    }

    // The x of each explosion, in order. Tests that play several turns clear it before each shot,
    // so that the first entry belongs to the current turn.
    std::vector<float> blasts;
};

TEST_F(BotTest, AimsForAMomentAndHits) {
    AddBot(GetRight(), WeaponType::BigShot);
    const double seconds = PlayTurn(LevelState::SecondTeamTargeting, LevelState::SecondTeamShoot);
    EXPECT_GE(seconds, 2.1);
    EXPECT_LE(seconds, 2.6);
    ASSERT_TRUE(PlayUntil([this] { return !blasts.empty(); }));
    EXPECT_NEAR(blasts.front(), GetLeft().GetCenterPoint().x, 250);
}

// A bot aims better from turn to turn, and better still when it is nearly dead.
TEST_F(BotTest, MissesAsFarAsTheMatchSays) {
    // Equal minimum and maximum leave nothing to chance. The expected distances fit a full error
    // of 2500 units: 0.8 of it is 2000, 0.6 is 1500, and a bot that must miss gets all of it. The
    // list has no entries beyond round 2, although four turns are played.
    GetMatch().aiParameters = {{.round = 1, .minMultiplyer = 0.8f, .maxMultiplyer = 0.8f},
                               {.round = 2, .minMultiplyer = 0.6f, .maxMultiplyer = 0.6f}};
    AI& bot = AddBot(GetRight(), WeaponType::BigShot);
    struct Turn {
        float health;
        bool isMustMiss;
        float distance;
    };
    for (const Turn& turn : {Turn{1, false, 2000}, {1, false, 1500}, {0.2f, false, 900}, {1, true, 2500}}) {
        // Levels what the previous explosion did to the ground and puts the tanks back, so that
        // the turns can be compared.
        Flatten(0, -3000, 3000);
        blasts.clear();
        GetRight().availableWeapons = {WeaponBarInfo(WeaponType::BigShot, 1)};
        GetRight().SetHealthPoints(int(turn.health * float(GetRight().GetMaxHealthPoints())));
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        bot.IsMustMiss = turn.isMustMiss;
        ASSERT_TRUE(PlayUntil([this] { return !blasts.empty(); }));
        // The bot may miss to either side, so only the distance counts.
        EXPECT_NEAR(std::abs(blasts.front() - GetLeft().GetCenterPoint().x), turn.distance, 200);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
}

// Weapons that fly straight suit only if the enemy is nearby and in sight.
TEST_F(BotTest, TakesTheWeaponThatReachesItsEnemy) {
    AddBot(GetRight(), WeaponType::BigShot);
    struct Case {
        const char* place;
        float distance, hill;
        WeaponType weapon;
    };
    for (const Case& turn : {Case{"in sight", 3000, 0, WeaponType::Horizon},
                             {"behind a hill", 3000, 900, WeaponType::BigShot},
                             {"far away", 7000, 0, WeaponType::BigShot}}) {
        // Half of the distance on each side keeps the middle at x 0, where the hill is raised.
        Flatten(0, -turn.distance / 2, turn.distance / 2);
        TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
        // Ten points are lifted, from five before the one at x 0 to four after it.
        const int middle = ground.GetRoutIndex(0);
        for (int i = middle - 5; i < middle + 5; ++i)
            ground.startTerrainPoints[std::size_t(i)].y += turn.hill;
        // Changing the points isn't enough: the collider is built from them and must be updated,
        // or the hill wouldn't block anything.
        ground.UpdateCollider();
        GetRight().availableWeapons = {WeaponBarInfo(WeaponType::BigShot, 1),
                                       WeaponBarInfo(WeaponType::Horizon, 1)};
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        // Nothing has been played since the switch, so this also shows that the weapon is loaded
        // during it.
        EXPECT_EQ(GetRight().weapons.front()->weaponType, turn.weapon) << turn.place;
        // Leaves the bot's turn, so that the switch in the next pass begins a new one.
        GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    }
}

// Bots aim as if there were no wind.
TEST_F(BotTest, TheWindMovesTheShotsOfBots) {
    AddBot(GetRight(), WeaponType::BigShot);
    std::vector<float> landings;
    for (const float wind : {-3000.0f, 3000.0f}) {
        Flatten(0, -3000, 3000);
        blasts.clear();
        GetMatch().windLeftBorder = GetMatch().windRightBorder = wind;
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        ASSERT_TRUE(PlayUntil([this] { return !blasts.empty(); }));
        landings.push_back(blasts.front());
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
    // Both shots start from the same places. If the bot allowed for the wind, the two landings
    // would lie close together.
    EXPECT_GT(landings.back() - landings.front(), 200);
}

TEST_F(BotTest, DrivesAwayFromTheEndOfTheGround) {
    // This puts the tanks far out, near the two ends of the ground. The settings below replace the
    // zeros from AddBot, so that the bots drive.
    Flatten(0, -8000, 8000);
    for (Tank* tank : {&GetRight(), &GetLeft()})
        AddBot(*tank, WeaponType::BigShot).currentAISettings.SetMovingSettingIfNotDamaged(100, 40, 40);
    // Driving inwards means to the left for the right tank, and to the right for the left one.
    EXPECT_LT(BeginDrive(GetRight()), 0);
    EXPECT_GT(BeginDrive(GetLeft()), 0);
}

TEST_F(BotTest, FetchesACrateNearby) {
    Flatten(0, -2000, 2000);
    for (Tank* tank : {&GetRight(), &GetLeft()}) {
        AddBot(*tank, WeaponType::BigShot);
        // Mirrors the test for the two tanks. The crate lies at 2450 on the tank's own side, 450
        // units beyond the tank, so driving towards it gives a positive product in both cases.
        const float side = tank->IsRightTank ? 1 : -1;
        const Ref<BonusBox> box = BonusManager::Instance().CreateBonusBox({side * 2450, 2300});
        EXPECT_GT(BeginDrive(*tank) * side, 0);
        // The Ref becomes null when the crate is gone, which shows that the bot has reached it.
        EXPECT_TRUE(PlayUntil([&] { return !box; }, 3));
        Play(3);
    }
}

TEST_F(BotTest, AStraightShotOfTheLeftTankFliesToTheRight) {
    // The fixture has already begun the left team's turn, at a time without a bot. Going to the
    // other team and back begins a turn that the new bot takes part in.
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    AddBot(GetLeft(), WeaponType::Horizon);
    GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    // Loads this weapon again, because the bot would choose another one at this distance.
    Arm(GetLeft(), WeaponType::Horizon);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamShoot));
    Play(0.1);
    ASSERT_FALSE(GetMatch().GetWeapons().empty());
    EXPECT_GT(GetMatch().GetWeapons().front()->GetVelocityVector().x, 0);
}

// The turn ends while the bot drives.
TEST_F(BotTest, GoesOnAfterAnInterruptedTurn) {
    AI& bot = AddBot(GetRight(), WeaponType::BigShot);
    bot.currentAISettings.SetMovingSettingIfNotDamaged(100, 100, 100);
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    ASSERT_TRUE(PlayUntil([&] { return bot.GetState() == AIState::Moving; }));
    // Cuts the turn off in the middle of the drive, without letting the bot stop or fire.
    GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    Play(5);
    // The check is inside PlayTurn: the next turn must get as far as the shot.
    PlayTurn(LevelState::SecondTeamTargeting, LevelState::SecondTeamShoot);
}

// The bot often drives a little to and fro. Without fuel it stops at once, but only in that turn.
TEST_F(BotTest, LooksForTheBestPlaceBeforeItStops) {
    AddBot(GetRight(), WeaponType::BigShot).currentAISettings.SetMovingSettingIfNotDamaged(100, 40, 40);
    int drives = 0;
    // The handler refers to a local variable, so it is removed at the end of the test. Only the
    // start of a drive to the left or right adds 1; other changes of state add 0.
    TankEngine::OnMovingStateChanged.Add(this, [&](Tank&, MovingState state) {
        drives += state == MovingState::MoveLeft || state == MovingState::MoveRight;
    });
    // The turn without fuel comes first, so the second turn also proves that the tank has been
    // filled again.
    for (const bool hasFuel : {false, true}) {
        drives = 0;
        BeginDrive(GetRight());
        // The fuel is taken only after BeginDrive, when the bot is on its way, so one drive has
        // already been counted and no second one may follow.
        if (!hasFuel)
            GetRight().GetEngine().SetGasTankVolume(0);
        EXPECT_TRUE(PlayUntil(LevelState::SecondTeamShoot));
        EXPECT_EQ(drives > 1, hasFuel) << drives;
        EXPECT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
    TankEngine::OnMovingStateChanged.RemoveAll(this);
}

TEST_F(BotTest, DoesNotUseItsBestWeaponsWhenItMustMiss) {
    AI& bot = AddBot(GetRight(), WeaponType::BigShot);
    // Gives the bot a second weapon to fall back on, because BigShot is put on the list of weapons
    // that are disabled for it.
    GetRight().availableWeapons.emplace_back(WeaponType::TapTwins, 1);
    GetMatch().disabledForAIWeapons = {WeaponType::BigShot};
    for (const bool isMustMiss : {false, true}) {
        // The flag has to be set before the switch to the bot's turn, because the weapon is chosen
        // during that switch.
        bot.IsMustMiss = isMustMiss;
        GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        EXPECT_EQ(GetRight().weapons.front()->weaponType,
                  isMustMiss ? WeaponType::TapTwins : WeaponType::BigShot);
    }
}

TEST_F(BotTest, AnErrorTurnsAStraightShot) {
    // Round 1 keeps the default values and serves as the reference. The fixed multiplier of round
    // 2 must then turn the barrel by 10 degrees, to either side.
    GetMatch().aiParameters = {{.round = 1}, {.round = 2, .minMultiplyer = 2, .maxMultiplyer = 2}};
    // Without interest in crates, the bot stays in its place. Driving would change the angle to
    // the enemy, and with it the result.
    AddBot(GetRight(), WeaponType::Horizon).currentAISettings.SetMovingBonusBoxSettings(0, 0);
    float angles[2];
    for (float& angle : angles) {
        Flatten(0, -2000, 2000);
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        // Loaded after the switch, so that this weapon is fired whatever the bot has chosen.
        Arm(GetRight(), WeaponType::Horizon);
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamShoot));
        angle = GetRight().WeaponAngle;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
    EXPECT_NEAR(std::abs(angles[1] - angles[0]), 10, 0.5);
}

TEST_F(BotTest, DrivesAwayAfterAHit) {
    AI& bot = AddBot(GetRight(), WeaponType::BigShot);
    bot.currentAISettings.SetMovingBonusBoxSettings(0, 0);
    bot.currentAISettings.SetMovingSettingIfWasDamaged(100, 90, 90);
    // The first turn is the counter-check: without a loss of health, the bot must fire from where
    // it stands. Losing 5 points before the second turn is enough to make it drive.
    for (const int damage : {0, 5}) {
        GetRight().SetHealthPoints(GetRight().GetHealthPoints() - damage);
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        // Waits for whichever comes first, so that the turn without a drive ends the wait as well.
        ASSERT_TRUE(PlayUntil([&] { return bot.GetState() == AIState::Moving || GetMatch().IsShooting(); }));
        EXPECT_EQ(bot.GetState() == AIState::Moving, damage > 0);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
}

// The projectile of this weapon splits when its owner taps the screen.
TEST_F(BotTest, OnlyACleverBotSetsOffItsShot) {
    AI& bot = AddBot(GetRight(), WeaponType::TapTwins);
    for (const bool isClever : {false, true}) {
        Flatten(0, -3000, 3000);
        Arm(GetRight(), WeaponType::TapTwins);
        // The two extremes leave nothing to chance when the bot decides whether to tap.
        bot.currentAISettings.defaultCleverness = isClever ? 100 : 0;
        PlayTurn(LevelState::SecondTeamTargeting, LevelState::SecondTeamShoot);
        // A split shows as two projectiles at the same time. If there is none within 5 seconds,
        // PlayUntil returns false, as expected of the other bot.
        EXPECT_EQ(PlayUntil([this] { return GetMatch().GetWeapons().size() == 2; }, 5), isClever);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
}

/// A match against the last opponent of the story, who stands 2200 units from the player.
class StoryBotTest : public MatchTest {
protected:
    StoryBotTest() {
        // Levels are counted from 0, so this is the 25th. It must be set before Start, which
        // builds the match for the current level.
        ProgressManager::Instance().MainStoryLevel = 24;
        Start(LevelType::StoryLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        Flatten(0, -1100, 1100);
    }

    /// Lays ice or something harmful on the ground, up to 200 units to each side of x.
    static void Lay(WeaponType type, float x) {
        WeaponOnTerrainInfo patch;
        const bool isIce = type == WeaponType::IceOnTerrain;
        patch.weaponOnTerrainType = isIce ? WeaponOnTerrainType::IceAndFlame : WeaponOnTerrainType::Radiation;
        // Ice works while the round is played, whereas harmful ground acts at the end of the
        // round.
        patch.roundActivationType =
            isIce ? RoundActivationType::DuringRound : RoundActivationType::InEndRound;
        patch.weaponType = type;
        patch.roundsCount = 10;
        patch.indexLength = 5;
        EffectsOnTerrainManager::Instance().AddWeapon({x}, patch);
    }

    /// Plays the bot's turn, which may take 5 seconds. Returns how far the bot has driven.
    float PlayTurn() {
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        const float x = GetRight().GetCenterPoint().x;
        // The limit is part of the check: a bot that hesitates longer fails the test that called
        // this.
        EXPECT_TRUE(PlayUntil(LevelState::SecondTeamShoot, 5));
        return GetRight().GetCenterPoint().x - x;
    }
};

// At full power, the bot's shot would fly far beyond the player, so the bot drives away from the player. With
// a large movePositionError, the bot aims even farther beyond the player, and drives nearer.
TEST_F(StoryBotTest, DrivesForthAndBackOnEitherSideOfThePlayer) {
    struct Case {
        float x, error, way;
    };
    // The manager gives only const access to the setup. The cast lets each case write its own
    // shots into the running match.
    auto& setup = const_cast<LevelSetup&>(*LevelManager::Instance().levelSetup);
    // A negative x swaps the places of the tanks, so the bot stands to the left of the player and
    // the expected ways change their sign.
    for (const Case& turn :
         {Case{1100, 0, 1050}, {1100, 4000, -1050}, {-1100, 0, -1050}, {-1100, 4000, 1050}}) {
        setup.enemyAggressiveness = {{.weaponType = WeaponType::BigShot, .movePositionError = turn.error}};
        Flatten(0, -turn.x, turn.x);
        // Undoes the damage of earlier turns, so that the player's death doesn't end the match
        // before the last case.
        GetLeft().SetHealthPoints(GetLeft().GetMaxHealthPoints());
        EXPECT_NEAR(PlayTurn(), turn.way, 250) << turn.x << ", " << turn.error;
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
}

// A bot drives nearer whenever its shot misses. In the player's place, the two tanks would look like one.
TEST_F(StoryBotTest, NeverStopsAtThePlayersTank) {
    constexpr int Turns = 7;
    constexpr float TankWidth = 480;
    auto& setup = const_cast<LevelSetup&>(*LevelManager::Instance().levelSetup);
    for (int level = 0; level < 25; level += 6) {
        // Takes the list of shots from several levels, 0, 6, 12, 18 and 24, without starting new
        // matches. The level must be set first, as GetLevelSetup depends on it.
        ProgressManager::Instance().MainStoryLevel = level;
        setup.enemyAggressiveness = StoryManager::Instance().GetLevelSetup()->enemyAggressiveness;
        // Keeps only the error that decides where the bot drives. The other values return to their
        // defaults, and the same weapon is used throughout.
        for (EnemyAggressivenessData& shot : setup.enemyAggressiveness)
            shot = {.weaponType = WeaponType::SmokeScreen, .movePositionError = shot.movePositionError};
        Flatten(0, -2200, 2200);
        for (int turn = 1; turn <= Turns; ++turn) {
            PlayTurn();
            // The difference has a sign, so the check also fails if the bot has passed to the
            // other side of the player.
            ASSERT_GT(GetRight().GetCenterPoint().x - GetLeft().GetCenterPoint().x, TankWidth)
                << "level " << level + 1 << ", turn " << turn;
            ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        }
    }
}

// The level lists the weapon and the error of each shot. After the last shot, the bot begins again.
TEST_F(StoryBotTest, FiresAndMissesAsItsLevelSays) {
    // Both shots have an error of 1500, but the first also has a minSuccessfulValue of 101 and is
    // expected to hit. Only the second may miss by the full distance.
    const_cast<LevelSetup&>(*LevelManager::Instance().levelSetup).enemyAggressiveness = {
        {.weaponType = WeaponType::BigShot, .minSuccessfulValue = 101, .shootPositionError = 1500},
        {.weaponType = WeaponType::Hyperblast, .shootPositionError = 1500}};
    float blast = 0;
    // Each explosion replaces the one before, so the latest counts. The handler refers to a local
    // variable and is removed at the end of the test.
    Level::OnExplode.Add(this, [&](const DamageInfo& explosion) { blast = explosion.position.x; });
    for (const auto& [weapon, error] :
         {std::pair(WeaponType::BigShot, 0), {WeaponType::Hyperblast, 1500}, {WeaponType::BigShot, 0}}) {
        Flatten(0, -1100, 1100);
        GetLeft().SetHealthPoints(GetLeft().GetMaxHealthPoints());
        PlayTurn();
        EXPECT_EQ(GetRight().lastWeaponType, weapon);
        const float player = GetLeft().GetCenterPoint().x;
        // The shot has landed when this state begins, so blast belongs to the current turn.
        ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
        EXPECT_NEAR(std::abs(blast - player), error, 300) << NameOf(weapon);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    }
    Level::OnExplode.RemoveAll(this);
}

TEST_F(StoryBotTest, ATapOfThePlayerSetsOffOnlyTheOwnShot) {
    const_cast<LevelSetup&>(*LevelManager::Instance().levelSetup).enemyAggressiveness = {
        {.weaponType = WeaponType::TapTwins}};
    // Lets the projectile fly for a moment, taps, and leaves 0.1 seconds for a split. Returns the
    // number of projectiles then in the air.
    const auto countAfterTap = [this] {
        Play(0.3);
        GetMatch().OnDownTap();
        Play(0.1);
        return GetMatch().GetWeapons().size();
    };
    GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::TapTwins));
    Fire(60, 0.5f);
    EXPECT_EQ(countAfterTap(), 2u);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamShoot));
    // The bot fires the same weapon as the player, so only the owner of the shot can make the
    // difference between 2 and 1.
    EXPECT_EQ(countAfterTap(), 1u);
}

TEST_F(StoryBotTest, DrivesOnUntilItHasLeftHarmfulGround) {
    Flatten(0, -3000, 1100);
    // Each patch reaches 200 units to both sides, so the three overlap and cover the ground from
    // 300 to 1300. The bot starts at 1100 and can't stop in a gap between them.
    for (const float x : {1100.0f, 800.0f, 500.0f})
        Lay(WeaponType::RadiationOnTerrain, x);
    PlayTurn();
    EXPECT_FALSE(GetRight().IsOnDamagedTerrainEffect);
}

// The bot must not wait for the end of its turn.
TEST_F(StoryBotTest, FiresWhereItIsFrozen) {
    // The ice ends at 1100 and the harmful ground begins there, so the bot stands where the two
    // meet.
    Lay(WeaponType::IceOnTerrain, 900);
    Lay(WeaponType::RadiationOnTerrain, 1300);
    GetRight().Freeze(FreezeType::CantMove);
    // The way must be exactly 0, and the limit in PlayTurn makes sure that the shot comes within 5
    // seconds.
    EXPECT_EQ(PlayTurn(), 0);
}

}
