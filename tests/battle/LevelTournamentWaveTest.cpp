/*
 * Plays tournament matches, where enemies arrive in waves and the player's second tank takes over
 * when the first is lost. The tests check the strength and behaviour of bots, the displays, the
 * camera, revivals, and how a match is won or lost. Tournament data and progress are changed in
 * singletons first, then StartCup copies the chosen tournament and starts the match. Tests kill
 * tanks through the match's own damage code and let time pass until the match has reacted. The
 * outcome is read from LevelManager once IsOver reports the end.
 */
#include "app/ShowTemplate.h"
#include "battle/BattleWindow.h"
#include "battle/bots/AI.h"
#include "battle/camera/CameraController.h"
#include "battle/LevelTournamentWave.h"
#include "battle/overlays/GUIDamageInfo.h"
#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TargetInfo.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/tanks/TankSkeletonAnimation.h"
#include "battle/terrain/BezierPlatformType.h"
#include "battle/terrain/DecalType.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "battle/weapons/base/EffectOnTerrain.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "engine/core/Random.h"
#include "engine/device/Journal.h"
#include "engine/ui/Rectangle.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/ResultScreenType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/NetworkReachabilityHandler.h"
#include "foundation/windows/buttons/ButtonWithTextAndImage.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIScreenManager.h"
#include "gameflow/LevelManager.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "progress/CharacterManager.h"
#include "progress/ChestsType.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "progress/ProgressManager.h"
#include "progress/ProposalManager.h"
#include "progress/TankStoreItem.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/BattleStatus.h"
#include "ui/battle/GameWindow.h"
#include "ui/battle/popups/YouDiedPopup.h"
#include "ui/battle/TankNavigationArrow.h"
#include "ui/legacy/widgets/people/WavesBar.h"
#include "ui/menu/messages/UniversalPopup.h"

#include <algorithm>
#include <cstdlib>
#include <set>

namespace GameFlow {

/// Matches of tournaments. The number of matches with bots can be set:
///
///     MATCHES=100 build/day/test-battle --gtest_filter=*BotsPlayAllTournaments
class LevelTournamentWaveTest : public MatchTest {
protected:
    // The event is static, so the fixture can subscribe before there is a match, and has to
    // unsubscribe in its destructor before the next test creates another fixture.
    LevelTournamentWaveTest() {
        LevelTournamentWave::OnPlayerTankCreate.Add(this, &LevelTournamentWaveTest::AddBot);
    }
    ~LevelTournamentWaveTest() override {
        LevelTournamentWave::OnPlayerTankCreate.Remove(this, &LevelTournamentWaveTest::AddBot);
    }

    // The number must exist in the tournament list, because the result of the search is
    // dereferenced. Tests that change the list have to do so before this call, which takes the
    // tournament over for the match. Both tanks are marked as bought before the start.
    LevelTournamentWave& StartCup(int number, TankType first = TankType::Abrams,
                                  TankType second = TankType::T34) {
        LevelManager& session = LevelManager::Instance();
        session.CurrentChoosedTournament =
            *std::ranges::find(session.tournamentInfo, number, &TournamentInfo::number);
        for (const TankType type : {first, second})
            ContentManager::Instance().GetTankByType(type)->GetTankStoreItem()->SetBought(true);
        Start(LevelType::LevelTournament, first, second);
        return GetCup();
    }

    LevelTournamentWave& GetCup() { return *GetMatch().As<LevelTournamentWave>(); }

    // The damage goes through ApplyHit, so the match handles this death like one in battle. The
    // amount is far above the health of a tank.
    void Kill(const Ref<Tank>& tank) {
        DamageInfo hit;
        hit.hitDamage = 10000;
        GetMatch().ApplyHit(*tank, hit);
    }

    void KillWave() {
        // Loops over a copy of the team, so that the loop stays valid if a death changes the list.
        // The team keeps the wrecks of earlier waves, and they are hit again.
        for (const Ref<Tank>& tank : Team(GetMatch().secondTeamTanks))
            Kill(tank);
    }

    /// Whether it is the player's turn to fire with this tank.
    bool CanPlay(TankType type) {
        // The type tells the player's two tanks apart. Waiting for the weapon and the state as
        // well makes sure that the tank has fully taken over before a test goes on.
        const Tank& tank = *GetMatch().GetPlayerTank();
        return tank.tankType == type && tank.IsAlive() && !tank.weapons.empty() &&
               GetMatch().GetCurrentLevelState() == LevelState::FirstTeamTargeting;
    }

    static YouDiedPopup* GetReviveOffer() {
        // A popup that exists but is hidden counts as no offer, so a null result covers both an
        // offer that wasn't made and one that has ended.
        auto* popup = UiManager::Instance().IsWidgetCreated<YouDiedPopup>();
        return popup && popup->IsActive() ? popup : nullptr;
    }

