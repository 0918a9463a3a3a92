/*
 * Checks when crates with weapons fall, who can take them and what they contain. The fixture fixes
 * the settings that leave room for chance and starts a match of one against one; tests of other
 * level types end it and start their own. Crates come from playing rounds with PlayToRound, or
 * directly from DropOnto and CreateBonusBox. The tests hold them as Ref, which becomes false once
 * a crate is gone.
 */
#include "battle/BonusManager.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/DamageInfo.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/LevelSetup.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

class BonusManagerTest : public MatchTest {
protected:
    BonusManagerTest() {
        BonusManager& manager = BonusManager::Instance();
        // Set before Start, so that the match obeys them from the beginning. The 2 in this list
        // takes effect when GetRoundNumber reaches 4: the first test finds no crate in round 3 and
        // one in round 4.
        manager.boxDropRoundsNumbers = {2};
        manager.afterRightPlayerShotBoxSpawnProbability = 0;
        ContentManager::Instance().weaponCountWhenBoxFall = 0;
        // With a single type to choose from, the tests know which weapon a crate holds.
        ContentManager::Instance().typeOnlyInGame = {WeaponType::DeadWeight};
        Start(LevelType::OneVsOneLevel);
        for (const Ref<Tank>& tank : GetMatch().tanks)
            // More shots than a test needs, so that no tank uses up its weapon.
            tank->availableWeapons.front().availableShootsCount = 100;
    }

    static Ref<BonusBox> DropOnto(const Tank& tank) {
        // The crate starts 1000 units above the tank and falls onto it.
        return BonusManager::Instance().CreateBonusBox(tank.GetTransform().GetWorldPosition() +
                                                       Vec3{0, 1000});
    }

    /// Lets both tanks fire into the ground in front of them until the given round.
    void PlayToRound(int round) {
        while (GetMatch().GetRoundNumber() < round) {
            PlayUntil([&] { return GetMatch().IsTargeting(); });
            // The teams face each other, so the angles mirror each other: 120 is 180 - 60. Waiting
            // for BonusTime after the shot keeps a tank from firing twice in its turn.
            Fire(GetMatch().GetCurrentTeam() == &GetMatch().firstTeamTanks ? 60 : 120, 0.2f);
            PlayUntil(LevelState::BonusTime);
        }
    }
};

TEST_F(BonusManagerTest, NewWeaponsFallInTheFourthRound) {
    PlayToRound(3);
    EXPECT_EQ(BonusManager::Instance().bonusBoxesDropped, 0);
    PlayToRound(4);
    ASSERT_EQ(BonusManager::Instance().bonusBoxes.size(), 1u);
    const Ref<BonusBox> box = BonusManager::Instance().bonusBoxes.front();
    const float x = box->GetTransform().GetWorldPosition().x;
    const TerrainBase& ground = *TerrainManager::Instance().currentTerrain;
    // The crate must keep a tenth of the way to each border free and lie at least 700 units from
    // either tank.
    EXPECT_GE(x, 0.9f * ground.leftBorder);
    EXPECT_LE(x, 0.9f * ground.rightBorder);
    for (const Ref<Tank>& tank : GetMatch().tanks)
        EXPECT_GE(std::abs(tank->GetTransform().GetWorldPosition().x - x), 700);
    // The crate must not hold up the match: the next turn has to begin within the limit of 1.
    EXPECT_TRUE(PlayUntil(LevelState::SecondTeamTargeting, 1));
}

TEST_F(BonusManagerTest, ATankTakesTheCrateThatItTouches) {
    PlayUntil(LevelState::FirstTeamTargeting);
    // The second crate holds the same weapon and raises its shots from 1 to 2.
    for (const int count : {1, 2}) {
        const Ref<BonusBox> box = DropOnto(GetLeft());
        EXPECT_TRUE(PlayUntil([&] { return !box; }, 5));
        EXPECT_EQ(GetLeft().bonusBoxesFetched, count);
        const WeaponBarInfo& weapon = GetLeft().availableWeapons.back();
        EXPECT_EQ(weapon.type, WeaponType::DeadWeight);
        EXPECT_EQ(weapon.level, 6);
        EXPECT_EQ(weapon.availableShootsCount, count);
    }
    const Ref<BonusBox> box = DropOnto(GetLeft());
    // No time passes between the two calls, so the crate is still there for the second one, which
    // must not count: the tank goes from 2 crates to 3, not to 4.
    for (int contact = 0; contact < 2; ++contact)
        box->GiveBonus(GetLeft().DriverID);
    EXPECT_EQ(GetLeft().bonusBoxesFetched, 3) << "two contacts in the same physics step";
    Play(0.1);
    EXPECT_TRUE(BonusManager::Instance().bonusBoxes.empty()) << "otherwise no further crates would fall";
}

