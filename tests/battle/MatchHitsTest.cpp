/*
 * Checks how much health hits and explosions take, and what changes that: distance, the attacker's
 * multiplier, protection and shields. The constructor brings a match between two players to the
 * left tank's turn and gives that tank a multiplier of 1.25, so a damage of 40 becomes 50. Explode
 * and Hit send damage from the left tank through the match and return the loss of the right one.
 * The hit event is counted as well, which tells a hit without effect from one that was never
 * applied.
 */
#include "battle/achievements/BattleMoments.h"
#include "battle/EffectsOnTerrainManager.h"
#include "battle/tanks/FreezeType.h"
#include "battle/tanks/TankDefensiveProtocol.h"
#include "battle/tanks/TankShieldBarrier.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/WeaponType.h"
#include "progress/CharacterManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

class MatchHitsTest : public MatchTest {
protected:
    MatchHitsTest() {
        Start(LevelType::OneVsOneLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        GetLeft().damageMultiplier = 1.25f;
        Level::OnApplyHit.Add(this, &MatchHitsTest::CountHit);
    }
    ~MatchHitsTest() override { Level::OnApplyHit.Remove(this, &MatchHitsTest::CountHit); }

    /// Sets off an explosion at this distance from the right tank. Returns the health that the tank loses.
    int Explode(float distance, float damage, float radius = 1000) {
        DamageInfo blast;
        blast.ownerTank = GetLeft();
        // The offset points to the right, so a thrown tank flies to the left.
        blast.position = GetRight().GetTransform().GetWorldPosition() + Vec3{distance};
        blast.radius = radius;
        blast.maxForce = 0.5f;
        blast.explosionDamage = damage;
        // Unless a test asks for it, the tank stays where it is. Otherwise the first explosion
        // would change the distances of the following ones.
        blast.disableFlyingForTank = !isThrowing;
        const int health = GetRight().GetHealthPoints();
        GetMatch().Explode(blast);
        return health - GetRight().GetHealthPoints();
    }

    int Hit(float damage) {
        DamageInfo hit;
        hit.ownerTank = GetLeft();
        hit.hitDamage = damage;
        const int health = GetRight().GetHealthPoints();
        GetMatch().ApplyHit(GetRight(), hit);
        return health - GetRight().GetHealthPoints();
    }

    void Protect(float percent) {
        // Sets up the protection by hand, without using the weapon. The tank finds it through its
        // tankDefensiveProtocol field.
        auto& protocol = GetRight().GetOwner().Add<TankDefensiveProtocol>();
        protocol.DamageDecreasePercent = percent;
        GetRight().tankDefensiveProtocol = protocol;
    }

    int hits = 0;
    bool isThrowing = false;

private:
    void CountHit(const AchivementInfo&) { ++hits; }
};

TEST_F(MatchHitsTest, ExplosionsGetWeakerFromHalfOfTheirRadiusOn) {
    // With a radius of 1000, the full 40 * 1.25 = 50 applies up to a distance of 500 and then
    // falls evenly to 0 at 1000. At 750, half of it is left. The explosion at 1000 does no damage
    // and raises no hit event, so the count stays at 2.
    EXPECT_EQ(Explode(400, 40), 50);
    EXPECT_EQ(Explode(750, 40), 25);
    EXPECT_EQ(Explode(1000, 40), 0);
    EXPECT_EQ(hits, 2);
    Protect(50);
    EXPECT_EQ(Explode(750, 40), 12);  // 12.5 is rounded to the nearest even number.
}

// A direct hit is rounded before and after the protection reduces it, and an explosion only afterwards.
TEST_F(MatchHitsTest, ProtectionReducesTheDamage) {
    GetLeft().damageMultiplier = 1;
    Protect(50);
    // The hit is rounded to 3, halved to 1.5 and rounded to 2. The explosion is halved to 1.3 and
    // rounded to 1. Without the first rounding, both would give 1.
    EXPECT_EQ(Hit(2.6f), 2);
    EXPECT_EQ(Explode(0, 2.6f), 1);
}

TEST_F(MatchHitsTest, ADefensiveProtocolEndsAfterItsRounds) {
    GetRight().ChangeWeapon(CharacterManager::Instance().WeaponByType(WeaponType::DefensiveProtocol), 1);
    GetRight().weapons.front()->StartMovingAction();
    const Ref<TankDefensiveProtocol> protocol = GetRight().tankDefensiveProtocol;
    ASSERT_TRUE(protocol);
    // The protection still works in the round StartRound + RoundCount and is gone in the one after
    // it.
    const int lastRound = protocol->StartRound + protocol->RoundCount;
    EXPECT_GT(lastRound, GetMatch().GetRoundNumber());
    GetMatch().SetRoundNumber(lastRound);
    // The unprotected damage is 16 * 1.25 = 20. The loss is a whole number while the expected
    // value may have a fraction, hence the tolerance of 0.5.
    EXPECT_NEAR(float(Hit(16)), 20 * (1 - protocol->DamageDecreasePercent / 100), 0.5f);
    EXPECT_GE(protocol->DamageDecreasePercent, 20);
    GetMatch().SetRoundNumber(lastRound + 1);
    EXPECT_EQ(Hit(16), 20);
}

TEST_F(MatchHitsTest, SpecialShotsOfATurnAreDetected) {
    BattleMoments moments;
    moments.weaponsForTopGun = {WeaponType::Napalm};
    moments.Subscribe();
    DamageInfo hit;
    hit.ownerTank = GetLeft();
    hit.weaponType = WeaponType::Napalm;
    hit.hitDamage = 30;
    GetMatch().ApplyHit(GetRight(), hit);
    EXPECT_TRUE(moments.WasFirstBlood() && moments.WasNapalmFire());
    EXPECT_FALSE(moments.WasAreastrikeFire() || moments.IsTopGun())
        << "damage to a single tank is no top gun";
    EXPECT_EQ(moments.GetPlayerDamagedTanks(), std::vector{Ref(GetRight())});
    EXPECT_TRUE(moments.GetPlayerKillTanks().empty());
    // Raises the event directly, with the new state first, and leaves the match itself in its
    // state. The next turn clears what belongs to a shot, but first blood lasts until Prepare
    // begins a new match.
    Level::OnLevelStateChanged(LevelState::SecondTeamTargeting, LevelState::EffectDelay);
    EXPECT_TRUE(moments.WasFirstBlood());
    EXPECT_FALSE(moments.WasNapalmFire());
    Level::OnLevelStateChanged(LevelState::Prepare, LevelState::None);
    EXPECT_FALSE(moments.WasFirstBlood()) << "a new match";
    // Must come before the end of the test, because the events would otherwise keep calling a
    // destroyed object.
    moments.Unsubscribe();
}

TEST_F(MatchHitsTest, AnExplosionAlsoHurtsTheTankThatFired) {
    DamageInfo blast;
    blast.ownerTank = GetLeft();
    blast.position = GetLeft().GetTransform().GetWorldPosition();
    blast.radius = 500;
    blast.explosionDamage = 20;
    const int health = GetLeft().GetHealthPoints();
    GetMatch().Explode(blast);
    // The multiplier also applies to the own tank: 20 * 1.25 = 25.
    EXPECT_EQ(GetLeft().GetHealthPoints(), health - 25);
}

TEST_F(MatchHitsTest, AnExplosionThrowsNearTanksThatAreNotFrozen) {
    isThrowing = true;
    // The distances 1100 and 900 lie on either side of 1000, half of the radius. A damage of 1
    // keeps the tank alive through all three explosions.
    Explode(1100, 1, 2000);
    EXPECT_FALSE(GetRight().IsFlyAfterExplode());
    GetRight().Freeze(FreezeType::CantMove);
    Explode(900, 1, 2000);
    EXPECT_FALSE(GetRight().IsFlyAfterExplode());
    GetRight().UnFreeze(FreezeType::CantMove);
    Explode(900, 1, 2000);
    EXPECT_TRUE(GetRight().IsFlyAfterExplode());
    const float x = GetRight().GetTransform().GetWorldPosition().x;
    Play(0.3);
    EXPECT_LT(GetRight().GetTransform().GetWorldPosition().x, x) << "the tank flies away from the explosion";
}

// Each hit of a shot rings a higher bell. A shot that hits nobody is announced as a miss.
TEST_F(MatchHitsTest, EachShotStartsWithTheLowestBell) {
    const SoundManager& sounds = SoundManager::Instance();
    // The second turn shows the reset: its first hit must ring DAMAGE_BELL2 again instead of going
    // on from DAMAGE_BELL3.
    for (int turn = 0; turn < 2; ++turn) {
        ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
        // Both tanks fire away from each other, so their shells add no hits of their own. The
        // bells come from the calls of Hit alone, and the opponent's shot is a miss.
        Fire(135, 1);
        for (const char* bell : {"DAMAGE_BELL2", "DAMAGE_BELL3"}) {
            EXPECT_FALSE(sounds.IsPlaying(bell));
            Hit(1);
            Play(0.1);
            EXPECT_TRUE(sounds.IsPlaying(bell));
        }
        ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
        Fire(45, 1);
        ASSERT_TRUE(PlayUntil(LevelState::EffectDelay));
        EXPECT_TRUE(sounds.IsPlaying("miss"));
    }
}

TEST_F(MatchHitsTest, NothingHurtsAWreck) {
    Hit(10000);
    EXPECT_EQ(hits, 1);
    Hit(10);
    Explode(0, 10);
    EXPECT_EQ(hits, 1);
}

TEST_F(MatchHitsTest, AShieldTakesAllDamageUntilItBreaks) {
    auto& shield = GetRight().GetOwner().AddChild("Shield").Add<TankShieldBarrier>();
    // The shield is linked in three places: it knows its tank, the tank knows it, and the manager
    // lists it.
    shield.OwnerTank = GetRight();
    shield.ShieldBarrierHealthPointsProtection = 200;
    GetRight().tankShieldBarrier = shield;
    EffectsOnTerrainManager::Instance().tankShieldBarriers.push_back(shield);
    GetLeft().damageMultiplier = 1;
    // The shield goes from 200 to 101, so 99.9 costs it 99 points and not 100.
    EXPECT_EQ(Explode(0, 99.9f), 0);
    EXPECT_EQ(shield.ShieldBarrierHealthPointsProtection, 101);
    // The remaining 49 points are lost instead of being passed on to the tank.
    EXPECT_EQ(Explode(0, 150), 0) << "the hit that breaks the shield doesn't hurt the tank";
    EXPECT_EQ(hits, 0);
    EXPECT_EQ(Explode(0, 20), 20);
}

TEST_F(MatchHitsTest, AShieldAlsoCoversOtherTanksInItsRadius) {
    auto& shield = GetLeft().GetOwner().AddChild("Shield").Add<TankShieldBarrier>();
    // This shield has no OwnerTank and is not set in a tank, so the radius alone decides whom it
    // covers.
    shield.ShieldBarrierHealthPointsProtection = 200;
    EffectsOnTerrainManager::Instance().tankShieldBarriers.push_back(shield);
    const Vec3 way = shield.GetTransform().GetWorldPosition() - GetRight().GetCenterPoint();
    // The radius first reaches 10 units past the right tank's center, measured flat, and then ends
    // 10 units short of it.
    shield.ShieldBarrierRadius = way.GetFlat().GetLength() + 10;
    EXPECT_EQ(Hit(20), 0);
    shield.ShieldBarrierRadius -= 20;
    EXPECT_EQ(Hit(20), 25);
}

}
