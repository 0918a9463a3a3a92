/*
 * Plays online matches on one device, while the tests speak for the server and for the opponent,
 * "other". Begin starts a match, as its master or not; a device that isn't the master usually gets
 * the ground through ReceiveMap. Then run.Play and PlayUntil move the time forward, Receive hands
 * in acts, and WebsocketsManager::OnActSent tells what this device sends. The state lives in
 * singletons and static events, so listeners are removed again within the test that adds them. The
 * last tests use a real connection to a local server process, where real time has to pass too.
 */
#include "tests/online/OnlineMatchTest.h"

#include "battle/AchivementInfo.h"
#include "battle/BonusBox.h"
#include "battle/BonusManager.h"
#include "battle/BonusType.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/overlays/EmojiSkeletonAnimation.h"
#include "battle/overlays/GUIWeaponShootInfo.h"
#include "battle/overlays/WaitAnimation.h"
#include "battle/tanks/TankEngine.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/TrajectoryDrawer.h"
#include "battle/WeaponOnTerrainType.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/Mine.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"
#include "engine/device/Journal.h"
#include "engine/device/SteadyClock.h"
#include "engine/net/Http.h"
#include "foundation/kinds/EmojiAnimationType.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/windows/buttons/SimpleButton.h"
#include "progress/CharacterManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/TankStoreItem.h"
#include "tests/LocalServer.h"
#include "ui/battle/BattleStatus.h"
#include "ui/battle/EmojiPanel.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/HealthBars.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/VXWrapper.h"
#include "ui/result/ResultPopup.h"

#include <array>
#include <set>
#include <sstream>
#include <thread>
#include <unistd.h>

namespace GameFlow {
namespace {

// Plays four matches: in both orders of the players, each of the two is beaten once. The result
// must depend on who has won, not on the side where a tank stood.
TEST_F(OnlineMatchTest, TheResultShowsTheWinnerOnTopForBothTeams) {
    const std::string own = run.game.device.GetId();
    ContentManager::Instance().GetTankByType(TankType::T34)->GetTankStoreItem()->SetBought(true);
    for (const auto& players : {std::vector<std::string>{own, "other"}, {"other", own}})
        for (const std::string& beaten : players) {
            VXWrapper::SetSelectedTank(TankType::T34);  // The choice of a tank counts only for one match.
            Begin(true, players);
            ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
            GetMatch().ForceTankDeath(*GetMatch().GetTankByID(beaten));
            // Looks once a second for up to 30 seconds, because the result follows the death only
            // after some time. The assertion below turns a timeout into a failure.
            for (int second = 0; second < 30 && !Is(GameState::Result); ++second)
                run.Play(1);
            ASSERT_TRUE(Is(GameState::Result));
            const ResultPopup& result = UiManager::Instance().Get<ResultPopup>();
            // The own tank is an Abrams and the opponent's a Mark7. If "other" is beaten, the
            // Abrams must therefore be the winner on top and the Mark7 the loser.
            EXPECT_EQ(result.winner->CachedTankType(), beaten == own ? TankType::Mark7 : TankType::Abrams);
            EXPECT_EQ(result.loser->CachedTankType(), beaten == own ? TankType::Abrams : TankType::Mark7);
            EXPECT_EQ(result.quoteName->GetText(), "Hot Toast")
                << "the teasing line is under the opponent's name";
            // Leaves the result through its button, as a player would. After that, the T34
            // selected above must have given way to the Abrams again.
            result.progressNextButton->onClick();
            run.Play(2);
            EXPECT_EQ(VXWrapper::GetSelectedTank().type, TankType::Abrams)
                << "the tank that the player has chosen for the story";
        }
}

TEST_F(OnlineMatchTest, TheMasterStartsTheMatchAtOnce) {
    Begin(true);
    // The master needs no act from another device, so the match is already at its first screen
    // without any further frame.
    EXPECT_TRUE(Is(GameState::Versus));
    EXPECT_TRUE(MultiplayerManager::Instance().AmIMasterPlayer());
}

TEST_F(OnlineMatchTest, TheOtherDeviceWaitsForTheGroundOfTheMaster) {
    Begin(false);
    run.Play(1);
    EXPECT_TRUE(Is(GameState::Menu));
    ReceiveMap();
    // The ground doesn't start the match at once, but within the next half second. Several tests
    // below put their acts into this gap.
    EXPECT_TRUE(Is(GameState::Menu));
    run.Play(0.5);
    EXPECT_TRUE(Is(GameState::Versus));
    EXPECT_EQ(TerrainManager::Instance().currentTerrain->type, BackgroundType::Chinatown);
    EXPECT_EQ(TerrainManager::Instance().keyFramePropertiesForGeneratingCurve.size(), 3u);
    EXPECT_EQ(GetMatch().RandomSeeds.front(), 300) << "the match uses the master's random seeds";
    // Longer than the twenty seconds after which a late ground is ignored. If the timeout of the
    // search were still running, it would strike during the match and remove the players.
    run.Play(21);
    EXPECT_EQ(MultiplayerManager::Instance().AllPlayers.size(), 2u) << "the search is over";
}

// This device had no network while the match began. The acts have to wait until the match has its tanks.
TEST_F(OnlineMatchTest, MessagesThatArriveWithTheGroundWaitForTheMatch) {
    LearnGround();
    Begin(false);
    ReceiveMap();
    TankHealthPointsMessage health;
    health.DriverID = "other";
    health.healthPoints = 42;
    // In the menu, a state can also bring a player back into a running match, as a later test
    // shows. Here the ground has arrived before it, so the state and the health must be kept until
    // the new match has begun.
    Receive(MultiplayerEventCodes::Sync, DescribeTurn(1));
    Receive(MultiplayerEventCodes::HealthPoints, health);
    EXPECT_TRUE(Is(GameState::Menu));
    run.Play(0.5);
    EXPECT_TRUE(Is(GameState::Versus)) << "this is the beginning of the match, not a return";
    EXPECT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // Gives the kept acts a moment after the beginning of the turn, since they need not be applied
    // in its very first frame.
    run.Play(0.1);
    EXPECT_EQ(GetMatch().GetTankByID("other")->GetHealthPoints(), 42);
}

// The server may already have found another opponent.
TEST_F(OnlineMatchTest, IgnoresAGroundThatArrivesAfterTwentySeconds) {
    Begin(false);
    // One second past the limit of twenty. The half second below would otherwise be enough to
    // start the match.
    run.Play(21);
    ReceiveMap();
    run.Play(0.5);
    EXPECT_TRUE(Is(GameState::Menu));
}

TEST_F(OnlineMatchTest, CancellingOrLosingTheServerJustBeforeTheStartKeepsTheMenu) {
    for (const bool isCancelled : {true, false}) {
        Begin(false);
        ReceiveMap();
        // Both ways out are taken between the arrival of the ground and the start. The start that
        // is already planned has to be dropped, or the match would begin without a connection.
        if (isCancelled)
            WebsocketsManager::Instance().Disconnect(true);
        else
            MultiplayerManager::Instance().HandleDisconnectMatchMessage();
        run.Play(0.5);
        EXPECT_TRUE(Is(GameState::Menu));
    }
}

TEST_F(OnlineMatchTest, AStateOfTheLastMatchDoesNotAffectTheNextOne) {
    Begin(false);
    ReceiveMap();
    run.Play(0.5);
    SteadyClock::Skip(60);
    // Leave follows without a frame in between, so this state for round 8 may still be waiting
    // when the match ends. If it were kept, the next match would jump to round 8 instead of
    // beginning with round 1.
    Receive(MultiplayerEventCodes::Sync, DescribeTurn(8));
    Leave();
    Begin(false);
    ReceiveMap();
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(0.5);
    EXPECT_EQ(GetMatch().GetRoundNumber(), 1);
}

// The other device may be a second ahead, so its shot can arrive before its turn has begun here.
TEST_F(OnlineMatchTest, AShotForALaterTurnWaitsForThatTurn) {
    Begin(false);
    ReceiveMap();
    run.Play(2);
    const Tank& own = *GetMatch().GetPlayerTank();
    const Tank& other = *GetMatch().GetTankByID("other");
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // Away from the master, firing only asks for a shot. The turn stays in the aiming state until
    // the master approves it with GeneralFire, so that both devices carry out the same shot.
    GetMatch().MultiplayerFire(*GetMatch().GetPlayerTank());
    run.Play(1);
    EXPECT_TRUE(GetMatch().IsTargeting()) << "the master has not confirmed the shot yet";

    GeneralFireMessage approval;
    approval.FireMessage = DescribeShot(own, 1);
    // The approval starts the shot at once, without a frame in between.
    Receive(MultiplayerEventCodes::GeneralFire, approval);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::FirstTeamShoot);
    EXPECT_EQ(GetMatch().LastRandomSeed, 301);
    // Round 2 belongs to the other tank, while the shot of round 1 is still under way. The act
    // must neither change the state now nor get lost: no further act arrives, and yet the second
    // team has to shoot in round 2.
    Receive(MultiplayerEventCodes::Fire, DescribeShot(other, 2));
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::FirstTeamShoot);
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamShoot));
    EXPECT_EQ(GetMatch().GetRoundNumber(), 2);
}