    /// Whether the match is over. A victory leads to the result window, and a defeat to the menu.
    static bool IsOver() {
        const GameState state = GameManager::Instance().GetCurrentGameState();
        return state == GameState::Result || state == GameState::Menu;
    }

    // Has to be set before StartCup, because the bot is added at the moment when the player's tank
    // is created.
    bool isPlayerBot = false;

private:
    void AddBot() {
        if (isPlayerBot)
            GetMatch().AddAi(*GetMatch().GetPlayerTank());
    }
};

TEST_F(LevelTournamentWaveTest, EnemiesAreAsStrongAsTheTournamentSays) {
    struct Strength {
        int health, damage;
    };
    const auto measure = [&](float factor) {
        // This is a reference into the shared list, so the factor reaches the match that StartCup
        // begins next. It applies to the first enemy of the first wave.
        TournamentTankInfo& info =
            LevelManager::Instance().tournamentInfo.front().tournamentWaveInfo.front().tankInfos.front();
        info.hpMultiplier = info.damageMultiplier = factor;
        StartCup(1);
        // ASSERT_TRUE can't be used here: it returns without a value, and this lambda returns a
        // Strength.
        EXPECT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
        DamageInfo hit;
        // The enemy is named as the owner, so that its damage multiplier counts for the hit. The
        // damage is then read as the health that the player's tank loses.
        hit.ownerTank = GetRight();
        hit.hitDamage = 10;
        const int before = GetLeft().GetHealthPoints();
        GetMatch().ApplyHit(GetLeft(), hit);
        const Strength strength = {GetRight().GetHealthPoints(), before - GetLeft().GetHealthPoints()};
        EndMatch();
        return strength;
    };
    const Strength weak = measure(1);
    const Strength strong = measure(2);
    // Health is a whole number, so doubling the factor may differ from twice the rounded value by
    // one.
    EXPECT_NEAR(strong.health, 2 * weak.health, 1);
    EXPECT_EQ(strong.damage, 2 * weak.damage);
}

TEST_F(LevelTournamentWaveTest, TheNameOfATankInSmokeIsHidden) {
    // The result isn't used. Tests that look at names or the battle window make this call before
    // the match starts.
    GUIScreenManager::Instance();
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    Play(1);
    const SceneObject& name = GetRight().GetOverlays().GetTankInfo()->GetOwner();
    EXPECT_TRUE(name.IsActiveSelf());
    SceneObject& cloud = Instantiate(game.templates.Get("OnGround.Flour"), GetMatch().GetOwner(),
                                     GetRight().GetTransform().GetWorldPosition());
    // The left tank is given as the one the smoke belongs to, while the cloud lies on the right
    // tank.
    cloud.Find<EffectOnTerrain>()->AddWeaponsOnTerrain(GetLeft());
    Play(0.2);
    EXPECT_FALSE(name.IsActiveSelf());
    // Moves the round counter on by 20 instead of playing the turns, so that the smoke has run
    // out.
    GetMatch().SetRoundNumber(GetMatch().GetRoundNumber() + 20);
    Play(0.2);
    EXPECT_TRUE(name.IsActiveSelf());
}

// The displays are the number that jumps out of the tank, the damage table and the health bar.
TEST_F(LevelTournamentWaveTest, AllDisplaysShowTheSameDamage) {
    GUIScreenManager::Instance();
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    Play(1);
    const SceneObject& window = UiManager::Instance().Get<GameWindow>().GetOwner();
    const auto getNumber = [&](const char* path) {
        // std::atoi reads the digits at the start of the text and gives 0 if there are none, so an
        // empty label would fail the comparison.
        return std::atoi(window.FindChild(path)->Find<Text>()->GetText().c_str());
    };
    const int before = getNumber("Safe/Right/Health/Value");
    EXPECT_EQ(before, GetRight().GetHealthPoints());
    // Loads a weapon whose projectile doesn't fly towards tanks by itself, because this shot has to miss.
    GetLeft().ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::BigShot));
    // Fires to the left, away from the enemy. The turn passes through its usual states, while the
    // only damage comes from the hit below.
    Fire(135, 0.3f);
    DamageInfo hit;
    hit.ownerTank = GetLeft();
    // ApplyHit multiplies the damage by the owner's factor, so dividing first makes exactly 34
    // arrive. With a factor of 2, the hit carries 17.
    hit.hitDamage = 34 / GetLeft().damageMultiplier;
    GetMatch().ApplyHit(GetRight(), hit);
    Play(0.2);
    EXPECT_EQ(getNumber("Safe/Right/Health/Value"), before - 34);
    const auto flying = window.FindAllInChildren<GUIDamageInfo>();
    ASSERT_EQ(flying.size(), 1);
    EXPECT_EQ(flying.front()->damageLabel->GetText(), "34");
    ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
    // The table is read after the shot has ended. Its first row must belong to the shooter, which
    // the colour of the name confirms.
    const SceneObject& row = *window.FindChild("Safe/Round/Rows")->GetChildren().front();
    EXPECT_EQ(row.FindChild("Damage")->Find<Text>()->GetText(), "34");
    EXPECT_TRUE(row.FindChild("Name")->Find<Text>()->color ==
                GetLeft().GetOverlays().GetTankInfo()->playerColor);
}

