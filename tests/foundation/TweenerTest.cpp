/*
 * Checks tweens, components that lead a value from a begin state to an end state over several
 * frames. What all tweens share is tested with a TweenPosition on the object "Star": a test starts
 * it towards one end, Play advances the frames and returns x after each, and count adds up the
 * callbacks. The last tests turn to other kinds, such as colour, scale and camera size. With the
 * default duration of one second, x equals the time passed in seconds.
 */
#include "tests/EngineTest.h"

#include "engine/render/Camera.h"
#include "engine/render/ParticleEffect.h"
#include "foundation/tweens/TweenColor.h"
#include "foundation/tweens/TweenPosition.h"
#include "foundation/tweens/TweenRotation.h"
#include "foundation/tweens/TweenScale.h"
#include "foundation/tweens/TweenSpriteScale.h"
#include "foundation/tweens/TweenTransform.h"
#include "unused/animations/tweens/TweenCameraHeight.h"
#include "unused/animations/tweens/TweenCameraSize.h"
#include "unused/animations/tweens/TweenFOV.h"
#include "unused/animations/tweens/TweenMaterialTransparency.h"
#include "unused/animations/tweens/TweenParticleSystemStartSize.h"

namespace GameFlow {

/// Moves an object by one unit a second, and notes its position after each frame.
class TweenerTest : public engine::EngineTest {
protected:
    TweenerTest() { tween.endPosition = {1, 0, 0}; }

    float GetX() const { return object.transform.GetPosition().x; }

    std::vector<float> Play(int frames, double seconds) {
        std::vector<float> way;
        for (int frame = 0; frame < frames; ++frame) {
            Advance(1, seconds);
            // Rounds to hundredths, so that sums of small steps can be compared with plain
            // numbers.
            way.push_back(std::round(GetX() * 100) / 100);
        }
        return way;
    }

