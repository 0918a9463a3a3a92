#pragma once

#include "foundation/windows/WidgetBase.h"

namespace GameFlow {

/// A part of a window that can be shown and hidden separately. UiManager doesn't know about it.
class UiWidget : public WidgetBase {
    FIELDS(UiWidget, WidgetBase, root)

public:
    Ref<SceneObject> root;  ///< The object that is activated to show this part, and deactivated to hide it.

    void SetActiveWidget(bool active) override;
};

}
