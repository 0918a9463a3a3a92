#pragma once

#include "foundation/GameFlow.h"

#include <map>

namespace GameFlow {

class UiGeneralWidget;

/// Where UiManager keeps its windows: one of each class, made from its template.
class WidgetPool : public Component {
    FIELDS(WidgetPool, Component, root)

public:
    Ref<SceneObject> root;  ///< All windows lie below it. Unless set, the object of the pool.

    void OnCreate() override;
    UiGeneralWidget& Get(const Type& type);
    void DestroyWidget(const Type& type);

    /// Draws a window above those whose canvas has the same order.
    void PutOnTop(UiGeneralWidget& widget);

private:
    std::map<const Type*, Ref<UiGeneralWidget>> _cachedWindows;
};

}