// Before a shot, both devices flatten the peaks over which the tank has driven in this turn. Where the tank
// has started is known only in the second frame.
TEST_F(OnlineMatchTest, MovementsAndShotsWaitInTheFirstFrameOfATurn) {
    // The order of the ids decides the teams. With "other" in front, the turns of the first team
    // belong to the opponent.
    Begin(false, {"other", run.game.device.GetId()});
    ReceiveMap();
    run.Play(1);
    // Plays a short turn of each team first, so that the turn under test isn't the first one and
    // the tank has a place from an earlier turn that could be mistaken for its start.
    for (const LevelState earlier : {LevelState::FirstTeamTargeting, LevelState::SecondTeamTargeting}) {
        GetMatch().SetCurrentLevelState(earlier);
        run.Play(0.1);
    }
    // No frame is played after this, so both acts below arrive in the first frame of the turn. The
    // tank must stand still and nobody may shoot.
    GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
    MovementStateChangeMessage move;
    move.DriverID = "other";
    move.MovingStateType = int(MovingState::MoveRight);
    Receive(MultiplayerEventCodes::MovementStateChange, move);
    EXPECT_EQ(GetMatch().GetTankByID("other")->GetMovingState(), MovingState::None);
    Receive(MultiplayerEventCodes::Fire,
            DescribeShot(*GetMatch().GetTankByID("other"), GetMatch().GetRoundNumber()));
    EXPECT_TRUE(GetMatch().IsTargeting());
    // The next step is enough to carry out the movement and then the shot that were held back.
    run.Play(0.1);
    EXPECT_TRUE(GetMatch().IsShooting());
}

// A slow device may get the acts of several turns at once.
TEST_F(OnlineMatchTest, ADeviceThatIsSeveralTurnsBehindCatchesUp) {
    Begin(false);
    ReceiveMap();
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    const Tank& own = *GetMatch().GetPlayerTank();
    const Tank& other = *GetMatch().GetTankByID("other");
    // The own tank is in the first team, so it has the odd rounds 1, 3 and 5, and the opponent has
    // 2 and 4. No frame is played between the acts, so the later approvals arrive while the shot
    // of round 1 has only just begun.
    for (int round = 1; round <= 5; ++round) {
        GeneralFireMessage approval;
        approval.FireMessage = DescribeShot(round % 2 == 1 ? own : other, round);
        Receive(MultiplayerEventCodes::GeneralFire, approval);
    }
    // The state tells that round 6 has begun. Its number is even, so the second team must be
    // aiming at the end.
    Receive(MultiplayerEventCodes::Sync, DescribeTurn(6));
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    run.Play(1);
    EXPECT_EQ(GetMatch().GetRoundNumber(), 6);
}

TEST_F(OnlineMatchTest, OnlyTheMasterChangesHealth) {
    Begin(false);
    ReceiveMap();
    run.Play(2);
    Tank& tank = *GetMatch().GetPlayerTank();
    const int before = tank.GetHealthPoints();
    // Away from the master, setting the health directly has no effect. Only the act HealthPoints
    // changes it, which keeps two slightly different simulations from ending with different
    // health.
    tank.SetHealthPoints(1);
    EXPECT_EQ(tank.GetHealthPoints(), before);
    TankHealthPointsMessage health;
    health.DriverID = tank.DriverID;
    health.healthPoints = 42;
    Receive(MultiplayerEventCodes::HealthPoints, health);
    EXPECT_EQ(tank.GetHealthPoints(), 42);
}

TEST_F(OnlineMatchTest, AStateOfTheMasterDoesNotMoveATankThatIsDriving) {
    Begin(false);
    ReceiveMap();
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(0.5);
    Tank& own = *GetMatch().GetPlayerTank();
    Tank& other = *GetMatch().GetTankByID("other");
    SyncMessage state = DescribeTurn(1);
    // Raises one point of the ground by 7, to see that a state also replaces the shape of the
    // ground.
    state.StartTerrainPoints[5].y += 7;
    // The state places both tanks 300 to the right of where they are here, with other health and
    // fuel. As long as neither has driven, the state must be taken over completely.
    for (const Tank* tank : {&own, &other}) {
        MultiplayerTankInfo& info = state.TanksInfo.emplace_back();
        info.DriverID = tank->DriverID;
        info.TankTransform.Position = tank->GetTransform().GetWorldPosition() + Vec3{300, 0, 0};
        info.HP = 42;
        info.Fuel = 5;
    }
    const float ownX = state.TanksInfo[0].TankTransform.Position.x;
    const float othersX = state.TanksInfo[1].TankTransform.Position.x;
    Receive(MultiplayerEventCodes::Sync, state);
    EXPECT_EQ(TerrainManager::Instance().currentTerrain->startTerrainPoints[5].y,
              state.StartTerrainPoints[5].y);
    EXPECT_EQ(own.GetHealthPoints(), 42);
    EXPECT_EQ(own.GetEngine().gasTankVolume, 5);
    EXPECT_EQ(own.GetTransform().GetWorldPosition().x, ownX);
    EXPECT_EQ(other.GetTransform().GetWorldPosition().x, othersX);

    // The state has left only 5 units of fuel. The tank gets enough here, so that a lack of fuel
    // cannot cut the drive short.
    own.GetEngine().SetGasTankVolume(100);
    own.SetMovingState(MovingState::MoveRight);
    run.Play(0.5);
    const float x = own.GetTransform().GetWorldPosition().x;
    EXPECT_GT(x, ownX);
    // Moves only the opponent in the second state, 100 to the left of its last place. The entry of
    // the own tank still holds the position from before the drive.
    state.TanksInfo[1].TankTransform.Position.x = othersX - 100;
    MultiplayerManager::Instance().SendPlayerOnlineInfo(true);
    // The two tanks must now be treated differently: the opponent follows the state, while the own
    // tank keeps the place that it has reached. Otherwise it would jump back whenever a state
    // arrives during a drive.
    Receive(MultiplayerEventCodes::Sync, state);
    EXPECT_EQ(own.GetTransform().GetWorldPosition().x, x)
        << "the master doesn't know yet that the tank has driven";
    EXPECT_EQ(other.GetTransform().GetWorldPosition().x, othersX - 100);
}

TEST_F(OnlineMatchTest, TakesTheTimeOfTheMasterDuringATurn) {
    BeginOthersTurn(false);
    // The last two values are the time and the number of the round, so this sets the timer of
    // round 1 to 20.
    Receive(MultiplayerEventCodes::StartTimer, TimeMessage{{}, 0, 20, 1});
    EXPECT_EQ(GetMatch().GetCurrentTimerTime(), 20);
    Receive(MultiplayerEventCodes::Fire, DescribeShot(*GetMatch().GetTankByID("other"), 1));
    const float time = GetMatch().GetCurrentTimerTime();
    // This time is meant for round 2 but arrives during the shot of round 1. The timer must keep
    // the value that it had when the shot began.
    Receive(MultiplayerEventCodes::StartTimer, TimeMessage{{}, 0, 25, 2});
    EXPECT_EQ(GetMatch().GetCurrentTimerTime(), time) << "the time counts only while a player aims";
}

