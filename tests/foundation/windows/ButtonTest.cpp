/*
 * Presses buttons by calling their touch methods directly, and counts the events they raise in a
 * Counter component. A tap is a press, one frame and a release, and a frame here is a sixtieth of
 * a second. Time matters, because a click soon after another one may be ignored, even on a
 * different button.
 */
#include "foundation/windows/buttons/AdvancedButton.h"
#include "foundation/windows/buttons/CloseWidgetButton.h"
#include "foundation/windows/buttons/NormalButton.h"
#include "foundation/windows/buttons/UIButtonWithProgressBar.h"
#include "foundation/windows/Popup.h"
#include "tests/GameTest.h"
#include "ui/legacy/menu/UniversalButton.h"

namespace GameFlow {
namespace {

/// A component that counts the events of a button.
class Counter : public Component {
    FIELDS(Counter, Component)

public:
    void OnClick() { ++clicks; }
    void OnDown() { ++downs; }
    int clicks = 0;
    int downs = 0;
};
COMPONENT(Counter)

class ButtonTest : public GameTest {
protected:
    template<typename T>
    T& AddButton() {
        T& button = game.GetRoot().AddChild("Button").Add<T>();
        // Button types without an onClick member can be added too, but nothing is counted for
        // them.
        if constexpr (requires { button.onClick; })
            button.onClick.Add(&counter, &Counter::OnClick);
        return button;
    }

    void Tap(Touchable& button) {
        button.OnPress({});
        Advance(1);
        button.OnRelease({});
    }

    Counter& counter = game.GetRoot().Add<Counter>();
};

TEST_F(ButtonTest, OnePressInHalfASecondCounts) {
    SimpleButton* buttons[] = {&AddButton<SimpleButton>(), &AddButton<SimpleButton>()};
    // The clicks expected after presses at 0, 0.3, 0.6 and 0.9 s. The second press adds nothing
    // although it hits the other button, so the limit isn't kept for each button alone.
    const int clicksAfterPress[] = {1, 1, 2, 3};
    for (int press = 0; press < 4; ++press) {
        Tap(*buttons[press % 2]);
        EXPECT_EQ(counter.clicks, clicksAfterPress[press]) << press * 0.3 << " s";
        // Together with the frame in Tap this makes 18 frames, or 0.3 s, from press to press.
        Advance(17);
    }
}

TEST_F(ButtonTest, SomeButtonsAnswerIgnoredPressesToo) {
    AdvancedButton& advanced = AddButton<AdvancedButton>();
    advanced.onDown.Add(&counter, &Counter::OnDown);
    UniversalButton& universal = AddButton<UniversalButton>();
    // This click starts the time in which others are ignored, and the next taps follow a frame
    // apart. The advanced button then raises onDown but no click, while the universal one still
    // raises its click.
    Tap(AddButton<SimpleButton>());
    Tap(advanced);
    EXPECT_EQ(counter.downs, 1);
    EXPECT_EQ(counter.clicks, 1);
    Tap(universal);
    EXPECT_EQ(counter.clicks, 2);
    universal.disableOnClickEvent = true;
    Tap(universal);
    EXPECT_EQ(counter.clicks, 2);
}

TEST_F(ButtonTest, AProgressButtonHasAnActiveAndADisabledVersion) {
    UIButtonWithProgressBar& button =
        *Instantiate(game.templates.Get("ProgressButton"), game.GetRoot()).Find<UIButtonWithProgressBar>();
    button.SetMaxProgress(10);
    // The fraction is cut off, not rounded: 3.7 of 10 is shown as 3/10.
    button.SetCurrentUnlockProgress(3.7f);
    EXPECT_EQ(button.GetOwner().FindChild("Locked/Progress/Amount")->Find<Text>()->GetText(), "3/10");

    button.OnActiveClick.Add(&counter, &Counter::OnClick);
    // The counter of presses serves here as a second counter, for clicks on the disabled version.
    button.OnDisabledClick.Add(&counter, &Counter::OnDown);
    for (const bool isOpen : {false, true}) {
        button.SetEnabled(isOpen);
        Button& face = *button.GetOwner().FindChild(isOpen ? "Open" : "Locked")->Find<Button>();
        EXPECT_TRUE(face.IsActive());
        face.OnClick(face);
    }
    EXPECT_EQ(counter.clicks, 1);
    EXPECT_EQ(counter.downs, 1);

    const auto isShown = [&](const char* sign) { return button.GetOwner().FindChild(sign)->IsActiveSelf(); };
    button.SetButtonNotificationState(UIButtonState::Locked);
    EXPECT_TRUE(isShown("Lock") && !isShown("Badge"));
    button.SetButtonNotificationState(UIButtonState::Normal);
    EXPECT_FALSE(isShown("Lock") || isShown("Badge"));
    button.SetActiveStateIcon("gem");
    EXPECT_EQ(button.GetActiveStateIcon(), "gem");
    EXPECT_EQ(errors, Lines{});
}

TEST_F(ButtonTest, AListThatScrollsTakesTheClickAway) {
    SimpleButton& button = AddButton<SimpleButton>();
    button.OnPress({});
    // After a cancel the release that follows must not become a click.
    button.OnCancel();
    button.OnRelease({});
    EXPECT_EQ(counter.clicks, 0);
}

}
}
