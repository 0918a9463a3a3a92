#pragma once

#include "foundation/windows/WidgetBase.h"

namespace engine {
class Canvas;
class CanvasGroup;
}

namespace GameFlow {

/// A window that fills the screen. UiManager creates it from the template with the name of its class, and
/// keeps it on a stack while it is shown. A hidden window that wasn't destroyed (see keepCached) still gets
/// frames and events.
class UiGeneralWidget : public WidgetBase {
    FIELDS(UiGeneralWidget, WidgetBase, canvas, raycaster, keepCached)

public:
    // If null, the component of the same object is used, which is added if necessary.
    Ref<Canvas> canvas;
    Ref<CanvasGroup> raycaster;  ///< Makes the window react to touches or ignore them.
    /// If true, the window isn't destroyed when it closes, but used again the next time.
    bool keepCached = false;

    void OnCreate() override;
    void Show() override;
    void Hide() override;
    void SetActiveWidget(bool active) override;

    /// Sets whether the window reacts to touches. Doesn't change its visibility.
    void SetStateRaycaster(bool active);
};

}