TEST_F(OnlineMatchTest, AnEmojiAppearsOverTheTankOfItsSender) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    const auto hasFace = [](const Tank& tank) { return tank.GetOverlays().GetTankEmoji()->IsEmojiShowing(); };
    // Both tanks are checked below, because an emoji shown over both would pass the first check
    // alone.
    Receive(MultiplayerEventCodes::Emoji, EmojiMessage{{}, "other", int(EmojiAnimationType::Sad)});
    EXPECT_TRUE(hasFace(*GetMatch().GetTankByID("other")));
    EXPECT_FALSE(hasFace(*GetMatch().GetPlayerTank()));
}

// The barrel shows what came out of the cookie. The player may also have chosen that weapon from the bar.
TEST_F(OnlineMatchTest, AShotTakesTheChosenWeaponOutOfTheBar) {
    for (const bool isCookie : {true, false}) {
        Begin(true);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        run.Play(0.5);
        Tank& own = *GetMatch().GetPlayerTank();
        own.SetAvailableWeapons({WeaponBarInfo(WeaponType::LuckyShot, 1)}, 1);
        own.ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::LuckyShot));
        // Choosing LuckyShot puts another weapon into the barrel, whose type is read here. The bar
        // still holds LuckyShot itself.
        const WeaponType drawn = own.weapons.front()->weaponType;
        // Adds one piece of the drawn weapon, so the bar holds it next to LuckyShot. The barrel
        // looks the same for both, and the shot must know which of them was chosen.
        own.SetAvailableWeapons({WeaponBarInfo(drawn, 1)}, 1);
        if (!isCookie)
            own.ChangeWeapon(CharacterManager::Instance().WeaponByType(drawn));
        GetMatch().MultiplayerFire(own);
        EXPECT_TRUE(GetMatch().IsShooting());
        // If LuckyShot has drawn a Boulder, for example, firing the cookie must leave the Boulder
        // in the bar. If the player has chosen the Boulder itself, LuckyShot must be left.
        EXPECT_EQ(own.weaponTypes, std::vector{isCookie ? drawn : WeaponType::LuckyShot});
        Leave();
    }
}

// The other device tells only what came out of the cookie.
TEST_F(OnlineMatchTest, AFortuneCookieOfTheOpponentIsUsedUpToo) {
    std::set<float> winds;
    std::set<float> flights;
    // Plays the same match with both orders of the opponent's weapons. With the cookie in front, a
    // weapon has to be drawn for the barrel at the beginning; with the Boulder in front, it does
    // not.
    for (const auto& weapons : {std::vector{WeaponType::LuckyShot, WeaponType::Boulder},
                                {WeaponType::Boulder, WeaponType::LuckyShot}}) {
        othersWeapons = {int(weapons[0]), int(weapons[1])};
        BeginOthersTurn(true);
        winds.insert(GetMatch().windVelocity);
        const Tank& other = *GetMatch().GetTankByID("other");
        Receive(MultiplayerEventCodes::Fire, DescribeShot(other, 1));
        EXPECT_TRUE(GetMatch().IsShooting());
        // Takes the next number from the random numbers of the match. Equal numbers in both
        // matches mean that the drawing for the barrel has not used up any of them.
        flights.insert(GetMatch().RandomFloat(0, 1));  // For example, how the projectile bounces.
        // In both orders the shot must take away the cookie and leave the Boulder.
        EXPECT_EQ(other.weaponTypes, std::vector{WeaponType::Boulder});
        Leave();
    }
    // A set keeps equal values only once, so a size of 1 means that both matches gave the same
    // number.
    EXPECT_EQ(winds.size(), 1u) << "the random weapon in the barrel doesn't change the wind";
    EXPECT_EQ(flights.size(), 1u) << "nor the flight, which would differ on the two devices";
}

// A mine may have moved the master's tank differently here, so the master sends its position with each shot.
TEST_F(OnlineMatchTest, TakesTheLevelAndTheMastersPlaceFromAShot) {
    Begin(false);
    ReceiveMap();
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(0.1);
    const Tank& master = *GetMatch().GetTankByID("other");
    GeneralFireMessage approval;
    approval.FireMessage = DescribeShot(*GetMatch().GetPlayerTank(), 1);
    approval.FireMessage.WeaponLevel = 4;
    // The shot is the own tank's, but the approval also carries the place of the master's tank,
    // here 60 to the left of where it stands on this device.
    approval.MasterPosition = master.GetTransform().GetWorldPosition() + Vec3{-60, 0, 0};
    Receive(MultiplayerEventCodes::GeneralFire, approval);
    // No frame is played after the approval, so the projectile must exist and the master's tank
    // must have been moved at once.
    ASSERT_EQ(GetMatch().GetWeapons().size(), 1u);
    EXPECT_EQ(GetMatch().GetWeapons().front()->GetWeaponLevel(), 4);
    EXPECT_EQ(master.GetTransform().GetWorldPosition().x, approval.MasterPosition.x);
}

// Aiming sets the angle in each physics step, even if the finger doesn't move.
TEST_F(OnlineMatchTest, SendsTheAngleOfTheBarrelOnlyWhenItChanges) {
    Begin(true);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // Lets the beginning of the turn pass before counting, so that only acts caused by the aiming
    // below are counted.
    run.Play(2);
    int told = 0;
    WebsocketsManager::OnActSent.Add(this, [&](MultiplayerEventCodes code, const Yaml&) {
        // The comparison adds 1 or 0, so only acts about the barrel are counted.
        told += code == MultiplayerEventCodes::BarrelTransform;
    });
    // Sets each angle 30 times in steps of a tenth of a second. The count may rise only once per
    // angle, to 1 after 60 and to 2 after 70.
    for (const float angle : {60.0f, 70.0f}) {
        for (int step = 0; step < 30; ++step) {
            GetMatch().GetPlayerTank()->SetTargetBarrelAngle(angle);
            run.Play(0.1);
        }
        EXPECT_EQ(told, angle == 60 ? 1 : 2);
    }
    // The listener refers to a local variable of this test, while the event is static and lives
    // on, so the listener has to go before the test ends.
    WebsocketsManager::OnActSent.RemoveAll(this);
}

// Here a tank may drive a little farther than on its own device, so only the position that arrives counts.
TEST_F(OnlineMatchTest, ATankSetsOffMinesAtThePlaceThatItsDeviceSends) {
    BeginOthersTurn(true);
    const Tank& other = *GetMatch().GetTankByID("other");
    const Vec3 place = other.GetTransform().GetWorldPosition();
    // Lays a mine 200 to the right of the tank. The places in the acts below are measured from the
    // same point.
    Instantiate(run.game.templates.Get("MineStrikeWeapon.Trap"),
                *TerrainManager::Instance().currentTerrain->effectsRoot, place + Vec3{200, 0, 0});
    const std::vector<Ref<Mine>>& mines = EffectsOnTerrainManager::Instance().minesOnTerrain;
    run.Play(0.5);
    EXPECT_EQ(mines.size(), 1u);
    std::vector<float> hits;
    Level::OnApplyHit.Add(this, [&](const AchivementInfo& hit) {
        hits.push_back(hit.damagedTank->GetTransform().GetWorldPosition().x);
    });
    MovementStateChangeMessage move;
    move.DriverID = other.DriverID;
    move.MovingStateType = int(MovingState::MoveRight);
    // The first act puts the tank 400 to the left, although it drives to the right, and the mine
    // stays. The second puts it at 50, which is 150 from the mine, and sets it off. The second
    // number of each pair is how many mines are left.
    for (const auto& [x, left] : {std::pair{-400.0f, 1u}, {50.0f, 0u}}) {
        move.Position = place + Vec3{x, 0, 0};
        Receive(MultiplayerEventCodes::MovementStateChange, move);
        EXPECT_EQ(mines.size(), left) << x;
    }
    // After the loop, move still holds the second place. There must be exactly one hit, and at the
    // moment of the hit the tank must stand where its device says.
    EXPECT_EQ(hits, std::vector{move.Position.x}) << "otherwise the damage would differ on the two devices";
    Level::OnApplyHit.RemoveAll(this);
}

