/*
 * Checks animations that a composite starts at set times, both played over several frames and set
 * at once to their first or last value. Where several of them change the same object, the value
 * left on it tells which one had the last word. A frame lasts a tenth of a second, so a length of
 * 0.4 s takes 4 frames.
 */
#include "tests/EngineTest.h"
#include "ui/menu/map/animations/CompositeAnimation.h"
#include "ui/menu/map/animations/ScaleAnimation.h"
#include "unused/animations/states/ArrayScaleAnimation.h"
#include "unused/animations/states/ColorAnimations.h"
#include "unused/animations/states/DirectionMovementAnimation.h"

namespace GameFlow {

class StateAnimationTest : public engine::EngineTest {
protected:
    /// Adds an animation that scales the object "thing" from one size to another.
    StateAnimations::Scale::ScaleAnimation& AddGrowing(float from, float to) {
        auto& animation = root.AddChild("Growing").Add<StateAnimations::Scale::ScaleAnimation>();
        animation.target = thing;
        animation.SetFrom(from);
        animation.SetTo(to);
        return animation;
    }
    float GetSize() const { return thing.transform.GetScale().x; }

    SceneObject& thing = root.AddChild("Thing");
    StateAnimations::Base::CompositeAnimation& composite =
        root.Add<StateAnimations::Base::CompositeAnimation>();
};

TEST_F(StateAnimationTest, TheFirstAnimationDecidesTheStartAndTheLastOneTheFinish) {
    // All three animations scale the same object. The finish must leave the 4 of the last one and
    // the start the 1 of the first one, not a 2 or 3 from the others.
    composite.parts = {{0, {AddGrowing(1, 2), AddGrowing(2, 3)}}, {0.5f, {AddGrowing(3, 4)}}};
    composite.PlayFinishAnimationImmediately();
    EXPECT_EQ(GetSize(), 4);
    composite.PlayStartAnimationImmediately();
    EXPECT_EQ(GetSize(), 1);
}

TEST_F(StateAnimationTest, ReturnsTheSecondsUntilItsEnd) {
    EXPECT_EQ(composite.GetAnimationLenght(), 0);
    auto& slow = AddGrowing(1, 2);
    slow.length = 2;
    // The end is the latest sum of start and length, here 0.5 + 2 = 2.5 for the slow animation.
    // Without parts the result is 0.
    composite.parts = {{0, {AddGrowing(1, 2)}}, {0.5f, {AddGrowing(1, 2), slow}}};
    EXPECT_EQ(composite.GetAnimationLenght(), 2.5f);
}

TEST_F(StateAnimationTest, MovesInADirectionFromItsPresentPlace) {
    auto& moving = thing.Add<StateAnimations::Move::DirectionMovementAnimation>();
    moving.target = thing;
    moving.playFromCurrentValue = true;
    moving.length = 2;
    // Only the direction of this vector counts: (3, 4) has the length 5 and becomes (0.6, 0.8). At
    // speed 10 for 2 s the object moves by (12, 16), from (5, 0) to (17, 16).
    moving.SetTo({3, 4, 0});
    moving.SetSpeed(10);
    // The place changes after the animation was set up, so it has to be read when the animation
    // starts.
    thing.transform.SetPosition({5, 0, 0});
    moving.PlayAnimationAsync();
    Advance(22);
    EXPECT_NEAR(thing.transform.GetPosition().x, 17, 1e-3);
    EXPECT_NEAR(thing.transform.GetPosition().y, 16, 1e-3);
}

TEST_F(StateAnimationTest, ChangesColorsFromThePresentOneAndSeveralSizesTogether) {
    Sprite& sprite = thing.Add<Sprite>();
    sprite.color = Color::Hex(0x640000);
    auto& coloring = thing.Add<StateAnimations::Color::ColorAnimations>();
    coloring.target = sprite;
    coloring.to = Color::Hex(0xC80000);
    coloring.ease = Linear;
    auto& growing = thing.Add<StateAnimations::Scale::ArrayScaleAnimation>();
    SceneObject& other = root.AddChild("Other");
    growing.target = {thing, other};
    growing.to = 2;
    composite.parts = {{0, {coloring, growing}}};
    coloring.length = growing.length = 0.4f;
    composite.PlayAnimationAsync();
    Advance(2);
    // Two of four frames are half the way: red goes from 0x64 = 100 to 0xC8 = 200, and is now 150
    // = 0x96.
    EXPECT_EQ(sprite.color, Color::Hex(0x960000));
    EXPECT_GT(GetSize(), 0);
    EXPECT_EQ(other.transform.GetScale(), thing.transform.GetScale());
}

}
