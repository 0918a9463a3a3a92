/*
 * Checks that a screen switch runs its callback while a cover hides the scene, and that the scene
 * is visible again afterwards.
 */
#include "tests/GameTest.h"

#include "foundation/windows/SwitchScreen.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GUIManager.h"

namespace GameFlow {

using SwitchScreenTest = engine::GameTest;

TEST_F(SwitchScreenTest, ChangesTheSceneWhileTheScreenIsCovered) {
    game.screen.size = {960, 270};  // As wide as two ordinary screens.
    Advance(1);
    Color seen;
    int count = 0;
    const Color before = GetPixel(5, 290);
    GUIManager::SwitchAnimation([&] { ++count; });
    // This call replaces the callback of the first one, so only 10 is added. The pixel near the
    // left edge shows that the cover spans a wide screen too.
    GUIManager::SwitchAnimation([&] {
        count += 10;
        seen = GetPixel(5, 290);
    });
    Advance(60);
    EXPECT_EQ(count, 10);
    EXPECT_NE(seen, before);
    Advance(60);
    EXPECT_EQ(GetPixel(5, 290), before);

    GUIManager::SwitchAnimation([&] { ++count; });
    Advance(60);
    EXPECT_EQ(count, 11);
    EXPECT_EQ(errors, engine::Lines{});
}

}