// Otherwise the mine would stay on the other device until the tank stops, perhaps too far behind it.
TEST_F(OnlineMatchTest, TheOtherDeviceHearsWhereTheOwnTankSetsOffAMine) {
    Begin(true);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(2);
    Tank& own = *GetMatch().GetPlayerTank();
    // The mine lies 500 ahead, so the tank reaches it during the three seconds of driving below.
    Instantiate(run.game.templates.Get("MineStrikeWeapon.Trap"),
                *TerrainManager::Instance().currentTerrain->effectsRoot,
                own.GetTransform().GetWorldPosition() + Vec3{500, 0, 0});
    int told = 0;
    WebsocketsManager::OnActSent.Add(this, [&](MultiplayerEventCodes code, const Yaml&) {
        told += code == MultiplayerEventCodes::MovementStateChange;
    });
    own.SetMovingState(MovingState::MoveRight);
    // The first act reports the beginning of the drive.
    EXPECT_EQ(told, 1);
    run.Play(3);
    // Nothing here stops the tank, so the second act must come from the mine. It tells the other
    // device the place before the drive is over.
    EXPECT_EQ(told, 2);
    WebsocketsManager::OnActSent.RemoveAll(this);
}

// The opponent's device counts the fuel, also after a tornado, at whose end other tanks use fuel again.
TEST_F(OnlineMatchTest, TheOpponentsTankNeedsNoFuelOnThisDevice) {
    Begin(true);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // Goes straight to the opponent's turn, so that no shot of the own tank is needed first.
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    Tank& other = *GetMatch().GetTankByID("other");
    // Creates a tornado and ends it right away, so that its end comes before the drive whose fuel
    // is measured.
    Instantiate(run.game.templates.Get("TornadoWeapon.Whirl"), GetMatch().GetOwner())
        .Find<WeaponGeneral>()
        ->SetNeedDestroy();
    const float fuel = other.GetEngine().gasTankVolume;
    const float x = other.GetTransform().GetWorldPosition().x;
    other.SetMovingState(MovingState::MoveLeft);
    run.Play(1);
    // The tank must really have driven, here more than 100 to the left. Otherwise the fuel would
    // stay the same merely because the tank stood still.
    EXPECT_LT(other.GetTransform().GetWorldPosition().x, x - 100);
    EXPECT_EQ(other.GetEngine().gasTankVolume, fuel);
}

TEST_F(OnlineMatchTest, TheMasterWaitsForAShotAfterTheEndOfTheTurn) {
    BeginOthersTurn(true);
    EXPECT_TRUE(PlayUntil(LevelState::MasterWaitAllCancelRound));
    // Far longer than a turn, but still below the limit after which the master breaks off a match,
    // which another test checks at about 90 seconds.
    run.Play(80);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::MasterWaitAllCancelRound);
    // The shot is for the round whose time is already over, and it must still be carried out.
    Receive(MultiplayerEventCodes::Fire, DescribeShot(*GetMatch().GetTankByID("other"), 1));
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::FirstTeamShoot);
}

// The game's own server doesn't let players return to a match that they have left, but others may.
TEST_F(OnlineMatchTest, AStateBringsThePlayerBackFromTheMenuIntoTheMatch) {
    LearnGround();
    // Describes round 8. Its number is even, so it is a turn of the second team.
    SyncMessage state = DescribeTurn(8);
    MultiplayerTankInfo& tank = state.TanksInfo.emplace_back();
    tank.DriverID = "other";
    tank.TankTransform.Position = {1000, 2000, 210};
    tank.HP = 33;
    MultiplayerEffectOnTerrainInfo& acid = state.EffectOnTerrainInfos.emplace_back();
    acid.OwnerDriverID = "other";
    acid.WeaponOnTerrainType = int(WeaponOnTerrainType::Acid);
    // The acid was laid one round before the state, so it must still be there after the return.
    acid.StartRound = 7;
    acid.Position = {500, 2000, 210};
    // Empties the journal, so that only reports caused by the return are searched below.
    Journal::Clear();
    // There is no Begin in this test: the state alone has to build the match. It leads straight
    // into the game, without the screen that shows both players.
    Receive(MultiplayerEventCodes::Sync, state);
    EXPECT_TRUE(Is(GameState::Game));
    run.Play(10);
    EXPECT_EQ(GetMatch().GetRoundNumber(), 8);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::SecondTeamTargeting);
    EXPECT_EQ(GetMatch().GetTankByID("other")->GetHealthPoints(), 33);
    ASSERT_EQ(GetMatch().weaponsOnTerrain.size(), 1u);
    EXPECT_EQ(GetMatch().weaponsOnTerrain.front()->weaponOnTerrainType, WeaponOnTerrainType::Acid);
    for (const std::string& report : Journal::GetLines())
        EXPECT_EQ(report.find("player_battle_start"), std::string::npos)
            << "a return is not reported as a new match";

    GameManager::OnGameFocus(true);  // Asks the master for the state again.
    // The new place makes it look like a different pool of acid. If acid were also taken over
    // during a running match, there would now be two.
    state.EffectOnTerrainInfos.front().Position.x = 2500;
    Receive(MultiplayerEventCodes::Sync, state);
    EXPECT_EQ(GetMatch().weaponsOnTerrain.size(), 1u) << "acid is taken over only after a return";
}

// After an interruption of the network, the acts about a shot and its damage arrive together.
TEST_F(OnlineMatchTest, HealthChangesOnlyAfterTheHit) {
    BeginOthersTurn(false);
    const Tank& own = *GetMatch().GetPlayerTank();
    TankHealthPointsMessage health;
    health.DriverID = own.DriverID;
    // Goes through two shots of the opponent, because the waiting health must also work after it
    // has been used once. The health falls to 70 and then to 7.
    for (const int left : {70, 7}) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        run.Play(0.1);
        health.healthPoints = left;
        Receive(MultiplayerEventCodes::Fire,
                DescribeShot(*GetMatch().GetTankByID("other"), GetMatch().GetRoundNumber()));
        Receive(MultiplayerEventCodes::HealthPoints, health);
        run.Play(0.3);
        // The act with the new health is already here, but the projectile is still flying. A
        // health bar that falls before the hit would give away the result.
        EXPECT_GT(own.GetHealthPoints(), left);
        // The health must have arrived by the time the effects of the hit are shown.
        EXPECT_TRUE(PlayUntil(LevelState::EffectDelay));
        run.Play(0.1);
        EXPECT_EQ(own.GetHealthPoints(), left);

        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
        run.Play(0.1);
        GeneralFireMessage approval;
        // Plays the turn of the own tank in between, which needs the approval of the master. It
        // brings the match back to the opponent's turn for the next pass of the loop.
        approval.FireMessage = DescribeShot(own, GetMatch().GetRoundNumber());
        Receive(MultiplayerEventCodes::GeneralFire, approval);
    }
}

