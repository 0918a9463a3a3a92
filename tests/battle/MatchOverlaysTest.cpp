/*
 * Checks which overlays of the tanks are visible as turns, drives and shots follow each other. The
 * fixture starts a story match and waits for the player's turn, so each test begins with the left
 * tank aiming. Visibility is read from the scene objects after some frames have been played,
 * because the overlays need time to follow the game.
 */
#include "battle/overlays/EmojiSkeletonAnimation.h"
#include "battle/overlays/TankInfo.h"
#include "battle/overlays/TargetInfo.h"
#include "battle/tanks/TankOverlays.h"
#include "battle/TrajectoryDrawer.h"
#include "foundation/EventsDispatcher.h"
#include "foundation/kinds/EmojiAnimationType.h"
#include "foundation/kinds/LevelState.h"
#include "foundation/kinds/LevelType.h"
#include "foundation/kinds/MovingState.h"
#include "gameflow/GUIScreenManager.h"
#include "tests/battle/MatchTest.h"

namespace GameFlow {

class MatchOverlaysTest : public MatchTest {
protected:
    MatchOverlaysTest() {
        GUIScreenManager::Instance();
        Start(LevelType::StoryLevel);
        PlayUntil(LevelState::FirstTeamTargeting);
        // Plays one frame so that the overlays can react to the new state.
        Play(0.1);
    }

    // A hidden parent hides the part too, so its own flag isn't enough.
    static bool IsShown(const Component& part) { return part.GetOwner().IsActiveInHierarchy(); }
    bool IsAimShown() {
        return IsShown(GetLeft().GetTrajectoryDrawer()) && IsShown(*GetLeft().GetOverlays().GetTargetInfo());
    }
};

// Two tanks need no names and health bars over them: the bars at the top of the screen are enough.
TEST_F(MatchOverlaysTest, OnlyTheAimOfThePlayerIsShown) {
    EXPECT_TRUE(IsAimShown());
    EXPECT_FALSE(IsShown(GetRight().GetTrajectoryDrawer()));
    const SceneObject& dots = *GetLeft().GetTrajectoryDrawer().forTurnOffSceneObject;
    // No frame passes between these changes. The short stop must not bring the dots back during
    // the drive that follows.
    for (const MovingState state : {MovingState::MoveRight, MovingState::None, MovingState::MoveRight})
        GetLeft().SetMovingState(state);
    Play(2);
    EXPECT_FALSE(dots.IsActiveSelf()) << "hidden during a drive, even if the tank has just stood still";
    GetLeft().SetMovingState(MovingState::None);
    Play(2);
    EXPECT_TRUE(dots.IsActiveSelf());
    // The tank fires right after stopping, before the dots could return. The last check of this
    // test makes sure that they are back in the next turn.
    for (const MovingState state : {MovingState::MoveRight, MovingState::None})
        GetLeft().SetMovingState(state);
    Fire(45, 0.2f);
    EXPECT_FALSE(IsAimShown());
    ASSERT_TRUE(PlayUntil(LevelState::SecondTeamTargeting));
    Play(0.1);
    EXPECT_FALSE(IsAimShown());
    EXPECT_FALSE(IsShown(GetRight().GetTrajectoryDrawer()));
    for (const Ref<Tank>& tank : GetMatch().tanks)
        EXPECT_FALSE(IsShown(*tank->GetOverlays().GetTankInfo()));

    ASSERT_TRUE(PlayUntil(LevelState::FirstTeamTargeting));
    Play(0.1);
    EXPECT_TRUE(dots.IsActiveSelf()) << "even if the last shot came right after a drive";
}

TEST_F(MatchOverlaysTest, AnEmojiAppearsOverItsSender) {
    const EventsDispatcher& events = EventsDispatcher::Instance();
    // An unknown sender must not bring up an emoji, which the check of the left tank covers.
    events.CallEmojiButtonPressedEvent(EmojiAnimationType::Fun, "nobody");
    events.CallEmojiButtonPressedEvent(EmojiAnimationType::Fun, GetRight().DriverID);
    EXPECT_TRUE(GetRight().GetOverlays().GetTankEmoji()->IsEmojiShowing());
    EXPECT_FALSE(GetLeft().GetOverlays().GetTankEmoji()->IsEmojiShowing());
}

}
