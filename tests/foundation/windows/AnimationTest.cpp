/*
 * Plays window animations alone and in composites, sequences and loops, and reads the size of the
 * animated object after a number of frames. A frame lasts a tenth of a second here, so an object
 * that grows from 0 to 10 in one second gains 1 a frame, and its size tells how long the animation
 * has run. Audience counts the ends that a composite reports.
 */
#include "foundation/windows/animations/CompositeAnimation.h"
#include "foundation/windows/animations/FromToScaleAnimation.h"
#include "foundation/windows/animations/LoopedCompositeAnimation.h"
#include "tests/EngineTest.h"
#include "unused/animations/windows/RotationAnimation.h"
#include "unused/animations/windows/SequentialAnimation.h"

namespace GameFlow {
namespace {

/// A component that counts how often an animation has ended.
class Audience : public Component {
    FIELDS(Audience, Component)

public:
    void OnComplete() { ++count; }
    int count = 0;
};
COMPONENT(Audience)

class AnimationTest : public engine::EngineTest {
protected:
    /// Adds an animation that scales a new object from 0 to 10 at a constant speed.
    FromToScaleAnimation& AddGrowing(float seconds) {
        FromToScaleAnimation& animation = root.AddChild("Growing").Add<FromToScaleAnimation>();
        animation.targetTransform = root.AddChild("Thing");
        animation.startScale = 0;
        animation.targetSize = 10;
        animation.lenght = seconds;
        animation.type = GUI::Canvas::AnimationType::Linear;
        return animation;
    }
    static float GetSize(const ScaleAnimation& animation) {
        return animation.targetTransform->transform.GetScale().x;
    }

    Audience& audience = root.Add<Audience>();
};

TEST_F(AnimationTest, ACompositeEndsOnceWithItsLongestPart) {
    CompositeAnimation& composite = root.Add<CompositeAnimation>();
    FromToScaleAnimation& quick = AddGrowing(0.5f);
    FromToScaleAnimation& slow = AddGrowing(1);
    composite.animations = {quick, slow};
    composite.onCompleteCallback.Add(&audience, &Audience::OnComplete);
    composite.PlayAnimationAsync();
    // The second call must replace the first run, or the end would be counted twice.
    composite.PlayAnimationAsync();
    Advance(6);
    EXPECT_NEAR(GetSize(quick), 10, 0.01);
    // After 0.6 s the quick part of 0.5 s rests at 10 while the slow one is near 6, so the
    // composite has not ended yet.
    EXPECT_NEAR(GetSize(slow), 6, 1.1);
    EXPECT_EQ(audience.count, 0);
    Advance(6);
    EXPECT_EQ(audience.count, 1);

    composite.PlayAnimationAsync();
    Advance(4);
    // Stop leaves the size as it is and doesn't count as an end, so the counter stays at 1.
    composite.Stop();
    const float frozen = GetSize(slow);
    Advance(20);
    EXPECT_EQ(GetSize(slow), frozen);
    EXPECT_EQ(audience.count, 1);
}

// With isInsert the number of a part is its start time: the last part starts at 1 s, between
// frames 9 and 13, although the part listed before it has a 9. Without isInsert it has to wait for
// the parts before it, and starts between frames 24 and 28.
TEST_F(AnimationTest, PartsOfASequenceFollowEachOtherOrStartAtTheirTimes) {
    for (const bool isInsert : {false, true}) {
        SequentialAnimation& sequence = root.AddChild("Sequence").Add<SequentialAnimation>();
        FromToScaleAnimation& second = AddGrowing(1);
        FromToScaleAnimation& blind = AddGrowing(1);
        // An animation without a target must not keep the sequence from reaching the next part.
        blind.targetTransform = nullptr;
        sequence.parts = {{0.5f, {AddGrowing(1)}}, {9, {blind, AddGrowing(1)}}, {1, {second}}};
        sequence.isInsert = isInsert;
        sequence.PlayAnimationAsync();
        Advance(isInsert ? 9 : 24);
        EXPECT_EQ(GetSize(second), 0);
        Advance(4);
        EXPECT_GT(GetSize(second), 0);
    }
}

TEST_F(AnimationTest, AnAnimationInTwoCompositesObeysTheLastOne) {
    FromToScaleAnimation& growing = AddGrowing(1);
    CompositeAnimation& first = root.AddChild("First").Add<CompositeAnimation>();
    CompositeAnimation& second = root.AddChild("Second").Add<CompositeAnimation>();
    first.animations = second.animations = {growing};
    first.PlayAnimationAsync();
    Advance(9);
    // The second composite starts the animation anew: the 9 frames of the first run are lost, and
    // 5 new ones give the size 5.
    second.PlayAnimationAsync();
    Advance(5);
    EXPECT_NEAR(GetSize(growing), 5, 0.01);
}

TEST_F(AnimationTest, ALoopRepeatsUntilItsObjectIsInactive) {
    LoopedCompositeAnimation& loop = root.AddChild("Loop").Add<LoopedCompositeAnimation>();
    FromToScaleAnimation& growing = AddGrowing(1);
    loop.animations = {{growing, 0}};
    loop.delay = 1;
    loop.PlayAnimationAsync();
    // One second of growth and one of delay are over after about 20 frames, so frame 26 lies in
    // the second round. Without a repeat the size would still be 10.
    Advance(26);
    EXPECT_GT(GetSize(growing), 0);
    EXPECT_LT(GetSize(growing), 9) << "the second round has begun";
    loop.GetOwner().SetActive(false);
    const float frozen = GetSize(growing);
    Advance(10);
    EXPECT_EQ(GetSize(growing), frozen);
}

TEST_F(AnimationTest, ARotationTakesTwoSeconds) {
    RotationAnimation& spinning = root.Add<RotationAnimation>();
    spinning.targetTransform = root.AddChild("Key");
    spinning.PlayAnimationAsync();
    Advance(1 + 25);  // One frame more than the animation lasts, because a tween starts with the next frame.
    EXPECT_NEAR(spinning.targetTransform->transform.GetRotation(), 270, 19);
}

}
}