    SceneObject& object = root.AddChild("Star");
    TweenPosition& tween = object.Add<TweenPosition>();
    int callCount = 0;
    const TweenCallback count = [this](ITweener&) { ++callCount; };
};

using Way = std::vector<float>;

TEST_F(TweenerTest, EndsInTheFrameAfterTheLastStateAlsoWhileTheGameIsPaused) {
    // Stops the game's time. The tween has to move all the same, because it runs in real time.
    Time::SetScale(0);
    // A way of 4 units makes each frame of 0.25 seconds a whole step.
    tween.endPosition.x = 4;
    Advance(1, 0.25);
    EXPECT_EQ(GetX(), 0) << "the tween waits until it is started";

    tween.SetEndState(0, count);
    EXPECT_EQ(Play(4, 0.25), (Way{1, 2, 3, 4}));
    // The object has arrived, but the tween ends only in a later frame, so that the last state is
    // shown before the callback comes.
    EXPECT_TRUE(tween.IsRun());
    EXPECT_FALSE(tween.IsEndStateSet());
    EXPECT_EQ(callCount, 0);

    Advance(3, 0.25);
    EXPECT_TRUE(tween.IsEndStateSet());
    EXPECT_EQ(callCount, 1);
}

TEST_F(TweenerTest, OnAnInactiveObjectEverythingHappensAtOnce) {
    object.SetActive(false);
    // No frames reach an inactive object, so even the delay of five seconds is skipped and the
    // callback comes within this call.
    tween.SetEndState(5, count);
    EXPECT_EQ(GetX(), 1);
    EXPECT_EQ(callCount, 1);
    tween.SetBeginState();
    EXPECT_EQ(GetX(), 0);
    // The callback belonged to the call before and isn't used again.
    EXPECT_EQ(callCount, 1);
    object.SetActive(true);
    EXPECT_TRUE(tween.IsBeginStateSet());
}

TEST_F(TweenerTest, GoesBackFromItsPresentStateAfterTheDelay) {
    tween.SetEndState(0, count);
    EXPECT_EQ(Play(3, 0.2), (Way{0.2f, 0.4f, 0.6f}));
    // The way back starts at 0.6, not at the end. The delay of 0.4 seconds takes two frames, in
    // which x stays the same.
    tween.SetBeginState(0.4f);
    EXPECT_EQ(Play(4, 0.2), (Way{0.6f, 0.6f, 0.4f, 0.2f}));
    Advance(2, 0.2);
    EXPECT_TRUE(tween.IsBeginStateSet());
    EXPECT_EQ(callCount, 0) << "the second call replaces the first callback";
}

TEST_F(TweenerTest, ACallbackMayStartTheTweenAgain) {
    // The callback starts the way back while the tween is finishing. The new start and its
    // callback must not be wiped out when the finish goes on.
    tween.SetEndState(0, [this](ITweener& finished) {
        ++callCount;
        finished.SetBeginState(0, count);
    });
    // Thirty frames are enough for both ways, each of which takes ten frames and a little for its
    // end.
    Advance(30);
    EXPECT_EQ(callCount, 2);
    EXPECT_TRUE(tween.IsBeginStateSet());
}

TEST_F(TweenerTest, StartsAnewOnlyAfterAReset) {
    tween.SetEndState();
    Advance(12);
    // Has no effect, as the tween is already at its end.
    tween.Play();
    Advance(1);
    EXPECT_TRUE(tween.IsEndStateSet());
    tween.ResetTween();
    tween.Play();
    EXPECT_EQ(Play(2, 0.1), (Way{0.1f, 0.2f}));
}

TEST_F(TweenerTest, StylesDecideWhatHappensAtTheEnd) {
    struct Case {
        Tweener::Style style;
        bool isForward;
        Way way;
    };
    // A loop jumps to the other end and moves on in the same frame, so 0.25 follows 1 directly.
    // PingPong turns round instead, and 0.75 follows. The backward cases mirror this.
    for (const auto& [style, isForward, way] :
         {Case{Tweener::Style::Loop, true, {0.25f, 0.5f, 0.75f, 1, 0.25f, 0.5f}},
          Case{Tweener::Style::Loop, false, {0.75f, 0.5f, 0.25f, 0, 0.75f, 0.5f}},
          Case{Tweener::Style::PingPong, true, {0.25f, 0.5f, 0.75f, 1, 0.75f, 0.5f, 0.25f, 0, 0.25f}},
          Case{Tweener::Style::PingPong, false, {0.75f, 0.5f, 0.25f, 0, 0.25f, 0.5f, 0.75f, 1, 0.75f}}}) {
        tween.style = style;
        // Comes before the reset, which then puts a backward tween at x = 1, so that its first
        // frame gives 0.75.
        tween.SetReversed(!isForward);
        tween.ResetTween();
        tween.Play(isForward);
        EXPECT_EQ(Play(int(way.size()), 0.25), way) << NameOf(style);
        EXPECT_TRUE(tween.IsRun());
    }
}

TEST_F(TweenerTest, WithoutADurationEndsInOneFrame) {
    // A negative duration counts like zero.
    for (const float duration : {0.0f, -1.0f}) {
        tween.duration = duration;
        tween.ResetTween();
        tween.SetEndState();
        Advance(1);
        EXPECT_TRUE(tween.IsEndStateSet());
        EXPECT_EQ(GetX(), 1);
    }
}

TEST_F(TweenerTest, TimedCallbacksAreOnlyCalledForwards) {
    std::string calls;
    // The key "b" is added twice but is called only once, and "a" at time 0 not at all. "c" at the
    // very end still comes before the callback for the end.
    for (const auto& [key, time] : {std::pair{"a", 0.0f}, {"b", 0.55f}, {"b", 0.7f}, {"c", 1.0f}, {"", 0.5f}})
        tween.AddTimedCallback(
            key, time, [&calls, key = key](ITweener&) { calls += key; });
    tween.SetEndState(0, [&](ITweener&) { calls += "!"; });
    Advance(12);
    EXPECT_EQ(calls, "bc!");
    tween.SetBeginState();
    Advance(12);
    EXPECT_EQ(calls, "bc!");

    const TweenCallback more = [&](ITweener&) { calls += "d"; };
    tween.SetTimedCallback(0.35f, more);
    tween.AddTimedCallback(Tweener::DefaultKey, 0.25f, more);
    tween.SetTimedCallback(0.35f, more);
    // The timed callbacks stay for later runs, so "b" and "c" come again. The "!" doesn't, because
    // this call gives no callback for the end.
    tween.SetEndState();
    Advance(12);
    EXPECT_EQ(calls, "bc!ddbc") << "SetTimedCallback needs an earlier callback";
}

TEST_F(TweenerTest, EasesSoftlyOrSteeply) {
    struct Case {
        Tweener::Method method;
        float share;
        float steep;
        float soft;
    };
    // The soft values follow sine curves and the steep ones bend them further. For EaseIn at 0.5,
    // soft is 1 - sin(45 degrees) = 0.292893, and steep is its square, 0.085786. EaseOut mirrors
    // this: 1 - 0.085786 = 0.914214. For EaseInOut at 0.25, soft is 0.25 - 1 / (2 * pi) =
    // 0.090845.
    for (const auto& [method, share, steep, soft] :
         {Case{Tweener::Method::Linear, 0.5f, 0.5f, 0.5f},
          {Tweener::Method::EaseIn, 0.5f, 0.085786f, 0.292893f},
          {Tweener::Method::EaseOut, 0.5f, 0.914214f, 0.707107f},
          {Tweener::Method::EaseInOut, 0.25f, 0.016506f, 0.090845f},
          {Tweener::Method::EaseInOut, 0.75f, 0.983494f, 0.909155f}}) {
        tween.method = method;
        for (const bool isSteep : {true, false}) {
            tween.steeperCurves = isSteep;
            tween.SetReversed(false);
            tween.ResetTween();
            tween.Play();
            Advance(1, share / 4);
            // Four frames of a quarter each add up to share, since the duration is one second.
            Advance(3, share / 4);
            EXPECT_NEAR(GetX(), isSteep ? steep : soft, 1e-5) << NameOf(method);
        }
    }
    tween.method = Tweener::Method::Linear;
    tween.useCurve = true;
    // The last key has the value 3 at time 1, so x goes to three times the end position.
    tween.animationCurve = {{0, 0, 0, 0}, {1, 3, 0, 0}};
    tween.SetEndStateImmediately();
    EXPECT_EQ(GetX(), 3) << "a curve may lead beyond the end";
}

TEST_F(TweenerTest, CallsTheMethodInTheTemplate) {
    auto& next = object.Add<TweenRotation>();
    next.endRotation = 90;
    // The second tween is started by the name of its method, as set in a template, once the first
    // has finished.
    tween.invokeWhenFinished.script = next;
    tween.invokeWhenFinished.method = "SetEndState";
    tween.SetEndState();
    Advance(11);
    // The rotation waits for the whole move, and then needs twelve frames of its own.
    EXPECT_EQ(object.transform.GetRotation(), 0);
    Advance(12);
    EXPECT_EQ(object.transform.GetRotation(), 90);

    tween.invokeWhenFinished.method = "SetBeginStateImmediately";
    // The method is also called when the tween finishes at its begin state.
    tween.SetBeginState();
    Advance(12);
    EXPECT_EQ(object.transform.GetRotation(), 0);
    tween.invokeWhenFinished.method = "SetEndstate";
    tween.SetEndState();
    Advance(12);
    ASSERT_EQ(errors.size(), 1u) << "the method is misspelt";
    EXPECT_NE(errors[0].find("has no SetEndstate"), std::string::npos) << errors[0];
}

TEST_F(TweenerTest, LogsAnErrorIfTheComponentToChangeIsMissing) {
    SceneObject& empty = root.AddChild("Empty");
    // The object has no camera, material or particles. Each tween logs one error instead of
    // failing, which makes four.
    Tweener::InitGO<TweenCameraSize>(empty, 1).Play();
    Tweener::InitGO<TweenCameraHeight>(empty, 1).Play();
    Tweener::InitGO<TweenMaterialTransparency>(empty, 1).Play();
    Tweener::InitGO<TweenParticleSystemStartSize>(empty, 1).Play();
    Advance(1);
    EXPECT_EQ(errors.size(), 4u);
}

TEST_F(TweenerTest, StaticFunctionsStartFromThePresentState) {
    object.transform.SetPosition({2, 0, 5});
    object.transform.SetRotation(300);
    object.transform.SetScale({2, 2, 3});
    auto& sprite = object.Add<Sprite>();
    sprite.color = Color::Hex(0xFF0000);

    // Uses the tween that the object already has instead of adding a second one.
    EXPECT_EQ(&TweenPosition::SetPosition(object, {4, 0, 5}, 0.4f), &tween);
    TweenRotation::SetRotation(object, 20, 0.4f);
    TweenScale::SetScale(object, {4, 1}, 0.4f);
    TweenColor::SetColor(object, Color::Hex(0x0000FF, 0), 0.4f).useChanelMask = {false, false, false, true};
    // Two frames of 0.1 seconds are half of 0.4, so each value below lies midway between its start
    // and its goal.
    Advance(2);
    EXPECT_EQ(object.transform.GetPosition(), (Vec3{3, 0, 5}));
    // Midway between 300 and 20 is 160. The shorter way through 360 would give 340.
    EXPECT_NEAR(object.transform.GetRotation(), 160, 1e-3) << "not in the shorter direction";
    // The goal has only x and y, so z keeps its 3.
    EXPECT_EQ(object.transform.GetScale(), (Vec3{3, 1.5f, 3}));
    EXPECT_EQ(sprite.color, Color::Hex(0xFF0000, 0.5f)) << "only alpha changes";
}

TEST_F(TweenerTest, MovesToAnotherObjectAndSlowsDown) {
    SceneObject& goal = root.AddChild("Goal");
    goal.transform.SetPosition({1, 0, 7});
    TweenTransform::SetTransform(object, goal, 1).ignoreZ = true;
    // Each frame goes on from where the object is now, by the share of time passed: 0.25, then
    // 0.25 + 0.75 * 0.5 = 0.625, then 0.625 + 0.375 * 0.75 = 0.906. So the steps get smaller near
    // the goal.
    EXPECT_EQ(Play(3, 0.25), (Way{0.25f, 0.63f, 0.91f}));
    EXPECT_EQ(object.transform.GetPosition().z, 0);
}

TEST_F(TweenerTest, ScalesAPictureOnAnotherObject) {
    auto& grow = root.AddChild("Gardener").Add<TweenSpriteScale>();
    // The tween changes the object of this sprite, not the one it sits on itself.
    grow.sprite = object.Add<Sprite>();
    grow.endScale = {2, 3};
    grow.SetEndStateImmediately();
    EXPECT_EQ(object.transform.GetScale(), Vec3(2, 3, 1));
}

TEST_F(TweenerTest, ChangesTheSizeOfCamerasAndParticles) {
    auto& camera = object.Add<Camera>();
    auto& zoom = object.Add<TweenCameraSize>();
    zoom.endSize = 1080;
    zoom.SetEndStateImmediately();
    // The size is half the height, so 1080 gives 2160, and the width follows at 16:9.
    EXPECT_EQ(camera.height, 2160);
    EXPECT_EQ(camera.width, 3840);

    auto& lens = object.Add<TweenFOV>();
    int updateCount = 0;
    lens.OnFovUpdate.Add(this, [&] { ++updateCount; });
    lens.endFOV = 90;
    lens.SetEndState();
    Advance(4, 0.5);
    // The height grows with the tangent of half the angle. 1080 * sqrt(3), about 1871, fits a view
    // that is 1080 high at 60 degrees: tan(45 degrees) / tan(30 degrees) = sqrt(3).
    EXPECT_NEAR(camera.height, 1080 * std::sqrt(3), 1);
    EXPECT_EQ(updateCount, 4);

    auto& effect = object.Add<ParticleEffect>();
    auto& size = object.Add<TweenParticleSystemStartSize>();
    size.endSize = 3;
    size.SetEndStateImmediately();
    EXPECT_EQ(effect.scales.from, 3);
}

}