// Fire does damage a second after the beginning of a turn, which may begin much later on this device.
TEST_F(OnlineMatchTest, DamageOfTheNextTurnWaitsForThatTurn) {
    BeginOthersTurn(false);
    const Tank& own = *GetMatch().GetPlayerTank();
    const int round = GetMatch().GetRoundNumber();
    // The state of the next round lists the health after the shot, 70. The damage of the fire,
    // down to 50, comes in a separate act after it.
    SyncMessage next = DescribeTurn(round + 1);
    MultiplayerTankInfo& tank = next.TanksInfo.emplace_back();
    tank.DriverID = own.DriverID;
    tank.TankTransform.Position = own.GetTransform().GetWorldPosition();
    tank.HP = 70;
    // Four acts arrive before a frame is played: the shot, its damage, the beginning of the next
    // round and the damage in that round. They must take effect in this order, each in its own
    // round.
    Receive(MultiplayerEventCodes::Fire, DescribeShot(*GetMatch().GetTankByID("other"), round));
    Receive(MultiplayerEventCodes::HealthPoints, TankHealthPointsMessage{{}, own.DriverID, 70});
    Receive(MultiplayerEventCodes::Sync, next);
    Receive(MultiplayerEventCodes::HealthPoints, TankHealthPointsMessage{{}, own.DriverID, 50});
    std::vector<std::pair<int, int>> told;
    Tank::OnHealthChanged.Add(this, [&](Tank&, bool, float) {
        // Notes how many rounds have passed since the shot, 0 or 1, together with the health at
        // that moment.
        told.emplace_back(GetMatch().GetRoundNumber() - round, own.GetHealthPoints());
    });
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    run.Play(0.5);
    Tank::OnHealthChanged.RemoveAll(this);
    // The health becomes 70 in the round of the shot and 50 in the next one. The state repeats the
    // 70, which must not be told as another change, so there are exactly two entries.
    EXPECT_EQ(told, (std::vector{std::pair(0, 70), std::pair(1, 50)}));
}

// After an interruption of the network, the acts about a shot and a tap arrive together.
TEST_F(OnlineMatchTest, ATapWaitsForAProjectileThatIsNotFiredYet) {
    for (const bool isMaster : {false, true}) {
        Begin(isMaster, {"other", run.game.device.GetId()});
        // Only a device that isn't the master has to receive the ground.
        if (!isMaster)
            ReceiveMap();
        run.Play(1);
        GetMatch().SetCurrentLevelState(LevelState::FirstTeamTargeting);
        FireMessage fire = DescribeShot(*GetMatch().GetTankByID("other"), GetMatch().GetRoundNumber());
        // Replaces the weapon of the described shot, as the test needs one whose projectile is
        // split by a tap.
        fire.WeaponType = int(WeaponType::TapTwins);
        TapActivationMessage tap;
        tap.DriverID = "other";
        // The tap happens 500 to the right of the shot's start and 1500 above it, far from where a
        // projectile is just after firing.
        tap.WeaponPosition = fire.Position + Vec3{500, 1500, 0};
        tap.WeaponAngle = 135;
        tap.WeaponVelocity = 1000;
        const auto turnBarrel = [this] {
            Receive(MultiplayerEventCodes::BarrelTransform, BarrelTransformMessage{{}, "other", 135});
        };
        turnBarrel();
        Receive(MultiplayerEventCodes::Fire, fire);
        if (isMaster) {
            run.Play(0.1);
            EXPECT_TRUE(GetMatch().IsTargeting())
                << "the other player has aimed, but doesn't see the shot yet";
        }
        // The act about the barrel is repeated between the shot and the tap. Neither may get lost
        // because of it.
        turnBarrel();
        Receive(MultiplayerEventCodes::TapActivation, tap);
        // Plays at most 20 steps of 0.02 seconds, so 0.4 seconds, and stops as soon as there are
        // two projectiles. They must be compared right after the split, before they fly on.
        for (int frame = 0; frame < 20 && GetMatch().GetWeapons().size() != 2; ++frame)
            run.Play(0.02);
        ASSERT_EQ(GetMatch().GetWeapons().size(), 2u) << "the tap has split the projectile in two";
        // Both must begin near the place in the act, not where the projectile is on this device. A
        // split at the start of the shot would be about 1580 away and fail the limit of 500.
        for (const Ref<WeaponGeneral>& shell : GetMatch().GetWeapons())
            EXPECT_LT((shell->GetPosition() - tap.WeaponPosition).GetFlat().GetLength(), 500);
        Leave();
    }
}

TEST_F(OnlineMatchTest, ATapAlsoSetsOffTheOwnShot) {
    Begin(true);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(0.5);
    Tank& own = *GetMatch().GetPlayerTank();
    own.ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::TapTwins));
    own.AngleOnChange(1, 80);  // Each match begins with another aim, and some shots would land at once.
    GetMatch().MultiplayerFire(own);
    run.Play(0.5);
    // The player's own tap goes directly to the match and not through an act, so it takes another
    // way than in the test before.
    GetMatch().OnDownTap();
    run.Play(0.1);
    EXPECT_EQ(GetMatch().GetWeapons().size(), 2u) << "the tap has split the projectile in two";
}

// The projectile stays inside the barrel until the next physics step.
TEST_F(OnlineMatchTest, TurningTheBarrelDoesNotMoveAFiredProjectile) {
    BeginOthersTurn(false);
    Receive(MultiplayerEventCodes::Fire,
            DescribeShot(*GetMatch().GetTankByID("other"), GetMatch().GetRoundNumber()));
    ASSERT_EQ(GetMatch().GetWeapons().size(), 1u);
    // No frame is played from the shot to the last check, so no physics step can move the
    // projectile. That is why the two positions can be compared exactly.
    const Vec3 before = GetMatch().GetWeapons().front()->GetPosition();
    Receive(MultiplayerEventCodes::BarrelTransform, BarrelTransformMessage{{}, "other", 60});
    EXPECT_EQ(GetMatch().GetWeapons().front()->GetPosition(), before);
}

// An explosion has destroyed the crate here, but on the master's device a tank has reached it before.
TEST_F(OnlineMatchTest, ACrateThatWasDestroyedOnlyHereStillGivesItsContents) {
    Begin(false);
    ReceiveMap();
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    const Tank& own = *GetMatch().GetPlayerTank();
    BoxInfoMessage crate;
    crate.ID = 5;
    // Puts the crate 2000 to the right of the tank and above the ground, so that the tank doesn't
    // collect it by itself.
    crate.Position = own.GetTransform().GetWorldPosition() + Vec3{2000, 500, 0};
    Receive(MultiplayerEventCodes::BonusBox, crate);
    run.Play(3);
    ASSERT_EQ(BonusManager::Instance().bonusBoxes.size(), 1u);
    // Only the place of the blast is set, directly at the crate. The empty list below shows that
    // the crate is gone on this device before the master's act arrives.
    DamageInfo blast;
    blast.position = BonusManager::Instance().bonusBoxes.front()->GetTransform().GetWorldPosition();
    GetMatch().Explode(blast);
    run.Play(0.1);
    EXPECT_TRUE(BonusManager::Instance().bonusBoxes.empty());
    int gifts = 0;
    // Counts only contents that go to the own tank.
    BonusBox::OnBonusReceived.Add(
        this, [&](const std::string& driver, const auto&, BonusType) { gifts += driver == own.DriverID; });
    // The act with the crate's ID, 5, arrives twice. The contents must be given although the crate
    // is gone, but only once.
    for (int time = 0; time < 2; ++time)
        Receive(MultiplayerEventCodes::GetBonusBox, GetBoxInfoMessage{{}, 5, own.DriverID});
    BonusBox::OnBonusReceived.RemoveAll(this);
    EXPECT_EQ(gifts, 1);
}

