/*
 * Checks which canvases still get touches while input is locked, and which screen sizes count as
 * tablets. The two windows of the touch test differ in their order: the lock stops taps on the one
 * with 10 but not on the one with 100.
 */
#include "tests/GameTest.h"

#include "engine/ui/Canvas.h"
#include "gameflow/GUIManager.h"

namespace GameFlow {

/// A component that fills its canvas and counts the taps on it.
class TapCounter : public Component, public engine::Touchable {
    FIELDS(TapCounter, Component)

public:
    void OnPress(const engine::Touch&) override { ++taps; }
    int taps = 0;
};
COMPONENT(TapCounter)

class InputLockTest : public engine::GameTest {
protected:
    TapCounter& AddWindow(int order) {
        SceneObject& window = game.GetRoot().AddChild("Window");
        window.Add<Canvas>().order = order;
        return window.Add<TapCounter>();
    }
};

TEST_F(InputLockTest, BlocksTouchesOnWindowsButNotOnPopups) {
    Component& holder = game.GetRoot().AddChild("Holder").Add<Component>();
    TapCounter& window = AddWindow(10);
    GUIManager::InputDisable(holder);
    Advance(1);
    Tap({480, 270});
    EXPECT_EQ(window.taps, 0);

    TapCounter& popup = AddWindow(100);
    Advance(1);
    Tap({480, 270});
    EXPECT_EQ(popup.taps, 1);
    // The popup has to go, because it covers the same point and could take the last tap in place
    // of the window.
    popup.GetOwner().Destroy();

    // The lock for touches ends when the component that holds it is destroyed.
    holder.GetOwner().Destroy();
    Advance(2);
    Tap({480, 270});
    EXPECT_EQ(window.taps, 1);
}

TEST_F(InputLockTest, WideScreensAreNoTablets) {
    struct Case {
        Vec2 size;
        bool isTablet, isIpad;
    };
    // The results follow the proportion of the longer side to the shorter one: 1920 / 1080 = 1.78
    // is a tablet, 2340 / 1080 = 2.17 is none, and 2048 / 1536 = 1.33 is an iPad as well, in both
    // orientations.
    for (const Case& expected : {Case{{1920, 1080}, true, false},
                                 {{2340, 1080}, false, false},
                                 {{2048, 1536}, true, true},
                                 {{1536, 2048}, true, true}}) {
        game.screen.size = expected.size;
        EXPECT_EQ(GUIManager::IsTablet(), expected.isTablet) << expected.size.x;
        EXPECT_EQ(GUIManager::IsIpad(), expected.isIpad) << expected.size.x;
    }
}

}
