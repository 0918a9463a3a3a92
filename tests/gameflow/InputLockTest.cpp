#include "tests/GameTest.h"

#include "engine/ui/Canvas.h"
#include "gameflow/GUIManager.h"

namespace GameFlow {

/// Fills its canvas and counts the taps on it.
class Doorbell : public Component, public engine::Touchable {
    FIELDS(Doorbell, Component)

public:
    void OnPress(const engine::Touch&) override { ++rings; }
    int rings = 0;
};
COMPONENT(Doorbell)

class InputLockTest : public engine::GameTest {
protected:
    Doorbell& AddWindow(int order) {
        SceneObject& window = game.GetRoot().AddChild("Window");
        window.Add<Canvas>().order = order;
        return window.Add<Doorbell>();
    }
};

TEST_F(InputLockTest, KeepsFingersFromTheBattleAndFromWindowsButNotFromPopups) {
    Component& holder = game.GetRoot().AddChild("Holder").Add<Component>();
    Doorbell& window = AddWindow(10);
    GUIManager::InputDisable(holder);
    Advance(1);
    Tap({480, 270});
    EXPECT_EQ(window.rings, 0);

    Doorbell& popup = AddWindow(100);
    Advance(1);
    Tap({480, 270});
    EXPECT_EQ(popup.rings, 1);
    popup.GetOwner().Destroy();

    // The lock ends when the component that holds it is destroyed.
    holder.GetOwner().Destroy();
    Advance(2);
    Tap({480, 270});
    EXPECT_EQ(window.rings, 1);
}

TEST_F(InputLockTest, KnowsTheShapeOfTheScreen) {
    struct Case {
        Vec2 size;
        bool isTablet, isIpad;
    };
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
