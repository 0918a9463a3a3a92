/*
 * Checks which taps a button passes on to its listeners. ButtonTest hangs each button under the
 * scene root and connects it to one shared Counter, so clicks is a total over all buttons of a
 * test, and each expectation builds on the taps before it.
 */
#include "tests/GameTest.h"
#include "ui/framework/buttons/AdvancedButton.h"
#include "ui/framework/buttons/CloseWidgetButton.h"
#include "ui/framework/buttons/NormalButton.h"
#include "ui/framework/buttons/UniversalButton.h"
#include "ui/framework/Popup.h"

namespace GameFlow {
namespace {

/// Counts what a button tells.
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
        // Decided at compile time, so a button type without onClick can be added too; the counter
        // then hears nothing from it.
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
    // Presses come 18 frames apart, at 0, 0.3, 0.6 and 0.9 s. Only the second is ignored, although
    // it goes to the other button, so the buttons share the pause.
    const int clicksAfterPress[] = {1, 1, 2, 3};
    for (int press = 0; press < 4; ++press) {
        Tap(*buttons[press % 2]);
        EXPECT_EQ(counter.clicks, clicksAfterPress[press]) << press * 0.3 << " s";
        Advance(17);
    }
}

TEST_F(ButtonTest, SomeButtonsAnswerIgnoredPressesToo) {
    AdvancedButton& advanced = AddButton<AdvancedButton>();
    advanced.onDown.Add(&counter, &Counter::OnDown);
    UniversalButton& universal = AddButton<UniversalButton>();
    // Uses up the click: the tap on advanced follows at once, so it raises downs but not clicks.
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

TEST_F(ButtonTest, AListThatScrollsTakesTheClickAway) {
    SimpleButton& button = AddButton<SimpleButton>();
    button.OnPress({});
    button.OnCancel();
    button.OnRelease({});
    EXPECT_EQ(counter.clicks, 0);
}

}
}