// The name of a tank is shown below the tank, and the angle and power of its aim above the tank.
TEST_F(LevelTournamentWaveTest, NamesAndTheAimDoNotOverlap) {
    GUIScreenManager::Instance();
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    Play(1);
    EXPECT_TRUE(GetRight().GetOverlays().GetTankInfo()->GetOwner().IsActiveSelf());
    const TankInfo& name = *GetLeft().GetOverlays().GetTankInfo();
    const TargetInfo& aim = *GetLeft().GetOverlays().GetTargetInfo();
    EXPECT_TRUE(name.GetOwner().IsActiveSelf());
    EXPECT_TRUE(aim.GetOwner().IsActiveSelf());
    // Half the height as it is drawn, so the scale has to be included. Two overlays don't overlap
    // if their centres are further apart than the sum of these halves: heights of 40 and 60 need
    // more than 50.
    const auto getHalf = [](const WorldSpaceUiBase& overlay) {
        return overlay.GetPlace().GetSize().y * overlay.GetTransform().GetScale().y / 2;
    };
    EXPECT_GT(aim.GetPlace().GetOffset().y - name.GetPlace().GetOffset().y, getHalf(aim) + getHalf(name));
}

TEST_F(LevelTournamentWaveTest, ThePortraitsShowThePlayerAndAnEnemyThatIsStillAlive) {
    GUIScreenManager::Instance();
    StartCup(2);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    const GUITank& own = *ContentManager::Instance().GetTankByType(GetLeft().tankType);
    EXPECT_EQ(
        UiManager::Instance().Get<GameWindow>().GetOwner().Find<BattleStatus>()->leftPlayerNick->GetText(),
        own.GetTankNameLocalization());
    KillWave();
    ASSERT_TRUE(PlayUntil([&] { return GetCup().GetCurrentWave() == 2; }, 20));
    Play(3);
    const Sprite& face = *UiManager::Instance()
                              .Get<GameWindow>()
                              .GetOwner()
                              .FindChild("Safe/Right/Portrait/Tank")
                              ->Find<Sprite>();
    const Team& enemies = GetMatch().secondTeamTanks;
    const auto isOf = [&](const Ref<Tank>& tank) {
        // The field is looked up by its name at run time, so renaming it in Sprite would break
        // this test without an error from the compiler.
        return face.GetType().FindField("drawing")->In<DrawingName>(&face) ==
               ContentManager::Instance().GetTankByType(tank->tankType)->GetTankSmallIconSpriteName();
    };
    // The newest enemy is shown first. After its death, the portrait must change to the one before
    // it in the list, which came in the same wave and still lives.
    EXPECT_TRUE(isOf(enemies.back()));
    Kill(enemies.back());
    Play(3);
    EXPECT_TRUE(isOf(enemies[enemies.size() - 2]));
    for (const auto& arrow : UiManager::Instance().Get<GameWindow>().GetTankNavigationArrows())
        EXPECT_TRUE(arrow->GetParentTank()->IsAlive()) << "an arrow points at a dead tank";
}

TEST_F(LevelTournamentWaveTest, TheMedalBelongsToTheTankInThePortrait) {
    GUIScreenManager::Instance();
    // Only the first tank gets upgrades. The medal therefore has to change from level 4 to level 0
    // when the second tank takes over.
    ProgressManager::Instance().SetTankInfo(TankType::Abrams, 4, 0);
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    const auto& medal =
        *UiManager::Instance().Get<GameWindow>().GetOwner().Find<BattleStatus>()->leftIconSprite;
    const ContentManager& content = ContentManager::Instance();
    EXPECT_EQ(medal.GetDrawingName(), content.GetRankIconByLevel(4));
    Kill(GetLeft());
    ASSERT_TRUE(PlayUntil([&] { return CanPlay(TankType::T34); }, 120));
    EXPECT_EQ(medal.GetDrawingName(), content.GetRankIconByLevel(0));
}

