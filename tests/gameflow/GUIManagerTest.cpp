/*
 * Checks the input lock, which lasts as long as any component holds it, and the search for
 * animation curves by name.
 */
#include "tests/EngineTest.h"

#include "gameflow/GUIManager.h"

namespace GameFlow {

class GUIManagerTest : public engine::EngineTest {
protected:
    bool IsEnabled() const { return GUIManager::Instance().IsInputEnabled(); }

    Component& first = root.AddChild("First").Add<Component>();
    Component& second = root.AddChild("Second").Add<Component>();
};

TEST_F(GUIManagerTest, TheLockEndsWhenAllItsHoldersHaveReleasedItOrAreDestroyed) {
    GUIManager::InputDisable(first);
    // A holder counts once however often it locks, so one InputEnable undoes both calls. Input
    // stays disabled because second holds the lock too.
    GUIManager::InputDisable(first);
    GUIManager::InputDisable(second);
    GUIManager::InputEnable(first);
    EXPECT_FALSE(IsEnabled());
    second.GetOwner().Destroy();
    Advance(1);
    EXPECT_TRUE(IsEnabled());
}

TEST_F(GUIManagerTest, ADelayedReleaseUsesRealTime) {
    Time::SetScale(0);
    GUIManager::InputDisable(first);
    // Game time stands still at scale 0, yet the delay passes. With frames of a tenth of a second
    // the lock still holds after 0.9 s and has ended after 1.1 s.
    GUIManager::InputEnableAfterDelay(1, first);
    Advance(9);
    EXPECT_FALSE(IsEnabled());
    Advance(2);
    EXPECT_TRUE(IsEnabled());
}

TEST_F(GUIManagerTest, FindsCurvesByName) {
    GUIManager& manager = GUIManager::Instance();
    manager.curves = {{"Fall", {{0, 1, 0, 0}}}};
    EXPECT_EQ(manager.GetCurve("Fall")->GetPoints().size(), 1u);
    // This curve exists without an entry in the list. An entry of the same name takes precedence
    // over it.
    EXPECT_EQ(manager.GetCurve("default")->At(0.25f), 0.25f);
    EXPECT_FALSE(manager.GetCurve("fall"));
    manager.curves.push_back({"default", {}});
    EXPECT_TRUE(manager.GetCurve("default")->IsEmpty()) << "a template can replace the default curve";
}

}
