#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

class UiGeneralWidget;

/// Creates the windows of UiManager from their templates, and keeps them: at most one of each class.
class WidgetPool : public Component {
    FIELDS(WidgetPool, Component, root)

public:
    Ref<SceneObject> root;  ///< The parent object of all windows. If null, the object of this component.

    void OnCreate() override;
    UiGeneralWidget& Get(const Type& type);
    void DestroyWidget(const Type& type);

    /// Moves a window in front of all others whose canvas has the same order.
    void PutOnTop(UiGeneralWidget& widget);

private:
    std::map<const Type*, Ref<UiGeneralWidget>> _cachedWindows;
};

}
