/*
 * Checks that ice weapons hold a tank for its next turn, that the ice then goes away, and that a
 * shot which meets no tank leaves nothing behind.
 */
#include "battle/tanks/FreezeType.h"
#include "tests/battle/weapons/ShootingRange.h"

namespace GameFlow {

class IceTest : public ShootingRange {};

// The shot may hit the tank directly or land nearby.
TEST_F(IceTest, AFrozenTankCannotDriveInItsNextTurn) {
    const struct {
        WeaponType weapon;
        Aim aim;
    } cases[] = {
        {WeaponType::Frostbite, {.miss = -900}},  {WeaponType::Frostbite, {.miss = -300}},
        {WeaponType::Frostbite, {.miss = -200}},  {WeaponType::Frostblast, {.miss = -350}},
        {WeaponType::Frostblast, {.miss = -200}}, {WeaponType::Frostblast, {.miss = -100}},
        {WeaponType::Blizzard, {.miss = 0}},
    };
    Flatten();
    for (const auto& [weapon, aim] : cases) {
        const std::string shot = std::string(NameOf(weapon)) + " " + std::to_string(int(aim.miss));
        Shoot(weapon, aim);
        // Shoot returns when the other team's turn has begun, so the tank that was the target is
        // now the shooter.
        Tank& frozen = GetShooter();
        EXPECT_TRUE(frozen.IsFrozenCantMove) << shot;
        // Shoot has already moved the round number far ahead, so a moment is enough for the ice to
        // end.
        Play(0.1);
        EXPECT_FALSE(frozen.IsFrozenCantMove || frozen.IsFrozenDecreaseSpeed)
            << shot << ", after the ice has disappeared";
    }
}

TEST_F(IceTest, APenguinThatHitsNoTankLeavesNoIce) {
    Flatten();
    // The opponent stands at -3000 + 9000 = 6000, far enough away for the shot to meet no tank.
    Prepare(-3000, 9000);
    Load(WeaponType::Frostbite, 1);
    Fire(45, 0.4f);
    PlayShot();
    EXPECT_TRUE(GetMatch().weaponsOnTerrain.empty());
}

}
