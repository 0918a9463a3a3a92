/*
 * Plays whole matches and checks that they reach their result, leave no objects behind and repeat
 * exactly with the same seed. Fight does this for two bots: it seeds the random numbers, starts a
 * match, arms both tanks, plays second by second up to a limit and returns the outcome as text.
 * The other tests put a bot in the player's place, or answer the offer to revive the player. Where
 * one test plays several matches, it calls EndMatch before the next Start.
 */
#include "battle/bots/AI.h"
#include "battle/terrain/TerrainManager.h"
#include "engine/core/Random.h"
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "foundation/pool/PoolManager.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/CharacterManager.h"
#include "progress/LevelSetup.h"
#include "progress/ProgressManager.h"
#include "progress/StoryManager.h"
#include "tests/battle/MatchTest.h"
#include "ui/battle/popups/YouDiedPopup.h"

#include <cstdlib>
#include <sstream>

namespace GameFlow {

/// Bots fight each other to the end. The number of matches can be set:
///
///     MATCHES=200 build/day/test-battle --gtest_filter=*LeaveNothingBehind
class WholeMatchesTest : public MatchTest {
protected:
    // Without the variable, 20 matches are played. A text that doesn't begin with a number counts
    // as 0.
    static int CountMatches() {
        const char* wanted = std::getenv("MATCHES");
        return wanted ? std::atoi(wanted) : 20;
    }

    /// Gives a tank the next four weapons of the game, so that every weapon is fired in some match.
    void Arm(Tank& tank) {
        const auto types = ValuesOf<WeaponType>();
        std::vector<WeaponBarInfo> weapons;
        // Goes on in the list where the previous call stopped, and starts over at its end. None
        // and weapons that HasWeapon rejects are passed over, so at least one usable weapon must
        // exist or the loop wouldn't end. The second value runs from 1 to 6 and uses the counter
        // after its increase: for the type at index 6 the counter is 7, which gives 1 + 7 % 6 = 2.
        while (weapons.size() < 4)
            if (const WeaponType type = types[_nextWeapon++ % types.size()];
                type != WeaponType::None && CharacterManager::HasWeapon(type))
                weapons.emplace_back(type, 1 + int(_nextWeapon % 6));
        // The old lists are emptied first, so that weapons from the start of the match don't mix
        // with the four new ones.
        tank.availableWeapons.clear();
        tank.weaponTypes.clear();
        tank.SetAvailableWeapons(weapons, -1);
    }

    /// Lets two bots fight. Returns a description, which differs if anything in the match differs.
    std::string Fight(std::uint64_t seed, TankType left, TankType right) {
        // The seed is set before Start, so that random choices made while the match is set up
        // follow it too.
        Random::Seed(seed);
        Start(LevelType::OneVsOneLevel, left, right);
        for (const Ref<Tank>& tank : GetMatch().tanks) {
            GetMatch().AddAi(*tank);
            Arm(*tank);
        }
        // Counts played seconds. The limit keeps a match without an end from blocking the tests;
        // the check after the loop then reports its seed.
        double seconds = 0;
        for (; !IsOver() && seconds < 1200; ++seconds)
            Play(1);
        EXPECT_TRUE(IsOver()) << "seed " << seed;

        // The outcome must be read before EndMatch, while the tanks and the ground still exist.
        // The heights of the ground record where shots have changed it.
        std::ostringstream result;
        result << seconds << " " << GetMatch().GetRoundNumber();
        for (const Ref<Tank>& tank : GetMatch().tanks)
            result << " " << tank->GetHealthPoints() << " " << tank->GetTransform().GetWorldPosition().x;
        for (const Vec2 point : TerrainManager::Instance().currentTerrain->startTerrainPoints)
            result << " " << point.y;
        EndMatch();
        return result.str();
    }

    // Hands the player's own tank to a bot, so that the match needs no input. Without a current
    // level, it does nothing.
    void AddBot() {
        if (Level* match = LevelManager::Instance().GetLevel())
            match->AddAi(*match->GetPlayerTank());
    }

    /// Returns the window that offers to revive the player's tank, or null if it isn't open.
    static YouDiedPopup* GetReviveOffer() {
        // A popup that has been created may be hidden, so its existence alone doesn't mean that
        // the offer is open.
        auto* popup = UiManager::Instance().IsWidgetCreated<YouDiedPopup>();
        return popup && popup->IsActive() ? popup : nullptr;
    }

    // Counts the object itself and everything below it: an object with two childless children
    // gives 3.
    static std::size_t CountObjects(const SceneObject& object) {
        std::size_t count = 1;
        for (const auto& child : object.GetChildren())
            count += CountObjects(*child);
        return count;
    }

    // Kept between calls of Arm, so that the second tank and later matches of the same test get
    // the weapons that follow.
    std::size_t _nextWeapon = 0;

