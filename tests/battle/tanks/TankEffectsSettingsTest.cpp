/*
 * Spawns the particle effects of a tank and checks their parent, layer, drawing order and number,
 * then reads a tank setup from JSON and spawns effects through it. A bare object with a lid stands
 * in for the tank, so no match is needed. The caller owns the list of spawned effects, and passing
 * a list that is already filled keeps SpawnEffects from adding them again.
 */
#include "battle/tanks/TankEffectsSettings.h"

#include "engine/render/ParticleEffect.h"
#include "foundation/JsonConvert.h"
#include "foundation/kinds/EffectType.h"
#include "foundation/kinds/TankType.h"
#include "progress/ContentManager.h"
#include "tests/GameTest.h"
#include "unused/battle/TankSetup.h"

namespace GameFlow {
namespace {

/// A tank with one effect behind the lid of its hatch and another in front of the lid.
class TankEffectsSettingsTest : public GameTest {
protected:
    TankEffectsSettingsTest() {
        // Three entries but two effects: the entry of type None spawns nothing. The flag at the
        // end selects whether an effect is drawn in front of the lid.
        settings.tankDefaultEffectsSettings = {{EffectType::TankTigerSteamCycle, {lid}, false},
                                               {EffectType::None, {lid}, false},
                                               {EffectType::TankToxicSteam, {lid}, true}};
    }

    // Members are initialized in the order of their declaration. The lid and the settings are
    // attached to the tank, so it has to stay first.
    SceneObject& tank = game.GetRoot().AddChild("Tank");
    SceneObject& lid = tank.AddChild("Lid");
    TankEffectsSettings& settings = tank.Add<TankEffectsSettings>();
    const Layer layer{"Effects"};
    std::vector<Ref<SceneObject>> effects;
};

TEST_F(TankEffectsSettingsTest, EffectsAreDrawnBehindAndInFrontOfTheTank) {
    settings.SpawnEffects(layer, 10, false, &effects);
    std::vector<int> orders;
    for (const Ref<SceneObject>& effect : effects) {
        const auto& particles = *effect->FindInChildren<ParticleEffect>();
        EXPECT_EQ(effect->GetParent(), &lid);
        EXPECT_EQ(particles.GetOwner().layer, layer);
        orders.push_back(particles.order);
    }
    // The base order of 10 is used as it is for the effect behind the lid, and 10 + 5 = 15 for the
    // one in front.
    EXPECT_EQ(orders, (std::vector{10, 15}));
}

TEST_F(TankEffectsSettingsTest, OnlyWindowsGetTheEffectsMoreThanOnce) {
    settings.SpawnEffects(layer, 0, false, nullptr);
    EXPECT_EQ(lid.GetChildren().size(), 0u) << "Without a list nobody could end the effects.";
    for (int time = 0; time < 2; ++time)
        settings.SpawnEffects(layer, 0, false, &effects);
    EXPECT_EQ(effects.size(), 2u);
    // The same list again, but this path adds two more effects to the two it holds, which makes
    // four.
    tank.Add<GUITank>().CreateStaticEffects(layer, 0, &effects);
    EXPECT_EQ(effects.size(), 4u);
}

TEST_F(TankEffectsSettingsTest, ATankSetupIsReadFromJson) {
    auto setup = JsonConvert::DeserializeObject<TankSetup>(
        R"({"tankType": "T34", "enoughCardsForLevel": [{"Level": 1, "EnoughMoney": 80}]})");
    EXPECT_EQ(setup.GetNameTankForAnalytics(), ContentManager::GetNameTankForAnalytics(TankType::T34));
    EXPECT_EQ(setup.GetUpgradeInfoByLevel(1).EnoughMoney, 80);
    EXPECT_EQ(setup.GetUpgradeInfoByLevel(2).EnoughMoney, 0);
    // Without settings this call must neither spawn anything nor report an error. The two children
    // counted below come from the second call, which spawns even without a list.
    setup.CreateStaticEffects(layer, 0, nullptr);
    setup.tankDefaultEffectsSettings = settings;
    setup.CreateStaticEffects(layer, 0, nullptr);
    EXPECT_EQ(lid.GetChildren().size(), 2u);
    EXPECT_EQ(errors, Lines{});
}

}
}