TEST_F(LevelTournamentWaveTest, TheIceUnderADeadTankIsNoLongerShown) {
    GUIScreenManager::Instance();
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    GameWindow& window = UiManager::Instance().Get<GameWindow>();
    // The effect is switched on by hand, so the test needs no ice on the ground. It checks that
    // the change of tanks switches it off.
    window.SetActiveHudEffectWithType(WeaponOnTerrainType::Ice, true);
    const SceneObject& ice = *window.GetOwner().FindChild("Edge")->GetChildren().front();
    EXPECT_TRUE(ice.IsActiveSelf());
    Kill(GetLeft());
    ASSERT_TRUE(PlayUntil([&] { return GetMatch().GetPlayerTank()->tankType == TankType::T34; }, 60));
    EXPECT_FALSE(ice.IsActiveSelf());
}

TEST_F(LevelTournamentWaveTest, AllTanksHaveDifferentNames) {
    StartCup(3);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    // The first two names of this pool are already in use. A choice that didn't skip them would
    // give a newcomer the name of another tank.
    GetMatch().placeholderTankNicknames = {
        GetLeft().GetNickname(), GetRight().GetNickname(), "Pip", "Pop", "Tip", "Top", "Never taken"};
    for (int wave = 2; wave <= 3; ++wave) {
        KillWave();
        ASSERT_TRUE(PlayUntil([&] { return GetCup().GetCurrentWave() == wave; }, 20));
    }
    std::set<std::string> names;
    // The list also holds the wrecks, so a newcomer may not take the name of a dead tank either.
    // The set refuses a duplicate, and the message then shows which name it was.
    for (const Ref<Tank>& tank : GetMatch().tanks)
        EXPECT_TRUE(names.insert(tank->GetNickname()).second) << tank->GetNickname();
    EXPECT_EQ(names.size(), 6);
}

TEST_F(LevelTournamentWaveTest, TheCameraShowsTheArrivalOfEachWaveButTheLast) {
    // Has to come before the start of the match. The wide ground leaves the camera room to move
    // sideways.
    UseWideGround();
    const LevelTournamentWave& cup = StartCup(3);
    const CameraController& camera = CameraController::Instance();
    const auto lastOnes = float(cup.GetTournamentInfo().tournamentWaveInfo[2].tankInfos.size());
    for (int wave = 2; wave <= 3; ++wave) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
        Fire(45, 0.1f);
        KillWave();
        // A new wave needs more than five seconds to arrive, so at this point the camera has
        // settled after the deaths but hasn't turned to the newcomers yet.
        Play(4.8);
        const float before = camera.GetPosition().x;
        ASSERT_TRUE(PlayUntil([&] { return cup.GetCurrentWave() == wave; }, 10));
        Play(1.2);
        // For the second wave, the camera has to be at the place of arrival. For the third, it
        // must still be where it was before, within 50 units.
        EXPECT_NEAR(camera.GetPosition().x,
                    wave == 2 ? cup.GetTankPosition(false) - cup.tankXInterval * lastOnes : before, 50)
            << wave;
    }
}

TEST_F(LevelTournamentWaveTest, NewTanksStandOnTheGroundAtOnce) {
    StartCup(1);
    // Measures from the ground at the tank's own x, because the ground isn't level.
    const auto getHeight = [](const Tank& tank) {
        const Vec3 place = tank.GetTransform().GetWorldPosition();
        return place.y - TerrainManager::Instance().GetTerrainPositionForCurrentXPosition(place.x).y;
    };
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    Fire(45, 0.1f);
    KillWave();
    ASSERT_TRUE(PlayUntil([&] { return GetCup().GetCurrentWave() == 2; }, 10));
    // No time passes between the arrival and this check, so a tank that first had to fall to the
    // ground would fail.
    EXPECT_NEAR(getHeight(*GetMatch().secondTeamTanks.back()), 0, 100);

    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    Kill(GetMatch().GetPlayerTank());
    ASSERT_TRUE(PlayUntil([&] { return GetMatch().GetPlayerTank()->tankType == TankType::T34; }, 60));
    const Tank& second = *GetMatch().GetPlayerTank();
    EXPECT_NEAR(getHeight(second), 0, 100);
    // The new tank must already have exactly one weapon loaded, and it must be the first one in
    // its weapon bar.
    ASSERT_EQ(second.weapons.size(), 1);
    EXPECT_EQ(second.weapons.front()->weaponType, second.availableWeapons.front().type);
}

