/*
 * Lets the old animated widgets run for a while and checks what they report. For the tank and the
 * cat, CountStarts listens to the start notices of a skeleton animation during a span of game
 * time. For the curtain, callbacks append letters to a string, so that their order can be compared
 * as well as their number.
 */
#include "battle/tanks/Tank.h"
#include "gameflow/GUIManager.h"
#include "legacy/toolkit/GUIControl.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/legacy/screens/GUISwitchScreen.h"
#include "ui/legacy/widgets/people/CatAnimation.h"
#include "ui/legacy/widgets/people/TankAnimationOld.h"

namespace GameFlow {
namespace {

class AnimationsTest : public OldWindowTest {
protected:
    /// Counts how often each animation starts within some seconds.
    std::map<std::string, int> CountStarts(SkeletonAnimation& animation, int seconds) {
        std::map<std::string, int> starts;
        animation.OnNotice.Add(this, [&](const Notice& notice) {
            if (notice.kind == Notice::Started)
                ++starts[notice.animation];
        });
        // One second of game time is 60 frames.
        Advance(seconds * 60);
        // The handler refers to the local map, so it has to be removed before the function
        // returns.
        animation.OnNotice.RemoveAll(this);
        return starts;
    }
};

TEST_F(AnimationsTest, TheTankDrivesInAndFiresAgainAndAgain) {
    auto& kettle = Show<TankAnimationOld>(1);
    const SceneObject& muzzle = *kettle.fxFireTransforms.front();
    bool hasFired = false;
    // Fire shows as a child of the muzzle. Looking after each frame for up to 10 seconds also
    // starts the count below right after a shot.
    for (int frame = 0; frame < 600 && !hasFired; ++frame) {
        Advance(1);
        hasFired = !muzzle.GetChildren().empty();
    }
    EXPECT_TRUE(hasFired);
    const auto starts = CountStarts(*kettle.tankAnimation, 20);
    // Ends the test here if an animation is missing, since at() would throw below.
    ASSERT_EQ(starts.size(), 2);
    EXPECT_GT(starts.at("attack"), 2);
    // The span may begin or end between driving in and firing, so the two counts may differ by
    // one.
    EXPECT_NEAR(starts.at("attack"), starts.at("tank_in"), 1);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(AnimationsTest, TheCatPlaysOneAnimationAfterTheOther) {
    auto& cat = Show<CatAnimation>(1);
    int count = 0;
    for (const auto& [name, starts] : CountStarts(*cat.catAnimation, 30))
        count += starts;
    EXPECT_GT(count, 8);
    EXPECT_EQ(errors, Lines{});
}

TEST_F(AnimationsTest, TheCurtainStaysUntilItIsOpened) {
    auto& curtain = Show<GUISwitchScreen>();
    std::string heard;
    // Makes a callback that appends its own letter. The pointer is copied because the parameter is
    // gone once this lambda returns.
    const auto hear = [&](const char* what) { return [&heard, what] { heard += what; }; };
    curtain.Open(hear("o"));
    EXPECT_EQ(heard, "o") << "It is open already.";
    curtain.Close(hear("c"));
    EXPECT_FALSE(GUIManager::Instance().IsInputEnabled());
    // A second Close during the movement calls back at once, whereas the first waits for the
    // curtain to arrive. Hence "C" is heard before "c".
    curtain.Close(hear("C"));
    EXPECT_EQ(heard, "oC") << "It is coming already.";
    Advance(120);
    EXPECT_EQ(heard, "oCc");
    EXPECT_TRUE(curtain.swicthAnimation->IsShown());
    curtain.Open(hear("o"));
    Advance(120);
    EXPECT_EQ(heard, "oCco");
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
    EXPECT_FALSE(curtain.IsClosing());
    EXPECT_EQ(errors, Lines{});
}

}
}
