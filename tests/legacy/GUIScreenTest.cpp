/*
 * Checks that old screens and the newer widgets share the back button, and that input is released
 * after the versus screen. Windows are opened through Show of the fixture, the UiManager or a
 * template, and keys are sent as the device would send them.
 */
#include "foundation/kinds/GameState.h"
#include "foundation/kinds/TankType.h"
#include "foundation/windows/UiGeneralWidget.h"
#include "foundation/windows/UiManager.h"
#include "gameflow/GameManager.h"
#include "gameflow/GUIManager.h"
#include "gameflow/LevelManager.h"
#include "progress/ContentManager.h"
#include "tests/legacy/OldWindowTest.h"
#include "ui/legacy/popups/GUIPopup.h"
#include "ui/legacy/screens/chests/ChestShopScreen.h"
#include "ui/legacy/screens/result/VersusScreenOld.h"

namespace GameFlow {
namespace {

class GUIScreenTest : public OldWindowTest {};

TEST_F(GUIScreenTest, TheBackButtonClosesOnlyTheFrontWindow) {
    // The popup in front is first a widget of the UiManager, then an old GUIPopup; one press may
    // close only that.
    for (const bool isPopupOld : {false, true}) {
        const Ref screen = Show<ChestShopScreen>();
        if (isPopupOld)
            app::ShowTemplate(game, "NoNetworkPopup");
        else
            UiManager::Instance().Get("NotificationsPopup").Show();
        Advance(60);
        PressKey(SDLK_AC_BACK);
        EXPECT_TRUE(screen->IsOpen()) << isPopupOld;
        Advance(60);
        PressKey(SDLK_ESCAPE);
        Advance(60);
        EXPECT_FALSE(screen->IsOpen()) << isPopupOld;
        // Clears away the screen and the remaining widgets, so the second round does not start
        // with windows of the first.
        screen->GetOwner().Destroy();
        while (UiManager::Instance().CurrentWidget())
            UiManager::Instance().CloseCurrentWidget();
        Advance(60);
    }
    EXPECT_EQ(errors, Lines{});
}

TEST_F(GUIScreenTest, TouchesWorkAgainAfterTheVersusScreen) {
    progress.GetInGameAbTestData().isEnableFlyWeaponCardsOnStartMatch = true;
    LevelManager::Instance().currentSessionWeaponLeftPlayer =
        ContentManager::Instance().GetStartWeaponForTank(TankType::Abrams);
    Show<VersusScreenOld>(30);
    EXPECT_FALSE(GUIManager::Instance().IsInputEnabled());
    // Leaving for the shop has to release the touches that the versus screen blocked.
    GameManager::Instance().SetCurrentGameState(GameState::Shop);
    Advance(5);
    EXPECT_TRUE(GUIManager::Instance().IsInputEnabled());
}

}
}
