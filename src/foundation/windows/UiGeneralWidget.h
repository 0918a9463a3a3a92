#pragma once

#include "foundation/windows/WidgetBase.h"

namespace engine {
class Canvas;
class CanvasGroup;
}

namespace GameFlow {

/// A whole screen that UiManager makes from the template with the name of its class, and keeps on its stack
/// while it is shown. A hidden one is only invisible: its frames and events go on. Popup adds the animations.
class UiGeneralWidget : public WidgetBase {
    FIELDS(UiGeneralWidget, WidgetBase, canvas, raycaster, keepCached)

public:
    Ref<Canvas> canvas;          ///< What is seen. Unless set, that of its own object.
    Ref<CanvasGroup> raycaster;  ///< What takes the touches. Unless set, that of its own object.
    bool keepCached = false;     ///< Is hidden for the next time, instead of being destroyed.

    void OnCreate() override;
    void Show() override;
    void Hide() override;
    void SetActiveWidget(bool active) override;

    /// Takes touches or not, however visible it is.
    void SetStateRaycaster(bool active);
};

}
