/*
 * Checks that a shot with any weapon a character has comes to an end, and that it does so even
 * when parts of the weapon are gone. A shot follows a fixed order: Prepare places the tanks, Load
 * selects weapon and level, Fire launches, and PlayShot waits for the other team's turn.
 */
#include "battle/AutoReturnToPoolEffect.h"
#include "battle/terrain/TerrainManager.h"
#include "battle/weapons/base/Emission.h"
#include "battle/weapons/base/WeaponDamage.h"
#include "battle/weapons/base/WeaponEffect.h"
#include "battle/weapons/base/WeaponGeneral.h"
#include "progress/CharacterManager.h"
#include "tests/battle/weapons/ShootingRange.h"

namespace GameFlow {
namespace {

/// Fires each weapon flat, at 45 degrees and straight up, from the middle and from both ends of the ground.
class EveryWeaponTest : public ShootingRange, public testing::WithParamInterface<int> {
protected:
    EveryWeaponTest() : ShootingRange(Ground::AsInTheGame) {}

    void Try(WeaponType weapon, float angle, float x) {
        // The opponent stands 3000 units to the right, except for a shot from the right end, where
        // he stands at 0. The angle is mirrored to match: 45 degrees becomes 135.
        Prepare(x, x > 0 ? -3000 : 3000);
        Load(weapon, GetParam());
        Fire(x > 0 ? 180 - angle : angle, 0.45f);
        EXPECT_TRUE(PlayShot()) << NameOf(weapon) << ", " << angle << " degrees, from " << x;
    }
};

// A weapon differs little between the levels above 1, so each of these levels gets only a third of the shots.
TEST_P(EveryWeaponTest, EndsWhereverItIsFired) {
    constexpr std::array Angles = {0.0f, 45.0f, 90.0f};
    constexpr std::array Places = {-3000.0f, 0.0f, 3000.0f};
    std::size_t turn = 0;
    for (const WeaponType weapon : ValuesOf<WeaponType>()) {
        if (weapon == WeaponType::None || !CharacterManager::HasWeapon(weapon))
            continue;
        ++turn;
        // At level 1 all nine combinations are fired. At other levels each angle gets one place,
        // which moves on with every weapon: turn 1 at level 2 gives (0 + 1 + 2) % 3 = 0 for the
        // first angle, so it is fired from -3000.
        for (std::size_t i = 0; i < 3; ++i)
            for (std::size_t j = 0; j < 3; ++j)
                if (GetParam() == 1 || (i + turn + std::size_t(GetParam())) % 3 == j)
                    Try(weapon, Angles[i], Places[j]);
        Prepare(2600, -3000);
        Load(weapon, GetParam());
        Fire(70, 0.2f);
        EXPECT_TRUE(PlayShot()) << NameOf(weapon) << ", onto the very end";
    }
    // Gives the effects of the last shot time to go back to their pool before they are searched
    // for.
    Play(6);
    const SceneObject& effects = *TerrainManager::Instance().currentTerrain->effectsRoot;
    EXPECT_TRUE(effects.FindAllInChildren<AutoReturnToPoolEffect>().empty()) << "effects stay after a shot";
}

// Fires weapons without damage, pieces or effects, all of which a template may leave out.
class BareWeaponTest : public ShootingRange {
protected:
    template<typename Part>
    void Strip() {
        // A weapon can be held by the shooter, in flight, or queued to join the flight, so all
        // three lists are searched. Empty references are skipped.
        for (const auto& list :
             {GetShooter().weapons, GetMatch().GetWeapons(), GetMatch().GetWeaponsAddQueue()})
            for (const Ref<WeaponGeneral>& weapon : list)
                if (Part* part = weapon ? weapon->GetOwner().Find<Part>() : nullptr)
                    part->Destroy();
    }

    template<typename Part>
    void TryAll() {
        for (const WeaponType weapon : ValuesOf<WeaponType>()) {
            if (weapon == WeaponType::None || !CharacterManager::HasWeapon(weapon))
                continue;
            SCOPED_TRACE(NameOf(weapon));
            Prepare(-2000, 3000);
            Load(weapon, 6);
            Strip<Part>();
            Fire(60, 0.4f);
            // Strips again after each step, for up to 3 seconds, because projectiles that appear
            // during the flight bring their own parts.
            for (int i = 0; i < 150 && GetMatch().IsShooting(); ++i) {
                Play(0.02);
                Strip<Part>();
            }
            // Whatever still flies is told to end, so that PlayShot can succeed.
            for (const Ref<WeaponGeneral>& flying : std::vector(GetMatch().GetWeapons()))
                if (flying)
                    flying->SetNeedDestroy();
            EXPECT_TRUE(PlayShot());
        }
    }
};

TEST_F(BareWeaponTest, NeedsNoDamage) {
    TryAll<WeaponDamage>();
}

TEST_F(BareWeaponTest, NeedsNoPieces) {
    TryAll<Emission>();
}

TEST_F(BareWeaponTest, NeedsNoEffects) {
    TryAll<WeaponEffect>();
}

// The end of the range is exclusive, so the levels are 1 to 6.
INSTANTIATE_TEST_SUITE_P(Level, EveryWeaponTest, testing::Range(1, 7));

}
}
