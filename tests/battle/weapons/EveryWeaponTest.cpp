#include "progress/CharacterManager.h"
#include "tests/battle/weapons/ShootingRange.h"

namespace GameFlow {
namespace {

class EveryWeaponTest : public ShootingRange, public testing::WithParamInterface<int> {};

TEST_P(EveryWeaponTest, EndsWhereverItIsFired) {
    for (const WeaponType weapon : ValuesOf<WeaponType>()) {
        if (weapon == WeaponType::None || !CharacterManager::HasWeapon(weapon))
            continue;
        for (const float angle : {0.0f, 45.0f, 90.0f})
            for (const float x : {-9500.0f, 0.0f, 9500.0f}) {
                Prepare(x, x > 0 ? -4000 : 4000);
                Load(weapon, GetParam());
                Fire(x > 0 ? 180 - angle : angle, 0.6f);
                EXPECT_TRUE(PlayShot()) << NameOf(weapon) << ", " << angle << " degrees, from " << x;
            }
    }
}

INSTANTIATE_TEST_SUITE_P(Level, EveryWeaponTest, testing::Values(1, 3, 6));

}
}
