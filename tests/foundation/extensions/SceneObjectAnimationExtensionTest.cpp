/*
 * Stops, starts, resets and speeds up the skeleton animation of a tank and looks at the pose to
 * see what happened. The calls get the tank while the animation sits on its child "Body", so they
 * have to reach children as well.
 */
#include "foundation/extensions/SceneObjectAnimationExtension.h"

#include "tests/GameTest.h"

namespace GameFlow {
namespace {

/// A test with a tank whose idle animation has been playing for a while.
class SceneObjectAnimationExtensionTest : public engine::GameTest {
protected:
    SceneObjectAnimationExtensionTest() {
        animation.SetSkeleton("dumpling");
        // Taken before the first step, so this is the pose at the start of the animation. The
        // members are ready by now, as they are initialized in the order of their declaration.
        firstPose = GetPose();
        Advance(20);
    }

    std::vector<engine::Vec2> GetPose() {
        std::vector<engine::Vec2> pose;
        for (const engine::SkeletonPart& part : animation.GetSkeleton().GetParts())
            pose.push_back(part.place * engine::Vec2{10, 10});
        return pose;
    }

    bool Moves() {
        const auto before = GetPose();
        // Asking whether the tank moves lets 10 steps pass, so each call changes the state for the
        // lines after it.
        Advance(10);
        return GetPose() != before;
    }

    engine::SceneObject& tank = game.GetRoot().AddChild("Tank");
    engine::SkeletonAnimation& animation = tank.AddChild("Body").Add<engine::SkeletonAnimation>();
    std::vector<engine::Vec2> firstPose;
};

TEST_F(SceneObjectAnimationExtensionTest, StoppedAnimationsCanStartAgain) {
    const auto switchOn = [](engine::SceneObject& object) {
        object.SetActive(false);
        object.SetActive(true);
    };
    using Start = std::function<void(engine::SceneObject&)>;
    // Each round stops the animation first, so each of the three ways has to start it on its own.
    for (const Start& start : std::vector<Start>{SceneObjectAnimationExtension::PlayFX,
                                                 SceneObjectAnimationExtension::ResetFX, switchOn}) {
        SceneObjectAnimationExtension::StopFX(tank, false);
        EXPECT_FALSE(Moves());
        start(tank);
        EXPECT_TRUE(Moves());
    }
}

TEST_F(SceneObjectAnimationExtensionTest, ResetAnimationsWaitAtTheirStartAndKeepTheirSpeed) {
    SceneObjectAnimationExtension::SpeedFX(tank, 2);
    // Without this the comparison after the reset would prove nothing.
    ASSERT_NE(GetPose(), firstPose);
    SceneObjectAnimationExtension::ResetAnimationToStart(tank);
    EXPECT_FALSE(Moves());
    EXPECT_EQ(GetPose(), firstPose);
    SceneObjectAnimationExtension::PlayFX(tank);
    EXPECT_TRUE(Moves());
    EXPECT_EQ(animation.speed, 2);
}

}
}
