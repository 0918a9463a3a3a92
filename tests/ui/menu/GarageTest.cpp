/*
 * Checks how the garage chooses, shows, animates and lights its tanks. The fixture looks up the
 * garage background once and makes it visible. The tests then change the selection, call the tank
 * directly or send an event, let time pass, and read the animation on track 0, the place of a bone
 * or the number of particle effects. Where an animation has to end first, time must pass between
 * the call and its check.
 */
#include "battle/EffectManager.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/audio/AudioManager.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/TankType.h"
#include "gameflow/GameManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "progress/GUITank.h"
#include "tests/GameTest.h"
#include "ui/menu/garage/GarageBackground.h"
#include "ui/menu/garage/GarageTank.h"
#include "ui/menu/VXWrapper.h"

namespace GameFlow {
namespace {

class GarageTest : public GameTest {
protected:
    GarageTest() { garage.ChangeVisibilityBackground(true); }

    /// Lets some seconds go by without drawing anything.
    void Pass(int seconds) {
        // One second is ten steps of 0.1, so Pass(3) advances the loop 30 times and animations
        // move on gradually instead of in one jump.
        for (int step = 0; step < seconds * 10; ++step)
            game.loop.Advance(0.1);
    }

    static std::string GetAnimation(const GarageTank& tank) {
        return tank.tankAnimation->GetSkeleton().GetTrack(0).GetAnimation()->name;
    }
    static std::size_t CountEffects(const GarageTank& tank) {
        return tank.GetOwner().FindAllInChildren<ParticleEffect>().size();
    }

    GarageBackground& garage = *LevelManager::Instance().GetGarageBackground()->Find<GarageBackground>();
};

TEST_F(GarageTest, OnlyTheSelectedTankIsShownAndFiresWhenTouched) {
    // Kept before the selection changes, because GetGarageTank returns the tank of the current
    // selection afterwards.
    const Ref<GarageTank> first = garage.GetGarageTank();
    EXPECT_EQ(first->CachedTankType(), VXWrapper::GetSelectedTank().type);
    garage.ChangeSelectedTank(TankType::Tiger);
    GarageTank& tiger = garage.GetGarageTank();
    Advance(2);
    EXPECT_EQ(tiger.CachedTankType(), TankType::Tiger);
    EXPECT_FALSE(first->IsActive());
    EXPECT_NE(GetAnimation(tiger), "tank_in") << "the tank doesn't drive in";

    EventsDispatcher::Instance().TankColliderClick();
    EXPECT_EQ(GetAnimation(tiger), "attack");
    EXPECT_NE(GetAnimation(*first), "attack");
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GarageTest, ANewTankWaitsAndGetsItsEffectsAfterDrivingIn) {
    GarageTank& tank = garage.GetGarageTank();
    const auto getPlace = [&skeleton = tank.tankAnimation->GetSkeleton()] {
        // The matrix of the bone applied to the zero vector gives the origin of the hull. The
        // skeleton is captured by reference, so a later call reads the pose of that moment.
        return (skeleton.GetPlace(*skeleton.GetData().FindBone("hull")) * Vec2{}).x;
    };
    Pass(5);
    const float place = getPlace();
    tank.InitTankOnGetWeaponPopup(tank.CachedTankType());
    EXPECT_GT(std::abs(getPlace() - place), 100);
    tank.ClearTankEffects();
    // Three seconds alone must not bring the tank in. It waits until StartAnimationGetWeapon is
    // called.
    Pass(3);
    EXPECT_TRUE(tank.IsTankAnimationStopped());
    tank.IsNeedEnableEffectsOnUpgrade = true;
    tank.StartAnimationGetWeapon();
    EXPECT_EQ(GetAnimation(tank), "tank_in");
    Pass(5);
    EXPECT_NEAR(getPlace(), place, 10);
    EXPECT_FALSE(tank.IsNeedEnableEffectsOnUpgrade);

    garage.MainMenuScreen_OnIsHideTanks(true);
    EXPECT_FALSE(tank.IsActive());
    garage.MainMenuScreen_OnIsHideTanks(false);
    EXPECT_TRUE(tank.IsActive());
    garage.MainMenuScreen_OnPlayButtonClick(LevelType::Multiplayer);
    // Only a story level makes the tank drive out, so the multiplayer click comes first, while
    // "tank_out" has not been played yet.
    EXPECT_NE(GetAnimation(tank), "tank_out");
    garage.MainMenuScreen_OnPlayButtonClick(LevelType::StoryLevel);
    EXPECT_EQ(GetAnimation(tank), "tank_out");
}

TEST_F(GarageTest, EveryTankPlaysAllItsAnimations) {
    for (const Template<GUITank>& info : ContentManager::Instance().allTanks) {
        garage.ChangeSelectedTank(info->type);
        GarageTank& tank = garage.GetGarageTank();
        tank.idleAnimationSettings = {{"joke"}};
        tank.Choose(false);
        Pass(5);
        tank.Attack();
        Pass(1);
        tank.HideTank();
        Advance(1);
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GarageTest, LightsBurnAsLongAsTheTankIsShown) {
    GarageTank& tank = garage.GetGarageTank();
    Pass(3);
    const std::size_t lights = CountEffects(tank);
    EXPECT_GT(lights, 0);
    garage.ChangeSelectedTank(TankType::Tiger);
    // The tank is left and chosen again with no time in between, so effects that survived the
    // first showing would add to the new ones.
    garage.ChangeSelectedTank(TankType::Abrams);
    Pass(3);
    EXPECT_EQ(CountEffects(tank), lights) << "the lights are not doubled";
}

}
}
