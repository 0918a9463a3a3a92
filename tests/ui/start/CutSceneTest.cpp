/*
 * Runs the game from start to menu and checks how the opening film covers the menu, mutes sound
 * and goes away. Two Run objects share one folder, one after the other, so the second start finds
 * what the first left there. The film ends either through the video's OnEnded or because its file
 * can't be played, and both ways must close the popup and bring music and sounds back.
 */
#include "engine/ui/FingerEvent.h"
#include "engine/video/Video.h"
#include "foundation/audio/SoundManager.h"
#include "foundation/kinds/GameState.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "progress/ProgressManager.h"
#include "tests/GameRunTest.h"
#include "ui/menu/MainMenuWindow.h"
#include "ui/start/CutScenePopup.h"

#include <unistd.h>

namespace GameFlow {
namespace {

/// Starts the game like a new player, who sees the opening film.
class CutSceneTest : public engine::GameRunTest {
protected:
    static CutScenePopup* FindFilm() { return UiManager::Instance().IsWidgetCreated<CutScenePopup>(); }

    static void StartAsNewcomer(Run& run) {
        run.game.device.store.SetInt("was_super_foolish_popup_closed", 0);
        run.Start();
    }

    static void ExpectSoundsAreBack() {
        EXPECT_TRUE(SoundManager::Instance().IsMusicEnabled());
        EXPECT_TRUE(SoundManager::Instance().IsSoundsEnabled());
    }
};

TEST_F(CutSceneTest, TheFilmIsShownAtEachStartUntilItHasEnded) {
    {
        Run run(folder);
        StartAsNewcomer(run);
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu);
        ASSERT_TRUE(FindFilm());
        EXPECT_FALSE(SoundManager::Instance().IsMusicEnabled());

        const auto& play = *UiManager::Instance().Get<MainMenuWindow>().buttonStoryBattle;
        // The y axis is flipped and world units are quartered: a button at world (100, 40) is
        // tapped at (265, 125).
        const Vec2 place = play.GetOwner().transform.GetWorldPosition().GetFlat();
        for (const SDL_EventType type : {SDL_FINGERDOWN, SDL_FINGERUP})
            run.game.fingers.Handle(
                MakeFingerEvent(type, Vec2{240, 135} + place * Vec2{0.25f, -0.25f}, run.game.screen.size),
                run.game.screen);
        // Frames must pass after the tap, or a change of state that it caused might not show yet.
        run.Advance(3);
        EXPECT_EQ(GameManager::Instance().GetCurrentGameState(), GameState::Menu)
            << "a tap on the film presses no button behind it";
    }
    {
        Run run(folder);  // The second start, after the game was closed during the film.
        StartAsNewcomer(run);
        ASSERT_TRUE(FindFilm());
        FindFilm()->GetOwner().FindInChildren<engine::Video>()->OnEnded();
        run.Advance(1);
        EXPECT_FALSE(FindFilm());
        ExpectSoundsAreBack();
        EXPECT_TRUE(ProgressManager::Instance().WasSuperFoolishPopupClosed);
    }
    EXPECT_EQ(errors, engine::Lines{});
}

TEST_F(CutSceneTest, AMissingFilmIsLoggedAndSkipped) {
    Run run(folder);
    run.Start();
    CutScenePopup& film = UiManager::Instance().Get<CutScenePopup>();
    film.GetOwner().FindInChildren<engine::Video>()->file = "eaten.webm";
    film.Show();
    // Game time and real time both move on, since the failure may take a while to arrive; the
    // limit of 1000 rounds keeps a stuck film from hanging the test.
    for (int i = 0; i < 1000 && FindFilm(); ++i) {
        run.Advance(Run::Frame);
        usleep(1000);
    }
    EXPECT_FALSE(FindFilm());
    ExpectSoundsAreBack();
    EXPECT_EQ(errors.size(), 1u);
}

}
}