TEST_F(LevelTournamentWaveTest, NewEnemiesStandInFrontOfTheWrecks) {
    StartCup(1);
    TerrainManager& ground = TerrainManager::Instance();
    // The model's z value decides which tank is drawn in front. A larger value is further away.
    const auto getDepth = [](const Tank& tank) {
        return tank.GetOwner().FindInChildren<TankSkeletonAnimation>()->GetTransform().GetWorldPosition().z;
    };
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    // Brings the camera nearer. At its farthest distance, it couldn't move up or down.
    CameraController::Instance().SetPlayerScales(8, 8);
    for (int wave = 2; wave <= 3; ++wave) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
        // Digs a crater under each enemy, wrecks included, so that the newcomers arrive on damaged
        // ground.
        for (const Ref<Tank>& tank : GetMatch().secondTeamTanks)
            ground.DecreaseTerrain(tank->GetCenterPoint(), 3, DecalType::Nuke, 1,
                                   BezierPlatformType::NukeExplodeCrater);
        // This must be a copy. The arrival of the next wave may change the points of the ground,
        // and the later comparison needs their old heights.
        const std::vector<Vec2> dug = ground.currentTerrain->startTerrainPoints;
        Fire(45, 0.1f);
        KillWave();
        ASSERT_TRUE(PlayUntil([&] { return GetCup().GetCurrentWave() == wave; }, 10));
        Play(1.5);
        const auto& tanks = GetMatch().secondTeamTanks;
        const int count = int(GetCup().GetWave().tankInfos.size());
        for (int i = 0; i < count; ++i) {
            // Newcomers are at the end of the team's list. With five tanks and a wave of two, they
            // have the indices 3 and 4.
            const Tank& newcomer = *tanks[tanks.size() - std::size_t(count - i)];
            const float x = newcomer.GetTransform().GetWorldPosition().x;
            // Each newcomer stands one interval further to the left than the one before it, and
            // the first is already one interval away from the team's position.
            EXPECT_NEAR(x, GetMatch().GetTankPosition(false) - GetMatch().tankXInterval * float(i + 1), 100);
            const auto index = std::size_t(ground.currentTerrain->GetRoutIndex(x));
            EXPECT_LE(ground.currentTerrain->startTerrainPoints[index].y, dug[index].y)
                << "the crater must not be filled up, because that would bury fires and mines";
            for (const Ref<Tank>& wreck : tanks)
                EXPECT_TRUE(wreck->IsAlive() || getDepth(*wreck) > getDepth(newcomer));
        }
    }
}

TEST_F(LevelTournamentWaveTest, TheCameraDoesNotShowEachDeath) {
    UseWideGround();
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    // Lets the camera come to rest, because the position is compared exactly afterwards. The two
    // seconds after the deaths are too short for the next wave to arrive.
    Play(2);
    const Vec2 place = CameraController::Instance().GetPosition();
    KillWave();
    Play(2);
    EXPECT_EQ(CameraController::Instance().GetPosition(), place);
}

TEST_F(LevelTournamentWaveTest, TheCameraFollowsTheBotsWhileTheyAim) {
    UseWideGround();
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    // The shot goes to the left, so the enemy survives and gets its turn.
    Fire(135, 0.3f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    Tank& bot = *GetMatch().secondTeamTanks.front();
    Play(1.5);
    // The camera has had 1.5 seconds to reach the bot. Moving the bot by 1000 units then shows
    // that the camera keeps following instead of going to its first position once.
    bot.GetTransform().SetWorldPosition(bot.GetTransform().GetWorldPosition() + Vec3{1000, 500, 0});
    Play(0.6);
    EXPECT_NEAR(CameraController::Instance().GetPosition().x, bot.GetCenterPoint().x, 100);
}

TEST_F(LevelTournamentWaveTest, ATournamentIsWonAfterThreeWaves) {
    // The journal is shared by all tests of the process, and lines from earlier matches would
    // spoil the count at the end.
    Journal::Clear();
    StartCup(2);
    ProgressManager& progress = ProgressManager::Instance();
    for (int wave = 1; wave <= 3; ++wave) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120)) << wave;
        EXPECT_EQ(GetCup().GetCurrentWave(), wave);
        EXPECT_EQ(LevelManager::Instance().GetCurrentWaveNumber(), wave);
        Fire(45, 0.1f);
        // The wave dies while the shot is still under way, so each of the three waves takes one
        // shot. That is why three turns are expected in the journal.
        KillWave();
        if (wave == 3)
            break;
        // The next wave must not arrive within these five seconds, but it has to be there, with
        // the turn of its team, within the following five.
        Play(5);
        EXPECT_EQ(GetCup().GetCurrentWave(), wave);
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 5)) << wave;
    }
    EXPECT_TRUE(PlayUntil(LevelState::PreFinish, 1));
    // The condition also contains checks, which run each time it is evaluated. Until the chest is
    // paid, the tournament is available and no tank counts as used, and both must change together
    // with the payment.
    EXPECT_TRUE(PlayUntil(
        [&] {
            const bool isPaid = progress.GetChestsCountByType(ChestsType::Gold) == 1;
            EXPECT_EQ(progress.IsAvailableTournament(2), !isPaid)
                << "the tournament has to rest as soon as its chest is paid";
            EXPECT_EQ(progress.GetUsedTank(2).empty(), !isPaid);
            return IsOver();
        },
        15));
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::Win);
    EXPECT_EQ(progress.GetUsedTank(2), (std::vector{TankType::Abrams, TankType::T34}));
    EXPECT_FALSE(progress.IsAvailableTournament(2));
    EXPECT_EQ(std::ranges::count_if(
                  Journal::GetLines(),
                  [](const std::string& line) { return line.find("turn_over") != std::string::npos; }),
              3)
        << "the turn of each shot is reported";
}

