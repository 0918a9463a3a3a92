/*
 * Puts a VersusScreen inside a GUI screen. Showing starts the base screen first and the inner one
 * after it; hiding gives the inner one input and then hides the base alone.
 */
#include "ui/legacy/screens/result/VersusScreenOld.h"

#include "gameflow/GUIManager.h"
#include "ui/battle/versus/VersusScreen.h"

namespace GameFlow {

COMPONENT(VersusScreenOld)

void VersusScreenOld::Show(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    GUIScreen::Show(std::move(onFinished), immediately, delay, callInvokes);
    versusScreen->Show();
}

void VersusScreenOld::Hide(Callback onFinished, bool immediately, float delay, bool callInvokes) {
    GUIManager::InputEnable(*versusScreen);
    GUIScreen::Hide(std::move(onFinished), immediately, delay, callInvokes);
}

}