TEST_F(OnlineMatchTest, SendsTheOwnerOfANewCrateAndListsTheKindsOfAll) {
    BeginOthersTurn(true);
    std::map<MultiplayerEventCodes, Yaml> told;
    // Keeps the latest act of each kind, so the crate and the state can both be looked up after
    // they were sent.
    WebsocketsManager::OnActSent.Add(this,
                                     [&](MultiplayerEventCodes code, const Yaml& act) { told[code] = act; });
    BonusManager::Instance().CreateBonusBox({0, 3000, 0}, "other");
    MultiplayerManager::Instance().GetLevelMultiplayer()->SendSync();
    WebsocketsManager::OnActSent.RemoveAll(this);

    const auto dropped = Json::Deserialize<BoxInfoMessage>(told[MultiplayerEventCodes::BonusBox]);
    // The act about a new crate names its owner and says that it is a regular one, but leaves the
    // type at 0. The kind is told only in the state.
    EXPECT_EQ(dropped.driverID, "other");
    EXPECT_TRUE(dropped.isRegular);
    EXPECT_EQ(dropped.Type, 0);
    const auto state = Json::Deserialize<SyncMessage>(told[MultiplayerEventCodes::Sync]);
    ASSERT_FALSE(state.BonusBoxes.empty());
    // The new crate is the last in the list. The equal ID below confirms that both acts are about
    // the same one.
    const BoxInfoMessage& listed = state.BonusBoxes.back();
    EXPECT_EQ(listed.ID, dropped.ID);
    // An owner that isn't set counts as false here. The state gives the kind of the crate instead
    // of its owner.
    EXPECT_FALSE(listed.driverID || listed.isRegular);
    EXPECT_EQ(listed.Type, int(BonusType::WeaponRegular));
}

// The first tank reported dead has lost, even if both deaths are reported before the shot lands here.
TEST_F(OnlineMatchTest, TheOrderOfTheMastersMessagesDecidesWhoWins) {
    BeginOthersTurn(false);
    Receive(MultiplayerEventCodes::Fire,
            DescribeShot(*GetMatch().GetTankByID("other"), GetMatch().GetRoundNumber()));
    for (const std::string& fallen : {std::string("other"), GetMatch().GetPlayerTank()->DriverID}) {
        TankHealthPointsMessage health;
        // The health keeps its default value, which reports the tank as destroyed.
        health.DriverID = fallen;
        Receive(MultiplayerEventCodes::HealthPoints, health);
    }
    EXPECT_TRUE(PlayUntil(LevelState::Finish));
    // The opponent was reported first, so the player has won, even though the own tank is
    // destroyed too when the shot lands.
    EXPECT_EQ(GetMatch().resultType, ResultScreenType::Win);
}

TEST_F(OnlineMatchTest, ThePlayerWhoLeavesLoses) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(1);
    const GameWindow& window = UiManager::Instance().Get<GameWindow>();
    const auto hasControls = [&] {
        return std::array{window.fireButton->GetOwner().IsActiveInHierarchy(),
                          window.moveJoystickRoot->IsActiveInHierarchy(),
                          GetMatch().GetPlayerTank()->GetTrajectoryDrawer().GetOwner().IsActiveInHierarchy()};
    };
    // Shows first that the controls are there. Otherwise the last check would also pass if they
    // had never appeared.
    EXPECT_EQ(hasControls(), (std::array{true, true, true}));
    MultiplayerEventMessageLeavingMatch leave;
    leave.deserterId = "other";
    leave.match.id = "match";
    MultiplayerManager::Instance().HandleLeaveMatchMessage(leave);
    // The tank of the deserter is destroyed and the result decided at once, without a frame in
    // between. The controls follow only with the next frames.
    EXPECT_FALSE(GetMatch().GetTankByID("other")->IsAlive());
    EXPECT_EQ(GetMatch().resultType, ResultScreenType::Win);
    run.Play(0.1);
    EXPECT_EQ(hasControls(), (std::array{false, false, false})) << "there is nobody left to fire at";
}

TEST_F(OnlineMatchTest, ThePanelWithEmojisIsOpenBeforeTheFirstTurn) {
    Begin(true);
    run.Play(1);
    // Makes sure that the match is still before its first turn. If it had gone on, an open panel
    // would prove nothing about this state.
    ASSERT_EQ(GetMatch().GetCurrentLevelState(), LevelState::Prepare);
    const GameWindow& window = UiManager::Instance().Get<GameWindow>();
    EXPECT_TRUE(window.GetOwner().Find<EmojiPanel>()->emojiPanel->IsActiveInHierarchy());
}

TEST_F(OnlineMatchTest, ADestroyedTankShowsNoWaitingSign) {
    BeginOthersTurn(false);
    run.Play(4);
    const GameWindow& window = UiManager::Instance().Get<GameWindow>();
    const auto isThinking = [&] { return !window.GetOwner().FindAllInChildren<WaitAnimation>().empty(); };
    // The sign must have appeared during the opponent's turn, or its absence at the end would mean
    // nothing.
    EXPECT_TRUE(isThinking());
    MultiplayerEventMessageLeavingMatch leave;
    leave.deserterId = "other";
    leave.match.id = "match";
    MultiplayerManager::Instance().HandleLeaveMatchMessage(leave);
    run.Play(3);
    EXPECT_FALSE(isThinking());
}

// The opponent has cancelled the search a second too late: the match has begun, but has no tanks yet.
TEST_F(OnlineMatchTest, ThePlayerWhoLeavesBeforeTheStartLoses) {
    Begin(true);
    MultiplayerEventMessageLeavingMatch leave;
    leave.deserterId = "other";
    leave.match.id = "match";
    // No frame has been played since Begin, so there is no tank that could be destroyed yet. The
    // departure has to be remembered until the match has its tanks.
    MultiplayerManager::Instance().HandleLeaveMatchMessage(leave);
    run.Play(1);
    // The player must not get a message about a broken match, because the match goes on and counts
    // as won.
    EXPECT_FALSE(UiManager::Instance().IsWidgetCreated<UniversalPopup>());
    for (int second = 0; second < 30 && !Is(GameState::Result); ++second)
        run.Play(1);
    EXPECT_TRUE(Is(GameState::Result));
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::Win);
}

TEST_F(OnlineMatchTest, ThePlayerIsAlwaysBlueAndTheOpponentRed) {
    // Gives both players the same type of tank, because otherwise the tanks have no flags.
    othersTank = TankType::Abrams;
    // Gets the field by its name from the type information, and with it the name of the picture
    // that the sprite shows.
    const auto getDrawing = [](const Sprite& sprite) -> const std::string& {
        return Type::Of<Sprite>().FindField("drawing")->In<DrawingName>(&sprite);
    };
    // Looks through the sprites of the player's tank for its flag. Without a flag the text is
    // empty, so the comparison with a colour fails.
    const auto getFlag = [&](const std::string& player) -> std::string {
        for (const Sprite* sprite : GetMatch().GetTankByID(player)->GetOwner().FindAllInChildren<Sprite>())
            if (getDrawing(*sprite).starts_with("side-flag"))
                return getDrawing(*sprite);
        return "";
    };
    // The first player in the list stands on the left. When the sides are swapped, the colours of
    // the two health bars have to swap as well, while each tank keeps the colour of its flag.
    for (const bool isLeft : {true, false}) {
        const std::string own = run.game.device.GetId();
        Begin(true, isLeft ? std::vector<std::string>{own, "other"} : std::vector<std::string>{"other", own});
        run.Play(2);
        const HealthBars& bars = *UiManager::Instance().Get<GameWindow>().GetOwner().Find<HealthBars>();
        const BattleStatus& status = *bars.GetOwner().Find<BattleStatus>();
        EXPECT_EQ(getDrawing(*bars.leftTankProgressBar), isLeft ? "bar-blue" : "bar-red");
        EXPECT_EQ(getDrawing(*bars.rightTankProgressBar), isLeft ? "bar-red" : "bar-blue");
        EXPECT_EQ(getFlag(own), "side-flag-blue") << isLeft;
        EXPECT_EQ(getFlag("other"), "side-flag-red") << isLeft;
        // The own name must stand on the side of the own tank.
        EXPECT_EQ((isLeft ? status.leftPlayerNick : status.rightPlayerNick)->GetText(), "Player");
        Leave();
    }
}