// In a player's second and third battle, bots miss on purpose while the player's tank is nearly dead or has
// less health than theirs.
TEST_F(LevelTournamentWaveTest, BotsMissNewPlayersOnPurpose) {
    struct Case {
        int battles;
        float health;  // Share of the full health that the player's tank has left.
        int opponent;  // Health points that the opponent has left.
        bool isSpared;
    };
    // Two hours without a session make the next match the first of a new one, in which bots miss
    // regardless of health.
    ProgressManager::Instance().LastSession = DateTime::Now().AddHours(-2);
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamShoot, 120));
    EXPECT_TRUE(GetRight().GetAI()->IsMustMiss) << "bots miss in the first match of a session";
    EndMatch();
    // The number of battles counts those already played, so 1 and 2 stand for the second and third
    // battle. A quarter of the health spares the player after one battle, but not after none or
    // three. With half the health and an opponent that has one point left, there is no reason to
    // miss.
    for (const Case& match : {Case{1, 0.5f, 1, false},
                              {1, 0.25f, 1, true},
                              {2, 0.35f, 60, true},
                              {3, 0.25f, 60, false},
                              {0, 0.25f, 60, false}}) {
        ProgressManager::Instance().SetBattleCount(match.battles);
        StartCup(1);
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        GetLeft().SetHealthPoints(int(match.health * float(GetLeft().GetMaxHealthPoints())));
        GetRight().SetHealthPoints(match.opponent);
        // The bot decides at the start of its turn, so setting the state is enough, and the result
        // can be read without letting time pass.
        GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
        EXPECT_EQ(GetRight().GetAI()->IsMustMiss, match.isSpared) << match.battles << ", " << match.health;
        EndMatch();
    }
}

TEST_F(LevelTournamentWaveTest, BotsMissOnPurposeAfterARevival) {
    // A session that has just taken place rules out the other reason to miss, the first match of a
    // session. The check before the revival confirms that.
    ProgressManager::Instance().LastSession = DateTime::Now();
    // Ten gems pay for one revival.
    ProgressManager::Instance().AddGems(10, "", "");
    StartCup(1);
    ASSERT_TRUE(PlayUntil([&] { return CanPlay(TankType::Abrams); }, 120));
    Kill(GetMatch().GetPlayerTank());
    Play(1.5);
    ASSERT_TRUE(GetReviveOffer());
    EXPECT_FALSE(GetRight().GetAI()->IsMustMiss);
    GetReviveOffer()->coinsCallback();
    EXPECT_TRUE(GetRight().GetAI()->IsMustMiss);
}

TEST_F(LevelTournamentWaveTest, EnemiesAimAtTheLivingTankAndNeverRunOutOfWeapons) {
    LevelManager::Instance().tournamentInfo.front().tournamentWaveInfo.front().tankInfos.front().weaponTypes =
        {WeaponType::Boulder};
    StartCup(1);
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting, 120));
    Kill(GetMatch().GetPlayerTank());
    ASSERT_TRUE(PlayUntil([&] { return CanPlay(TankType::T34); }, 60));
    // With an empty weapon bar, the start of the bot's turn has to provide a weapon again, and it
    // must be one of those that the tournament lists for this enemy.
    GetRight().availableWeapons.clear();
    GetMatch().SetCurrentLevelState(LevelState::SecondTeamTargeting);
    EXPECT_EQ(GetRight().weapons.front()->weaponType, WeaponType::Boulder);
    // Repeated, because a random choice could miss the wreck of the first tank by luck.
    for (int i = 0; i < 20; ++i)
        EXPECT_EQ(&GetMatch().GetAliveEnemy(), GetMatch().GetPlayerTank());
}