    static bool IsOver() { return GameManager::Instance().GetCurrentGameState() == GameState::Result; }
};

TEST_F(WholeMatchesTest, MatchesEndAndLeaveNothingBehind) {
    // The parent of objects that are kept for reuse after a match, and so aren't counted.
    const SceneObject& early = PoolManager::Instance().GetPoolObjectsRoot();
    std::size_t objects = 0;
    for (int seed = 1; seed <= CountMatches(); ++seed) {
        TerrainManager::Instance().SetCurrentBackgroundType(BackgroundType(seed % 5 + 1));
        // The two types run against each other within 1 to 20: seed 3 gives types 4 and 17, and
        // seed 20 gives 1 and 20.
        Fight(std::uint64_t(seed), TankType(1 + seed % 20), TankType(20 - seed % 20));
        // The seeds 1 to 5 have used the backgrounds 2, 3, 4, 5 and 1. Things that are created
        // once and then kept should exist by now, so later matches may add nothing. The test
        // therefore needs at least five matches.
        if (seed == 5)
            objects = CountObjects(game.GetRoot()) - CountObjects(early);
    }
    EXPECT_EQ(CountObjects(game.GetRoot()) - CountObjects(early), objects);
}

// Kills the player's tank at different moments.
TEST_F(WholeMatchesTest, AMatchGoesOnAfterAPaidRevival) {
    const int matches = CountMatches();
    for (int i = 0; i < matches; ++i) {
        Random::Seed(std::uint64_t(i));
        ProgressManager::Instance().AddGems(10, "", "");
        Start(LevelType::StoryLevel);
        GetMatch().AddAi(GetLeft());
        PlayUntil(LevelState::FirstTeamTargeting);
        // Spreads the moment of death over the first 20 seconds of play. With 20 matches, pass 5
        // strikes after 5 seconds, whatever the match is doing then.
        Play(20.0 * i / matches);
        DamageInfo hit;
        hit.hitDamage = 10000;
        GetMatch().ApplyHit(GetLeft(), hit);
        // The offer isn't required here. If none opens within 2 seconds, the match must still come
        // to its end.
        if (PlayUntil([] { return GetReviveOffer(); }, 2))
            GetReviveOffer()->coinsCallback();
        EXPECT_TRUE(PlayUntil(IsOver, 1200)) << "moment " << i << " of " << matches;
        EndMatch();
    }
}

TEST_F(WholeMatchesTest, DecliningTheRevivalLosesTheMatch) {
    Start(LevelType::StoryLevel);
    PlayUntil(LevelState::FirstTeamTargeting);
    GetMatch().ForceTankDeath(GetLeft());
    ASSERT_TRUE(PlayUntil([] { return GetReviveOffer(); }, 2));
    // Refusing must change the state within the callback itself, as nothing is played before the
    // next check.
    GetReviveOffer()->closeCallback();
    EXPECT_EQ(GetMatch().GetCurrentLevelState(), LevelState::PreFinish);
    // Together with the last check, this puts the result between 3 and 5 seconds after the
    // refusal.
    Play(3);
    EXPECT_FALSE(IsOver()) << "the match ends only when the tombstone has appeared";
    EXPECT_TRUE(PlayUntil(IsOver, 2));
}

TEST_F(WholeMatchesTest, AllKindsOfMatchesEnd) {
    // Each pass plays four kinds of matches, so the default of 20 gives 5 passes and again 20
    // matches.
    for (int i = 0; i < CountMatches() / 4; ++i)
        for (const LevelType type : {LevelType::VsAILevel, LevelType::TwoVsTwoLevel,
                                     LevelType::PlayerAndTwoAIVsThreeAI, LevelType::Conquest}) {
            Random::Seed(std::uint64_t(i));
            Start(type, TankType(1 + i % 20), TankType(20 - i % 20));
            AddBot();
            EXPECT_TRUE(PlayUntil(IsOver, 3000)) << NameOf(type) << " " << i;
            EndMatch();
        }
}

TEST_F(WholeMatchesTest, EveryLevelOfTheStoryCanBePlayed) {
    for (int level = 0; level < StoryManager::Instance().CalculateMaxLevels(); ++level) {
        // The level comes first, because the setup that is asked for next is that of the current
        // level. The background must then be chosen before Start builds the match.
        ProgressManager::Instance().MainStoryLevel = level;
        TerrainManager::Instance().SetCurrentBackgroundType(
            StoryManager::Instance().GetLevelSetup()->BackgroundType);
        Start(LevelType::StoryLevel);
        GetMatch().AddAi(GetLeft());
        EXPECT_TRUE(PlayUntil(IsOver, 1200)) << "level " << level + 1;
        EndMatch();
    }
}

/// Plays a fight of two bots. Each fight needs a new object of this class, and so begins with a new game.
class FreshFight : public WholeMatchesTest {
public:
    std::string FightWith(std::uint64_t seed) { return Fight(seed, TankType::Abrams, TankType::T34); }

private:
    // GoogleTest declares this method pure virtual. The empty body allows objects of this class to
    // be created outside a TEST_F.
    void TestBody() override {}
};

TEST(SeedTest, TheSameSeedGivesTheSameMatch) {
    // The temporary object is destroyed at the end of this statement, so the fights never overlap.
    // Seed 8 then proves that the description depends on the seed at all.
    const std::string first = FreshFight().FightWith(7);
    EXPECT_EQ(FreshFight().FightWith(7), first);
    EXPECT_NE(FreshFight().FightWith(8), first);
}

}
