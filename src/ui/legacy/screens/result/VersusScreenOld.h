#pragma once

#include "ui/legacy/screens/GUIScreen.h"

namespace GameFlow {

class VersusScreen;

/// Comes before a match, as a screen of its own. The cards fly as in that of today.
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