// The player can revive each of the two tanks twice, and pay with a video only the first time.
TEST_F(LevelTournamentWaveTest, ThePlayerCanReviveTanksFourTimes) {
    // Four revivals for ten gems each use up this amount, so the balance at the end must be 0.
    ProgressManager::Instance().AddGems(40, "", "");
    ProgressManager::Instance().SetBattleCount(10);
    // The game asks for a rating only after a victory.
    ProposalManager::Instance().resultScreenType = ResultScreenType::Win;
    // Shows that the rating is available under these conditions. Otherwise its absence after the
    // defeat would prove nothing.
    EXPECT_TRUE(ProposalManager::Instance().IsRateUsAvailable());
    StartCup(1);
    for (const TankType type : {TankType::Abrams, TankType::T34}) {
        for (int offer = 1; offer <= 2; ++offer) {
            ASSERT_TRUE(PlayUntil([&] { return CanPlay(type); }, 120));
            Kill(GetMatch().GetPlayerTank());
            Play(1.5);
            ASSERT_TRUE(GetReviveOffer());
            // The first offer for each tank comes with a video and an enabled button. The second
            // can be paid with gems only.
            EXPECT_EQ(GetMatch().GetReviveVideo().empty(), offer == 2);
            EXPECT_EQ(GetReviveOffer()->adButton->IsEnabled(), offer == 1);
            GetReviveOffer()->coinsCallback();
            EXPECT_TRUE(GetMatch().GetPlayerTank()->IsAlive());
        }
        // This is the third death of the same tank. No offer follows, and the next tank takes over
        // or, after the second tank, the match is lost.
        Kill(GetMatch().GetPlayerTank());
        Play(2);
        EXPECT_FALSE(GetReviveOffer());
    }
    EXPECT_TRUE(PlayUntil(IsOver, 15));
    EXPECT_EQ(ProgressManager::Instance().Gems, 0);
    EXPECT_EQ(LevelManager::Instance().LastLevelResultType, ResultScreenType::Defeat);
    EXPECT_FALSE(ProposalManager::Instance().IsRateUsAvailable())
        << "the game must not ask for a rating after a defeat";
    EXPECT_TRUE(ProgressManager::Instance().IsAvailableTournament(1));
}

// The tank dies on the edge of a crater, where its hull would rest on one corner.
TEST_F(LevelTournamentWaveTest, ARevivedTankStandsInTheCraterOfItsDeath) {
    StartCup(1);
    ASSERT_TRUE(PlayUntil([&] { return CanPlay(TankType::Abrams); }, 120));
    // A revival brings back the same object, so this reference can still be used after it.
    Tank& tank = *GetMatch().GetPlayerTank();
    TerrainManager& ground = TerrainManager::Instance();
    const Vec3 before = tank.GetTransform().GetWorldPosition();
    Kill(&tank);
    // The crater is dug after the death and 250 units to the side, so the wreck's old place lies
    // on its slope. The revived tank has to end more than 200 units lower, and close to the ground
    // there.
    ground.DecreaseTerrain(before + Vec3{250, 0, 0}, 4, DecalType::None, 1,
                           BezierPlatformType::SmallExplodeCrater);
    Play(1.5);
    ASSERT_TRUE(GetReviveOffer());
    GetReviveOffer()->coinsCallback();
    Play(2);
    const Vec3 place = tank.GetTransform().GetWorldPosition();
    EXPECT_LT(place.y, before.y - 200);
    EXPECT_NEAR(place.y, ground.GetTerrainPositionForCurrentXPosition(place.x).y, 60);
}

TEST_F(LevelTournamentWaveTest, WithoutANetworkTheReviveOfferStillEnds) {
    Journal::Clear();
    StartCup(1);
    ASSERT_TRUE(PlayUntil([&] { return CanPlay(TankType::Abrams); }, 120));
    Kill(GetMatch().GetPlayerTank());
    Play(1.5);
    ASSERT_TRUE(GetReviveOffer());
    // The network goes away while the offer is open, so the video button could still be pressed.
    NetworkReachabilityHandler::Instance().SetNetworkStatus(Reachability::None);
    GetReviveOffer()->adCallback();
    // Eleven seconds are longer than the offer lasts. It must survive them here because the
    // message is open, and end after the same time once the message is hidden.
    Play(11);
    ASSERT_TRUE(GetReviveOffer()) << "the offer waits while the player reads why there is no video";
    UiManager::Instance().Get<UniversalPopup>().Hide();
    EXPECT_FALSE(GetReviveOffer()->adButton->IsEnabled()) << "the video can be tried only once";
    Play(11);
    EXPECT_FALSE(GetReviveOffer());
    EXPECT_TRUE(std::ranges::any_of(Journal::GetLines(), [](const std::string& line) {
        return line.find("tournament_revive_decline") != line.npos;
    })) << "no answer counts as a refusal";
}