TEST_F(BonusManagerTest, NoThirdCrateFallsWhileTwoLieThere) {
    PlayUntil(LevelState::FirstTeamTargeting);
    // Away from the tanks, so that both crates stay. Round 4 would otherwise bring another one.
    for (const float x : {-300.0f, 300.0f})
        BonusManager::Instance().CreateBonusBox({x, 3000});
    PlayToRound(4);
    EXPECT_EQ(BonusManager::Instance().bonusBoxesDropped, 2);
}

// A crate of the story holds the weapon that the settings of the level name for this round.
TEST_F(BonusManagerTest, CratesOfTheStoryAreForThePlayer) {
    // The fixture has already started a match of another type.
    EndMatch();
    Start(LevelType::StoryLevel);
    // The settings are open only for reading, hence the cast. They must change before the first
    // targeting, because the crate of round 1 has fallen by then.
    const_cast<LevelSetup&>(*LevelManager::Instance().levelSetup).bonusData = {
        {.roundNumber = 1, .weaponType = WeaponType::Blizzard, .levelWeapon = 3}};
    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    EXPECT_EQ(BonusManager::Instance().bonusBoxesDropped, 1);
    // The opponent's tank must leave its crate alone, while the player's takes the other one. Both
    // fall at the same time, so five seconds are enough for either.
    const Ref<BonusBox> missed = DropOnto(GetRight());
    const Ref<BonusBox> taken = DropOnto(GetLeft());
    Play(5);
    EXPECT_TRUE(missed);
    EXPECT_FALSE(taken);
    EXPECT_EQ(GetLeft().availableWeapons.back().type, WeaponType::Blizzard);
    EXPECT_EQ(GetLeft().availableWeapons.back().level, 3);
    Fire(60, 0.1f);
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    // One crate came from the settings in round 1 and two from DropOnto.
    EXPECT_EQ(BonusManager::Instance().bonusBoxesDropped, 3) << "none in round 2";
}

// Opponents in the story and in tournaments get no crates that refill their weapons.
TEST_F(BonusManagerTest, TanksWithoutWeaponsGetARefill) {
    for (const auto& [type, crates] : {std::pair(LevelType::OneVsOneLevel, 2),
                                       {LevelType::StoryLevel, 1},
                                       {LevelType::LevelTournament, 1}}) {
        EndMatch();
        Start(type);
        // Emptied between Start and the first turn, so the refill is due at once. Two crates mean
        // one for each tank.
        for (const Ref<Tank>& tank : GetMatch().tanks)
            tank->availableWeapons.clear();
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        EXPECT_EQ(BonusManager::Instance().bonusBoxesDropped, crates) << NameOf(type);
    }
}

TEST_F(BonusManagerTest, ACrateLiesAlongASlope) {
    PlayUntil(LevelState::FirstTeamTargeting);
    Flatten(0.5f, -2000, 2500);
    const Ref<BonusBox> box = BonusManager::Instance().CreateBonusBox({0, 3000});
    Play(5);
    ASSERT_TRUE(box);
    // The ground rises by 0.5 per unit, and the arc tangent of 0.5 is 26.6 degrees.
    EXPECT_NEAR(box->picture->GetTransform().GetWorldRotation(), 26.6f, 0.1);
}

TEST_F(BonusManagerTest, AnExplosionDestroysACrate) {
    PlayUntil(LevelState::FirstTeamTargeting);
    const Ref<BonusBox> box = BonusManager::Instance().CreateBonusBox({0, 3000});
    Play(5);
    ASSERT_TRUE(box);
    const std::size_t parts = box->GetOwner().GetChildren().size();
    // Reports changed ground, which lets the crate fall again. The number of its parts was taken
    // after the first landing, so a second glitter would raise it.
    TerrainManager::OnTerrainChanged({}, 0);
    Play(0.5);
    EXPECT_EQ(box->GetOwner().GetChildren().size(), parts) << "it glitters once, however often it falls";
    DamageInfo blast;
    // The blast is 10 units inside the radius at which the crate explodes.
    blast.position = box->GetTransform().GetWorldPosition() + Vec3{box->explosionRadius - 10};
    GetMatch().Explode(blast);
    Play(0.1);
    EXPECT_FALSE(box);
    // A crate that a tank takes disappears too, so this tells the two cases apart.
    EXPECT_EQ(GetLeft().bonusBoxesFetched, 0);
}

}
