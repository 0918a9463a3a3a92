#include "ui/legacy/screens/result/VersusScreenOld.h"

#include "gameflow/GUIManager.h"
#include "ui/battle/versus/VersusScreen.h"

namespace GameFlow {

COMPONENT(VersusScreenOld)

void VersusScreenOld::Show(Callback onFinished, bool immediately, float delay) {
    GUIScreen::Show(std::move(onFinished), immediately, delay);
    versusScreen->Show();
}

void VersusScreenOld::Hide(Callback onFinished, bool immediately, float delay) {
    GUIManager::InputEnable(*versusScreen);
    GUIScreen::Hide(std::move(onFinished), immediately, delay);
}

}
