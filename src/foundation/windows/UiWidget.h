#pragma once

#include "foundation/windows/WidgetBase.h"

namespace GameFlow {

/// A part of a screen that comes and goes. UiManager knows nothing of it.
class UiWidget : public WidgetBase {
    FIELDS(UiWidget, WidgetBase, root)

public:
    Ref<SceneObject> root;  ///< What is switched on and off.

    void SetActiveWidget(bool active) override;
};

}