// The master sends nothing, or only repeats that the turn has just begun.
TEST_F(OnlineMatchTest, AMatchWithoutMessagesFromTheMasterIsBrokenOff) {
    for (const bool tellsTime : {false, true}) {
        Begin(false);
        ReceiveMap();
        run.Play(2);
        // After more than a minute without progress, the match must still be running. A pause of
        // this length may be a slow network or a long turn.
        run.Play(60);
        EXPECT_FALSE(IsBroken());
        // The match has to be broken off at some second within the next 90.
        for (int second = 0; second < 90 && !IsBroken(); ++second) {
            // In the second pass, the master keeps telling the time 0 for the current round. Such
            // acts show that it is there, but not that the match goes on, so they must not put off
            // the end.
            if (tellsTime)
                Receive(MultiplayerEventCodes::StartTimer,
                        TimeMessage{{}, 0, 0, GetMatch().GetRoundNumber()});
            run.Play(1);
        }
        ASSERT_TRUE(IsBroken());
        // Closing the message must lead to the menu at once, so that the next pass can begin
        // another match from there.
        UiManager::Instance().Get<UniversalPopup>().Hide();
        EXPECT_TRUE(Is(GameState::Menu));
        run.Play(1);
    }
}

TEST_F(OnlineMatchTest, TheMasterBreaksOffAMatchWithoutProgress) {
    BeginOthersTurn(true);
    EXPECT_TRUE(PlayUntil(LevelState::MasterWaitAllCancelRound));
    // Brackets the limit: 89 seconds after the wait for the shot has begun, the match still runs,
    // and after 91 it must be broken off.
    run.Play(89);
    EXPECT_FALSE(IsBroken());
    run.Play(2);
    EXPECT_TRUE(IsBroken());
}

// The tank has driven onto a peak, which its shot flattens.
TEST_F(OnlineMatchTest, ATankStandsOnTheGroundThatItsShotHasFlattened) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(0.1);
    Tank& tank = *GetMatch().GetPlayerTank();
    TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // A reference, so the change below alters the ground of the match itself. The point lies six
    // places after the one where the tank stands.
    Vec2& peak = ground.startTerrainPoints[std::size_t(tank.GetEngine().GetCurrentRoutIndex()) + 6];
    peak.y += 150;
    // Sets the tank on the raised point. The position of a tank lies above the surface by its own
    // offset, which therefore has to be added.
    tank.GetTransform().SetWorldPosition(
        ground.GetTransform().GetWorldPosition() +
        Vec3{peak.x, peak.y + tank.GetEngine().tankPositionOffsetForYAxis, 0});
    // Measures how high the tank is above the surface beneath it, with both taken relative to the
    // ground. The result can be compared even after the ground has changed.
    const auto getHeight = [&] {
        const Vec3 place = tank.GetTransform().GetWorldPosition() - ground.GetTransform().GetWorldPosition();
        return place.y - ground.GetSurfaceHeight(place.x);
    };
    const float height = getHeight();
    GetMatch().MultiplayerFire(tank);
    bool hasFallen = false;
    // At most 3000 steps of 0.02 seconds, so one minute. The steps are this small because the fall
    // may be short and could slip between two looks.
    for (int i = 0; i < 3000 && GetMatch().GetCurrentLevelState() != LevelState::SecondTeamTargeting; ++i) {
        run.Play(0.02);
        hasFallen |= tank.IsFlyAfterExplode();
    }
    EXPECT_TRUE(hasFallen) << "otherwise the tank would jump down";
    // The peak is gone, and the tank must be as high above the new surface as before, give or take
    // 2. It may neither hang in the air nor sink in.
    EXPECT_NEAR(getHeight(), height, 2);
}

TEST_F(OnlineMatchTest, KeepsTheOpponentsTankWhereItCanBeHit) {
    // In some valleys of other grounds, the surface itself is lower than the limit of this test.
    Random::Seed(1);
    BeginOthersTurn(true);
    const Transform& tank = GetMatch().GetTankByID("other")->GetTransform();
    const Vec3 place = tank.GetWorldPosition();
    MovementStateChangeMessage stop;
    stop.DriverID = "other";
    // Tries a place 990 too low, one far away in depth and one 50,000 too high. Each is measured
    // from the first place, so the cases don't add up.
    for (const Vec3 way : {Vec3{0, -990, 0}, Vec3{0, 0, 99'000}, Vec3{0, 50'000, 0}}) {
        stop.Position = place + way;
        Receive(MultiplayerEventCodes::MovementStateChange, stop);
        // The height must stay between 300 below and 1300 above the first place, and the depth
        // must not change at all. So none of the three places may be taken over as it was sent.
        EXPECT_GT(tank.GetWorldPosition().y, place.y - 300);
        EXPECT_LT(tank.GetWorldPosition().y, place.y + 1300);
        EXPECT_EQ(tank.GetWorldPosition().z, place.z);
    }
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // The opponent claims to be far below the ground. The tank must stay above the deepest possible crater.
    for (float x = ground.leftBorder; x <= ground.rightBorder; x += 20) {
        // Repeats the claim every 20 units from the left border to the right, because the surface,
        // and with it the lowest height allowed, differs from place to place. The assertion ends
        // the test at the first place that fails.
        stop.Position = {x, -9000, 0};
        Receive(MultiplayerEventCodes::MovementStateChange, stop);
        ASSERT_GT(tank.GetWorldPosition().y, ground.bottomLimitDestroy) << x;
    }
}

TEST_F(OnlineMatchTest, NoMatchBeginsWhileTheResultIsShown) {
    Begin(false);
    ReceiveMap();
    run.Play(2);
    GameManager::Instance().SetCurrentGameState(GameState::Result);
    // Tries both ways that lead from the menu into a match: the ground of a new one and the state
    // of a running one. Neither may take the result from the screen.
    ReceiveMap();
    Receive(MultiplayerEventCodes::Sync, DescribeTurn(2));
    run.Play(1);
    EXPECT_TRUE(Is(GameState::Result));
}

// The name is sent as the key of a text, so that each device shows the name in its player's language.
TEST_F(OnlineMatchTest, OnlyNamesOfWeaponsAreShownOverATank) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    const auto getCaptions = [this] {
        return run.game.GetRoot().FindAllInChildren<GUIWeaponShootInfo>().size();
    };
    Receive(MultiplayerEventCodes::ShootingInfo, ShootingInfoMessage{{}, "other", "Buy my tea!"});
    EXPECT_EQ(getCaptions(), 0u);
    // The text must also be refused with a reason and not just be left out silently.
    EXPECT_EQ(TakeRefusals(), Lines{"19 Impossible"});
    std::string told;
    Tank& own = *GetMatch().GetPlayerTank();
    // Catches the key that the own tank announces when it gets a weapon, so that the test doesn't
    // need to know its form.
    own.OnShootingInfo.Add(this, [&](const std::string& key) { told = key; });
    BonusBox::OnBonusReceived(own.DriverID, {{WeaponType::BigShot, 1}}, BonusType::Weapon);
    own.OnShootingInfo.RemoveAll(this);
    EXPECT_EQ(getCaptions(), 1u);
    // Sends the same key back as if it came from the opponent. What one device announces must pass
    // the check on the other, so a second caption appears next to the own one.
    Receive(MultiplayerEventCodes::ShootingInfo, ShootingInfoMessage{{}, "other", told});
    EXPECT_EQ(getCaptions(), 2u) << told;
}

TEST_F(OnlineMatchTest, ALostConnectionLeadsToTheMenu) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    MultiplayerManager::Instance().HandleDisconnectMatchMessage();
    run.Play(1);
    UniversalPopup& message = UiManager::Instance().Get<UniversalPopup>();
    EXPECT_TRUE(message.IsActive());
    EXPECT_EQ(message.mainText->GetText(), "ui.popup.nonetwork.text");
    // Closing the message has to be enough to reach the menu, without another frame.
    message.Hide();
    EXPECT_TRUE(Is(GameState::Menu));
}

