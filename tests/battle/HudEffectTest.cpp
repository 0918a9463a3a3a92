/*
 * Drives the effect component of the battle window directly and checks the result by the names of
 * the visible child objects. Each test switches effects on or off, lets time advance so that fades
 * can finish, then compares the names with an earlier result or with an empty string, which means
 * that nothing is visible.
 */
#include "battle/WeaponOnTerrainType.h"
#include "ui/battle/HudEffect.h"

#include "foundation/audio/SoundManager.h"
#include "foundation/windows/UiManager.h"
#include "tests/GameTest.h"
#include "ui/battle/GameWindow.h"

namespace GameFlow {
namespace {

/// Tests the flames, the ice and the shield that the battle window can show, without a battle.
class HudEffectTest : public engine::GameTest {
protected:
    /// Waits until earlier effects have faded. Returns those that are still visible in a part of the window.
    std::string GetShown(const char* place) {
        Advance(90);
        std::string names;
        // Names are joined in child order, so a second visible copy of an effect would change the
        // string too.
        for (const auto& effect : window.GetOwner().FindChild(place)->GetChildren())
            if (effect->IsActiveSelf())
                names += effect->name;
        return names;
    }

    GameWindow& window = UiManager::Instance().Get<GameWindow>();
    // Initialized from window, so it must stay declared after it.
    HudEffect& effects = *window.GetOwner().Find<HudEffect>();
};

TEST_F(HudEffectTest, TheStrongestEffectHidesTheOthers) {
    using enum WeaponOnTerrainType;
    const auto set = [&](WeaponOnTerrainType type, bool isActive) {
        effects.SetEffectForWeaponOnTerrainType(type, isActive);
        return GetShown("Edge");
    };
    const std::string acid = set(Acid, true);
    const std::string radiation = set(Radiation, true);
    EXPECT_NE(acid, "");
    EXPECT_NE(radiation, acid);
    // Acid reported again while radiation is shown must not take over.
    EXPECT_EQ(set(Acid, true), radiation);
    const std::string ice = set(Ice, true);
    EXPECT_NE(ice, radiation);
    EXPECT_EQ(set(Flame, true), ice);
    EXPECT_EQ(set(Flame, false), ice);
    // Acid and radiation were never switched off here, yet nothing returns once ice ends: a
    // stronger effect discards the weaker ones instead of covering them for a while.
    EXPECT_EQ(set(Ice, false), "");

    const SoundManager& sounds = SoundManager::Instance();
    set(Radiation, true);
    EXPECT_TRUE(sounds.IsPlaying("TankMove_GEIGER"));
    set(Radiation, false);
    EXPECT_FALSE(sounds.IsPlaying("TankMove_GEIGER"));
}

// The match reports the zone and the shield in each physics step.
TEST_F(HudEffectTest, ARepairZoneAndAShieldAreShownOnceAndAgain) {
    const auto set = [&](bool isActive) {
        effects.SetEffectForHillOnTerrainType(WeaponOnTerrainType::RepairZone, isActive);
        effects.SetActiveUpperCornerEffectWithType(UpperCornerEffectType::ShieldBarrier, isActive);
    };
    set(true);
    const std::string shown = GetShown("Edge");
    EXPECT_NE(shown, "");
    set(true);
    // Repeating true without a false in between must neither add a copy nor hide the effect.
    EXPECT_EQ(GetShown("Edge"), shown);
    set(false);
    EXPECT_EQ(GetShown("Edge"), "");
    set(true);
    EXPECT_EQ(GetShown("Edge"), shown);
}

TEST_F(HudEffectTest, TheStickShowsOnlyIce) {
    constexpr auto Place = "Safe/Controls/Drive/Stick/Ice";
    effects.SetActiveMoveControlEffectWithType(WeaponOnTerrainType::Ice, true);
    effects.SetActiveMoveControlEffectWithType(WeaponOnTerrainType::Acid, true);
    EXPECT_NE(GetShown(Place), "");
    // Acid is still switched on at this point, so the empty result also shows that it keeps
    // nothing visible under this node.
    effects.SetActiveMoveControlEffectWithType(WeaponOnTerrainType::Ice, false);
    EXPECT_EQ(GetShown(Place), "");
}

}
}
