/*
 * Checks when a GUIControl counts as shown or hidden and when it calls back. The fixture builds a
 * row with a tween of its own and a badge listed in its controlsData, so a Show or Hide of the row
 * runs both and ends with the slower one. Time moves in steps of a tenth of a second, so
 * Advance(9) stops just before a duration of one second is over. The last test drives a
 * GUIBounceControl in the same way.
 */
#include "tests/EngineTest.h"

#include "foundation/tweens/TweenPosition.h"
#include "legacy/toolkit/GUIBounceControl.h"

namespace GameFlow {

/// A part of the interface that records the calls of Show and Hide, each with its last argument.
class Listener : public GUIControl {
    FIELDS(Listener, GUIControl)

public:
    void Show(Callback onFinished, bool immediately, float delay, bool callInvokes) override {
        // The text tells the value of callInvokes apart, and the call still goes on to the base
        // class, so the control behaves as usual.
        seen += callInvokes ? "show " : "quiet show ";
        GUIControl::Show(std::move(onFinished), immediately, delay, callInvokes);
    }
    void Hide(Callback onFinished, bool immediately, float delay, bool callInvokes) override {
        seen += callInvokes ? "hide " : "quiet hide ";
        GUIControl::Hide(std::move(onFinished), immediately, delay, callInvokes);
    }
    std::string seen;
};
COMPONENT(Listener)

/// A row of controls slides in from the left within half a second, and the badge in the row a little later.
class GUIControlTest : public engine::EngineTest {
protected:
    GUIControlTest() {
        control.tweensData = {AddTween(control, 0.2f)};
        badge.tweensData = {AddTween(badge, 0)};
        ControlData inner;
        inner.control = badge;
        // This delay comes on top of the badge's own tween: 0.5 + 0 + 0.5 = 1 second, while the
        // row itself is done after 0.2 + 0.5 = 0.7.
        inner.showDelay = 0.5f;
        control.controlsData = {inner};
        light.SetActive(false);
        control.deactivateOnHideObjects = {light};
    }

    static TweenData AddTween(GUIControl& owner, float delay) {
        auto& tween = owner.GetOwner().Add<TweenPosition>();
        tween.duration = 0.5f;
        TweenData data;
        data.tween = tween;
        data.showDelay = delay;
        data.hideDelay = delay;
        data.hideDurationScale = 2;
        return data;
    }

    GUIControl& control = root.AddChild("Row").Add<GUIControl>();
    // Created below the object of the row, so control has to be declared before it.
    GUIControl& badge = control.GetOwner().AddChild("Badge").Add<GUIControl>();
    SceneObject& light = root.AddChild("Light");
    int callCount = 0;
    const GUIControl::Callback count = [this](GUIControl&) { ++callCount; };
};

TEST_F(GUIControlTest, CallsBackWhenAllAnimationsHaveEnded) {
    EXPECT_FLOAT_EQ(control.GetShowDuration(), 1);
    // Hiding doubles the tween's duration: the row needs 0.2 + 0.5 * 2 = 1.2 seconds and outlasts
    // the badge with 1.
    EXPECT_FLOAT_EQ(control.GetHideDuration(), 1.2f);
    control.Show(count);
    EXPECT_TRUE(light.IsActiveSelf());
    Advance(9);
    EXPECT_TRUE(control.IsAnimating()) << "The badge is on its way";
    EXPECT_EQ(callCount, 0);
    Advance(4);
    EXPECT_TRUE(control.IsShown());
    EXPECT_EQ(callCount, 1);

    control.Hide(count);
    EXPECT_TRUE(light.IsActiveSelf());
    Advance(15);
    EXPECT_TRUE(control.IsHidden());
    EXPECT_FALSE(light.IsActiveSelf());
    EXPECT_EQ(callCount, 2);
}

TEST_F(GUIControlTest, DoesNotWaitForExcludedParts) {
    badge.notUsedForScreenAnimatingCondition = true;
    control.Show(count);
    // After 0.9 seconds the row is done, at 0.7, and the badge is not, at 1.
    Advance(9);
    EXPECT_TRUE(control.IsShown());
    EXPECT_FALSE(badge.IsShown());
    EXPECT_EQ(callCount, 1);
}

TEST_F(GUIControlTest, AnInterruptedHideStillCallsBack) {
    control.ShowImmediately();
    EXPECT_TRUE(control.IsShown());
    control.Hide(count);
    Advance(3);
    // This Show has no callback, so the one call counted below belongs to the hide that it broke
    // off.
    control.Show();
    Advance(20);
    EXPECT_TRUE(control.IsShown());
    EXPECT_EQ(callCount, 1);
}

TEST_F(GUIControlTest, HasNoAnimationBelowAnInactiveObject) {
    SceneObject& window = root.AddChild("Window");
    control.GetOwner().SetParent(window);
    window.SetActive(false);
    control.Show(count);
    EXPECT_TRUE(control.IsShown());
    EXPECT_EQ(callCount, 0) << "A show that nobody sees tells nothing";
    control.Hide(count);
    EXPECT_TRUE(control.IsHidden());
    EXPECT_EQ(callCount, 1);
}

TEST_F(GUIControlTest, PassesTheLastArgumentToTheControlsInside) {
    auto& listener = badge.GetOwner().Add<Listener>();
    control.controlsData[0].control = listener;
    // The last argument is false here and left at its default below, which the listener has to
    // receive as true.
    control.Show({}, true, false);
    control.Hide({}, true, false);
    control.Show();
    control.Hide();
    EXPECT_EQ(listener.seen, "quiet show quiet hide show hide ");
}

TEST_F(GUIControlTest, WithoutTweensItIsHiddenAgainAtOnce) {
    GUIControl& empty = root.AddChild("Empty").Add<GUIControl>();
    empty.deactivateOnHideObjects = {light};
    empty.Show(count);
    // No time passes before this check: the callback comes within Show itself.
    EXPECT_EQ(callCount, 1);
    EXPECT_FALSE(light.IsActiveSelf());
}

TEST_F(GUIControlTest, BouncesNowAndThenAndRestsAfterAWhile) {
    auto& bouncing = root.AddChild("Gift").Add<GUIBounceControl>();
    bouncing.loopBounce = true;
    bouncing.duration = 0.95f;
    bouncing.middleDelay = 1;
    bouncing.bounceSessionTime = 2.5f;
    bouncing.bounceSessionDelay = 3;
    bouncing.Show();
    std::string seen;
    for (int second = 0; second < 10; ++second) {
        Advance(5);
        const float scale = bouncing.GetTransform().GetScale().x;
        // Looks at the middle of each second. A scale strictly between 0 and 1 means a bounce is
        // under way: at 0.5 and 2.5 seconds, and after the rest again at 7.5 and 9.5.
        seen += scale > 0 && scale < 1 ? '*' : '.';
        Advance(5);
    }
    EXPECT_EQ(seen, "*.*....*.*") << "The second bounce ends after the first 2.5 seconds";
    bouncing.Stop();
    Advance(60);
    EXPECT_FALSE(bouncing.IsBouncing());
    EXPECT_EQ(bouncing.GetTransform().GetScale().x, 1);
}

}
