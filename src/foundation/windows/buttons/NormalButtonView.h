#pragma once

#include "foundation/GameFlow.h"

namespace GameFlow {

/// Lets a button look chosen or not, like the tabs of a window.
class NormalButtonView : public Component {
    FIELDS(NormalButtonView, Component, buttonImage, buttonActivate, buttonDeactivate)

public:
    Ref<Sprite> buttonImage;
    std::string buttonActivate;  ///< A drawing; without one it stays as it is.
    std::string buttonDeactivate;

    void SetStateActivate() { Show(buttonActivate); }
    void SetStateDeactivate() { Show(buttonDeactivate); }

private:
    void Show(const std::string& drawing);
};

}