// The connection is lost just before the result or, with a popup about it, while the last shot is flying.
TEST_F(OnlineMatchTest, ADecidedMatchCountsWithoutAConnection) {
    // Only the order differs. In the first pass the tank is destroyed a second before the
    // connection is lost, in the second pass the connection is lost first.
    for (const bool isDecided : {true, false}) {
        Begin(true);
        run.Play(2);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        const int battles = ProgressManager::Instance().GetBattleCount();
        const auto lose = [] { MultiplayerManager::Instance().HandleDisconnectMatchMessage(); };
        if (!isDecided)
            lose();
        GetMatch().ForceTankDeath(*GetMatch().GetTankByID("other"));
        run.Play(1);
        if (isDecided)
            lose();
        for (int second = 0; second < 30 && !Is(GameState::Result); ++second)
            run.Play(1);
        auto* message = UiManager::Instance().IsWidgetCreated<UniversalPopup>();
        // A message is expected only if the connection was lost while the match was still open. It
        // may not have been created at all, so the pointer is checked first.
        EXPECT_EQ(message && message->IsActive(), !isDecided);
        if (message && message->IsActive())
            message->Hide();
        EXPECT_TRUE(Is(GameState::Result)) << isDecided;
        // The match must count exactly once, also if a message was shown on the way to the result.
        EXPECT_EQ(ProgressManager::Instance().GetBattleCount(), battles + 1);
        Leave();
    }
}

// Summer time ends during the pause, which must not matter.
TEST_F(OnlineMatchTest, ATurnWhoseTimeIsOverEndsWhenThePlayerReturns) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    const DateTime now = DateTime::Now();
    run.game.device.SetPaused(true);
    std::this_thread::sleep_for(std::chrono::milliseconds(20));
    SteadyClock::Skip(5);
    // The steady clock has gone on by 5 seconds, while the time of day jumps back by an hour. A
    // timer that used the time of day would find itself almost an hour before the beginning of the
    // turn.
    DateTime::SetNow(now.AddHours(-1));
    run.game.device.SetPaused(false);
    EXPECT_TRUE(GetMatch().IsTimerActive());
    // The timer counts the seconds that have passed. After a pause of 5 seconds it must be at
    // least 4, but the turn must not be near its end.
    EXPECT_GE(GetMatch().GetCurrentTimerTime(), 4);
    EXPECT_LT(GetMatch().GetCurrentTimerTime(), 20);
    run.game.device.SetPaused(true);
    // Longer than the half minute of a turn, so its time is over when the player returns. The turn
    // then ends with a shot within the next tenth of a second.
    SteadyClock::Skip(75);
    run.game.device.SetPaused(false);
    run.Play(0.1);
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::FirstTeamShoot);
    // The clock is shared by the tests, so the changed time must not stay behind.
    DateTime::SetNow(now);
}

/// Plays online matches with a server that records the messages of the game.
class MatchWithServerTest : public LocalServer, public OnlineMatchTest {
protected:
    // LocalServer is the first base and is therefore constructed first. Only then can GetAddress
    // give an address to OnlineMatchTest, so the order of the two bases matters.
    MatchWithServerTest() : LocalServer("listening-server.js"), OnlineMatchTest(GetAddress()) {}

    // A skip or a failed assertion here keeps the body of the test from running, so each test can
    // count on a connection.
    void SetUp() override {
        if (!HasSockets())
            GTEST_SKIP() << "Node's packages are not here, and cannot be fetched now";
        ASSERT_TRUE(RunUntil([] { return WebsocketsManager::Instance().IsConnecting(); }));
    }

    // Waits for a server in another process, which needs real time and not only game time. Each of
    // at most 5000 frames moves the game by a millisecond and sleeps as long, about five seconds
    // in total. After a timeout the result is false.
    bool RunUntil(const std::function<bool()>& condition) {
        for (int frame = 0; frame < 5000 && !condition(); ++frame) {
            run.game.loop.Advance(0.001);
            usleep(1000);
        }
        return condition();
    }

    std::string Ask(const std::string& page) {
        const Task<HttpAnswer> task = Http::Send({.address = GetAddress() + page});
        RunUntil([&] { return task.IsFinished(); });
        std::string body;
        // Only a coroutine can use co_await, so this small one takes the body out of the answer.
        // It gets its values as parameters and not as captures, because the lambda is gone after
        // this line, while parameters are kept with the coroutine.
        [](std::string& body, Task<HttpAnswer> task) -> Task<> { body = (co_await task).body; }(body, task);
        return body;
    }
};

// A turn lasts half a minute, and a shot may come up to a second later.
TEST_F(MatchWithServerTest, TheMasterSendsTheTimeEveryFiveSeconds) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    run.Play(30);
    EXPECT_TRUE(GetMatch().IsTargeting());
    // After a shot beyond the ground, the next turn begins so soon that a single check could miss the change.
    bool hasTurnEnded = false;
    // Looks twenty times within two seconds, which covers the second that a late shot may take.
    for (int i = 0; i < 20; ++i) {
        run.Play(0.1);
        hasTurnEnded |= !GetMatch().IsTargeting();
    }
    EXPECT_TRUE(hasTurnEnded);
    std::istringstream acts(Ask("/acts"));
    std::vector<int> times;
    // The server lists the keys of the acts that it has received, separated by spaces. Only times
    // and states are kept, until there is no further number to read.
    for (int key; acts >> key;)
        if (key == int(MultiplayerEventCodes::StartTimer) || key == int(MultiplayerEventCodes::Sync))
            times.push_back(key);
    // Checks the full number before the list is cut, because the cut would hide times that are
    // sent far too often. If there were fewer than eight, resize would fill up with 0, and the
    // comparison would fail.
    EXPECT_LT(times.size(), 12u);
    // Drops later messages, which come if the next turn begins before the server has answered.
    times.resize(8);
    // The turn begins with a time, 7, and a state, 12. Then six more times follow, one for each
    // five seconds of the half minute.
    EXPECT_EQ(times, (std::vector{7, 12, 7, 7, 7, 7, 7, 7}));
}

// The act is about an earlier match.
TEST_F(MatchWithServerTest, NoOldMatchBeginsDuringTheSearchForAnOpponent) {
    VXWrapper::StartGame(LevelType::Multiplayer);
    ASSERT_TRUE(WebsocketsManager::Instance().IsSearching());
    Begin(false);
    // In the menu, such a state could bring the player back into a match. During a search it must
    // be refused, since the player is waiting for a new opponent.
    Receive(MultiplayerEventCodes::Sync, DescribeTurn(1));
    run.Play(1);
    EXPECT_TRUE(Is(GameState::Menu));
    EXPECT_EQ(TakeRefusals(), Lines{"12 WrongTime"});

    // The refused act must not have harmed the search: the ground of the new match still starts
    // it, and only then is the search over.
    ReceiveMap();
    run.Play(0.5);
    EXPECT_TRUE(Is(GameState::Versus));
    EXPECT_FALSE(WebsocketsManager::Instance().IsSearching());
}

TEST_F(MatchWithServerTest, ClosingTheGameDuringAMatchOpensNoMessage) {
    Begin(true);
    run.Play(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    // Turning off the object closes the connection, as closing the game does. The match must not
    // take this for a lost connection and open its message.
    WebsocketsManager::Instance().GetOwner().SetActive(false);
    EXPECT_FALSE(WebsocketsManager::Instance().IsConnecting());
    EXPECT_FALSE(IsBroken());
}

TEST_F(MatchWithServerTest, AnActIsReceivedOnceAfterSeveralConnections) {
    // Closes and opens the connection three times. If a listener of an earlier connection stayed
    // behind, the act below would be handled more than once.
    for (int i = 0; i < 3; ++i) {
        WebsocketsManager::Instance().Disconnect(false);
        WebsocketsManager::Instance().Connect();
        ASSERT_TRUE(RunUntil([] { return WebsocketsManager::Instance().IsConnecting(); }));
    }
    // Asking for this page makes the server send an act to the game, which the game refuses. The
    // list of refusals thus shows how often it has arrived.
    Ask("/say");
    EXPECT_TRUE(RunUntil([&] { return !refusals.empty(); }));
    // Plays on after the first refusal, so that a second one would have time to show up before the
    // lines are compared.
    run.Play(1);
    EXPECT_EQ(TakeRefusals(), Lines{"99 Nonsense"});
}

}
}
