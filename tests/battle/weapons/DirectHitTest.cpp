#include "battle/weapons/flight/CollisionInfo.h"
#include "battle/weapons/flight/MovementsPhysics.h"
#include "progress/CharacterManager.h"
#include "tests/battle/weapons/ShootingRange.h"

namespace GameFlow {
namespace {

/// Fires shots and notices whether the target is the first thing that the projectile touches.
class DirectHitTest : public ShootingRange {
protected:
    DirectHitTest() {
        Flatten();
        MovementsPhysics::OnCollisionStart.Add(this, [this](const CollisionInfo& collision, SceneObject&) {
            if (!std::exchange(_hasMet, true))
                _isDirect = collision.tank == &GetTarget();
        });
    }
    ~DirectHitTest() override { MovementsPhysics::OnCollisionStart.RemoveAll(this); }

    /// Fires a shot and returns its damage, or nothing if the projectile has touched something else first.
    std::optional<int> Hit(WeaponType weapon, const Aim& aim) {
        _hasMet = _isDirect = false;
        const int damage = Shoot(weapon, aim);
        return _isDirect ? std::optional(damage) : std::nullopt;
    }

private:
    bool _hasMet = false;
    bool _isDirect = false;
};

// The shots come from above and from the side, at both halves of the tank, on a plain and beside a crater.
TEST_F(DirectHitTest, EveryDirectHitDoesDamage) {
    constexpr std::array Harmless = {WeaponType::None, WeaponType::SmokeScreen, WeaponType::RepairZone,
                                     WeaponType::ShieldBarrier, WeaponType::DefensiveProtocol};
    // Weapons that don't do their damage where their projectile hits.
    constexpr std::array Elsewhere = {WeaponType::Armagedon, WeaponType::Irradiation};
    int hits = 0;
    for (const WeaponType weapon : ValuesOf<WeaponType>()) {
        if (std::ranges::count(Harmless, weapon) || std::ranges::count(Elsewhere, weapon) ||
            !CharacterManager::HasWeapon(weapon))
            continue;
        for (const Aim& aim : {Aim{.miss = -140},
                               {.miss = -40},
                               {.angle = 75, .miss = -120},
                               {.angle = 75},
                               {.angle = 75, .miss = 120},
                               {.angle = 75, .crater = 350}})
            if (const std::optional<int> damage = Hit(weapon, aim)) {
                ++hits;
                EXPECT_GT(*damage, 0) << NameOf(weapon) << ", " << aim.angle << " degrees, " << aim.miss
                                      << (aim.crater > 0 ? ", at a crater" : "");
            }
    }
    EXPECT_GT(hits, 300);
}

}
}