// The last enemy may die in the same shot, or on a burning ground while the player reads the offer.
TEST_F(LevelTournamentWaveTest, AVictoryNeedsNoRevival) {
    LevelManager& session = LevelManager::Instance();
    // With a single wave, its death wins the tournament. The list has to be shortened before
    // StartCup.
    session.tournamentInfo.front().tournamentWaveInfo.resize(1);
    // With 0, both sides die before any time passes and no offer has appeared yet. With 2, the
    // offer is already open and has to close again.
    for (const double secondsBetween : {0, 2}) {
        StartCup(1);
        PlayUntil(LevelState::FirstTeamTargeting);
        Kill(GetMatch().GetPlayerTank());
        Play(secondsBetween);
        EXPECT_EQ(bool(GetReviveOffer()), secondsBetween > 0);
        KillWave();
        // Gives an open offer time to close. Otherwise the following condition would be true at
        // once because of the old offer.
        Play(0.5);
        EXPECT_TRUE(PlayUntil([] { return GetReviveOffer() || IsOver(); }, 10));
        EXPECT_FALSE(GetReviveOffer());
        EXPECT_EQ(session.LastLevelResultType, ResultScreenType::Win) << "a tank was left";
        EndMatch();
    }
}

TEST_F(LevelTournamentWaveTest, ThePlayerLosesIfTheLastTanksOfBothTeamsDie) {
    LevelManager& session = LevelManager::Instance();
    session.tournamentInfo.front().tournamentWaveInfo.resize(1);
    StartCup(1);
    PlayUntil(LevelState::FirstTeamTargeting);
    Kill(GetMatch().GetPlayerTank());
    ASSERT_TRUE(PlayUntil([&] { return CanPlay(TankType::T34); }, 60));
    DamageInfo blast;
    // The radius covers the whole ground and the damage exceeds any health, so a single explosion
    // kills the last tanks of both teams together.
    blast.radius = 100000;
    blast.explosionDamage = 100000;
    GetMatch().Explode(blast);
    EXPECT_TRUE(PlayUntil(IsOver, 30));
    EXPECT_EQ(session.LastLevelResultType, ResultScreenType::Defeat);
    EXPECT_EQ(session.GetCurrentTankType(), TankType::T34) << "the tank that fought last";
}

TEST_F(LevelTournamentWaveTest, TheOlderScreenShowsTheNumberOfWaves) {
    StartCup(1);
    PlayUntil(LevelState::FirstTeamTargeting);
    // Loads the older screen into the running match, so its bar has to take the number of waves
    // from the chosen tournament.
    app::ShowTemplate(game, "GameScreen");
    BattleWindow::Find()->InitHUDWithNicknames("Kettle", "Dumpling");
    const auto& bar = *game.GetRoot().FindInChildren<WavesBar>();
    const auto waves = LevelManager::Instance().CurrentChoosedTournament.tournamentWaveInfo.size();
    EXPECT_EQ(bar.GetIndicatorsCount(), waves);
    // The size has to grow with the number of waves: three waves need more than 144.
    EXPECT_GT(bar.rootCell->GetSizeValue(), 48 * float(waves));
}

TEST_F(LevelTournamentWaveTest, BotsPlayAllTournaments) {
    const char* wanted = std::getenv("MATCHES");
    // Without the variable, two matches are played for each tournament. A text that isn't a number
    // gives 0, and then no match is played.
    const int matches = wanted ? std::atoi(wanted) : 2;
    isPlayerBot = true;
    for (int number = 1; number <= 3; ++number) {
        int wins = 0;
        for (int i = 0; i < matches; ++i) {
            // The seed depends only on the index, so a match that fails can be repeated, and each
            // tournament is played with the same seeds.
            Random::Seed(std::uint64_t(i));
            // Runs through the types 1 to 20 in opposite directions: 1 and 20 for the first match,
            // 2 and 19 for the next, and from the twenty-first on again from the start. The two
            // are never equal, because their sum is 21.
            StartCup(number, TankType(1 + i % 20), TankType(20 - i % 20));
            // The limit is simulated time. It turns a match that gets stuck into a failure with
            // its tournament and index, from which it can be repeated.
            EXPECT_TRUE(PlayUntil(IsOver, 3000)) << "tournament " << number << ", " << i;
            wins += LevelManager::Instance().LastLevelResultType == ResultScreenType::Win;
            EndMatch();
        }
        // Victories are written to the test report and not checked, because a bot may win or lose.
        RecordProperty("cup" + std::to_string(number), wins);
    }
}

}
