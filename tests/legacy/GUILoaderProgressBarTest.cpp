/*
 * Sets up a loader bar by hand and checks that OnCreate empties it and enlarges the cell below it
 * on a tablet.
 */
#include "ui/legacy/GUILoaderProgressBar.h"

#include "gameflow/GUIManager.h"
#include "legacy/toolkit/GUILayoutCell.h"
#include "legacy/toolkit/SpriteProgressBar.h"
#include "tests/GameTest.h"

namespace GameFlow {

class GUILoaderProgressBarTest : public engine::GameTest {};

TEST_F(GUILoaderProgressBarTest, BeginsEmptyAndHigherUpOnATablet) {
    SceneObject& object = game.GetRoot().AddChild("Bar");
    // Kept inactive while the references are filled in, because OnCreate needs them.
    object.SetActive(false);
    auto& cell = object.Add<GUILayoutCell>();
    auto& progress = object.Add<SpriteProgressBar>();
    auto& bar = object.Add<GUILoaderProgressBar>();
    cell.SetSizeValue(100);
    progress.SetFillAmount(1);
    bar.loaderBottomOffsetCell = cell;
    bar.progressBar = progress;
    bar.OnCreate();
    EXPECT_TRUE(GUIManager::IsTablet()) << "as all screens of 16:9";
    // The tablet factor is 1.3: 100 becomes 130.
    EXPECT_FLOAT_EQ(cell.GetSizeValue(), 130);
    EXPECT_EQ(progress.GetFillAmount(), 0);
}

}
