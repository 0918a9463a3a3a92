#pragma once

#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class VersusScreen;

/// Shows the opponents before a match, on a screen of its own. VersusScreen animates the cards.
class VersusScreenOld : public GUIScreen {
    FIELDS(VersusScreenOld, GUIScreen, versusScreen)

public:
    Ref<VersusScreen> versusScreen;

    using GUIScreen::Hide;
    using GUIScreen::Show;
    void Show(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
    void Hide(Callback onFinished, bool immediately = false, float delay = 0,
              bool callInvokes = true) override;
};

}
