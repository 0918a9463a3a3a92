#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Switches the picture of a button between selected and not selected, as for the tabs of a window.
class NormalButtonView : public Component {
    FIELDS(NormalButtonView, Component, buttonImage, buttonActivate, buttonDeactivate)

public:
    Ref<Sprite> buttonImage;
    std::string buttonActivate;  ///< The drawing of a selected button. If empty, the picture doesn't change.
    std::string buttonDeactivate;

    void SetStateActivate() { Show(buttonActivate); }
    void SetStateDeactivate() { Show(buttonDeactivate); }

private:
    void Show(const std::string& drawing);
};

}
